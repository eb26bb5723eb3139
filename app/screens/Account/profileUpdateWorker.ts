import { call, put, select } from 'typed-redux-saga'
import { addCropToUrl } from 'app/i18n/serverValues'
import { changeAvatarLoading } from 'app/screens/Auth/authStepperSlice'
import { formWorker } from 'app/services/forms/formWorker'
import { uploadImage } from 'app/services/images/imageService'
import { profileApi } from 'app/services/profile/profileApi'
import { inQueue } from 'app/services/state/inQueue'
import { quietWorker } from 'app/services/state/worker'
import { selectTransactProblem } from 'app/session/profileSelectors'
import {
  updateProfileFailure,
  updateProfileSuccess,
  type updateProfileRequest,
} from 'app/session/profilesSlice'
import { spawnForSession } from 'app/session/sessionEnded'
import { registerIntercomUserWorker } from './helpDeskWorkers'
import { getProfileTransactWorker } from './profileWorkers'

function* uploadAvatar(url: string, name = 'avatar') {
  yield* put(changeAvatarLoading(true))
  try {
    const { secure_url } = yield* call(uploadImage, url, name)
    return addCropToUrl(secure_url)
  } finally {
    yield* put(changeAvatarLoading(false))
  }
}

type Update = ReturnType<typeof updateProfileRequest>

function* saveProfile({ payload }: Update) {
  const { form: _form, image, ...changes } = payload
  if (!image && Object.keys(changes).length === 0) return
  const imageURL =
    changes.imageURL || (image?.url && (yield* call(uploadAvatar, image.url, image.name)))
  const body = { ...changes, imageURL, phoneCountry: changes.phoneCountry?.toLowerCase() }
  // In a queue: each response contains the whole profile, so the last one must include all changes.
  const { data } = yield* inQueue('profile', () => call(profileApi.updateProfileApi, body))
  const message = 'Update profiles completed.'
  yield* put(updateProfileSuccess({ data: { me: data.profile }, message }))
  // Not awaited: a help desk that doesn't respond must not block the form.
  yield* spawnForSession(registerIntercomUserWorker, { firstName: changes.firstName })
  // The user may have filled in what was missing for a booking. The checkout continues after this check.
  if ((yield* select(selectTransactProblem))?.length) yield* call(getProfileTransactWorker)
}

const location = 'updateProfileRequest'

const saveForm = formWorker(location, ({ payload }: Update) => payload.form!, saveProfile)

/** Saves the photo of a new user, which belongs to no form. */
const savePhoto = quietWorker(location, saveProfile, (message) => updateProfileFailure({ message }))

export const updateProfileWorker = (action: Update) =>
  action.payload.form ? saveForm(action) : savePhoto(action)
