/*
 * Renders the host's rules from the listing and, if the quote requires it, an event policy that is
 * loaded separately. The rules need no request, while the policy section asks for its data when it
 * mounts and then follows the store through loading, success or failure. The small variant clips
 * both to a short box under a fade, with a button that expands them; the normal variant is open
 * and has no button.
 */
import { LinearGradient } from 'expo-linear-gradient'
import { useEffect, useState } from 'react'
import { StyleSheet, Text, View } from 'react-native'
import { useDispatch } from 'react-redux'
import { Spinner } from 'app/components/buttons/Spinner'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { LoadFailure } from 'app/components/text/LoadFailure'
import { ReadMoreButton } from 'app/components/text/ReadMoreButton'
import { localized } from 'app/i18n/localized'
import { getSocialEventsPolicy } from 'app/records/bookingInProgress/hostRulesSlice'
import {
  selectHasEventsPolicyFailed,
  selectSocialEventsPolicy,
  selectSocialEventsPolicyLoader,
} from 'app/records/bookingInProgress/newBookingSelectors'
import { selectIsGuestSEPRequired } from 'app/records/bookingInProgress/quoteSelectors'
import { hostRulesMutator } from 'app/records/listings/hostRules'
import type { ListingDetails } from 'app/records/listings/listingDetails'
import { useAppSelector } from 'app/session/useAppSelector'
import { colorTokens } from 'app/theme/colorTokens'
import { typography } from 'app/theme/typography'
import { CheckoutRule, type RulesVariant } from './CheckoutRule'

const ids = testIDs.screens.hostRules
/**
 * The fade covers the lowest 24 of these 60, which leaves 36 of unfaded text while collapsed.
 */
const SHORT_HEIGHT = 60
/**
 * Starts from white with zero alpha, so only the opacity changes along the gradient and the text
 * dissolves into the white background without a grey tint.
 */
const fade = ['rgba(255, 255, 255, 0)', colorTokens.baseWhite] as const

type RulesProps = { listingId: string; listing: ListingDetails; variant?: RulesVariant }

/** The host's rules, and the event policy if the guest has to agree to it. `small` collapses them. */
export function Rules({ listingId, listing, variant = 'normal' }: RulesProps) {
  const isSmall = variant === 'small'
  // Normal starts expanded and small starts collapsed. The initial value counts on the first
  // render only, so a later change of variant would not collapse or expand the rules.
  const [isExpanded, setIsExpanded] = useState(!isSmall)
  const isPolicyRequired = useAppSelector((state) => selectIsGuestSEPRequired(state, listingId))
  // Stays below the hooks, which have to run on each render. Until the listing has an _id the
  // policy section is not mounted either, so no policy is requested.
  if (!listing._id) return null
  // Subtitles are the React keys and so have to differ between groups. General rules get an empty
  // title, which CheckoutRule leaves out, because the subtitle above already names them.
  // Collapsing only clips the content: the policy is mounted and requested even while it can't be
  // seen.
  return (
    <View>
      <Text
        role="heading"
        aria-level={2}
        style={isSmall ? typography.body2M : typography.headline2M}
        testID={resolveTestID(ids.hostRulesTitle)}
      >
        {localized('screens.host_rules_v2.rules.title.host_rules')}
      </Text>
      <Text style={styles.subtitle}>
        {localized('screens.host_rules_v2.rules.subtitle.general_rules')}
      </Text>
      <View style={!isExpanded && styles.short}>
        <View style={styles.rules}>
          {hostRulesMutator(listing).content.map(({ subtitle, data, generalRules }) => (
            <CheckoutRule
              key={subtitle}
              title={generalRules ? '' : subtitle}
              data={data}
              variant={variant}
            />
          ))}
        </View>
        {isPolicyRequired && (
          <View style={{ marginTop: isSmall ? 12 : 24 }}>
            <EventPolicy listingId={listingId} variant={variant} />
          </View>
        )}
        {!isExpanded && <LinearGradient colors={fade} style={styles.fade} />}
      </View>
      {isSmall && (
        <ReadMoreButton
          textShown={isExpanded}
          toggleNumberOfLines={() => setIsExpanded(!isExpanded)}
        />
      )}
    </View>
  )
}

type PolicyProps = { listingId: string; variant: RulesVariant }

function EventPolicy({ listingId, variant }: PolicyProps) {
  const dispatch = useDispatch()
  const policy = useAppSelector((state) => selectSocialEventsPolicy(state, listingId))
  const isLoading = useAppSelector((state) => selectSocialEventsPolicyLoader(state, listingId))
  const hasFailed = useAppSelector((state) => selectHasEventsPolicyFailed(state, listingId))
  // Requests the policy when the section mounts and again if the listing changes. A policy that is
  // already in the store does not prevent the request.
  useEffect(() => {
    dispatch(getSocialEventsPolicy({ listingId }))
  }, [dispatch, listingId])
  // The spinner takes the place of the rules while loading. The failure is checked separately and
  // appears below them, and its retry dispatches the same action as the effect above.
  return (
    <View>
      <Text
        role="heading"
        aria-level={2}
        style={variant === 'small' ? typography.body2M : typography.headline2M}
        testID={resolveTestID(ids.eventPolicyTitle)}
      >
        {localized('screens.host_rules_v2.rules.title.event_policy')}
      </Text>
      <Text style={styles.subtitle}>
        {localized('screens.host_rules_v2.rules.subtitle.general_rules')}
      </Text>
      {isLoading ? <Spinner /> : <CheckoutRule title="" data={policy} variant={variant} />}
      {hasFailed && (
        <LoadFailure onRetry={() => void dispatch(getSocialEventsPolicy({ listingId }))} />
      )}
    </View>
  )
}

/**
 * The fade is positioned against the clipped View around it, since React Native views are
 * positioned parents by default. Outside that View it would not line up with the cut edge.
 */
const styles = StyleSheet.create({
  subtitle: { ...typography.body2M, marginTop: 12, marginBottom: 12 },
  rules: { gap: 16 },
  short: { height: SHORT_HEIGHT, overflow: 'hidden' },
  fade: { position: 'absolute', left: 0, right: 0, bottom: 0, height: 24 },
})
