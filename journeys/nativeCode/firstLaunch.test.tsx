import { press, pressText, findText, startPhone } from './phone'

test('a new user finds a space', async () => {
  await startPhone()
  await press('continueAsGuestBtn')
  await press('youActivityTxt')
  await pressText('Photo Shoot')
  await findText(/^\d+ photo shoot spaces$/)
  await press('listingCardTitleLbl')
  await findText('About this space')
})
