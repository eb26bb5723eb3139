/*
 * Renders the form in which a host writes a message template, with its load states, a character
 * count and, for an existing template, a menu to delete it. `useMessageTemplates` owns the values,
 * the loading and the saving; the screen turns its flags into views. Neither saving nor deleting
 * navigates directly: each ends in a flag, `isSaved` or `isDeleted`, and a single effect reads
 * both and leaves the screen.
 */
import { useNavigation, useRoute, type RouteProp } from '@react-navigation/native'
import { useState } from 'react'
import { Platform, StyleSheet, Text, TextInput, View } from 'react-native'
import { CloseButton } from 'app/components/buttons/CloseButton'
import { IconButton } from 'app/components/buttons/IconButton'
import { Spinner } from 'app/components/buttons/Spinner'
import { SubmitButton } from 'app/components/buttons/SubmitButton'
import { KeyboardAvoidingContainer } from 'app/components/layout/KeyboardAvoidingContainer'
import { ScreenContainer } from 'app/components/layout/ScreenContainer'
import { ScreenLoader } from 'app/components/layout/ScreenLoader'
import { closeGenericSheet, openGenericSheet } from 'app/components/sheets/genericSheet'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { FittedText } from 'app/components/text/FittedText'
import { LoadFailure } from 'app/components/text/LoadFailure'
import { localizedNumberRounded } from 'app/i18n/currency'
import { localizedWithArgs, textsUnder } from 'app/i18n/localized'
import { useUserLocale } from 'app/i18n/useUserLocale'
import { Icon } from 'app/icons/Icon'
import { useRunWhileFocused } from 'app/navigation/useRunWhileFocused'
import { colorTokens } from 'app/theme/colorTokens'
import { typography } from 'app/theme/typography'
import { TemplateOptionsBottomSheet } from './TemplateOptionsBottomSheet'
import { MAX_CHARACTERS, useMessageTemplates } from './useMessageTemplates'

const ids = testIDs.screens.inbox.messsageTemplates
const text = textsUnder('screens.create_template')

/**
 * The params as a whole may be undefined, because the list opens this screen without any to create
 * a template.
 */
type Params = { CreateMessageTemplateScreen: { templateId?: string } | undefined }

/** Creates a template, or edits the one with `templateId`. */
export function CreateMessageTemplateScreen() {
  const { goBack } = useNavigation()
  // Falls back to an empty id for a new template. The header text, the options button and the
  // hook's query all depend on whether there is an id.
  const templateId = useRoute<RouteProp<Params>>().params?.templateId ?? ''
  const locale = useUserLocale()
  const template = useMessageTemplates(templateId)
  // Set by the options sheet once the deletion has succeeded. It is state, so that leaving the
  // screen goes through `useRunWhileFocused` below, just as it does after a save.
  const [isDeleted, setIsDeleted] = useState(false)
  const { isSaved } = template
  // The deletion is checked first, as its sheet still lies above the form: `goBack` is handed to
  // `closeGenericSheet` so that the sheet is closed as well as the screen. A save starts from the
  // header and can go back directly.
  useRunWhileFocused(() => {
    if (isDeleted) closeGenericSheet(goBack)
    else if (isSaved) goBack()
  }, [isDeleted, isSaved])

  // The sheet gets just the id and a callback. It sends the deletion itself and answers through
  // `onDeleted`, which triggers the effect above.
  const openOptions = () =>
    openGenericSheet(
      <TemplateOptionsBottomSheet templateId={templateId} onDeleted={() => setIsDeleted(true)} />,
      {
        title: text('template_options'),
        isDestructive: true,
        roundedTopCorners: true,
        showCloseButton: true,
        showHandle: false,
      },
    )

  // Below the header, one of three things shows: the failure with its retry, the spinner or the
  // form. They exclude each other because `hasLoadFailed` requires that nothing is loaded, and a
  // new template counts as loaded from the start. During a save the form stays mounted next to
  // `ScreenLoader`, so its text is kept. The count turns red above the limit: 20,000 characters
  // are still accepted, 20,001 are not. Typing isn't cut off there; the save button is disabled
  // instead.
  return (
    <ScreenContainer>
      <View style={styles.header}>
        <CloseButton onPress={goBack} testID={resolveTestID(ids.backButton)} />
        <FittedText role="heading" aria-level={1} numberOfLines={2} style={styles.heading}>
          {text(templateId ? 'edit_template_header' : 'create_template_header')}
        </FittedText>
        <SubmitButton
          title={text('save_header_button')}
          disabled={template.isSaveDisabled}
          onPress={template.save}
          testID={resolveTestID(ids.saveTemplateButton)}
        />
      </View>
      {template.hasLoadFailed && <LoadFailure onRetry={template.reload} />}
      {!template.isLoaded && !template.hasLoadFailed && <Spinner style={styles.loading} />}
      {template.isLoaded && (
        <KeyboardAvoidingContainer style={styles.form}>
          {template.isSaving && <ScreenLoader />}
          <View style={styles.line}>
            <TextInput
              value={template.name}
              placeholder={text('template_name_placeholder')}
              placeholderTextColor={colorTokens.gray600}
              aria-label={text('template_name_placeholder')}
              style={styles.name}
              testID={resolveTestID(ids.templateTitleInput)}
              onChangeText={(name) => template.change({ name })}
            />
            {templateId !== '' && (
              <IconButton
                aria-label={text('template_options')}
                onPress={openOptions}
                testID={resolveTestID(ids.templateThreeDotsButton)}
              >
                <Icon name="MoreVertical24" />
              </IconButton>
            )}
          </View>
          <Text style={styles.note}>{text('template_name_placeholder.note')}</Text>
          <TextInput
            multiline
            value={template.content}
            placeholder={text('template_description_placeholder')}
            placeholderTextColor={colorTokens.gray600}
            aria-label={text('template_description_placeholder')}
            style={styles.content}
            testID={resolveTestID(ids.templateDescriptionInput)}
            onChangeText={(content) => template.change({ content })}
          />
          <Text style={[styles.count, template.isTooLong && styles.tooLong]}>
            {localizedWithArgs(
              'screens.create_template.character_count',
              localizedNumberRounded(template.content.length, locale),
              localizedNumberRounded(MAX_CHARACTERS, locale),
            )}
          </Text>
        </KeyboardAvoidingContainer>
      )}
    </ScreenContainer>
  )
}

/**
 * Shared by both fields and spread after the typography, so it wins where both set a property.
 * `resize` is a CSS property that React Native's style types don't have, hence the cast. On
 * Android and iOS the condition gives `false`, and spreading that adds nothing.
 */
const plainField = {
  paddingVertical: 12,
  // Android has a padding by default.
  paddingHorizontal: 0,
  // The line below a field and the cursor already show the focus.
  ...(Platform.OS === 'web' && ({ outlineStyle: 'none', resize: 'none' } as object)),
}

/**
 * `minWidth: 0` lets the name shrink beside the options button on the web, where an input
 * otherwise keeps its own default width as a minimum. `textAlignVertical: 'top'` is for Android,
 * which would center the text vertically in the tall content field.
 */
const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', gap: 16, padding: 16 },
  heading: { ...typography.headline2M, flex: 1, textAlign: 'center' },
  loading: { height: 80 },
  form: { flex: 1, paddingHorizontal: 16 },
  line: {
    flexDirection: 'row',
    alignItems: 'center',
    borderBottomWidth: 1,
    borderBottomColor: colorTokens.gray300,
  },
  name: { ...typography.headline2M, ...plainField, flex: 1, minWidth: 0 },
  note: { ...typography.body1Long, paddingVertical: 8, color: colorTokens.gray600 },
  content: { ...typography.body2Long, ...plainField, flex: 1, textAlignVertical: 'top' },
  count: {
    ...typography.body1,
    paddingVertical: 12,
    textAlign: 'right',
    color: colorTokens.gray600,
  },
  tooLong: { color: colorTokens.red800 },
})
