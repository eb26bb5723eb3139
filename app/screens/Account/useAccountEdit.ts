import { useRoute, type RouteProp } from '@react-navigation/native'
import { useRef, useState } from 'react'
import { reportFailure } from 'app/analytics/reportFailure'
import { maskScreenForSentry } from 'app/components/layout/privacyMask'
import { selectImage } from 'app/components/photos/selectImage'
import { showErrorToast } from 'app/components/toasts/showErrorToast'
import { joinNames } from 'app/i18n/labels'
import { localized } from 'app/i18n/localized'
import { addCropToUrl } from 'app/i18n/serverValues'
import { GoBack, Navigate } from 'app/navigation/navigationService'
import { withTimeout } from 'app/platform/device/withTimeout'
import { useAccountForm } from 'app/screens/Auth/useAccountForm'
import { useIsSessionOpen } from 'app/screens/Auth/useIsSessionOpen'
import { MAX_WAIT, uploadImage } from 'app/services/images/imageService'
import { useIsStillFocused } from 'app/services/state/useIsStillFocused'
import { profilesMeSelector } from 'app/session/profileSelectors'
import { useAppSelector } from 'app/session/useAppSelector'
import type { AccountParams } from './accountParams'

/** The account's form: what is typed, the new photo, and saving both. */
export function useAccountEdit() {
  const isShown = useIsStillFocused()
  const isSessionOpen = useIsSessionOpen()
  const { params } = useRoute<RouteProp<Partial<AccountParams>, 'AccountEditScreen'>>()
  const profile = useAppSelector(profilesMeSelector)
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
  const { values, updateValues, hasNames, isSubmitting, isKept, send } = useAccountForm({
    onSaved: getNextScreen,
    isKeptUnsaved: isWaiting,
  })

  async function pickAndSend() {
    try {
      const photo = await selectImage()
      // Picking a photo ends with the mask off, and this screen still needs it.
      if (isShown()) maskScreenForSentry()
      if (!photo) return true
      const { public_id, secure_url } = await uploadImage(photo.uri, photo.fileName)
      if (isKept()) updateValues({ imageId: public_id, imageURL: addCropToUrl(secure_url) })
      return true
    } catch (error) {
      reportFailure('changeImage', error)
      if (isSessionOpen()) showErrorToast(localized('common.exceptions.image_uploading'))
      return false
    }
  }

  async function changeImage() {
    setIsLoading(true)
    await (upload.current = pickAndSend())
    upload.current = undefined
    setIsLoading(false)
  }

  /** What is typed is saved all the same. */
  function giveUpPhoto() {
    if (isSessionOpen()) showErrorToast(localized('common.exceptions.image_uploading'))
    return true
  }

  /** Waits for a photo that is on its way; when it is lost, the form stays open. */
  async function save() {
    if (upload.current) {
      // A form in which nothing is typed would be forgotten when it is left, and the photo with it.
      updateValues({ imageURL: values.imageURL })
      setIsWaiting(true)
      const isSent = await withTimeout(upload.current, MAX_WAIT).catch(giveUpPhoto)
      setIsWaiting(false)
      if (!isSent || !isKept()) return
    }
    send()
  }

  return {
    values,
    updateValues,
    fullName: joinNames(profile?.first_name, profile?.last_name),
    isLoading,
    changeImage,
    canSave: hasNames && !isWaiting && !isSubmitting,
    save,
  }
}
