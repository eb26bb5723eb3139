import { readdirSync, readFileSync } from 'node:fs'
import path from 'node:path'
import ts from 'typescript'
import {
  findLocaleFacts,
  LocaleToShortMap,
  localeCodes,
  localeFacts,
  type LocaleCode,
} from 'app/i18n/locale'
import { findText, type TextGroups } from 'app/i18n/textGroups'
import { texts as american } from 'app/i18n/texts/en-US'
import { getCountryName } from 'app/services/addresses/countries'
import permissionTexts from '../native/permissionTexts.json'

type Texts = Record<string, string | undefined>

/** All texts of all groups in one table. A text that the app can't find in its group is undefined. */
const joinGroups = (groups: TextGroups): Texts => {
  const keys = Object.values(groups).flatMap((group = {}) => Object.keys(group))
  return Object.fromEntries(keys.map((key) => [key, findText(groups, key)]))
}

const english = joinGroups(american)

type Translated = [locale: LocaleCode, texts: Texts]

/** The texts of all locales. Locales without their own texts use the American ones, and are left out. */
async function loadTexts() {
  const languages: Translated[] = [['en-US', english]]
  for (const locale of localeCodes) {
    const language = await localeFacts[locale].load?.()
    if (language) languages.push([locale, joinGroups(language.texts)])
  }
  return languages
}

/** Screens for the company's own staff. */
const isForStaff = (file: string) => /Gallery|adminDebug|Experiment/.test(file)
/** A name, a button that is the same in every language, and a grey placeholder bar. */
const untranslated = ['© OpenStreetMap', 'Take Survey', 'Placeholder']

/** Props whose text users see, or hear from a screen reader. */
const isUserFacing = (name: string) => /label|title|placeholder|message|hint|alt$/i.test(name)

/** Hard-coded user texts in a component, which would be the same in every language. */
function findWrittenTexts(source: ts.SourceFile) {
  const written: string[] = []
  if (!source.fileName.endsWith('x') || isForStaff(source.fileName)) return written
  const add = (text: string) => {
    const trimmed = text.trim()
    const isText = /^[A-Z][a-z]|[a-z] [a-z]/.test(trimmed) && !untranslated.includes(trimmed)
    if (isText) written.push(trimmed)
  }
  const read = (node: ts.Node): void => {
    if (ts.isStringLiteralLike(node)) return add(node.text)
    if (ts.isTemplateExpression(node)) {
      add(node.head.text)
      for (const { expression, literal } of node.templateSpans) {
        read(expression)
        add(literal.text)
      }
    } else if (ts.isConditionalExpression(node)) {
      read(node.whenTrue)
      read(node.whenFalse)
    } else if (ts.isBinaryExpression(node)) {
      if (/\+|\|\||\?\?/.test(node.operatorToken.getText())) read(node.left)
      read(node.right)
    } else if (ts.isJsxExpression(node) && node.expression) read(node.expression)
  }
  const visit = (node: ts.Node) => {
    if (ts.isJsxText(node)) add(node.text)
    if (ts.isJsxExpression(node) && !ts.isJsxAttribute(node.parent)) read(node)
    if (ts.isJsxAttribute(node) && isUserFacing(node.name.getText()) && node.initializer) {
      read(node.initializer)
    }
    node.forEachChild(visit)
  }
  visit(source)
  return written
}

/** The functions that put values into a text, and how many of their arguments make up its key. */
const keyArguments = new Map([
  ['localizedWithArgs', 1],
  ['localizedValue', 2],
  ['localizedCount', 1],
])

/** A regular expression for the keys that an expression can result in. */
function toKeyPattern(node: ts.Node): string {
  if (ts.isStringLiteralLike(node)) return node.text
  if (ts.isConditionalExpression(node)) {
    return `(${toKeyPattern(node.whenTrue)}|${toKeyPattern(node.whenFalse)})`
  }
  if (!ts.isTemplateExpression(node)) return '.*'
  const spans = node.templateSpans.map((span) => toKeyPattern(span.expression) + span.literal.text)
  return node.head.text + spans.join('')
}

/**
 * Calls with a value for which the text has no placeholder. If a call can result in several texts, such as "1 guest"
 * and "{0} guests", one with all placeholders is enough.
 */
function findLostValues(source: ts.SourceFile) {
  const calls: string[] = []
  const visit = (node: ts.Node) => {
    node.forEachChild(visit)
    if (!ts.isCallExpression(node) || node.arguments.some(ts.isSpreadElement)) return
    const count = keyArguments.get(node.expression.getText().replace(/^.*\./s, ''))
    const values = node.arguments.slice(count)
    if (!count || !values.length) return
    const key = node.arguments.slice(0, count).map(toKeyPattern).join('.')
    const pattern = new RegExp(`^${key}(.many)?$`)
    const fits = ([name, text = '']: [string, string?]) =>
      pattern.test(name) && values.every((_, index) => text.includes(`{${index}}`))
    if (!Object.entries(english).some(fits)) calls.push(node.getText().replace(/\s+/g, ' '))
  }
  visit(source)
  return calls
}

/** The English names of the search filters come from the server. */
const isNamedByServer = (key: string) => key.startsWith('search.keywords.')

/** Texts that are spelled the same in English and in another language, including names. */
const sharedWords = new Set(
  `30 minutes, Active, Alpha, Amphitheater, Apple TV, April, Auditorium, August, Bar lounge,
   Beta, Bistro, Brasserie, Casino, Coffee shop, Comedy club, Darts, Date, Dates, Description,
   Details, Diner, Event, Events, Flexible, Gastropub, Global, Grill, HoneyBook, Inactive, Karaoke,
   Kitchenette, Loft, Maximum, Menu, Message, Message, Minimum, Monitor, Notifications, November,
   Optional, Party, Photo {0}, Photos, Pizzeria, Podcast, Pool, Production, Productions, Profession,
   Restaurant, Restaurant lounge, Rooftop, Saloon, September, Shuffleboard, Speakeasy, Style,
   Subtotal, Tables, Taproom, Taxes, Theater, Total, Tripleseat, Video {0}, Whiteboard, Wifi,
   exp., https://, ideas, {0} minutes, {0}/{1} photos`.split(/,\s+/),
)

const isEnglish = (text: string, original = '') =>
  text === original && /[a-z]{3}/.test(text) && !sharedWords.has(text.trim())

const placeholders = (text: string) => [...new Set(text.match(/\{\d\}/g))].sort().join(' ')

/** The texts of iOS permission prompts, by language. */
const permissions: Record<string, Texts | undefined> = permissionTexts

/** The texts of a language that are missing, or still in English. */
function listMissing([locale, texts]: Translated) {
  const language = LocaleToShortMap[locale]
  // British English has only the texts that differ from American English.
  if (language === 'en') return []
  const own: Texts = { ...texts, ...permissions[language] }
  const missing = Object.entries({ ...english, ...permissions.en })
    .filter(([key, text]) => own[key] === undefined || isEnglish(own[key], text))
    // The names of languages are the same in every language.
    .filter(([key]) => !key.startsWith('languages.supported.'))
    .map(([key, text]) => `"${key}" is not translated: "${text}"`)
  // Only English has this name for it, so a match means that the country names are missing.
  if (getCountryName(language, 'DE') === 'Germany') {
    missing.push('the countries are not translated: app/services/addresses/countryNames.ts')
  }
  return missing.map((text) => `${locale}: ${text}`)
}

const isUnfinished = ([locale]: Translated) => findLocaleFacts(locale)?.isUnfinished === true

/** The missing texts of unfinished languages. */
export const findUntranslated = async () =>
  (await loadTexts()).filter(isUnfinished).flatMap(listMissing)

/**
 * Lists the hard-coded texts, the values that have no placeholder, and the translations that are missing or don't fit
 * the English text.
 */
export async function findTextFaults(folder = 'app') {
  const files = readdirSync(folder, { recursive: true, encoding: 'utf8' })
    .filter((file) => /\.tsx?$/.test(file) && !/\.test\.tsx?$|i18n.texts/.test(file))
    .map((file) => path.join(folder, file))

  const inCode = files.flatMap((file) => {
    const code = readFileSync(file, 'utf8')
    const source = ts.createSourceFile(file, code, ts.ScriptTarget.Latest, true)
    return [
      ...findWrittenTexts(source).map((text) => `${file}: "${text}" belongs to the texts`),
      ...findLostValues(source).map((call) => `${file}: the text lacks a placeholder: ${call}`),
    ]
  })
  const languages = await loadTexts()
  const inLanguages = languages.flatMap(([locale, texts]) =>
    Object.entries(texts).flatMap(([key, text = '']) => {
      if (!text) return `${locale}: "${key}" stands in another group than its key says`
      if (isNamedByServer(key)) return []
      const original = english[key]
      if (original === undefined) return `${locale}: "${key}" has no English text`
      const fits = placeholders(text) === placeholders(original)
      return fits ? [] : `${locale}: "${key}" needs the placeholders of "${original}"`
    }),
  )
  const missing = languages.flatMap((language) => {
    if (!isUnfinished(language)) return listMissing(language)
    const isWhole = listMissing(language).length === 0
    return isWhole
      ? `${language[0]}: is translated, and no longer \`isUnfinished\` (app/i18n/locale.ts)`
      : []
  })
  return [...inCode, ...inLanguages, ...missing]
}
