/*
 * Draws one of two views from `isVerified`, which the caller owns: nothing is fetched or stored
 * here, so a finished verification shows only once a new value is passed in.
 */
import { View, type StyleProp, type ViewStyle } from 'react-native'
import { LinkButton } from 'app/components/buttons/LinkButton'
import { localized } from 'app/i18n/localized'
import { LockCheckIcon } from 'app/icons/namedIcons'
import { colorTokens } from 'app/theme/colorTokens'

type Props = {
  isVerified: boolean
  containerStyle?: StyleProp<ViewStyle>
  /**
   * Used only by the link, as `testID` is: with `isVerified` true neither has an effect.
   */
  openVerify?: () => void
  testID?: string
}

/** A lock icon if it is verified, otherwise a link to verify it. */
export function VerifyState({ isVerified, containerStyle, openVerify, testID }: Props) {
  return (
    <View style={containerStyle}>
      {isVerified ? (
        <LockCheckIcon color={colorTokens.gray500} backgroundColor={colorTokens.baseWhite} />
      ) : (
        <LinkButton onPress={openVerify} testID={testID}>
          {localized('profile.verify_state.success')}
        </LinkButton>
      )}
    </View>
  )
}
