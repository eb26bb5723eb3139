import { act } from '@testing-library/react-native'
import { press, pressText, findText, startPhone } from './phone'

let setPosition = (_position: { coords: object }) => {}
const mockPosition = new Promise((resolve) => (setPosition = resolve))
jest.mock('expo-location', () => ({
  Accuracy: {},
  requestForegroundPermissionsAsync: async () => ({ granted: true }),
  getCurrentPositionAsync: () => mockPosition,
}))
// A busy machine may need longer to start the app than the app looks for the position.
jest.mock('app/platform/device/withTimeout', () => ({
  withTimeout: <T,>(work: Promise<T>) => work,
}))

test('a new user finds a space, and the phone its position only after the start', async () => {
  await startPhone()
  await press('continueAsGuestBtn')
  // The city of the time zone.
  await findText('New York')
  await act(async () => setPosition({ coords: { latitude: 37.7793, longitude: -122.4193 } }))
  await findText('San Francisco')
  await press('youActivityTxt')
  await pressText('Photo Shoot')
  await findText(/^\d+ photo shoot spaces$/)
  await press('listingCardTitleLbl')
  await findText('About this space')
})
