/*
 * Asks whether guests may bring alcohol, and then shows the question that fits the answer. The
 * first radio list writes `bring_alcohol`, and the component reads the same answer to choose what
 * follows. The follow-up questions store their answers in fields of their own.
 */
import { Divider } from 'app/components/layout/Divider'
import { Separator } from 'app/components/layout/Separator'
import { testIDs } from 'app/components/testIDs/testIDs'
import {
  getAlcoholConsumptionRules,
  getBringAlcoholItems,
  getOwnAlcoholRulesItems,
} from 'app/records/listings/eventFaq/alcoholicBeverageFaq'
import { faqText } from 'app/records/listings/eventFaq/faqEntries'
import { SettingsScreenSection } from 'app/screens/EditListing/editor/SettingsScreenSection'
import { EventFaqHeading } from './EventFaqHeading'
import { EventFaqRadioList } from './EventFaqRadioList'
import { EventFaqSwitcherList } from './EventFaqSwitcherList'
import { useAnswer } from './useEventFaq'

const ids = testIDs.screens.alcoholicBeverages

export function EventFaqAlcoholicBeverages() {
  // If it is `bring_alcohol_allowed`, the host chooses what guests may bring; if it is
  // `bring_alcohol_not_allowed`, the consumption rules appear instead. With no answer yet, neither
  // section is shown, so the host has to answer the first question to see more.
  const { answer: bring_alcohol } = useAnswer('bring_alcohol')
  // The two conditions compare with literal values, which have to match those of
  // `getBringAlcoholItems`. Leaving a section out only hides it: nothing here clears the answers
  // that it has stored.
  return (
    <>
      <EventFaqHeading topic="alcoholic_beverages" />
      <EventFaqRadioList
        title={faqText('alcoholic_beverages.bring_alcohol.title')}
        field="bring_alcohol"
        items={getBringAlcoholItems()}
        testID={ids.rulesForGuestsAndAlcoholContainer}
      />
      {bring_alcohol === 'bring_alcohol_allowed' && (
        <>
          <Divider variant="large" />
          <EventFaqRadioList
            title={faqText('alcoholic_beverages.bring_alcohol_rules.title')}
            field="bring_alcohol_rules"
            items={getOwnAlcoholRulesItems()}
            testID={ids.alcoholThatGuestsAreAllowToBringContainer}
          />
        </>
      )}
      {bring_alcohol === 'bring_alcohol_not_allowed' && (
        <>
          <Divider variant="large" />
          <SettingsScreenSection
            title={faqText('alcoholic_beverages.alcohol_consumption_rules.title')}
          >
            <EventFaqSwitcherList
              items={getAlcoholConsumptionRules()}
              otherField="other_alcohol_consumption_rules"
              otherPlaceholder={faqText(
                'alcoholic_beverages.alcohol_consumption_rules.other_placeholder',
              )}
            />
          </SettingsScreenSection>
        </>
      )}
      <Separator size={40} />
    </>
  )
}
