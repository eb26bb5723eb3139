/*
 * Shows a short text link that reports presses to the caller and dims while pressed. The text is
 * either the caller's or a localized default, in one of two looks.
 */
import { Pressable, Text } from 'react-native'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { localized } from 'app/i18n/localized'
import { colorTokens } from 'app/theme/colorTokens'
import { opacityTokens } from 'app/theme/opacityTokens'
import { typography } from 'app/theme/typography'

type Props = {
  onPress: () => void
  /** In the brand's colour instead of underlined. */
  highlighted?: boolean
  /**
   * An empty string also gives the default text, because the fallback uses `||`.
   */
  text?: string
  testID?: string
}

export const LearnMoreButton = ({ onPress, highlighted = false, text, testID }: Props) => (
  <Pressable
    role="button"
    hitSlop={12}
    onPress={onPress}
    style={({ pressed }) => pressed && { opacity: opacityTokens.active }}
  >
    <Text
      style={highlighted ? highlightedText : typography.body2Link}
      testID={resolveTestID(testID)}
    >
      {text || localized('components.learn_more_button')}
    </Text>
  </Pressable>
)

/**
 * Read only when the component renders, so it may stand below it.
 */
const highlightedText = { ...typography.body2M, color: colorTokens.purple600 }
