import { readdirSync, readFileSync } from 'node:fs'
import path from 'node:path'
import { findText, type TextGroups } from 'app/i18n/textGroups'
import { texts as german } from 'app/i18n/texts/de-DE'
import { texts as british } from 'app/i18n/texts/en-GB'
import { texts as american } from 'app/i18n/texts/en-US'
import { texts as spanish } from 'app/i18n/texts/es-ES'
import { texts as french } from 'app/i18n/texts/fr-FR'
import ts from 'typescript'

type Texts = Record<string, string | undefined>

/** Every text that the app finds in its group. */
const joinGroups = (groups: TextGroups): Texts => {
  const keys = Object.values(groups).flatMap((readGroup) => Object.keys(readGroup?.() ?? {}))
  return Object.fromEntries(keys.map((key) => [key, findText(groups, key)]))
}

const english = joinGroups(american)
const languages: Record<string, Texts> = {
  'en-US': english,
  'de-DE': joinGroups(german),
  'en-GB': joinGroups(british),
  'es-ES': joinGroups(spanish),
  'fr-FR': joinGroups(french),
}

const keys = Object.keys(english)
const groups = new Set(keys.map((key) => key.split('.', 2).join('.')))

/** A whole key, or the beginning that code completes with a value. */
const isKnown = (text: string) => text in english || keys.some((key) => key.startsWith(`${text}.`))

const isDotted = (text: string) => /^[\w&-]+(\.[\w&-]+)+$/.test(text)

/** Tables in the code hold keys too: texts of three parts or more that begin like a key. */
const looksLikeKey = (text: string) => {
  const [namespace, group, ...rest] = text.split('.')
  return rest.length > 0 && isDotted(text) && groups.has(`${namespace}.${group}`)
}

function findUnknownKeys(code: string, file: string) {
  const unknown = new Set<string>()
  const visit = (node: ts.Node, isLookedUp: boolean) => {
    if (ts.isStringLiteralLike(node)) {
      const isFound = isLookedUp ? node.text in english : isKnown(node.text)
      const isKey = isLookedUp ? isDotted(node.text) : looksLikeKey(node.text)
      if (isKey && !isFound) unknown.add(node.text)
    } else if (ts.isTemplateExpression(node) && isLookedUp) {
      const start = node.head.text
      if (start && !keys.some((key) => key.startsWith(start))) unknown.add(`${start}…`)
    } else if (ts.isConditionalExpression(node)) {
      visit(node.condition, false)
      visit(node.whenTrue, isLookedUp)
      visit(node.whenFalse, isLookedUp)
    } else if (
      ts.isCallExpression(node) &&
      /^localized(WithArgs)?$/.test(node.expression.getText())
    ) {
      node.arguments.forEach((argument, index) => visit(argument, index === 0))
    } else {
      node.forEachChild((child) => visit(child, false))
    }
  }
  visit(ts.createSourceFile(file, code, ts.ScriptTarget.Latest, true), false)
  return [...unknown]
}

/** English takes the names of the search's filters from the server. */
const isNamedByServer = (key: string) => key.startsWith('search.keywords.')

const placeholders = (text: string) => [...new Set(text.match(/\{\d\}/g))].sort().join(' ')

/** Says which keys the code asks for in vain, and which translations don't fit their English text. */
export function findTextFaults(folder = 'app') {
  const files = readdirSync(folder, { recursive: true, encoding: 'utf8' })
    .filter((file) => /\.tsx?$/.test(file) && !/\.test\.tsx?$|i18n.texts/.test(file))
    .map((file) => path.join(folder, file))

  const inCode = files.flatMap((file) =>
    findUnknownKeys(readFileSync(file, 'utf8'), file).map((key) => `${file}: no text "${key}"`),
  )
  const inLanguages = Object.entries(languages).flatMap(([locale, texts]) =>
    Object.entries(texts).flatMap(([key, text = '']) => {
      if (!text) return `${locale}: "${key}" stands in another group than its key says`
      if (isNamedByServer(key)) return []
      const original = english[key]
      if (original === undefined) return `${locale}: "${key}" has no English text`
      const fits = placeholders(text) === placeholders(original)
      return fits ? [] : `${locale}: "${key}" needs the placeholders of "${original}"`
    }),
  )
  return [...inCode, ...inLanguages]
}
