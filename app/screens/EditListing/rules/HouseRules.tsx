import { testIDs } from 'app/components/testIDs/testIDs'
import { editListingHouseRulesSelector } from 'app/screens/EditListing/editListingSelectors'
import { helpLink } from 'app/screens/EditListing/editor/EditorHeading'
import { TextEditor } from 'app/screens/EditListing/editor/TextEditor'
import { selectActiveListing } from 'app/records/listings/listingSelectors'
import { changeHouseRules } from './houseRulesSlice'

export const HouseRules = () => (
  <TextEditor
    isLong
    texts="rules.host_rules"
    link={helpLink('rules', 'house_rules')}
    from={selectActiveListing}
    fill={({ rules }) => changeHouseRules(rules)}
    select={(state) => editListingHouseRulesSelector(state).houseRules}
    change={changeHouseRules}
    testID={testIDs.screens.editListingScreen.houseRulesTextArea}
  />
)
