/*
 * Supplies the reasons and the ready-made comments of a report, pairing the fixed English text
 * that is sent with a localized label that is shown.
 */
import { testIDs } from 'app/components/testIDs/testIDs'
import { localized, localizedValue } from 'app/i18n/localized'

const ids = testIDs.screens.whyReporting

/** Sent to the chat service, and therefore not localized. */
export const reasonVariants = {
  SCAM: 'Scam or spam',
  OFFENSIVE: 'Offensive',
  SOMETHING_ELSE: 'Something else',
}

/**
 * A function and not a constant, so the labels are looked up at each call instead of once when the
 * module loads.
 */
export const getReasons = () => [
  {
    value: reasonVariants.SCAM,
    label: localized('screens.why_reporting.reasons.scam_or_spam'),
    testID: ids.scamOrSpamButton,
    hasCategories: true,
  },
  {
    value: reasonVariants.OFFENSIVE,
    label: localized('screens.why_reporting.reasons.offensive'),
    testID: ids.offensiveButton,
    hasCategories: false,
  },
  {
    value: reasonVariants.SOMETHING_ELSE,
    label: localized('common.something_else'),
    testID: ids.somethingElseButton,
    hasCategories: false,
  },
]

/**
 * The key finds the label under `default_comments`, while the English value is what the report
 * contains. Renaming a key therefore needs the same change in the translations.
 */
const comments = {
  pay_outside: 'They asked me to pay outside of Corvantia',
  communicate_outside: 'They asked me to communicate outside of Corvantia',
  advertised_or_solicited: 'They advertised or solicited something',
}

/** The usual cases of scam and spam. */
export const getDefaultComments = () =>
  Object.entries(comments).map(([key, value]) => ({
    key,
    value,
    label: localizedValue('screens.why_reporting.default_comments', key),
  }))
