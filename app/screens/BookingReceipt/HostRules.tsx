/*
 * Shows the house rules in a collapsible box with a checkbox to accept them. Acceptance and its
 * error live in the store under the booking's id, while the expanded state is local to the
 * component. Both the checkbox and a change of the rules go through accept, so there is a single
 * way to write the answer.
 */
import { LinearGradient } from 'expo-linear-gradient'
import { useState } from 'react'
import { StyleSheet, Text, View } from 'react-native'
import { useDispatch } from 'react-redux'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { ReadMoreButton } from 'app/components/text/ReadMoreButton'
import { localized } from 'app/i18n/localized'
import { HostRulesIcon } from 'app/icons/namedIcons'
import { useRunWhileFocused } from 'app/navigation/useRunWhileFocused'
import { describeRules, hostRulesMutator } from 'app/records/listings/hostRules'
import { Rule } from 'app/screens/Bookings/Rule'
import { setHostRulesAcceptance } from 'app/screens/CustomOffer/customOfferSlice'
import { useCustomOffer } from 'app/screens/CustomOffer/useCustomOffer'
import { colorTokens } from 'app/theme/colorTokens'
import { legacyTheme } from 'app/theme/legacyTheme'
import { HostRulesAcceptanceCheckbox } from './HostRulesAcceptanceCheckbox'

const ids = testIDs.screens.hostRules

/**
 * The type comes from hostRulesMutator, so whatever that function can read is allowed here, be it
 * a loaded listing or the one inside a booking.
 */
type Props = { bookingId: string; listing: Parameters<typeof hostRulesMutator>[0] }

/** The house rules, which a guest has to accept with an invitation to book, and again if they change. */
export function HostRules({ bookingId, listing }: Props) {
  const dispatch = useDispatch()
  const { hostRulesAccepted, hostRulesAcceptanceError } = useCustomOffer(bookingId)
  const [isExpanded, setIsExpanded] = useState(false)
  // The void drops what dispatch returns, so callers get no value back.
  const accept = (isAccepted: boolean) =>
    void dispatch(setHostRulesAcceptance({ bookingId, isAccepted }))
  // Withdraws the acceptance when the rules read differently, since the guest agreed to the
  // earlier ones. It depends on their description rather than the listing, which may be replaced
  // by another object with the same rules.
  useRunWhileFocused(() => accept(false), [describeRules(listing ?? {})])
  // The checkbox stays reachable while the rules are collapsed. It reports its value before the
  // tap, so accept gets the opposite: false becomes true.
  return (
    <View testID={resolveTestID(ids.hostRulesContainer)}>
      <View style={styles.title}>
        <HostRulesIcon />
        <Text
          role="heading"
          aria-level={2}
          style={legacyTheme.corvantiaHeadlines.H6}
          testID={resolveTestID(ids.hostRulesTitle)}
        >
          {localized('manage_booking.booking_details.host_rules_title')}
        </Text>
      </View>
      <Text style={styles.subtitle}>
        {localized('manage_booking.booking_details.host_rules_subtitle')}
      </Text>
      <View style={[styles.rules, !isExpanded && styles.collapsed]}>
        {hostRulesMutator(listing).content.map(({ subtitle, data }) => (
          <Rule key={subtitle} title={subtitle} data={data} />
        ))}
        {!isExpanded && <LinearGradient colors={fade} style={styles.fade} />}
      </View>
      <ReadMoreButton
        textShown={isExpanded}
        toggleNumberOfLines={() => setIsExpanded(!isExpanded)}
        style={styles.more}
      />
      <HostRulesAcceptanceCheckbox
        value={hostRulesAccepted}
        hasError={hostRulesAcceptanceError}
        onToggle={(value) => accept(!value)}
      />
    </View>
  )
}

const LINE = legacyTheme.lineHeights.sm
const fade = ['rgba(255, 255, 255, 0)', 'rgba(255, 255, 255, 0.2)'] as const

/**
 * Collapsed, the box is cut at three text lines plus 8; a line height of 20 would give 68. Without
 * the hidden overflow the rest would spill over the button. The fade covers the last visible line,
 * as it is pinned to the bottom of the box.
 */
const styles = StyleSheet.create({
  title: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  subtitle: {
    ...legacyTheme.corvantiaTypography.Regular,
    color: colorTokens.gray600,
    marginVertical: 12,
  },
  rules: { gap: 16 },
  collapsed: { maxHeight: 3 * LINE + 8, overflow: 'hidden' },
  fade: { position: 'absolute', left: 0, right: 0, bottom: 0, height: LINE },
  more: { marginBottom: 24 },
})
