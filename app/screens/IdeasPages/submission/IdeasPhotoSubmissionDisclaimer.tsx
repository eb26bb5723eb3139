/*
 * Builds the small print around the submit button's label and two links, by filling the
 * placeholders of one translated sentence. The label is only styled in medium weight, while the
 * other two entries carry a function that opens the document.
 */
import { StyleSheet } from 'react-native'
import { LinkedText, fillPlaceholders } from 'app/components/text/LinkedText'
import { localized } from 'app/i18n/localized'
import { useLinking } from 'app/services/links/useLinking'
import { colorTokens } from 'app/theme/colorTokens'
import { typography } from 'app/theme/typography'

/**
 * Serves both as a key of its own, for the button's label, and as the prefix of the footnote's
 * key.
 */
const submit = 'ideas_pages.submission.shoutout.submit'

/** What the guest agrees to by sending the photos. */
export function IdeasPhotoSubmissionDisclaimer() {
  const { openServicesAgreement, openPrivacyPolicyURL } = useLinking()
  return (
    <LinkedText
      parts={fillPlaceholders(localized(`${submit}.footnote`), [
        { text: localized(submit), style: styles.button },
        {
          text: localized('ideas_pages.photo_selection.agreement'),
          open: openServicesAgreement,
        },
        {
          text: localized('ideas_pages.photo_selection.privacy_policy'),
          open: openPrivacyPolicyURL,
        },
      ])}
      style={styles.text}
      linkStyle={styles.link}
    />
  )
}

/**
 * Must be declared above the styles, which spread it as soon as the module loads.
 */
const gray = { color: colorTokens.gray600 }

const styles = StyleSheet.create({
  text: { ...typography.caption2, ...gray, marginTop: 12 },
  button: { ...typography.caption2M, ...gray },
  link: { ...typography.caption2, ...gray, textDecorationLine: 'underline' },
})
