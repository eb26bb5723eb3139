import { Markdown, RuleType, type NativeOptions } from 'markdown-to-jsx/native'
import { StyleSheet, Text } from 'react-native'
import { markdownText } from 'app/components/text/markdownText'
import { useLinking } from 'app/services/links/useLinking'
import { colorTokens } from 'app/theme/colorTokens'
import { legacyTheme } from 'app/theme/legacyTheme'

/** Renders headings, plain and bold text in the app's fonts. Markup nested in them becomes plain text. */
const renderRule: NativeOptions['renderRule'] = (next, node, _renderChildren, { key }) => {
  const renderText = (style: object, text: string) => (
    <Text key={key} style={style}>
      {text}
    </Text>
  )
  if (node.type === RuleType.text) return renderText(corvantiaTypography.Regular, node.text)
  if (node.type === RuleType.heading) return renderText(styles.heading, markdownText(node.children))
  if (node.type === RuleType.textFormatted && node.tag === 'strong') {
    return renderText(corvantiaTypography.Medium, markdownText(node.children))
  }
  return next()
}

export function TermsMarkdown({ children }: { children: string }) {
  const { openURL } = useLinking()
  return (
    <Markdown
      options={{
        renderRule,
        disableParsingRawHTML: true,
        onLinkPress: (address) => void openURL(address),
        styles: { paragraph: styles.paragraph, link: styles.link },
      }}
    >
      {children}
    </Markdown>
  )
}

const { corvantiaHeadlines, corvantiaTypography } = legacyTheme

const styles = StyleSheet.create({
  heading: { ...corvantiaHeadlines.H5, marginBottom: 12 },
  paragraph: { lineHeight: corvantiaTypography.Regular.lineHeight },
  link: { color: colorTokens.gray900 },
})
