import { LinkButton } from 'app/components/buttons/LinkButton'
import { Separator } from 'app/components/layout/Separator'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { ScreenTitleSection } from 'app/screens/EditListing/editor/ScreenTitleSection'
import { SettingsScreenSection } from 'app/screens/EditListing/editor/SettingsScreenSection'
import { useLinking } from 'app/services/links/useLinking'
import { Bullets, helpText, strong } from './helpParts'

const texts = 'about.description'

export const DescriptionHelp = () => (
  <>
    <ScreenTitleSection title={helpText(`${texts}.title`)} />
    <SettingsScreenSection title={helpText(`${texts}.label.questions`)}>
      <Bullets
        items={[
          `${texts}.text.what_activities`,
          `${texts}.text.what_layout_of_space`,
          `${texts}.text.what_unique_features`,
        ]}
      />
    </SettingsScreenSection>
    <LinkButton
      onPress={useLinking().openDescriptionExampleURL}
      testID={resolveTestID(testIDs.screens.editListing.linkButton)}
    >
      {helpText(`${texts}.link.example_description`)}
    </LinkButton>
    <Separator size={24} />
    <SettingsScreenSection title={helpText(`${texts}.label.do_not_include`)}>
      <Bullets
        items={[
          [
            strong(`${texts}.text.contact_information`),
            { text: ` - ${helpText(`${texts}.text.do_not_include`)}` },
          ],
        ]}
      />
    </SettingsScreenSection>
  </>
)
