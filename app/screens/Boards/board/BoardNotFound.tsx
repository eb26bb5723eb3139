import { StyleSheet, View } from 'react-native'
import { Button } from 'app/components/buttons/Button'
import { AlertText } from 'app/components/text/AlertText'
import { localized } from 'app/i18n/localized'
import { typography } from 'app/theme/typography'

/** Shown in place of a board that was deleted. */
export const BoardNotFound = ({ goBack }: { goBack: () => void }) => (
  <View style={styles.center}>
    <AlertText style={styles.message}>{localized('screens.board.gone')}</AlertText>
    <Button text={localized('components.screen_loader.button.go_back')} onPress={goBack} />
  </View>
)

const styles = StyleSheet.create({
  center: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 24,
    paddingHorizontal: 24,
    // Centres the content on the whole screen, including the header.
    paddingBottom: 64,
  },
  message: { ...typography.body1Long, textAlign: 'center' },
})
