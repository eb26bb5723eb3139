import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import { isEqual } from 'app/basics/isEqual'
import { isOneShot, type FormKey, type FormName } from './formTitles'
import { mergeForm } from './merge'

/** The values of a form, by the names of its fields. */
export type FormValues = Record<string, unknown>

/** The fields that the user has changed, and what they held before. */
export type FormEdit = { values: FormValues; initialValues: FormValues }

/** What a save has sent. Two saves may send the same values, so each has an id. */
export type FormSubmission = FormEdit & { id: string }

const emptyForm = {
  /** The fields that the user has changed. */
  values: {} as FormValues,
  /** What these fields held before: the base of a merge. */
  initialValues: {} as FormValues,
  /** The saves that are pending, or whose response was lost: the server may have stored them or not. */
  unknownOutcomes: [] as FormSubmission[],
  /** What this visit has saved. It is shown until the form unmounts: the record may be refetched later. */
  saved: {} as FormValues,
  /** The mounted form, by an id of its own; empty once it has unmounted. */
  visit: '',
  /** The same form, mounted in screens below. */
  visitsBelow: [] as string[],
  /** How many saves are in flight. */
  pendingSaves: 0,
  /** The last save. */
  save: {
    /** Counts the saves that have ended. */
    number: 0,
    /** The visit that has submitted it, or was open when it failed. */
    visit: '',
    /** Empty while it is pending, and once the form is opened again. */
    outcome: '' as '' | 'saved' | 'failed',
    /** The error message, until the user edits the form. */
    error: '',
  },
  /** The form has unmounted, and its unsaved values are there again when it opens. */
  isKept: false,
  /** A link or a screen above may unmount the form. Its unsaved values are kept then, too. */
  isInterrupted: false,
}

export type Form = typeof emptyForm

type FormPayload = { key: FormKey }
type VisitPayload = FormPayload & { visit: string }
export type Forms = Partial<Record<FormKey, Form>>

/** Deletes a form that has unmounted, unless a save is pending, or its values are kept for the next visit. */
function deleteUnusedForm(forms: Forms, key: FormKey) {
  const form = forms[key]
  if (!form || form.visit || form.pendingSaves || form.save.error) return
  const isWaiting = form.isKept || form.isInterrupted
  if (!isWaiting || Object.keys(form.values).length === 0) delete forms[key]
}

/**
 * Returns the save with its current base and the earlier saves whose outcome is unknown, and the `later` saves.
 */
export function findSubmission({ unknownOutcomes }: Form, sent: FormSubmission) {
  const index = unknownOutcomes.findIndex(({ id }) => id === sent.id)
  // Not found if the form was discarded since.
  const [before, later] = [
    unknownOutcomes.slice(0, Math.max(index, 0)),
    unknownOutcomes.slice(index + 1),
  ]
  return {
    sent: {
      ...sent,
      initialValues: (unknownOutcomes[index] ?? sent).initialValues,
      unknownOutcomes: before,
    },
    later,
  }
}

const setSave = (form: Form, save: Partial<Form['save']>) =>
  void (form.save = { ...form.save, ...save })

const endSave = (form: Form, save: Partial<Form['save']>) =>
  setSave(form, { ...save, number: form.save.number + 1 })

/** Starts a visit without the saved values and the outcome of the previous one. */
const beginVisit = (form: Form, visit: string) => {
  Object.assign(form, { visit, saved: {} })
  setSave(form, { outcome: '' })
}

function settle(forms: Forms, key: FormKey) {
  const form = forms[key]
  if (form?.pendingSaves) form.pendingSaves--
  deleteUnusedForm(forms, key)
}

/**
 * The unsaved values of all forms. They are discarded when the form unmounts, unless a save is pending or has
 * failed after the user had left, a link has closed the form, or the form keeps them (`isKeptUnsaved`).
 */
export const formsSlice = createSlice({
  name: 'forms',
  initialState: {} as Forms,
  reducers: {
    formOpened(forms, { payload: { key, visit } }: PayloadAction<VisitPayload>) {
      const form = (forms[key] ??= { ...emptyForm })
      if (form.visit === visit) return
      if (form.visit) form.visitsBelow = [...form.visitsBelow, form.visit]
      Object.assign(form, { isKept: false, isInterrupted: false })
      beginVisit(form, visit)
    },
    formClosed(forms, { payload }: PayloadAction<VisitPayload & { isKept?: boolean }>) {
      const { key, visit, isKept = false } = payload
      const form = forms[key]
      if (form?.visit !== visit) {
        // The next visit may have begun already.
        if (form) form.visitsBelow = form.visitsBelow.filter((other) => other !== visit)
        return
      }
      const below = form.visitsBelow.pop()
      // The same form is still mounted in a screen below, and keeps the unsaved values.
      if (below) return beginVisit(form, below)
      Object.assign(form, { visit: '', isKept })
      // The user has seen the error.
      if (!isKept) setSave(form, { error: '' })
      deleteUnusedForm(forms, key)
    },
    /** A link, or something above the open forms, may unmount them now. Their unsaved values are kept. */
    openFormsInterrupted(forms) {
      for (const form of Object.values(forms)) if (form?.visit) form.isInterrupted = true
    },
    /** The form stayed mounted after all. */
    formReturnedTo(forms, { payload: { key, visit } }: PayloadAction<VisitPayload>) {
      const form = forms[key]
      if (form?.visit === visit) form.isInterrupted = false
    },
    /**
     * Discards the unsaved values. Those of a pending save stay, since it may still fail. With `isNextNew`, when
     * the next visit creates another record, they are discarded, too; a failed save restores them, unless that
     * visit has begun.
     */
    formDiscarded(forms, { payload }: PayloadAction<FormPayload & { isNextNew?: boolean }>) {
      const { key, isNextNew } = payload
      const form = forms[key]
      if (!form || (form.pendingSaves && !isNextNew)) return
      if (!form.visit && !form.pendingSaves) return void delete forms[key]
      Object.assign(form, { values: {}, initialValues: {}, unknownOutcomes: [] })
      setSave(form, { outcome: '', error: '' })
    },
    formEdited(
      forms,
      { payload }: PayloadAction<FormPayload & { values: FormValues; initialValues?: FormValues }>,
    ) {
      const { key, values, initialValues = {} } = payload
      const form = (forms[key] ??= { ...emptyForm })
      const bases = Object.keys(values).map((name) => [name, initialValues[name]])
      form.initialValues = { ...form.initialValues, ...Object.fromEntries(bases) }
      form.values = { ...form.values, ...values }
      // The error belonged to the previous values.
      setSave(form, { error: '' })
    },
    formSubmitted(
      forms,
      { payload: { key, sent } }: PayloadAction<FormPayload & { sent: FormSubmission }>,
    ) {
      const form = (forms[key] ??= { ...emptyForm })
      form.pendingSaves++
      form.unknownOutcomes = [...form.unknownOutcomes, sent]
      setSave(form, { visit: form.visit, outcome: '', error: '' })
    },
    /** The server has stored these values. Later edits stay, unless the form is a one-shot one. */
    formSaved(forms, { payload }: PayloadAction<VisitPayload & { sent: FormSubmission }>) {
      const { key } = payload
      const form = forms[key]
      if (!form) return
      const isOver = isOneShot(key)
      // A one-shot form is done for a later visit as well.
      const visit = isOver ? form.visit : payload.visit
      const { sent, later } = findSubmission(form, payload.sent)
      const rebase = (initialValues: FormValues) => mergeForm(sent, initialValues)
      form.initialValues = rebase(form.initialValues)
      form.unknownOutcomes = later.map((one) => ({
        ...one,
        initialValues: rebase(one.initialValues),
      }))
      const left = isOver ? {} : mergeForm(form, {})
      for (const name of Object.keys(form.values)) if (!(name in left)) delete form.values[name]
      if (form.visit === visit) Object.assign(form.saved, sent.values)
      const isAll = Object.keys(form.values).length === 0
      if (isAll && (isOver || form.save.visit === visit)) endSave(form, { visit, outcome: 'saved' })
      settle(forms, key)
    },
    /** `sent` restores the values if the form was discarded since. */
    formSaveFailed(
      forms,
      {
        payload,
      }: PayloadAction<
        VisitPayload & { message: string; sent: FormSubmission; isOutcomeUnknown?: boolean }
      >,
    ) {
      const { key, message, visit, sent, isOutcomeUnknown } = payload
      const form = forms[key]
      if (form && !isOutcomeUnknown)
        form.unknownOutcomes = form.unknownOutcomes.filter(({ id }) => id !== sent.id)
      // A later visit has values of its own, and may be about another record.
      if (form && (!form.visit || form.visit === visit)) {
        if (Object.keys(form.values).length === 0) form.values = sent.values
        endSave(form, { visit: form.visit, outcome: 'failed', error: message })
      }
      settle(forms, key)
    },
  },
})

export const {
  formOpened,
  formReturnedTo,
  formClosed,
  openFormsInterrupted,
  formDiscarded,
  formEdited,
  formSubmitted,
  formSaved,
  formSaveFailed,
} = formsSlice.actions

export const selectForm = (state: { forms: Forms }, key: FormKey) => state.forms[key] ?? emptyForm

/**
 * Whether the form was closed during a save and is open again. Once saved, it would show the stale record, unless
 * that is refetched first.
 */
export const selectIsOpenAgain = (state: { forms: Forms }, key: FormKey) => {
  const { visit, save } = selectForm(state, key)
  return visit !== '' && visit !== save.visit
}

/** Whether a save of any form is pending, with all its steps. */
export const selectHasPendingSaves = ({ forms }: { forms: Forms }) =>
  Object.values(forms).some((form) => form?.pendingSaves)

/** Whether closing the app would lose unsaved values. */
export const selectHasUnsavedChanges = ({ forms }: { forms: Forms }) =>
  Object.values(forms).some((form) =>
    Object.entries(form?.values ?? {}).some(
      ([name, value]) => !isEqual(value, form?.initialValues[name]),
    ),
  )

/** A form of this record whose save has failed after the user had left, or whose unsaved values are kept. */
export const selectKeptForm = ({ forms }: { forms: Forms }, name: FormName, record: string) =>
  (Object.keys(forms) as FormKey[]).find((key) => {
    const form = forms[key]
    if (!key.startsWith(`${name}/${record}/`) || !form || form.visit) return false
    return form.save.error || ((form.isInterrupted || form.isKept) && !form.pendingSaves)
  })
