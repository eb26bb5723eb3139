import { Markdown, RuleType, type MarkdownToJSX, type NativeOptions } from 'markdown-to-jsx/native'
import { StyleSheet, Text } from 'react-native'
import { useLinking } from 'app/services/links/useLinking'
import { legacyTheme } from 'app/theme/legacyTheme'

type Node = MarkdownToJSX.ASTNode

const textOf = (nodes: Node[]): string =>
  nodes
    .map((node) => {
      if ('children' in node) return textOf(node.children as Node[])
      return 'text' in node ? node.text : ''
    })
    .join('')

/** The whole text of a heading, and the first plain piece of a bold run, drawn in the app's faces. */
const renderRule: NativeOptions['renderRule'] = (next, node, _renderChildren, { key }) => {
  const draw = (style: object, text: string) => (
    <Text key={key} style={style}>
      {text}
    </Text>
  )
  if (node.type === RuleType.text) return draw(corvantiaTypography.Regular, node.text)
  if (node.type === RuleType.heading) return draw(styles.heading, textOf(node.children))
  if (node.type === RuleType.textFormatted && node.tag === 'strong') {
    const piece = node.children.find(({ type }) => type === RuleType.text)
    return draw(corvantiaTypography.Medium, piece ? textOf([piece]) : '')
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

const { colors, corvantiaHeadlines, corvantiaTypography } = legacyTheme

const styles = StyleSheet.create({
  heading: { ...corvantiaHeadlines.H5, marginBottom: 12 },
  paragraph: { lineHeight: corvantiaTypography.Regular.lineHeight },
  link: { color: colors.gray900 },
})
