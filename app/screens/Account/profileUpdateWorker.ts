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

function* storeProfile({ payload }: Update) {
  const { form: _form, image, ...changes } = payload
  if (!image && Object.keys(changes).length === 0) return
  const imageURL =
    changes.imageURL || (image?.url && (yield* call(uploadAvatar, image.url, image.name)))
  const body = { ...changes, imageURL, phoneCountry: changes.phoneCountry?.toLowerCase() }
  // Each answer holds the whole profile: the last one has to know them all.
  const { data } = yield* inQueue('profile', () => call(profileApi.updateProfileApi, body))
  const message = 'Update profiles completed.'
  yield* put(updateProfileSuccess({ data: { me: data.profile }, message }))
  // A help desk that stays silent holds up no form.
  yield* spawnForSession(registerIntercomUserWorker, { firstName: changes.firstName })
  // What was missing for a booking may have been filled in, and the checkout goes on from here.
  if ((yield* select(selectTransactProblem))?.length) yield* call(getProfileTransactWorker)
}

const location = 'updateProfileRequest'

const storeForm = formWorker(location, ({ payload }: Update) => payload.form!, storeProfile)

/** The picture of a new user, which no form waits for. */
const storePicture = quietWorker(location, storeProfile, (message) =>
  updateProfileFailure({ message }),
)

export const updateProfileWorker = (action: Update) =>
  action.payload.form ? storeForm(action) : storePicture(action)
