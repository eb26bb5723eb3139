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
import { IMAGE_UPLOAD_TIMEOUT, uploadImage } from 'app/services/images/imageService'
import { delaySignOut } from 'app/services/server/pendingWrites'
import { useIsStillFocused } from 'app/services/state/useIsStillFocused'
import { profilesMeSelector } from 'app/session/profileSelectors'
import { useAppSelector } from 'app/session/useAppSelector'
import type { AccountParams } from './accountParams'

/** The account's form, with the upload of a new photo. */
export function useAccountEdit() {
  const isStillFocused = useIsStillFocused()
  const isSessionOpen = useIsSessionOpen()
  const { params } = useRoute<RouteProp<Partial<AccountParams>, 'AccountEditScreen'>>()
  const profile = useAppSelector(profilesMeSelector)
  const [isLoading, setIsLoading] = useState(false)
  /** While a photo is being picked and uploaded. Resolves to false if that has failed. */
  const upload = useRef<Promise<boolean>>(undefined)
  const [isWaiting, setIsWaiting] = useState(false)

  function getNextScreen() {
    // Another screen may be open above this one.
    if (!isStillFocused()) return
    if (!params?.fromBooking) Navigate('AccountScreen', { fromAccountEditAction: true })
    else if (params.listingId) {
      Navigate('ListingScreen', { _id: params.listingId, from: 'deeplink' })
    } else GoBack()
  }
  const { values, updateValues, hasNames, isSubmitting, isKept, submit } = useAccountForm({
    onSaved: getNextScreen,
    isKeptUnsaved: isWaiting,
  })

  async function pickAndUpload() {
    try {
      const photo = await selectImage()
      // The photo picker removes the privacy mask when it closes, but this screen still needs it.
      if (isStillFocused()) maskScreenForSentry()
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
    await (upload.current = pickAndUpload())
    upload.current = undefined
    setIsLoading(false)
  }

  /** The other fields are saved without the photo. */
  function onUploadTimeout() {
    if (isSessionOpen()) showErrorToast(localized('common.exceptions.image_uploading'))
    return true
  }

  /** Waits for a pending upload. If that fails, the form stays open. */
  async function save() {
    if (upload.current) {
      // Marks the form as edited. If the user leaves it now, an unchanged one would be deleted, and the photo lost.
      updateValues({ imageURL: values.imageURL })
      setIsWaiting(true)
      const isUploaded = await delaySignOut(
        withTimeout(upload.current, IMAGE_UPLOAD_TIMEOUT).catch(onUploadTimeout),
      )
      setIsWaiting(false)
      if (!isUploaded || !isKept()) return
    }
    submit()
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
