import { StyleSheet } from 'react-native'
import Animated, { Easing, SlideInDown, SlideOutDown } from 'react-native-reanimated'
import { CloseButton } from 'app/components/buttons/CloseButton'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { AlertText } from 'app/components/text/AlertText'
import { colorTokens } from 'app/theme/colorTokens'
import { radiusTokens } from 'app/theme/radiusTokens'
import { typography } from 'app/theme/typography'

const ids = testIDs.screens.messageChatStream

const entering = SlideInDown.duration(300).easing(Easing.out(Easing.exp))
const exiting = SlideOutDown.duration(200)

type Props = { text: string; onClose: () => void }

/** A warning that slides in above the field for messages. */
export const MessageInputAreaWarning = ({ text, onClose }: Props) => (
  <Animated.View
    entering={entering}
    exiting={exiting}
    style={styles.panel}
    testID={resolveTestID(ids.inputWarningContainer)}
  >
    <AlertText style={styles.text}>{text}</AlertText>
    <CloseButton
      onPress={onClose}
      style={styles.close}
      testID={resolveTestID(ids.inputWarningCloseButton)}
    />
  </Animated.View>
)

const { rounded12 } = radiusTokens

const styles = StyleSheet.create({
  panel: {
    marginBottom: -12,
    paddingTop: 16,
    paddingBottom: 28,
    paddingLeft: 16,
    paddingRight: 56,
    borderTopLeftRadius: rounded12,
    borderTopRightRadius: rounded12,
    backgroundColor: colorTokens.gray200,
  },
  text: typography.body1MLong,
  close: { position: 'absolute', top: 12, right: 12 },
})
