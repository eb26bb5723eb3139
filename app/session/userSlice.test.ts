import {
  setShouldContactSupportShow,
  userReducer,
  verifyProfileCodeFailure,
  verifyProfileCodeSuccess,
} from './userSlice'

type Actions = Parameters<typeof userReducer>[1][]
const after = (...actions: Actions) => {
  const { verifyCodeFailCounter, shouldContactSupportShow } = actions.reduce(
    userReducer,
    userReducer(undefined, { type: '' }),
  )
  return [verifyCodeFailCounter, shouldContactSupportShow]
}
const wrong = verifyProfileCodeFailure({ method: 'phone', errorMessage: 'Wrong code' })
const right = verifyProfileCodeSuccess({ method: 'phone' })

test('three wrong codes in a row offer help', () => {
  expect(after(wrong, wrong, right)).toEqual([0, false])
  expect(after(wrong, wrong, wrong)).toEqual([3, true])
  expect(after(wrong, wrong, wrong, setShouldContactSupportShow(false))).toEqual([0, false])
})

test('each way of verifying keeps its own result', () => {
  const state = [right, verifyProfileCodeFailure({ method: 'email', errorMessage: 'No' })].reduce(
    userReducer,
    undefined,
  )
  expect(state?.verifyProfileCodeCheckResponse).toMatchObject({
    phone: { success: true, errorMessage: '' },
    email: { failure: true, errorMessage: 'No' },
  })
})
