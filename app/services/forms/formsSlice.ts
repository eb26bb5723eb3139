import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import { isSame } from 'app/basics/isSame'
import { countsOnce, type FormKey, type FormName } from './formTitles'
import { mergeForm } from './merge'

/** What is typed, by the names of the fields. */
export type Words = Record<string, unknown>

export type Typed = { words: Words; began: Words }

/** What a save has sent. It is known by its id, as others may send the same words. */
export type Sent = Typed & { id: string }

const emptyForm = {
  /** The fields that were touched. */
  words: {} as Words,
  /** What these fields held before. */
  began: {} as Words,
  /** What was sent, and nobody knows yet, or will ever know, whether it was stored. */
  unsure: [] as Sent[],
  /** What this visit has stored. It is shown until the form is left: the record may be read anew later. */
  stored: {} as Words,
  /** The form that is open; empty once it was left. */
  visit: '',
  /** The visits that have this form open in screens below. */
  visitsBelow: [] as string[],
  /** The saves on their way. */
  sending: 0,
  /** The last save. */
  save: {
    /** How many have ended before and with it. */
    number: 0,
    /** The visit that has sent it, or was open when it was refused. */
    visit: '',
    /** What became of it, until the form is opened anew: all is stored, or it was refused. */
    end: '' as '' | 'stored' | 'refused',
    /** Why it was refused, until something else is typed. */
    refusal: '',
  },
  /** The form was left, and what is typed waits for the next visit. */
  isKept: false,
  /** Something else than its user may close it. Then the words wait as well. */
  isInterrupted: false,
}

export type Form = typeof emptyForm

type OfForm = { key: FormKey }
type OfVisit = OfForm & { visit: string }
export type Forms = Partial<Record<FormKey, Form>>

/** Forgets a form that was left, unless something of it is on its way, or waits for the next visit. */
function forget(forms: Forms, key: FormKey) {
  const form = forms[key]
  if (!form || form.visit || form.sending || form.save.refusal) return
  const isWaiting = form.isKept || form.isInterrupted
  if (!isWaiting || Object.keys(form.words).length === 0) delete forms[key]
}

/** A save as it is by now, with those before it of which nobody knows the outcome, and those after it. */
export function findSent({ unsure }: Form, sent: Sent) {
  const place = unsure.findIndex(({ id }) => id === sent.id)
  // The save is gone where the form was given up since.
  const [before, later] = [unsure.slice(0, Math.max(place, 0)), unsure.slice(place + 1)]
  return { sent: { ...sent, began: (unsure[place] ?? sent).began, unsure: before }, later }
}

const setSave = (form: Form, save: Partial<Form['save']>) =>
  void (form.save = { ...form.save, ...save })

const endSave = (form: Form, save: Partial<Form['save']>) =>
  setSave(form, { ...save, number: form.save.number + 1 })

/** What an earlier visit has stored, and how that ended, is nothing to this one. */
const beginVisit = (form: Form, visit: string) => {
  Object.assign(form, { visit, stored: {} })
  setSave(form, { end: '' })
}

function settle(forms: Forms, key: FormKey) {
  const form = forms[key]
  if (form?.sending) form.sending--
  forget(forms, key)
}

/**
 * What is typed into a form and is not stored yet. It is given up when the form is left, unless a save of
 * it is on its way, or was refused when nobody saw it, or a link has closed the form.
 */
export const formsSlice = createSlice({
  name: 'forms',
  initialState: {} as Forms,
  reducers: {
    formOpened(forms, { payload: { key, visit } }: PayloadAction<OfVisit>) {
      const form = (forms[key] ??= { ...emptyForm })
      if (form.visit === visit) return
      if (form.visit) form.visitsBelow = [...form.visitsBelow, form.visit]
      Object.assign(form, { isKept: false, isInterrupted: false })
      beginVisit(form, visit)
    },
    formLeft(forms, { payload }: PayloadAction<OfVisit & { isKept?: boolean }>) {
      const { key, visit, isKept = false } = payload
      const form = forms[key]
      if (form?.visit !== visit) {
        // The next visit may have begun.
        if (form) form.visitsBelow = form.visitsBelow.filter((other) => other !== visit)
        return
      }
      const below = form.visitsBelow.pop()
      // The form is still open there, and goes on with what is typed.
      if (below) return beginVisit(form, below)
      Object.assign(form, { visit: '', isKept })
      // Why a save was refused has been read.
      if (!isKept) setSave(form, { refusal: '' })
      forget(forms, key)
    },
    /** A link, or something above the open forms, may close them now: nobody gives them up by that. */
    openFormsKept(forms) {
      for (const form of Object.values(forms)) if (form?.visit) form.isInterrupted = true
    },
    /** The form was left open after all. */
    formReturnedTo(forms, { payload: { key, visit } }: PayloadAction<OfVisit>) {
      const form = forms[key]
      if (form?.visit === visit) form.isInterrupted = false
    },
    /**
     * Nothing waits for the next visit, but what is being sent stays: it may still be refused. Where the next
     * visit writes something new it goes, too. A refusal then brings it back, unless that visit has begun.
     */
    formGivenUp(forms, { payload }: PayloadAction<OfForm & { isNextNew?: boolean }>) {
      const { key, isNextNew } = payload
      const form = forms[key]
      if (!form || (form.sending && !isNextNew)) return
      if (!form.visit && !form.sending) return void delete forms[key]
      Object.assign(form, { words: {}, began: {}, unsure: [] })
      setSave(form, { end: '', refusal: '' })
    },
    formTyped(forms, { payload }: PayloadAction<OfForm & { words: Words; began?: Words }>) {
      const { key, words, began = {} } = payload
      const form = (forms[key] ??= { ...emptyForm })
      const held = Object.keys(words).map((name) => [name, began[name]])
      form.began = { ...form.began, ...Object.fromEntries(held) }
      form.words = { ...form.words, ...words }
      // The refusal was said of other words.
      setSave(form, { refusal: '' })
    },
    formSent(forms, { payload: { key, sent } }: PayloadAction<OfForm & { sent: Sent }>) {
      const form = (forms[key] ??= { ...emptyForm })
      form.sending++
      form.unsure = [...form.unsure, sent]
      setSave(form, { visit: form.visit, end: '', refusal: '' })
    },
    /** The server has these words. What was typed since then stays, unless they count once. */
    formStored(forms, { payload }: PayloadAction<OfVisit & { sent: Sent }>) {
      const { key } = payload
      const form = forms[key]
      if (!form) return
      const isOver = countsOnce(key)
      // A later visit has nothing left to do, either.
      const visit = isOver ? form.visit : payload.visit
      const { sent, later } = findSent(form, payload.sent)
      const learn = (began: Words) => mergeForm(sent, began)
      form.began = learn(form.began)
      form.unsure = later.map((one) => ({ ...one, began: learn(one.began) }))
      const left = isOver ? {} : mergeForm(form, {})
      for (const name of Object.keys(form.words)) if (!(name in left)) delete form.words[name]
      if (form.visit === visit) Object.assign(form.stored, sent.words)
      const isAll = Object.keys(form.words).length === 0
      if (isAll && (isOver || form.save.visit === visit)) endSave(form, { visit, end: 'stored' })
      settle(forms, key)
    },
    /** With what was sent, in case the form was given up since. */
    formRefused(
      forms,
      { payload }: PayloadAction<OfVisit & { message: string; sent: Sent; isUnsure?: boolean }>,
    ) {
      const { key, message, visit, sent, isUnsure } = payload
      const form = forms[key]
      if (form && !isUnsure) form.unsure = form.unsure.filter(({ id }) => id !== sent.id)
      // A later visit has words of its own, and may be about something else.
      if (form && (!form.visit || form.visit === visit)) {
        if (Object.keys(form.words).length === 0) form.words = sent.words
        endSave(form, { visit: form.visit, end: 'refused', refusal: message })
      }
      settle(forms, key)
    },
  },
})

export const {
  formOpened,
  formReturnedTo,
  formLeft,
  openFormsKept,
  formGivenUp,
  formTyped,
  formSent,
  formStored,
  formRefused,
} = formsSlice.actions

export const selectForm = (state: { forms: Forms }, key: FormKey) => state.forms[key] ?? emptyForm

/**
 * Whether a form that is being saved was left, and is open again. It would show the former record once its words
 * are stored, unless that is read anew before.
 */
export const selectIsOpenAgain = (state: { forms: Forms }, key: FormKey) => {
  const { visit, save } = selectForm(state, key)
  return visit !== '' && visit !== save.visit
}

/** Whether the app's end would lose something that is typed. */
export const selectHasTyped = ({ forms }: { forms: Forms }) =>
  Object.values(forms).some((form) =>
    Object.entries(form?.words ?? {}).some(([name, word]) => !isSame(word, form?.began[name])),
  )

/** One of these that was refused when nobody saw it, or whose words wait for the next visit. */
export const selectWaitingForm = ({ forms }: { forms: Forms }, name: FormName, record: string) =>
  (Object.keys(forms) as FormKey[]).find((key) => {
    const form = forms[key]
    if (!key.startsWith(`${name}/${record}/`) || !form || form.visit) return false
    return form.save.refusal || ((form.isInterrupted || form.isKept) && !form.sending)
  })
