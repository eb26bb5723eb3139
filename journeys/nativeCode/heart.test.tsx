import { act, screen, waitFor } from '@testing-library/react-native'
import { DeviceEventEmitter, Platform } from 'react-native'
import { findText, press, startPhone, type } from './phone'

/** Sends the events of an iPhone's swipe that closes the card around this content. */
async function swipeAway(content: Awaited<ReturnType<typeof findText>>) {
  let card: typeof content | null = content
  while (card && card.props.handlerType !== 'PanGestureHandler') card = card.parent
  await waitFor(() => expect(card?.props.handlerTag).toBeGreaterThan(0))
  const { handlerTag, onGestureHandlerStateChange: emit } = card!.props
  const end = { state: 5, translationX: 300, translationY: 700, velocityX: 900, velocityY: 900 }
  await act(async () => emit({ nativeEvent: { handlerTag, ...end } }))
}

test('closing the sign-up abandons the save that led to it', async () => {
  await startPhone()
  await press('continueAsGuestBtn')
  await press('favoriteBtn')
  const signUp = await findText('Sign up to save this space')
  if (Platform.OS === 'ios') await swipeAway(signUp)
  else await act(async () => DeviceEventEmitter.emit('hardwareBackPress'))

  await press('accountTab')
  await type('signUpEmailAddressTxt', 'maya@example.com')
  await type('signUpPasswordTxt', 'password1')
  await press('signUpSignUpBtn')
  await findText('Back to your board')
  // By now the sheet would have opened.
  await act(() => new Promise((resolve) => setTimeout(resolve, 2000)))
  expect(screen.queryByText('Create new board')).toBeNull()
})
