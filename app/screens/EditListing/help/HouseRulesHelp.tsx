import { Separator } from 'app/components/layout/Separator'
import { ScreenTitleSection } from 'app/screens/EditListing/editor/ScreenTitleSection'
import { SettingsScreenSection } from 'app/screens/EditListing/editor/SettingsScreenSection'
import { useLinking } from 'app/services/links/useLinking'
import { Bullets, helpText, strong } from './helpParts'

const texts = 'rules.house_rules'
const cleaning = `${texts}.do_not_include.cleaning`
const contracts = `${texts}.do_not_include.contracts`

export function HouseRulesHelp() {
  const { openTermsURL } = useLinking()
  return (
    <>
      <ScreenTitleSection title={helpText(`${texts}.title`)} />
      <SettingsScreenSection title={helpText(`${texts}.label.example_rules`)}>
        <Bullets
          isShort
          items={[
            `${texts}.example_rules.no_smoking`,
            `${texts}.example_rules.catering`,
            `${texts}.example_rules.no_alcohol`,
          ]}
        />
      </SettingsScreenSection>
      <Separator size={24} />
      <SettingsScreenSection title={helpText(`${texts}.label.do_not_include`)}>
        <Bullets
          items={[
            [
              strong(`${cleaning}.title`),
              { text: `- ${helpText(`${cleaning}.description.basic_cleaning`)}` },
            ],
            [
              strong(`${contracts}.title`),
              { text: `- ${helpText(`${contracts}.description.corvantia_bookings`)} ` },
              {
                text: helpText(`${contracts}.description.service_agreement`),
                onPress: openTermsURL,
              },
              { text: `. ${helpText(`${contracts}.description.do_not_paste`)}` },
            ],
          ]}
        />
      </SettingsScreenSection>
    </>
  )
}
