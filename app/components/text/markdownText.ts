import type { MarkdownToJSX } from 'markdown-to-jsx/native'

/** The plain text of a piece of markdown. */
export const markdownText = (nodes: MarkdownToJSX.ASTNode[]): string =>
  nodes
    .map((node) => {
      if ('children' in node) return markdownText(node.children as MarkdownToJSX.ASTNode[])
      return 'text' in node ? node.text : ''
    })
    .join('')
