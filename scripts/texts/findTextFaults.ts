import { readdirSync, readFileSync } from 'node:fs'
import path from 'node:path'
import { texts as german } from 'app/i18n/texts/de-DE'
import { texts as british } from 'app/i18n/texts/en-GB'
import { texts as american } from 'app/i18n/texts/en-US'
import { texts as spanish } from 'app/i18n/texts/es-ES'
import { texts as french } from 'app/i18n/texts/fr-FR'
import ts from 'typescript'

type Texts = Record<string, string | undefined>

const fallback: Texts = american
const translations: Record<string, Texts> = {
  'de-DE': german,
  'en-GB': british,
  'es-ES': spanish,
  'fr-FR': french,
}

const keys = Object.keys(american)
const groups = new Set(keys.map((key) => key.split('.', 2).join('.')))

/** A whole key, or the beginning that code completes with a value. */
const isKnown = (text: string) => text in american || keys.some((key) => key.startsWith(`${text}.`))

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
      const isFound = isLookedUp ? node.text in american : isKnown(node.text)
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
  const inTranslations = Object.entries(translations).flatMap(([locale, texts]) =>
    Object.entries(texts).flatMap(([key, text = '']) => {
      if (isNamedByServer(key)) return []
      const english = fallback[key]
      if (english === undefined) return `${locale}: "${key}" has no English text`
      const fits = placeholders(text) === placeholders(english)
      return fits ? [] : `${locale}: "${key}" needs the placeholders of "${english}"`
    }),
  )
  return [...inCode, ...inTranslations]
}
