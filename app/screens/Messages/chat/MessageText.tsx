import { Markdown, RuleType, type NativeOptions } from 'markdown-to-jsx/native'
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
 * What shows all its signs: code, web addresses but for those that are the target of a link already, what
 * would be the name of a letter, as "&amp;", and stars in a sum. So does a backtick without another one on
 * its line: it stands for an apostrophe. Code and what only looks like an address are the first group, other
 * addresses the second one.
 */
const AS_TYPED =
  /(```[^]+?```|`[^`\n]+`|(?:\]\(|[\w@./])(?:https?:\/\/|www\.)+)|((?:https?:\/\/|www\.)[^\s<>()[\]]*[^\s<>()[\].,;:!?'"*_])|`|&(?=#?\w+;)|\d\*(?=\d)/gi

/** What would make a line a piece of code, unless it is a point of a list. */
const INDENT = /^(?: {4}|\t)[ \t]*(?![-+*\s])/gm

/**
 * A number that begins a line, as in "24. Dezember". A list would count on from its first one, and blanks
 * before it could make it a piece of code.
 */
const LINE_NUMBER = /^[ \t]*(\d+)(?=[.)]\s)/gm

/**
 * Lists and quotes inside each other, by their marks or by the blanks before them. A view for each level of
 * hundreds is more than the app can draw.
 */
const DEEP = /^(?:[ \t]*(?:[-+*][ \t]|\d+[.)][ \t]|>)){6}|^[ \t]{24}/m

const withScheme = (shown: string) => (/^http/i.test(shown) ? shown : `https://${shown}`)

/** A link names the host to which it leads, where its text doesn't. */
function writeLink(text: string, host: string) {
  return getHost(withScheme(text)) === host ? text : `${text} (${host})`
}

function keepAsTyped(found: string, kept?: string, address?: string) {
  if (kept) return kept
  if (address) return `[${address.replace(/[&*=\\_`~]/g, '\\$&')}](${withScheme(address)})`
  return `${found.slice(0, -1)}\\${found.slice(-1)}`
}

/** Turns the web addresses of a text into links, and keeps its lines apart and their numbers as they are. */
const toMarkdown = (text: string) =>
  text
    // A paragraph of its own, or it would belong to the bullet point above.
    .replace(LINE_NUMBER, '\n$1\\')
    .replace(INDENT, (blanks) => '\u00a0'.repeat(blanks.length))
    .replace(AS_TYPED, keepAsTyped)
    .replace(/\n/g, '  \n')

type Props = { text: string; disabled?: boolean; isMyMessage: boolean }

/** The bubble of a message. */
export function MessageText({ text, disabled = false, isMyMessage }: Props) {
  const body = disabled ? styles.disabled : styles.text
  const renderRule: NativeOptions['renderRule'] = (next, node, _renderChildren, { key }) => {
    const draw = (text: string, look?: object, link?: object) => (
      <Text key={key} style={[body, look]} {...link}>
        {text}
      </Text>
    )
    if (node.type === RuleType.text) return draw(node.text)
    // A picture would be fetched from wherever the other side says.
    if (node.type === RuleType.image) return draw(node.alt ?? '')
    if (node.type === RuleType.textFormatted && node.tag === 'strong') {
      return draw(markdownText(node.children), styles.strong)
    }
    if (node.type === RuleType.link) {
      const [shown, target] = [markdownText(node.children), node.target ?? '']
      const host = getHost(target)
      if (!host) return draw(shown)
      const onPress = () => openChatLink(target)
      return draw(writeLink(shown, host), styles.link, { role: 'link', onPress })
    }
    return next()
  }
  const asWritten = <Text style={body}>{text}</Text>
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
        {DEEP.test(text) ? (
          asWritten
        ) : (
          <ErrorBoundary renderFailure={() => asWritten}>
            <Markdown
              options={{
                renderRule,
                disableParsingRawHTML: true,
                disableAutoLink: true,
                styles: {
                  paragraph: styles.paragraph,
                  listOrdered: styles.list,
                  listUnordered: styles.list,
                  listItem: styles.listItem,
                  listItemNumber: body,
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
  // A word without an end breaks inside the bubble.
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
  listItem: { flexShrink: 1 },
})
