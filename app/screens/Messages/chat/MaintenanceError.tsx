import { StyleSheet, View } from 'react-native'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { AlertText } from 'app/components/text/AlertText'
import { localized } from 'app/i18n/localized'
import { AlertIcon } from 'app/icons/namedIcons'
import { colorTokens } from 'app/theme/colorTokens'
import { legacyTheme } from 'app/theme/legacyTheme'

const ids = testIDs.components.maintenanceError

/** Replaces a conversation that is unavailable, or is shown below a read-only one. */
export const MaintenanceError = ({ isBelow = false }: { isBelow?: boolean }) => (
  <View style={!isBelow && styles.container} testID={resolveTestID(ids.container)}>
    <View style={styles.row}>
      <AlertIcon color={colorTokens.yellow900} />
      <AlertText style={styles.text} testID={resolveTestID(ids.label)}>
        {localized('screens.message_chat.stream.maintenance_error')}
      </AlertText>
    </View>
  </View>
)

const { corvantiaTypography } = legacyTheme

const styles = StyleSheet.create({
  container: { flex: 1, justifyContent: 'flex-end' },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    padding: 8,
    backgroundColor: colorTokens.yellow200,
  },
  text: { ...corvantiaTypography.SmallBold, flex: 1, color: colorTokens.yellow900 },
})
