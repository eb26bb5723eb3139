/*
 * Explains how to reach support: a link to the help pages, a note on the chat, a link to other
 * ways of contact, and the opening hours. The links sit inside translated sentences, so
 * `TextWithLink` places each one where the translation has its placeholder.
 */
import type { ReactNode } from 'react'
import { StyleSheet, Text } from 'react-native'
import { localized } from 'app/i18n/localized'
import type { TextKey } from 'app/i18n/textKeys'
import { useLinking } from 'app/services/links/useLinking'
import { colorTokens } from 'app/theme/colorTokens'
import { typography } from 'app/theme/typography'
import { HelpSection } from './HelpSection'

/**
 * Shown in this order, one text per line.
 */
const HOURS: TextKey[] = [
  'account.help_page.corvantia_questions.hours.title',
  'account.help_page.phone.hours',
  'account.help_page.corvantia_questions.hours',
]

/** Links to the help pages, and how to contact support. */
export const CorvantiaQuestion = () => (
  <HelpSection heading="account.help_page.corvantia_questions.heading">
    <TextWithLink textKey="account.help_page.corvantia_questions.description">
      <SupportLink />
    </TextWithLink>
    <Text style={typography.body2Long}>
      {localized('account.help_page.corvantia_questions.chat')}
    </Text>
    <TextWithLink textKey="account.help_page.corvantia_questions.other_ways">
      <ReachUsLink />
    </TextWithLink>
    <Text style={typography.body2Long}>{HOURS.map((key) => localized(key)).join('\n')}</Text>
  </HelpSection>
)

/** If the text has no placeholder `{0}`, the link is left out. */
function TextWithLink({ textKey, children }: { textKey: TextKey; children: ReactNode }) {
  // "Visit {0} today" gives "Visit " and [" today"], with the link between them. If a translation
  // has the placeholder twice, the link takes the first place and the second one just disappears,
  // as the remaining parts are joined without it.
  const [before, ...after] = localized(textKey).split('{0}')
  return (
    <Text style={typography.body2Long}>
      {before}
      {after.length > 0 && children}
      {after.join('')}
    </Text>
  )
}

/**
 * Rendered inside the sentence's `Text`, so it must be a `Text` as well to flow and wrap with the
 * words around it.
 */
function SupportLink() {
  const { openLocalizedQuestionsLink } = useLinking()
  return (
    <Text role="link" style={styles.link} onPress={() => void openLocalizedQuestionsLink()}>
      {localized('account.help_page.corvantia_questions.support_center')}
    </Text>
  )
}

function ReachUsLink() {
  const { openLocalizedHowToContactLink } = useLinking()
  return (
    <Text role="link" style={styles.link} onPress={() => void openLocalizedHowToContactLink()}>
      {localized('account.help_page.corvantia_questions.other_ways.link')}
    </Text>
  )
}

const styles = StyleSheet.create({
  link: {
    ...typography.body2M,
    color: colorTokens.purple800,
    textDecorationLine: 'underline',
  },
})
