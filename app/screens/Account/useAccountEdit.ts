import { useRoute, type RouteProp } from '@react-navigation/native'
import { useRef, useState } from 'react'
import { useStore } from 'react-redux'
import { reportFailure } from 'app/analytics/reportFailure'
import { maskScreenForSentry } from 'app/components/layout/privacyMask'
import { selectImage } from 'app/components/photos/selectImage'
import { tellFailure } from 'app/components/toasts/tellFailure'
import { joinNames } from 'app/i18n/labels'
import { localized } from 'app/i18n/localized'
import { addCropToUrl } from 'app/i18n/serverValues'
import { GoBack, Navigate } from 'app/navigation/navigationService'
import { useIsSessionOpen } from 'app/screens/Auth/useIsSessionOpen'
import { selectForm } from 'app/services/forms/formsSlice'
import { useKept } from 'app/services/forms/useKept'
import { uploadImage } from 'app/services/images/imageService'
import type { Profile } from 'app/services/profile/profile'
import { useIsShown } from 'app/services/state/useIsShown'
import { profilesMeSelector } from 'app/session/profileSelectors'
import { updateProfileRequest } from 'app/session/profilesSlice'
import type { RootState } from 'app/session/rootState'
import { useAppSelector } from 'app/session/useAppSelector'
import { ssoIdSelector } from 'app/session/userSelectors'
import type { AccountParams } from './accountParams'

const MIN_NAME_LENGTH = 2

const formOf = (profile?: Profile | null) => ({
  firstName: profile?.first_name ?? '',
  lastName: profile?.last_name ?? '',
  profession: profile?.profession ?? '',
  organization: profile?.organization ?? '',
  imageId: profile?.avatar_id,
  /** Where a new photo is; it belongs to the profile only once the form is saved. */
  imageURL: undefined as string | undefined,
})

/** The account's form: what is typed, the new photo, and saving both. */
export function useAccountEdit() {
  const { dispatch, getState } = useStore<RootState>()
  const isShown = useIsShown()
  const isSessionOpen = useIsSessionOpen()
  const { params } = useRoute<RouteProp<Partial<AccountParams>, 'AccountEditScreen'>>()
  const profile = useAppSelector(profilesMeSelector)
  const key = `account/${useAppSelector(ssoIdSelector)}` as const
  const [isLoading, setIsLoading] = useState(false)
  /** The photo that is being picked or sent: whether that went well. */
  const upload = useRef<Promise<boolean>>(undefined)
  const [isWaiting, setIsWaiting] = useState(false)

  function getNextScreen() {
    // Another screen may lie above.
    if (!isShown()) return
    if (!params?.fromBooking) Navigate('AccountScreen', { fromAccountEditAction: true })
    else if (params.listingId) {
      Navigate('ListingScreen', { _id: params.listingId, from: 'deeplink' })
    } else GoBack()
  }
  const { words, type, isSending } = useKept(key, formOf(profile), {
    onStored: getNextScreen,
    onRefused: () => tellFailure(),
    isKeptUnsaved: isWaiting,
  })

  /** Neither a form that was left takes the photo nor one of the next user. */
  const isKept = () => Boolean(getState().forms[key])

  async function pickAndSend() {
    try {
      const photo = await selectImage()
      // Picking a photo ends with the mask off, and this screen still needs it.
      if (isShown()) maskScreenForSentry()
      if (!photo) return true
      const { public_id, secure_url } = await uploadImage(photo.uri, photo.fileName)
      if (isKept()) type({ imageId: public_id, imageURL: addCropToUrl(secure_url) })
      return true
    } catch (error) {
      reportFailure('changeImage', error)
      if (isSessionOpen()) tellFailure(localized('common.exceptions.image_uploading'))
      return false
    }
  }

  async function changeImage() {
    setIsLoading(true)
    await (upload.current = pickAndSend())
    upload.current = undefined
    setIsLoading(false)
  }

  /** Waits for a photo that is on its way; when it is lost, the form stays open. */
  async function save() {
    if (upload.current) {
      setIsWaiting(true)
      const isSent = await upload.current
      setIsWaiting(false)
      if (!isSent || !isKept()) return
    }
    const { words } = selectForm(getState(), key)
    dispatch(updateProfileRequest({ ...formOf(profile), ...words, form: key }))
  }

  return {
    words,
    type,
    fullName: joinNames(profile?.first_name, profile?.last_name),
    isLoading,
    changeImage,
    canSave:
      !isWaiting &&
      !isSending &&
      [words.firstName, words.lastName].every(({ length }) => length >= MIN_NAME_LENGTH),
    save,
  }
}
