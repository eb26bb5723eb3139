import { isAxiosError } from 'axios'
import { call, put } from 'typed-redux-saga'
import { reportFailure } from 'app/analytics/reportFailure'
import { localized } from 'app/i18n/localized'
import { addCropToUrl } from 'app/i18n/serverValues'
import { changeAvatarLoading } from 'app/screens/Auth/authStepperSlice'
import { uploadImage } from 'app/services/images/imageService'
import { profileApi } from 'app/services/profile/profileApi'
import {
  setPhoneErrorMessage,
  updateProfileFailure,
  updateProfileSuccess,
  type updateProfileRequest,
} from 'app/session/profilesSlice'
import { registerIntercomUserWorker } from './helpDeskWorkers'

function* uploadAvatar(url: string, name = 'avatar') {
  yield* put(changeAvatarLoading(true))
  try {
    const { secure_url } = yield* call(uploadImage, url, name)
    return addCropToUrl(secure_url)
  } finally {
    yield* put(changeAvatarLoading(false))
  }
}

export function* updateProfileWorker({ payload }: ReturnType<typeof updateProfileRequest>) {
  try {
    const { image, getNextScreen, phoneCountry, ...changes } = payload
    const imageURL =
      changes.imageURL || (image?.url && (yield* call(uploadAvatar, image.url, image.name)))
    const { data } = yield* call(profileApi.updateProfileApi, {
      ...changes,
      imageURL,
      phoneCountry: phoneCountry?.toLowerCase(),
    })
    const message = 'Update profiles completed.'
    yield* put(updateProfileSuccess({ data: { me: data.profile }, message }))
    yield* call(registerIntercomUserWorker, { firstName: changes.firstName })
    getNextScreen?.()
  } catch (error) {
    yield* put(updateProfileFailure({ message: reportFailure('updateProfileRequest', error) }))
    if (isAxiosError(error) && error.response?.data?.error === 'Phone not Updatable') {
      yield* put(setPhoneErrorMessage(localized('common.exceptions.something_went_wrong')))
    }
  }
}
