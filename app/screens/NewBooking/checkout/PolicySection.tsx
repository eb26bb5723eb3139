/*
 * Closes the checkout column with the cancellation policy of the booking and, depending on an
 * experiment, the sentence by which the guest agrees to the terms. That sentence is built from
 * translated pieces, some of which open a document when pressed.
 */
import { StyleSheet } from 'react-native'
import { useTermsExperiment } from 'app/analytics/useExperimentValues'
import { Divider } from 'app/components/layout/Divider'
import { Separator } from 'app/components/layout/Separator'
import { LinkedText } from 'app/components/text/LinkedText'
import { localized, textsUnder } from 'app/i18n/localized'
import { selectBookingCancellationPolicy } from 'app/records/bookingInProgress/quoteSelectors'
import { CancellationPolicy } from 'app/screens/NewBooking/CancellationPolicy'
import { useLinking } from 'app/services/links/useLinking'
import { useAppSelector } from 'app/session/useAppSelector'
import { colorTokens } from 'app/theme/colorTokens'
import { typography } from 'app/theme/typography'

/** The cancellation policy, and the terms that the guest agrees to. */
export function PolicySection({ listingId }: { listingId: string }) {
  const policy = useAppSelector((state) => selectBookingCancellationPolicy(state, listingId))
  // When true, the terms are left out here and a plain gap of 24 takes their place. The hook
  // stands before the early return because React needs the same hooks in the same order on each
  // render.
  const isAgreedInFooter = useTermsExperiment()
  // Without a policy the terms disappear as well, not just the policy itself.
  if (!policy) return null
  return (
    <>
      <Divider style={styles.divider} />
      <CancellationPolicy
        cancellationPolicy={policy}
        linkText={localized('common.labels.details')}
      />
      {isAgreedInFooter ? (
        <Separator size={24} />
      ) : (
        <>
          <Divider style={styles.divider} />
          <CheckoutTerms />
        </>
      )}
    </>
  )
}

/**
 * Kept apart from PolicySection so that the link and text hooks run only when the terms are shown
 * here.
 */
function CheckoutTerms() {
  const links = useLinking()
  const text = textsUnder('booking.request_to_book.confirmation')
  // The order of the parts is the order of the sentence. Strings are plain text and objects are
  // links that call open. The spaces inside the templates separate neighbouring parts, so keep
  // them when a part is moved.
  const parts = [
    `${text('by_clicking_below')}${text('text_two')} `,
    { text: localized('common.corvantia_fees_overview'), open: links.openFeesOverview },
    text('&'),
    { text: text('text_three'), open: links.openTermsURL },
    `${text('text_four')} `,
    { text: text('text_five'), open: links.openCommunityGuideLines },
    ` ${text('and')} `,
    { text: text('text_six'), open: links.openCancellationPolicy },
  ]
  return <LinkedText parts={parts} style={styles.terms} linkStyle={styles.link} />
}

/**
 * Links have the same grey as the text around them, so the underline is what sets them apart.
 */
const styles = StyleSheet.create({
  divider: { marginVertical: 24 },
  terms: { ...typography.caption2, color: colorTokens.gray600, marginBottom: 24 },
  link: { ...typography.caption2M, color: colorTokens.gray600, textDecorationLine: 'underline' },
})
