import { useState } from 'react'
import { useStore } from 'react-redux'
import { formDiscarded, selectForm } from 'app/services/forms/formsSlice'
import { mergeForm } from 'app/services/forms/merge'
import { useForm } from 'app/services/forms/useForm'
import { profilesMeSelector } from 'app/session/profileSelectors'
import { updateProfileRequest } from 'app/session/profilesSlice'
import type { RootState } from 'app/session/rootState'
import { useAppSelector } from 'app/session/useAppSelector'
import { ssoIdSelector } from 'app/session/userSelectors'

/** The server takes no shorter name, but would take one of blanks. */
const MIN_NAME_LENGTH = 2
const isName = (text: string) => text.length >= MIN_NAME_LENGTH && text.trim() !== ''

type Options = {
  onSaved: () => void
  isKeptUnsaved?: boolean
  /** A step of the sign-up: whoever skips it doesn't give up what an earlier one could not store. */
  isStep?: boolean
  /** What a provider has told of somebody who signs up. */
  names?: { firstName: string; lastName: string }
}

/**
 * What users say of themselves. The account asks for all of it, and each step of the sign-up for a part: what
 * was refused after its step was left goes along with the next one, or waits in the account.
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
    /** Where a new photo is; it belongs to the profile only once the form is saved. */
    imageURL: undefined as string | undefined,
    ...names,
  }
  const unstored = useAppSelector((state) => selectForm(state, key).values)
  const [earlier] = useState(unstored)
  const form = useForm(key, stored, {
    ...options,
    isKeptUnsaved:
      isKeptUnsaved || (isStep && Object.keys(earlier).some((name) => name in unstored)),
  })
  return {
    ...form,
    stored,
    hasNames: isName(form.values.firstName) && isName(form.values.lastName),
    /** False once the form was left without a save, or its user has signed out. */
    isKept: () => Boolean(getState().forms[key]),
    /** Forgets what is typed, unless somebody has tried to save it. */
    giveUp() {
      if (!form.submitError) dispatch(formDiscarded({ key }))
    },
    /** Sends all that is typed by now. */
    send(image?: { url?: string; name?: string }) {
      // Another device may have changed the others since.
      const changes = mergeForm(selectForm(getState(), key), {})
      dispatch(updateProfileRequest({ ...names, ...changes, image, form: key }))
    },
  }
}
