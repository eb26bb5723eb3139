import { useRoute } from '@react-navigation/native'
import { Text } from 'react-native'
import { localized } from 'app/i18n/localized'
import { selectBoardsActiveListingId } from 'app/records/boards/boardsSelectors'
import type { AuthParams } from 'app/screens/Auth/authParams'
import { selectIsSessionRevoked } from 'app/screens/Auth/authSelectors'
import { accountStyles } from 'app/screens/Auth/confirmCommonStyles'
import { useAppSelector } from 'app/session/useAppSelector'

export function AccountSignInHeader() {
  const params = useRoute().params as AuthParams['SignInScreen'] | undefined
  const hasSpace = Boolean(useAppSelector(selectBoardsActiveListingId))
  // If the session was revoked, the space may have been saved long before, and isn't why the user signs in.
  const isSavingSpace = !useAppSelector(selectIsSessionRevoked) && hasSpace
  return (
    <Text role="heading" aria-level={1} style={accountStyles.title}>
      {params?.customTitle ||
        localized(isSavingSpace ? 'account.sign_in.title.save_space' : 'account.sign_in.title')}
    </Text>
  )
}
