import { Markdown, parser, RuleType, type NativeOptions } from 'markdown-to-jsx/native'
import { Fragment } from 'react'
import { StyleSheet, Text, View } from 'react-native'
import { ErrorBoundary } from 'app/components/layout/ErrorBoundary'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { markdownText } from 'app/components/text/markdownText'
import { getHost, openChatLink } from 'app/screens/Messages/attachments/openChatLink'
import { colorTokens } from 'app/theme/colorTokens'
import { radiusTokens } from 'app/theme/radiusTokens'
import { faces, typography } from 'app/theme/typography'

/**
 * Text whose characters must all show, though Markdown would interpret some.
 * - Group 1 stays as it is: code, URLs that are already the target of a link, and what only looks like a URL.
 * - Group 2 becomes a link: other URLs.
 * - The rest is escaped: HTML entities such as "&amp;", asterisks between letters or digits, as in "2*50*3", "Gäst*innen"
 *   or a password, or around a code such as "*1234*", a single backtick on a line, which is an apostrophe, and
 *   "[Parking]:", which would define a link.
 */
const LITERAL =
  /(```[^]+?```|`[^`\n]+`|(?:\]\(|[\w@./])(?:https?:\/\/|www\.)+)|((?:https?:\/\/|www\.)[^\s<>()[\]]*[^\s<>()[\].,;:!?'"*_])|`|&(?=#?\w+;)|\[(?=[^\]\n]+\]:)|(?:^|[^*\\])\*[\d#]+\*|[\da-zÀ-ž]\*(?=[\da-zÀ-ž])/gi

/** The indentation of a code block, unless a list item follows. */
const INDENT = /^(?: {4}|\t)[ \t]*(?![-+*]?\s)/gm

/**
 * A number at the start of a line, as in "24. Dezember". Markdown would renumber the lines as an ordered list, or
 * make an indented one a code block.
 */
const LINE_NUMBER = /^[ \t]*(\d+)(?=[.)]\s)/gm

/** The same in a quote, as in "> 24. Dezember". */
const QUOTED_NUMBER = /^( {0,3}>[> \t]*)(\d+)(?=[.)]\s)/gm

/** Code, or neighbouring lines that begin with ">", also as items of a list. */
const QUOTE = /```[^]+?```|^(?:[ \t]*(?:[-+*][ \t]+)?>.*\n?)+/gm

/** "More than", as in "> 50 people", ">= 50" or "> $500", but not a quoted date or number, as in "> 24. Dezember". */
const MORE_THAN = /^([^>\n]*)>(?==?[ \t]*\p{Sc}?\d(?!\d*[.)]\s))/gmu

/**
 * Lists and quotes that are deeply nested, by their markers or by their indentation. Each level renders a view, and
 * the app can't render hundreds of them inside each other.
 */
const DEEPLY_NESTED = /^(?:[ \t]*(?:[-+*][ \t]|\d+[.)][ \t]|>)){6}|^[ \t]{24}/m

const withScheme = (shown: string) => (/^http/i.test(shown) ? shown : `https://${shown}`)

/** Appends the host that the link leads to, unless the text is a URL of that host. */
function formatLink(text: string, host: string) {
  return getHost(withScheme(text)) === host ? text : `${text} (${host})`
}

function escapeLiteral(found: string, kept?: string, url?: string) {
  if (kept) return kept
  if (url) return `[${url.replace(/[&*=\\_`~]/g, '\\$&')}](${withScheme(url)})`
  return found.replace(/[&*[`]/g, '\\$&')
}

/** Keeps the ">" of comparisons, and the numbers of quotes. Beside other quoted lines, a comparison is quoted, too. */
function escapeQuote(quote: string) {
  if (quote.includes('```')) return quote
  const escaped = quote.replace(MORE_THAN, '$1\\>')
  const isQuote = /^[^\\\n]*>/m.test(escaped)
  return isQuote ? quote.replace(QUOTED_NUMBER, '$1\n$1$2\\') : escaped
}

/** Converts a text to Markdown: URLs become links, line breaks and numbers at the start of a line stay. */
const toMarkdown = (text: string) =>
  text
    // Starts a new paragraph. Otherwise the line would belong to the list item above.
    .replace(LINE_NUMBER, '\n$1\\')
    .replace(QUOTE, escapeQuote)
    .replace(INDENT, (blanks) => '\u00a0'.repeat(blanks.length))
    .replace(LITERAL, escapeLiteral)
    .replace(/\n/g, '  \n')

const parsing = { disableParsingRawHTML: true, disableAutoLink: true }

type Props = { text: string; disabled?: boolean; isMyMessage: boolean }

/** The bubble of a message. */
export function MessageText({ text, disabled = false, isMyMessage }: Props) {
  const body = disabled ? styles.disabled : styles.text
  const renderRule: NativeOptions['renderRule'] = (next, node, renderChildren, state) => {
    const renderText = (text: string, style?: object, link?: object) => (
      <Text key={state.key} style={[body, style]} {...link}>
        {text}
      </Text>
    )
    if (node.type === RuleType.text) return renderText(node.text)
    // Indented lines below an empty one are no code, but mostly a list.
    if (node.type === RuleType.codeBlock && !text.includes('```')) {
      return (
        <Fragment key={state.key}>{renderChildren(parser(node.text, parsing), state)}</Fragment>
      )
    }
    // An image would be fetched from any URL that the sender has chosen.
    if (node.type === RuleType.image) return renderText(node.alt ?? '')
    if (node.type === RuleType.textFormatted && node.tag === 'strong') {
      return renderText(markdownText(node.children), styles.strong)
    }
    if (node.type === RuleType.link) {
      const [shown, target] = [markdownText(node.children), node.target ?? '']
      const host = getHost(target)
      if (!host) return renderText(shown)
      const onPress = () => openChatLink(target)
      return renderText(formatLink(shown, host), styles.link, { role: 'link', onPress })
    }
    return next()
  }
  const plainText = <Text style={body}>{text}</Text>
  return (
    <View style={isMyMessage ? styles.mySide : styles.theirSide}>
      <View
        style={[
          styles.bubble,
          isMyMessage ? styles.mine : styles.theirs,
          !text.trim() && styles.blank,
        ]}
        testID={resolveTestID(testIDs.screens.messageChatStream.components.messageTextContainer)}
      >
        {DEEPLY_NESTED.test(text) ? (
          plainText
        ) : (
          <ErrorBoundary renderFallback={() => plainText}>
            <Markdown
              options={{
                ...parsing,
                renderRule,
                styles: {
                  paragraph: styles.paragraph,
                  listOrdered: styles.list,
                  listUnordered: styles.list,
                  listItem: styles.listItem,
                  listItemBullet: styles.bullet,
                  listItemNumber: [body, styles.bullet],
                  table: styles.table,
                  text: styles.wrapping,
                },
              }}
            >
              {toMarkdown(text)}
            </Markdown>
          </ErrorBoundary>
        )}
      </View>
    </View>
  )
}

const { rounded0, rounded12 } = radiusTokens

const styles = StyleSheet.create({
  mySide: { alignItems: 'flex-end', paddingLeft: 48 },
  theirSide: { alignItems: 'flex-start' },
  // A very long word breaks inside the bubble.
  bubble: { maxWidth: '100%', paddingHorizontal: 16, paddingVertical: 12, borderRadius: rounded12 },
  blank: { paddingVertical: 16 },
  mine: {
    borderBottomRightRadius: rounded0,
    backgroundColor: `${colorTokens.purple600}1A`,
  },
  theirs: {
    borderBottomLeftRadius: rounded0,
    backgroundColor: colorTokens.gray200,
  },
  text: typography.body2,
  disabled: { ...typography.body2, color: colorTokens.gray600 },
  paragraph: { ...typography.body2, marginBottom: 0 },
  strong: { fontFamily: faces.medium },
  link: { color: colorTokens.blue800 },
  list: { marginBottom: 0 },
  // The package's `flex: 1` has no width on phones, as the bubble is only as wide as its text.
  listItem: { flex: -1, flexGrow: 1 },
  bullet: { flexShrink: 0 },
  // For the same reason: its cells share this width. Browsers ignore it.
  table: { minWidth: '100%' },
  // Beside the checkbox of a task, as in "- [ ] chairs".
  wrapping: { flexShrink: 1 },
})
