/*
 * Renders a titled rule with its lines of text and, on request, the marketplace's answer about
 * recording devices below them. Both links in that answer open the same terms page.
 */
import { StyleSheet, Text, View } from 'react-native'
import { LinkButton } from 'app/components/buttons/LinkButton'
import { localized } from 'app/i18n/localized'
import { useLinking } from 'app/services/links/useLinking'
import { colorTokens } from 'app/theme/colorTokens'
import { typography } from 'app/theme/typography'

/**
 * Empty lines in `data` are dropped before rendering. The rest serve as their own React keys, so
 * the lines of one rule have to differ from each other. Without `data` only the title and, if
 * asked for, the answer remain.
 */
type Props = { title: string; data?: string[]; showRecordingProhibition?: boolean }

/** One of a host's rules. */
export const Rule = ({ title, data = [], showRecordingProhibition = false }: Props) => (
  <View>
    <Text role="heading" aria-level={2} style={typography.body2M}>
      {title}
    </Text>
    {data.filter(Boolean).map((line) => (
      <Text key={line} style={typography.body2Long}>
        {line}
      </Text>
    ))}
    {showRecordingProhibition && <Answer />}
  </View>
)

/** The marketplace's own rule on recording devices. */
function Answer() {
  // The hook lives in this component rather than in the rule, so it runs only for rules that show
  // the answer.
  const { openTermsURL } = useLinking()
  return (
    <View style={styles.answer}>
      <Text style={typography.body2Long}>
        {localized('rules.rules_faq.prohibited_by_corvantia')}
        <Text role="link" style={styles.agreement} onPress={openTermsURL}>
          {localized('common.corvantia_services_agreement')}
        </Text>
      </Text>
      <LinkButton onPress={openTermsURL} containerStyle={styles.more}>
        {localized('rules.rules_faq.learn_more')}
      </LinkButton>
    </View>
  )
}

const styles = StyleSheet.create({
  answer: { marginTop: 20, marginBottom: 10 },
  agreement: { color: colorTokens.purple600 },
  more: { alignSelf: 'flex-start', marginTop: 20 },
})
