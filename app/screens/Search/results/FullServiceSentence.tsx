import { StyleSheet, Text, type TextStyle } from 'react-native'
import { localized } from 'app/i18n/localized'
import { faces } from 'app/theme/typography'

const KEY = 'search_screen.results.full_service_filter_applied_banner'

type Props = {
  style: TextStyle
  /** Omitted if the link is part of a larger button. */
  onPressLink?: () => void
}

/** One sentence about venues with food and drink, with some words in medium weight and a link. */
export function FullServiceSentence({ style, onPressLink }: Props) {
  const [before, after = ''] = localized(KEY).split('{0}')
  return (
    <Text style={style}>
      {before}
      <Text style={styles.medium}>{localized(`${KEY}_bolded`)}</Text>
      {`${after} `}
      <Text role={onPressLink && 'link'} onPress={onPressLink} style={styles.link}>
        {localized(`${KEY}_link`)}
      </Text>
    </Text>
  )
}

const styles = StyleSheet.create({
  medium: { fontFamily: faces.medium },
  link: { textDecorationLine: 'underline' },
})
