/*
 * Collects the rules for food, drinks and cooking, and what the kitchen offers. The rules are
 * single-choice questions, whereas the setup and the amenities are lists of items with a switch
 * each. The component only lays them out; its children read and save the answers.
 */
import { Divider } from 'app/components/layout/Divider'
import { Separator } from 'app/components/layout/Separator'
import { testIDs } from 'app/components/testIDs/testIDs'
import { faqText } from 'app/records/listings/eventFaq/faqEntries'
import {
  getCookingPrepItems,
  getFoodBeverageItems,
  getKitchenAmenitiesItems,
  getKitchenSetupItems,
} from 'app/records/listings/eventFaq/foodBeverageFaq'
import { SettingsScreenSection } from 'app/screens/EditListing/editor/SettingsScreenSection'
import { EventFaqHeading } from './EventFaqHeading'
import { EventFaqItemList } from './EventFaqItemList'
import { EventFaqRadioList } from './EventFaqRadioList'

const ids = testIDs.screens.foodAndBeverage

/**
 * Both radio lists pass `otherPlaceholder`, which is what adds their option with a free-text
 * answer. Without it, the host could choose only among the listed items. The kitchen lists pass no
 * placeholders, so their description fields show the default one.
 */
export const EventFaqFoodBeverage = () => (
  <>
    <EventFaqHeading topic="food_beverage" />
    <EventFaqRadioList
      title={faqText('foodbeverage.food_beverages_rules.title')}
      field="food_beverage_rules"
      items={getFoodBeverageItems()}
      otherPlaceholder={faqText('foodbeverage.food_beverages_rules.placeholder')}
      testID={ids.rulesForFoodAndBeverageContainer}
    />
    <Divider variant="large" />
    <EventFaqRadioList
      title={faqText('foodbeverage.cooking_prep.title')}
      field="food_prep_rules"
      items={getCookingPrepItems()}
      otherPlaceholder={faqText('foodbeverage.cooking_prep.placeholder')}
      testID={ids.rulesForCookingContainer}
    />
    <Divider variant="large" />
    <SettingsScreenSection title={faqText('foodbeverage.kitchen_setup.title')}>
      <EventFaqItemList items={getKitchenSetupItems()} />
    </SettingsScreenSection>
    <Separator size={24} />
    <SettingsScreenSection title={faqText('foodbeverage.kitchen_amenities.title')}>
      <EventFaqItemList items={getKitchenAmenitiesItems()} />
    </SettingsScreenSection>
    <Separator size={40} />
  </>
)
