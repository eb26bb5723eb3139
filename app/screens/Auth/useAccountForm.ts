import { useState } from 'react'
import { useStore } from 'react-redux'
import { formDiscarded, selectForm } from 'app/services/forms/formsSlice'
import { mergeForm } from 'app/services/forms/merge'
import { useForm } from 'app/services/forms/useForm'
import type { ProfileChanges } from 'app/services/profile/profileApi'
import { profilesMeSelector } from 'app/session/profileSelectors'
import { updateProfileRequest } from 'app/session/profilesSlice'
import type { RootState } from 'app/session/rootState'
import { useAppSelector } from 'app/session/useAppSelector'
import { ssoIdSelector } from 'app/session/userSelectors'

/** The server rejects shorter names, but accepts one that is only spaces. */
const MIN_NAME_LENGTH = 2
const isName = (text: string) => text.length >= MIN_NAME_LENGTH && text.trim() !== ''

type Options = {
  onSaved: () => void
  isKeptUnsaved?: boolean
  /** A step of the sign-up. Skipping it keeps the values that an earlier step has failed to save. */
  isStep?: boolean
  /** The names from the provider, during a sign-up. */
  names?: { firstName: string; lastName: string }
}

/**
 * The form of the user's own profile. The account screen shows all of its fields, and each step of the sign-up
 * some of them. If a save fails after its step was left, the next step submits the values again, or the account
 * screen shows them as unsaved.
 */
export function useAccountForm({ names, isStep, isKeptUnsaved, ...options }: Options) {
  const { dispatch, getState } = useStore<RootState>()
  const profile = useAppSelector(profilesMeSelector)
  const key = `account/${useAppSelector(ssoIdSelector)}` as const
  const stored = {
    firstName: profile?.first_name ?? '',
    lastName: profile?.last_name ?? '',
    profession: profile?.profession ?? '',
    organization: profile?.organization ?? '',
    imageId: profile?.avatar_id,
    /** The URL of a new photo. It is uploaded already, but in the profile only once the form is saved. */
    imageURL: undefined as string | undefined,
    ...names,
  } satisfies ProfileChanges & { imageId?: string }
  const unsaved = useAppSelector((state) => selectForm(state, key).values)
  const [earlierUnsaved] = useState(unsaved)
  const form = useForm(key, stored, {
    ...options,
    isKeptUnsaved:
      isKeptUnsaved || (isStep && Object.keys(earlierUnsaved).some((name) => name in unsaved)),
  })
  return {
    ...form,
    stored,
    hasNames: isName(form.values.firstName) && isName(form.values.lastName),
    /** False once the user has left the form without a save, or signed out. */
    isKept: () => Boolean(getState().forms[key]),
    /** Discards the unsaved changes, unless a save of them has failed. */
    discard() {
      if (!form.submitError) dispatch(formDiscarded({ key }))
    },
    /** Submits all unsaved changes. */
    submit(image?: { url?: string; name?: string }) {
      // Only the changed fields: another device may have changed the others since.
      const changes = mergeForm(selectForm(getState(), key), {})
      dispatch(updateProfileRequest({ ...names, ...changes, image, form: key }))
    },
  }
}
