import { StyleSheet, View } from 'react-native'
import { Button } from 'app/components/buttons/Button'
import { localized } from 'app/i18n/localized'
import { typography } from 'app/theme/typography'
import { AlertText } from './AlertText'

type Props = { message: string; goBack: () => void }

/** Shown in place of a record that no longer exists, since a retry is of no use. */
export const NotFound = ({ message, goBack }: Props) => (
  <View style={styles.center}>
    <AlertText style={styles.message}>{message}</AlertText>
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
