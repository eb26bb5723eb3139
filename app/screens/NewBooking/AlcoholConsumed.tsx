/*
 * Renders a localized label with the yes or no answer below it. The boolean picks the end of the
 * translation key, so false reads `controls.switch.no`, and an answer appears in both cases.
 */
import { Text, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { localized } from 'app/i18n/localized'

type Props = {
  alcoholConsumed: boolean
  /**
   * None of the styles has a default here, so the look is up to the caller.
   */
  titleStyle?: StyleProp<TextStyle>
  textStyle?: StyleProp<TextStyle>
  containerStyle?: StyleProp<ViewStyle>
}

/** The guest's answer to whether alcohol will be consumed. */
export const AlcoholConsumed = ({
  alcoholConsumed,
  titleStyle,
  textStyle,
  containerStyle,
}: Props) => (
  <View style={containerStyle}>
    <Text style={titleStyle}>{localized('checkout_screen.alcohol_consumed.label')}</Text>
    <Text
      style={textStyle}
      testID={resolveTestID(testIDs.components.alcoholConsumed.alcoholConsumedValue)}
    >
      {localized(`controls.switch.${alcoholConsumed ? 'yes' : 'no'}`)}
    </Text>
  </View>
)
