/*
 * Shows the second step of an inquiry: a message to the host, then the guest's organization and
 * job title. Values, change handlers and the reasons to block sending come from
 * `useInquirySubmissionState`, so the fields are fully controlled and a change that the hook
 * ignores does not appear. The footer is handed over as a render function and holds the send
 * button with its warnings. Nothing here reacts to success: the hook itself leaves the screen once
 * the inquiry is saved.
 */
import { StyleSheet, Text, View } from 'react-native'
import { Input } from 'app/components/fields/Input'
import { TextArea } from 'app/components/fields/TextArea'
import { KeyboardAvoidingScrollView } from 'app/components/layout/KeyboardAvoidingScrollView'
import { ScreenContainer } from 'app/components/layout/ScreenContainer'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { localized, textsUnder } from 'app/i18n/localized'
import { StartPassed } from 'app/screens/NewBooking/StepButton'
import { colorTokens } from 'app/theme/colorTokens'
import { typography } from 'app/theme/typography'
import { InquiryFooter } from './InquiryFooter'
import { InquiryStepFooter } from './InquiryStepFooter'
import { useInquirySubmissionState } from './useInquirySubmissionState'

const ids = testIDs.screens.messageHost.bookingDetails

/** The second step of an inquiry: the message, and who the guest is. */
export function ListingMessageSubmissionScreen() {
  // Two separate locks come from here. `isSubmitting` makes the fields read-only, while
  // `isSendMessageButtonDisabled` blocks the button for a short message, a start that has passed,
  // a price still being worked out or a pending save. The guest can therefore keep typing while
  // the button is disabled.
  const form = useInquirySubmissionState()
  // Keys given to `text` are relative to this prefix; labels that live elsewhere go through
  // `localized` with their full key.
  const text = textsUnder('host_messages.submission_screen')
  // This label and the job title are each used twice, as the visible title and as the accessible
  // name of the input, so both must stay the same string.
  const organization = localized('common.organization')
  const jobTitle = text('job_title.label')
  return (
    <ScreenContainer edges={['bottom']}>
      <KeyboardAvoidingScrollView
        showsVerticalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.content}
        renderFooter={() => (
          <InquiryStepFooter
            isLast
            title={localized('host_messages.buttons.send_message')}
            disabled={form.isSendMessageButtonDisabled}
            onPress={form.sendMessage}
            testID={resolveTestID(ids.sendMessageButton)}
          >
            {form.hasStartPassed && <StartPassed />}
            <InquiryFooter
              listing={form.listing}
              showMinDuration={false}
              showInquiryFailedMessage={form.showInquiryFailedMessage}
              inquiryErrorMessage={form.inquiryErrorMessage}
            />
          </InquiryStepFooter>
        )}
      >
        <View style={styles.heading}>
          <Text role="heading" aria-level={1} style={typography.headline3M}>
            {text('title')}
          </Text>
          <Text style={styles.required}>
            {localized('host_messages.sections.labels.required_details')}
          </Text>
        </View>
        <TextArea
          value={form.values.introMessage}
          onChange={form.changeIntroMessage}
          editable={!form.isSubmitting}
          title={text('message_host.label')}
          placeholder={text('message_host.placeholder')}
          style={styles.introduction}
          testID={ids.messageYourHostInput}
        />
        <Input
          value={form.values.organization}
          onChange={form.changeOrganization}
          editable={!form.isSubmitting}
          title={organization}
          aria-label={organization}
          placeholder={text('organization.placeholder')}
          autoComplete="organization"
          textContentType="organizationName"
          testID={resolveTestID(ids.enterOrganizationInput)}
        />
        <Input
          value={form.values.profession}
          onChange={form.changeProfession}
          editable={!form.isSubmitting}
          title={jobTitle}
          aria-label={jobTitle}
          placeholder={localized('form_placeholders.field_placeholders.yourself_intro_prof')}
          autoComplete="organization-title"
          textContentType="jobTitle"
          testID={resolveTestID(ids.enterJobTitleInput)}
        />
      </KeyboardAvoidingScrollView>
    </ScreenContainer>
  )
}

/**
 * Must be declared above `styles`, which reads it as soon as the module loads. The height follows
 * the type size: a line height of 20 would give 9 * 20 = 180.
 */
const INTRODUCTION_LINES = 9

const styles = StyleSheet.create({
  content: { gap: 24, paddingHorizontal: 16, paddingVertical: 24 },
  heading: { gap: 8 },
  required: { ...typography.body1Long, color: colorTokens.gray600 },
  introduction: { height: INTRODUCTION_LINES * typography.body1Long.lineHeight },
})
