/*
 * Gathers the rules for events: quiet hours, flexible hours and a list of related rules, one of
 * which takes a free text. A message at the top links to the policy on social events. The
 * component itself holds no answers; each question below it reads and saves its own.
 */
import { StyleSheet } from 'react-native'
import { Divider } from 'app/components/layout/Divider'
import { Separator } from 'app/components/layout/Separator'
import { testIDs } from 'app/components/testIDs/testIDs'
import { SplitLocalizedString } from 'app/components/text/SplitLocalizedString'
import { ThemedMessage } from 'app/components/text/ThemedMessage'
import { FAQ, faqText } from 'app/records/listings/eventFaq/faqEntries'
import { openEventPolicy, PolicyNote } from 'app/records/listings/eventFaq/PolicyNote'
import { getFlexibleHoursItems, getRelatedRuleItems } from 'app/records/listings/eventFaq/rulesFaq'
import { SettingsScreenSection } from 'app/screens/EditListing/editor/SettingsScreenSection'
import { ExternalLinks } from 'app/services/links/externalLinks'
import { EventFaqHeading } from './EventFaqHeading'
import { EventFaqRadioList } from './EventFaqRadioList'
import { EventFaqSwitcherList } from './EventFaqSwitcherList'
import { QuietHours } from './QuietHours'

/**
 * `otherField` has to equal the value of one of the related items, as it only picks the row that
 * gets a text box. If no item had the value `other_event_rules`, the text could not be entered
 * here. The question about flexible hours passes no `otherPlaceholder`, so it accepts just the
 * listed options.
 */
export const EventFaqRules = () => (
  <>
    <EventFaqHeading topic="event_rules" />
    <ThemedMessage containerStyle={styles.policy}>
      <SplitLocalizedString
        stringKey={`${FAQ}.rules.social_event_policy_body`}
        middleStringKey={`${FAQ}.rules.social_event_policy`}
        middleStyle={styles.link}
        onMiddlePress={() => openEventPolicy(ExternalLinks.SocialEventPolicy)}
      />
    </ThemedMessage>
    <QuietHours />
    <Separator size={40} />
    <EventFaqRadioList
      title={faqText('rules.flexible_hours.title')}
      field="has_flexible_hours"
      items={getFlexibleHoursItems()}
      testID={testIDs.screens.eventRules.flexibleHoursContainer}
    />
    <Divider variant="large" />
    <SettingsScreenSection title={faqText('rules.related.title')}>
      <EventFaqSwitcherList
        items={getRelatedRuleItems()}
        otherField="other_event_rules"
        otherPlaceholder={faqText('rules.related.other.placeholder')}
      />
      <PolicyNote hasStar name="related.note" />
    </SettingsScreenSection>
    <Separator size={90} />
  </>
)

/**
 * `link` underlines only the middle part of the message, the part that can be tapped.
 */
const styles = StyleSheet.create({
  policy: { marginBottom: 40, paddingVertical: 8, paddingHorizontal: 12 },
  link: { textDecorationLine: 'underline' },
})
