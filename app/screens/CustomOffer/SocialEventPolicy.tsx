import type { ReactNode } from 'react'
import { StyleSheet, Text, View } from 'react-native'
import { CheckboxRow } from 'app/components/selection/CheckboxRow'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { LinkedText, type SentencePart } from 'app/components/text/LinkedText'
import { textsUnder } from 'app/i18n/localized'
import { AccountIcon, MessagesIcon, SafeIcon, SignageIcon } from 'app/icons/namedIcons'
import { useLinking } from 'app/services/links/useLinking'
import { colorTokens } from 'app/theme/colorTokens'
import { legacyTheme } from 'app/theme/legacyTheme'
import { radiusTokens } from 'app/theme/radiusTokens'

const ids = testIDs.screens.manageBooking.reviewBooking
const { corvantiaHeadlines, corvantiaTypography } = legacyTheme

type Props = {
  isSelected?: boolean
  setSelected: (isSelected: boolean) => void
}

const text = textsUnder('manage_booking.booking_details.social_event_policy')

type Part = 'one' | 'two' | 'three' | 'four' | 'five' | 'six' | 'seven'

/** The host's duties at social events, with the checkbox that accepts them. */
export function SocialEventPolicy({ isSelected = false, setSelected }: Props) {
  const { openTermsURL, openCommunityGuideLines, openCancellationPolicy } = useLinking()
  const agreement = (key: Part) => text(`checkbox.confirmation.text_${key}`)
  const parts = [
    agreement('one'),
    { text: agreement('two'), open: openTermsURL },
    agreement('three'),
    { text: agreement('four'), open: openCommunityGuideLines },
    agreement('five'),
    { text: agreement('six'), open: openCancellationPolicy },
    agreement('seven'),
  ]
  return (
    <View style={styles.block} testID={resolveTestID(ids.socialEventPolicyContainer)}>
      <View style={styles.panel}>
        <Text
          role="heading"
          aria-level={2}
          style={styles.title}
          testID={resolveTestID(ids.socialEventPolicyTitle)}
        >
          {text('title')}
        </Text>
        <Text style={styles.subtitle}>{text('subtitle')}</Text>
        <View style={styles.points}>
          <Point
            icon={<MessagesIcon color={colorTokens.gray900} />}
            parts={[text('is_appropriate')]}
          />
          <Point icon={<AccountIcon color={colorTokens.gray900} />} parts={[text('supervise')]} />
          <Point
            icon={<SafeIcon color={colorTokens.gray900} />}
            parts={[text('sensitive_items')]}
          />
          <Point
            icon={<SignageIcon color={colorTokens.gray900} />}
            parts={[
              text('confirmation.text_one'),
              { text: text('confirmation.text_two'), open: openTermsURL },
              text('confirmation.text_three'),
            ]}
          />
        </View>
      </View>
      <CheckboxRow
        name="accept-social-event-policy"
        aria-label={parts.map((part) => (typeof part === 'string' ? part : part.text)).join('')}
        value={isSelected}
        onToggle={(wasSelected) => setSelected(!wasSelected)}
        style={[styles.panel, styles.agreement]}
        testID={resolveTestID(ids.socialEventPolicyCheckbox)}
      >
        <LinkedText parts={parts} style={styles.text} linkStyle={styles.link} />
      </CheckboxRow>
    </View>
  )
}

type PointProps = { icon: ReactNode; parts: (string | SentencePart)[] }

const Point = ({ icon, parts }: PointProps) => (
  <View style={styles.point}>
    {icon}
    <LinkedText parts={parts} style={styles.text} linkStyle={styles.link} />
  </View>
)

const styles = StyleSheet.create({
  block: { gap: 16, paddingHorizontal: 16 },
  panel: {
    padding: 24,
    borderWidth: 1,
    borderColor: colorTokens.gray300,
    borderRadius: radiusTokens.rounded6,
    backgroundColor: colorTokens.gray100,
  },
  title: { ...corvantiaHeadlines.H5, marginBottom: 12 },
  subtitle: { ...corvantiaTypography.Regular, marginBottom: 16 },
  points: { gap: 20 },
  point: { flexDirection: 'row', gap: 16 },
  agreement: { gap: 20 },
  text: { ...corvantiaTypography.Regular, flex: 1 },
  link: {
    ...corvantiaTypography.Medium,
    color: colorTokens.purple800,
    textDecorationLine: 'underline',
  },
})
