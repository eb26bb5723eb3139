import { call, put } from 'typed-redux-saga'
import { tellFailure } from 'app/components/toasts/tellFailure'
import { localized } from 'app/i18n/localized'
import { addCropToUrl } from 'app/i18n/serverValues'
import { changeAvatarLoading } from 'app/screens/Auth/authStepperSlice'
import { uploadImage } from 'app/services/images/imageService'
import { profileApi } from 'app/services/profile/profileApi'
import { readErrorText } from 'app/services/server/readRefusal'
import { worker } from 'app/services/state/worker'
import {
  setPhoneErrorMessage,
  updateProfileFailure,
  updateProfileSuccess,
  type updateProfileRequest,
} from 'app/session/profilesSlice'
import { registerIntercomUserWorker } from './helpDeskWorkers'
import { StepDoneSubject$ } from 'app/session/StepDoneSubject'

function* uploadAvatar(url: string, name = 'avatar') {
  yield* put(changeAvatarLoading(true))
  try {
    const { secure_url } = yield* call(uploadImage, url, name)
    return addCropToUrl(secure_url)
  } finally {
    yield* put(changeAvatarLoading(false))
  }
}

/** The phone's screen shows below the number that the server keeps the former one. */
const isPhoneRefused = (error: unknown) => readErrorText(error) === 'Phone not Updatable'

export const updateProfileWorker = worker(
  'updateProfileRequest',
  function* ({ payload }: ReturnType<typeof updateProfileRequest>) {
    const { image, askedBy, phoneCountry, ...changes } = payload
    const failed = localized('common.exceptions.something_went_wrong')
    try {
      const imageURL =
        changes.imageURL || (image?.url && (yield* call(uploadAvatar, image.url, image.name)))
      const { data } = yield* call(profileApi.updateProfileApi, {
        ...changes,
        imageURL,
        phoneCountry: phoneCountry?.toLowerCase(),
      })
      const message = 'Update profiles completed.'
      yield* put(updateProfileSuccess({ data: { me: data.profile }, message }))
    } catch (error) {
      if (isPhoneRefused(error)) yield* put(setPhoneErrorMessage(failed))
      // Nobody waits for a picture that came along with a sign-in.
      else if (askedBy) tellFailure(failed)
      throw error
    }
    yield* call(registerIntercomUserWorker, { firstName: changes.firstName })
    if (askedBy) StepDoneSubject$.next(askedBy)
  },
  (message) => updateProfileFailure({ message }),
)
