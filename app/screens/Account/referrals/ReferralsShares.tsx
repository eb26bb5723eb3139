/*
 * Explains the programme in three numbered blocks under a row of icons, and ends with the terms.
 * The component supplies the order, icons and links, while `Block` picks its title and description
 * from the translations by step number. Links are opened through `useLinking`.
 */
import type { ReactNode } from 'react'
import { StyleSheet, Text, View } from 'react-native'
import { LearnMoreButton } from 'app/components/buttons/LearnMoreButton'
import { LinkButton } from 'app/components/buttons/LinkButton'
import { localized } from 'app/i18n/localized'
import {
  CalendarCheckedIcon,
  InstagramIcon,
  MoneyIcon,
  MusicIcon,
  YouTubeIcon,
} from 'app/icons/namedIcons'
import { ExternalLinks } from 'app/services/links/externalLinks'
import { useLinking } from 'app/services/links/useLinking'
import { colorTokens } from 'app/theme/colorTokens'
import { legacyTheme } from 'app/theme/legacyTheme'

/** How the programme works, and its terms. */
export function ReferralsShares() {
  const { openTermsURL, openURL } = useLinking()
  // One element used in two blocks. React elements are plain descriptions, so each place mounts a
  // button of its own, and both open the same page.
  const learnMore = (
    <LearnMoreButton
      highlighted
      onPress={() => void openURL(ExternalLinks.ReferralsProgramOverview)}
    />
  )
  // The first block gets no icon because the row of icons directly above it takes that place.
  return (
    <>
      <View style={styles.icons}>
        <InstagramIcon />
        <YouTubeIcon />
        <MusicIcon />
      </View>
      <Block step={1} />
      <Block step={2} icon={<MoneyIcon />}>
        {learnMore}
      </Block>
      <Block step={3} icon={<CalendarCheckedIcon />}>
        {learnMore}
      </Block>
      <View style={styles.terms}>
        <Text style={styles.termsText}>
          {localized('referrals_screen.terms.block_description')}
        </Text>
        <LinkButton onPress={openTermsURL}>
          {localized('referrals_screen.terms.view_link')}
        </LinkButton>
      </View>
    </>
  )
}

/**
 * The step is part of the translation keys, so a fourth block needs its number added here as well
 * as a title and a description in the texts.
 */
type BlockProps = { step: 1 | 2 | 3; icon?: ReactNode; children?: ReactNode }

/**
 * A missing icon or missing children render nothing, and the `gap` of the block leaves no space
 * for them.
 */
const Block = ({ step, icon, children }: BlockProps) => (
  <View style={styles.block}>
    {icon}
    <Text role="heading" aria-level={3} style={styles.title}>
      {localized(`referrals_screen.shares.block_titles.${step}`)}
    </Text>
    <Text style={styles.text}>
      {localized(`referrals_screen.shares.block_descriptions.${step}`)}
    </Text>
    {children}
  </View>
)

const { corvantiaHeadlines, corvantiaTypography } = legacyTheme

/**
 * The bottom padding of 40 in `block` separates the steps, since they are siblings without a
 * common container.
 */
const styles = StyleSheet.create({
  icons: {
    flexDirection: 'row',
    justifyContent: 'center',
    gap: 12,
    marginTop: 32,
    marginBottom: 12,
  },
  block: { alignItems: 'center', gap: 8, paddingHorizontal: 16, paddingBottom: 40 },
  title: { ...corvantiaHeadlines.H6, textAlign: 'center' },
  text: { ...corvantiaTypography.Regular, textAlign: 'center' },
  terms: { gap: 12, padding: 16, backgroundColor: colorTokens.gray200 },
  termsText: { ...corvantiaTypography.SmallBold, color: colorTokens.gray600 },
})
