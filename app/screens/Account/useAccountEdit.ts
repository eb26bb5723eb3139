import { useRoute, type RouteProp } from '@react-navigation/native'
import { useRef, useState } from 'react'
import { useDispatch } from 'react-redux'
import { reportFailure } from 'app/analytics/reportFailure'
import { tellFailure } from 'app/components/toasts/tellFailure'
import { joinNames } from 'app/i18n/labels'
import { localized } from 'app/i18n/localized'
import { addCropToUrl } from 'app/i18n/serverValues'
import { GoBack, Navigate } from 'app/navigation/navigationService'
import { maskScreenForSentry } from 'app/components/layout/privacyMask'
import { useIsSessionOpen } from 'app/screens/Auth/useIsSessionOpen'
import { uploadImage } from 'app/services/images/imageService'
import type { Profile } from 'app/services/profile/profile'
import { useIsShown } from 'app/services/state/useIsShown'
import { profilesMeSelector, selectIsProfileSending } from 'app/session/profileSelectors'
import { updateProfileRequest } from 'app/session/profilesSlice'
import { useAppSelector } from 'app/session/useAppSelector'
import type { AccountParams } from './accountParams'
import { selectImage } from 'app/components/photos/selectImage'
import { useStepId } from 'app/session/useStepId'

const MIN_NAME_LENGTH = 2

const formOf = (profile?: Profile | null) => ({
  firstName: profile?.first_name ?? '',
  lastName: profile?.last_name ?? '',
  profession: profile?.profession ?? '',
  organization: profile?.organization ?? '',
})

/** What the form takes over when it changes. A profile that was only read again leaves what is typed. */
const newsOf = (profile?: Profile | null) =>
  JSON.stringify([formOf(profile), profile?.avatar_id, profile?.phone_verified])

/** The account's form: what is typed, the new photo, and saving both. */
export function useAccountEdit() {
  const dispatch = useDispatch()
  const isShown = useIsShown()
  const isSessionOpen = useIsSessionOpen()
  const { params } = useRoute<RouteProp<Partial<AccountParams>, 'AccountEditScreen'>>()
  const profile = useAppSelector(profilesMeSelector)
  const news = newsOf(profile)
  const [shownNews, setShownNews] = useState(news)
  const [form, setForm] = useState(() => formOf(profile))
  const [imageId, setImageId] = useState(profile?.avatar_id)
  const [imageURL, setImageURL] = useState<string>()
  const [isLoading, setIsLoading] = useState(false)
  /** The photo that is being picked or sent: its address, null without one, nothing when that failed. */
  const upload = useRef<Promise<string | null | undefined>>(undefined)
  const [isWaiting, setIsWaiting] = useState(false)
  const isSending = useAppSelector(selectIsProfileSending)

  if (news !== shownNews) {
    setShownNews(news)
    setForm(formOf(profile))
    setImageId(profile?.avatar_id)
  }

  async function pickAndSend() {
    try {
      const photo = await selectImage()
      // Picking a photo ends with the mask off, and this screen still needs it.
      if (isShown()) maskScreenForSentry()
      if (!photo) return null
      const { public_id, secure_url } = await uploadImage(photo.uri, photo.fileName)
      const address = addCropToUrl(secure_url)
      setImageId(public_id)
      setImageURL(address)
      return address
    } catch (error) {
      reportFailure('changeImage', error)
      if (isSessionOpen()) tellFailure(localized('common.exceptions.image_uploading'))
      return undefined
    }
  }

  /** The photo belongs to the profile only once the form is saved. */
  async function changeImage() {
    setIsLoading(true)
    await (upload.current = pickAndSend())
    upload.current = undefined
    setIsLoading(false)
  }

  function getNextScreen() {
    // The user may have left before the answer came.
    if (!isShown()) return
    if (!params?.fromBooking) Navigate('AccountScreen', { fromAccountEditAction: true })
    else if (params.listingId) {
      Navigate('ListingScreen', { _id: params.listingId, from: 'deeplink' })
    } else GoBack()
  }
  const askedBy = useStepId(getNextScreen)

  const send = (photo = imageURL) =>
    void dispatch(updateProfileRequest({ ...form, imageURL: photo, askedBy }))

  /** Waits for a photo that is on its way; when it is lost, the form stays open. */
  async function sendWithPhoto(sending: Promise<string | null | undefined>) {
    setIsWaiting(true)
    const address = await sending
    setIsWaiting(false)
    if (address !== undefined && isSessionOpen()) send(address ?? imageURL)
  }

  return {
    ...form,
    change: (part: Partial<typeof form>) => setForm({ ...form, ...part }),
    fullName: joinNames(profile?.first_name, profile?.last_name),
    imageId,
    isLoading,
    changeImage,
    canSave:
      !isWaiting &&
      !isSending &&
      [form.firstName, form.lastName].every(({ length }) => length >= MIN_NAME_LENGTH),
    save: () => (upload.current ? sendWithPhoto(upload.current) : send()),
  }
}
