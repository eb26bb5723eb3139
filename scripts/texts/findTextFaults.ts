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

/** Every text that the app finds in its group. */
const joinGroups = (groups: TextGroups): Texts => {
  const keys = Object.values(groups).flatMap((group = {}) => Object.keys(group))
  return Object.fromEntries(keys.map((key) => [key, findText(groups, key)]))
}

const english = joinGroups(american)

type Translated = [locale: LocaleCode, texts: Texts]

/** By locale. Those without texts of their own have the American ones. */
async function loadTexts() {
  const languages: Translated[] = [['en-US', english]]
  for (const locale of localeCodes) {
    const language = await localeFacts[locale].load?.()
    if (language) languages.push([locale, joinGroups(language.texts)])
  }
  return languages
}

/** Screens for the company's own people. */
const isForStaff = (file: string) => /Gallery|adminDebug|Experiment/.test(file)
/** A name, the same button above surveys in any language, and a grey bar that nobody reads. */
const untranslated = ['© OpenStreetMap', 'Take Survey', 'Placeholder']

/** Properties that are read or heard. */
const isSaid = (name: string) => /label|title|placeholder|message|hint|alt$/i.test(name)

/** Texts for people that a screen writes itself, in one language for all. */
function findWrittenTexts(code: string, file: string) {
  const written: string[] = []
  if (!file.endsWith('x') || isForStaff(file)) return written
  const say = (text: string) => {
    const words = text.trim()
    const isText = /^[A-Z][a-z]|[a-z] [a-z]/.test(words) && !untranslated.includes(words)
    if (isText) written.push(words)
  }
  const read = (node: ts.Node): void => {
    if (ts.isStringLiteralLike(node)) return say(node.text)
    if (ts.isTemplateExpression(node)) {
      say(node.head.text)
      for (const { expression, literal } of node.templateSpans) {
        read(expression)
        say(literal.text)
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
    if (ts.isJsxText(node)) say(node.text)
    if (ts.isJsxExpression(node) && !ts.isJsxAttribute(node.parent)) read(node)
    if (ts.isJsxAttribute(node) && isSaid(node.name.getText()) && node.initializer) {
      read(node.initializer)
    }
    node.forEachChild(visit)
  }
  visit(ts.createSourceFile(file, code, ts.ScriptTarget.Latest, true))
  return written
}

/** English takes the names of the search's filters from the server. */
const isNamedByServer = (key: string) => key.startsWith('search.keywords.')

/** Words that another language spells as English does, names among them. */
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

/** What iPhones say when they ask for a permission, by language. */
const permissions: Record<string, Texts | undefined> = permissionTexts

/** What a language says in English, or not at all. */
function listMissing([locale, texts]: Translated) {
  const language = LocaleToShortMap[locale]
  // British English holds only what it spells otherwise.
  if (language === 'en') return []
  const own: Texts = { ...texts, ...permissions[language] }
  const missing = Object.entries({ ...english, ...permissions.en })
    .filter(([key, text]) => own[key] === undefined || isEnglish(own[key], text))
    // Every language's own name is the same to all.
    .filter(([key]) => !key.startsWith('languages.supported.'))
    .map(([key, text]) => `"${key}" is not translated: "${text}"`)
  // No other language calls it so.
  if (getCountryName(language, 'DE') === 'Germany') {
    missing.push('the countries are not translated: app/services/addresses/countryNames.ts')
  }
  return missing.map((text) => `${locale}: ${text}`)
}

const isUnfinished = ([locale]: Translated) => findLocaleFacts(locale)?.isUnfinished === true

/** What is to translate into the languages that aren't finished. */
export const findUntranslated = async () =>
  (await loadTexts()).filter(isUnfinished).flatMap(listMissing)

/** Says which texts screens write themselves, and which translations are missing or don't fit their English text. */
export async function findTextFaults(folder = 'app') {
  const files = readdirSync(folder, { recursive: true, encoding: 'utf8' })
    .filter((file) => /\.tsx?$/.test(file) && !/\.test\.tsx?$|i18n.texts/.test(file))
    .map((file) => path.join(folder, file))

  const inCode = files.flatMap((file) => {
    const code = readFileSync(file, 'utf8')
    return findWrittenTexts(code, file).map((text) => `${file}: "${text}" belongs to the texts`)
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
