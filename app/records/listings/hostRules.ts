import { localizedWithArgs, textsUnder } from 'app/i18n/localized'
import type { TextUnder } from 'app/i18n/textKeys'
import { HostRulesIcon } from 'app/icons/namedIcons'
import type { ListingDetails } from './listingDetails'

const text = textsUnder('screens.listing')

type ListingRules = Partial<
  Pick<ListingDetails, 'rules' | 'min_age' | 'production_details' | 'surveillance_info'>
>

type HostRuleRow = {
  subtitle: string
  data?: string[]
  /** Text that the host has typed; some screens show it without its title. */
  generalRules?: boolean
  /** Shows the marketplace's own rule on recording devices below. */
  showRecordingProhibition?: boolean
}

type Rule = TextUnder<'screens.listing.rules_faq'>

/** The row for a yes-or-no question; none if the host hasn't answered it. */
const answerRow = (answer: boolean | undefined, yes: Rule, no: Rule, data?: string[]) =>
  typeof answer === 'boolean' ? [{ subtitle: text(`rules_faq.${answer ? yes : no}`), data }] : []

function getHostContent(listing?: ListingRules | null, showRecordingProhibition = false) {
  const { rules, min_age = 0, production_details: details = {}, surveillance_info } = listing ?? {}
  const rows: HostRuleRow[] = [
    ...(rules
      ? [{ subtitle: text('host_rules.general_rules'), generalRules: true, data: [rules] }]
      : []),
    {
      subtitle:
        min_age > 0
          ? localizedWithArgs('screens.listing.host_rules.ages', min_age)
          : text('rules_faq.ages_allowed_in_space'),
    },
    ...answerRow(
      details.can_move_furniture,
      'move_furniture_and_decorations',
      'cant_move_furniture_and_decorations',
      [details.furniture_move_description ?? ''],
    ),
    ...answerRow(
      details.can_use_smoke_machines,
      'can_use_smoke_machines',
      'cant_use_smoke_machines',
    ),
    ...answerRow(details.nudity_allowed, 'nudity_allowed', 'nudity_not_allowed'),
    ...(surveillance_info?.description
      ? [
          {
            subtitle: text('host_rules.security_cameras_and_recording_devices'),
            data: [surveillance_info.description],
            showRecordingProhibition,
          },
        ]
      : []),
  ]
  return rows
}

/** The rules as one text, to detect changes. */
export const describeRules = (listing: ListingRules) => JSON.stringify(getHostContent(listing))

/** The rules of a space as one section. */
export const hostRulesMutator = (
  listing?: ListingRules | null,
  showRecordingProhibition = false,
) => ({
  Icon: HostRulesIcon,
  title: text('host_rules.title'),
  content: getHostContent(listing, showRecordingProhibition),
})
