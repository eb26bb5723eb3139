/*
 * Renders the cancellation policy of the quoted booking and, below it, the legal text with its
 * links. The policy comes from the store and is passed down as a prop, first to the short row and
 * from there to the bottom sheet that spells it out. The legal text gives way when the terms
 * experiment has the checkout footer ask for agreement instead.
 */
import { Fragment } from 'react'
import { Pressable, StyleSheet, Text, View } from 'react-native'
import { useTermsExperiment } from 'app/analytics/useExperimentValues'
import { Divider } from 'app/components/layout/Divider'
import { openTooltipSheet } from 'app/components/sheets/tooltipSheet'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { localized } from 'app/i18n/localized'
import { selectBookingCancellationPolicy } from 'app/screens/NewBooking/quoteSelectors'
import { useLinking } from 'app/services/links/useLinking'
import type { CancellationPolicy } from 'app/session/envConfig'
import { useAppSelector } from 'app/session/useAppSelector'
import { colorTokens } from 'app/theme/colorTokens'
import { opacityTokens } from 'app/theme/opacityTokens'
import { typography } from 'app/theme/typography'

const ids = testIDs.components.cancellationPolicy

/** What a cancellation costs, and what the guest agrees to. */
export function PolicySection() {
  // Both hooks run before the early return, because React needs the same hooks in the same order
  // on each render, with or without a policy.
  const policy = useAppSelector(selectBookingCancellationPolicy)
  const isAgreedInFooter = useTermsExperiment()
  // Without a policy the whole section stays away, dividers and legal text included.
  if (!policy) return null
  return (
    <>
      <Divider style={styles.divider} />
      <CheckoutCancellationPolicy policy={policy} />
      {!isAgreedInFooter && (
        <>
          <Divider style={styles.divider} />
          <CheckoutTerms />
        </>
      )}
    </>
  )
}

/**
 * One row with the title of the policy and a button for the details.
 */
function CheckoutCancellationPolicy({ policy }: { policy: CancellationPolicy }) {
  // The sheet's content is created at the moment of the press and keeps the policy of that render.
  // A policy that changes in the store afterwards doesn't reach a sheet opened this way.
  const showDetails = () =>
    openTooltipSheet(<CancellationPolicyBottomSheet policy={policy} />, {
      title: localized('screens.checkout.cancellation_policy_bottom_sheet.title'),
    })
  return (
    <View>
      <Text role="heading" aria-level={2} style={typography.body2M}>
        {localized('screens.checkout.cancellation_policy.title')}
      </Text>
      <View style={styles.row}>
        <Text style={styles.gray} testID={resolveTestID(ids.cancellationPolicyValueLabel)}>
          {policy.title}
        </Text>
        <Pressable
          role="button"
          hitSlop={12}
          onPress={showDetails}
          style={({ pressed }) => pressed && { opacity: opacityTokens.active }}
          testID={resolveTestID(ids.cancellationPolicyLearnMoreButton)}
        >
          <Text style={typography.body2Link}>{localized('common.labels.details')}</Text>
        </Pressable>
      </View>
    </View>
  )
}

/**
 * The description may be one string, a list of strings or absent. Wrapping it in an array and
 * flattening once makes a list of each: 'a' becomes ['a'], ['a', 'b'] stays ['a', 'b'], and a
 * missing one becomes [] and renders no paragraph. The paragraphs serve as React keys, so they
 * need to differ from one another.
 */
const CancellationPolicyBottomSheet = ({ policy }: { policy: CancellationPolicy }) => (
  <View style={styles.sheet}>
    <Text style={typography.body2M}>{policy.title}</Text>
    {[policy.description ?? []].flat().map((paragraph) => (
      <Text key={paragraph} style={styles.gray}>
        {paragraph}
      </Text>
    ))}
  </View>
)

/**
 * Builds one running sentence out of plain strings and links, so that it wraps as a single text.
 */
function CheckoutTerms() {
  const links = useLinking()
  const text = (key: string) => localized(`booking.request_to_book.confirmation.${key}`)
  // Plain strings are shown as they are, and objects become links that call their `open`. Nothing
  // is inserted between neighbours, so the trailing spaces written here are the ones that separate
  // words, and dropping one glues two pieces together. The order is that of the sentence and is
  // the same for all languages.
  const pieces = [
    `${text('by_clicking_below')}${text('text_two')} `,
    { text: localized('common.corvantia_fees_overview'), open: links.openFeesOverview },
    text('&'),
    { text: text('text_three'), open: links.openTermsURL },
    `${text('text_four')} `,
    { text: `${text('text_five')} `, open: links.openCommunityGuideLines },
    `${text('and')} `,
    { text: text('text_six'), open: links.openCancellationPolicy },
  ]
  // Each piece is keyed by its own text, spaces included, so two siblings with the same wording
  // would clash. The `typeof` test is also what tells TypeScript that the other branch has `open`.
  return (
    <Text style={styles.terms}>
      {pieces.map((piece) =>
        typeof piece === 'string' ? (
          <Fragment key={piece}>{piece}</Fragment>
        ) : (
          <Text key={piece.text} role="link" style={styles.link} onPress={() => void piece.open()}>
            {piece.text}
          </Text>
        ),
      )}
    </Text>
  )
}

const styles = StyleSheet.create({
  divider: { marginVertical: 24 },
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: 16, marginTop: 8 },
  gray: { ...typography.body2, color: colorTokens.gray600 },
  sheet: { gap: 16, paddingVertical: 8 },
  terms: { ...typography.caption2, color: colorTokens.gray600, marginBottom: 24 },
  link: { ...typography.caption2M, color: colorTokens.gray600, textDecorationLine: 'underline' },
})
