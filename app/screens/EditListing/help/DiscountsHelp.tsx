import { StyleSheet, Text, View } from 'react-native'
import { Divider } from 'app/components/layout/Divider'
import { localizedWithArgs } from 'app/i18n/localized'
import { ScreenTitleSection } from 'app/screens/EditListing/editor/ScreenTitleSection'
import { SettingsScreenSection } from 'app/screens/EditListing/editor/SettingsScreenSection'
import { colorTokens } from 'app/theme/colorTokens'
import { legacyTheme } from 'app/theme/legacyTheme'
import { radiusTokens } from 'app/theme/radiusTokens'
import { helpText } from './helpParts'

const texts = 'pricing.discounts'

export const DiscountsHelp = () => (
  <>
    <ScreenTitleSection title={helpText(`${texts}.title`)} />
    <SettingsScreenSection title={helpText(`${texts}.label`)} />
    <Text style={styles.example}>{helpText(`${texts}.description`)}</Text>
    <View style={styles.box}>
      <Line label={`$100 x 8${helpText(`${texts}.hrs`)}`} amount="$800" />
      <Line
        label={`${localizedWithArgs('common.percent', 20)} ${helpText(`${texts}.discount`)}`}
        amount="-$160.00"
      />
      <Divider variant="extraSmall" style={styles.divider} />
      <Line label={helpText(`${texts}.total`)} amount="$640.00" isTotal />
    </View>
  </>
)

type LineProps = { label: string; amount: string; isTotal?: boolean }

const Line = ({ label, amount, isTotal = false }: LineProps) => (
  <View style={styles.line}>
    <Text style={[styles.text, isTotal && styles.total]}>{label}</Text>
    <Text style={[styles.text, isTotal && styles.total]}>{amount}</Text>
  </View>
)

const { corvantiaHeadlines, corvantiaTypography } = legacyTheme

const styles = StyleSheet.create({
  example: { ...corvantiaTypography.Regular, color: colorTokens.gray800, marginVertical: 16 },
  box: {
    padding: 12,
    gap: 8,
    borderRadius: radiusTokens.rounded6,
    backgroundColor: colorTokens.gray100,
  },
  line: { flexDirection: 'row', justifyContent: 'space-between' },
  divider: { marginVertical: 4 },
  text: { ...corvantiaTypography.Regular, color: colorTokens.gray800 },
  total: corvantiaHeadlines.H6,
})
