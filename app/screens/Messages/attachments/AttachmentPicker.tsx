/*
 * A plus button opens a sheet with the kinds of attachments. Picked files go from the sheet
 * straight to onPick, and nothing is kept here.
 */
import { useNavigation, type NavigationProp, type ParamListBase } from '@react-navigation/native'
import { StyleSheet } from 'react-native'
import { IconButton } from 'app/components/buttons/IconButton'
import { openGenericSheet } from 'app/components/sheets/genericSheet'
import { localized } from 'app/i18n/localized'
import { PlusOutlinedIcon } from 'app/icons/namedIcons'
import { AttachmentsBottomSheet } from './AttachmentsBottomSheet'
import type { PickedFile } from './doUploadAttachment'

/** Adds pictures, files and templates to the message that is being written. */
export function AttachmentPicker({ onPick }: { onPick: (files: PickedFile[]) => void }) {
  const { navigate } = useNavigation<NavigationProp<ParamListBase>>()
  // One text for two places: the spoken label of the button and the title of the sheet.
  const title = localized('messages_chat.attachment_picker_sheet.title')

  // The sheet gets its callbacks when it is opened, so it works with the onPick of that render.
  // Navigation is passed in as a callback, which leaves the sheet without knowledge of routes.
  function openSheet() {
    openGenericSheet(
      <AttachmentsBottomSheet
        onPick={onPick}
        openTemplates={() => navigate('MessageTemplatesScreen')}
      />,
      { title, roundedTopCorners: true, showCloseButton: true, showHandle: false },
    )
  }
  return (
    <IconButton aria-label={title} hitSlop={8} onPress={openSheet} style={styles.button}>
      <PlusOutlinedIcon />
    </IconButton>
  )
}

const styles = StyleSheet.create({
  button: { height: 46, justifyContent: 'center', marginRight: 12 },
})
