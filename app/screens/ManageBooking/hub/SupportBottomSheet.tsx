/*
 * Fills the bottom sheet that `SupportButton` opens: opening hours, a phone number, the address of
 * the support portal and a button that closes the sheet. The phone line is left out if the
 * settings have no number. The number is formatted for display only, as the link has its own
 * target, and one that contains spaces or dashes already doesn't match the pattern and is shown
 * unchanged.
 */
import { Platform, StyleSheet, Text, View } from 'react-native'
import { LinkButton } from 'app/components/buttons/LinkButton'
import { PrimaryButton } from 'app/components/buttons/PrimaryButton'
import { closeGenericSheet } from 'app/components/sheets/genericSheet'
import { localized, textsUnder } from 'app/i18n/localized'
import { settings } from 'app/platform/settings/settings'
import { ExternalLinks } from 'app/services/links/externalLinks'
import { colorTokens } from 'app/theme/colorTokens'
import { legacyTheme } from 'app/theme/legacyTheme'

/**
 * Reuses the texts of the help page, so a change to them shows in both places.
 */
const phone = textsUnder('account.help_page.phone')

/** When and how the support team can be reached. */
export const SupportBottomSheet = () => (
  <>
    <Text style={supportSheetStyles.bold}>{phone('hours')}</Text>
    <Text style={supportSheetStyles.title}>{phone('description.one')}</Text>
    {!!settings.SUPPORT_PHONE_NUMBER && (
      <View style={[supportSheetStyles.space, styles.line]}>
        <Text style={supportSheetStyles.bold}>{`${phone('heading')}: `}</Text>
        <LinkButton
          link={ExternalLinks.SupportPhoneNumber}
          containerStyle={supportSheetStyles.phoneNumber}
        >
          {formatPhoneNumber(settings.SUPPORT_PHONE_NUMBER)}
        </LinkButton>
      </View>
    )}
    <View style={[supportSheetStyles.space, styles.line]}>
      <Text style={supportSheetStyles.bold}>
        {`${localized('manage_booking.contact_support.team')}: `}
      </Text>
      <LinkButton
        link={ExternalLinks.SupportPortalLink}
        containerStyle={styles.address}
        textStyle={supportSheetStyles.title}
      >
        {ExternalLinks.SupportPortalLink}
      </LinkButton>
    </View>
    <PrimaryButton onPress={() => closeGenericSheet()} containerStyle={supportSheetStyles.button}>
      {localized('account_edit_screen.navigation_header.close')}
    </PrimaryButton>
  </>
)

/** Formats a US number as "+1 415-555-0100". Numbers of other countries stay as they are. */
const formatPhoneNumber = (number: string) =>
  number.replace(/^\+1(\d{3})(\d{3})(\d{4})$/, '+1 $1-$2-$3')

/**
 * The styles are defined below the component that uses them. That works because the component
 * reads them when it renders, after the whole module has run; code that runs on import could not.
 */
const { corvantiaTypography } = legacyTheme

/** The caller that opens the sheet passes `container` to it. */
export const supportSheetStyles = StyleSheet.create({
  container: { alignItems: 'center' },
  title: { ...corvantiaTypography.Regular, textAlign: 'center' },
  bold: { ...corvantiaTypography.Medium, textAlign: 'center' },
  space: { marginTop: 10 },
  button: { marginTop: 10, width: '100%', backgroundColor: colorTokens.purple600 },
  // Aligns the number with the text beside it.
  phoneNumber: { top: Platform.select({ android: 6, default: 2 }) },
})

/**
 * `flexWrap` lets the link move below its caption if both don't fit on one line, and `maxWidth`
 * then keeps a long address within the sheet.
 */
const styles = StyleSheet.create({
  line: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center' },
  // The address is wider than a small phone.
  address: { maxWidth: '100%' },
})
