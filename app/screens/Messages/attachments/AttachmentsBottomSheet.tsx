/*
 * Offers the sources for attachments and passes on what was picked. Each picker is awaited while
 * the sheet is still open; then the sheet closes and the files go to onPick.
 */
import { View } from 'react-native'
import { ActionButton } from 'app/components/buttons/ActionButton'
import { closeGenericSheet } from 'app/components/sheets/genericSheet'
import { testIDs } from 'app/components/testIDs/testIDs'
import { textsUnder } from 'app/i18n/localized'
import { CameraIcon, FileIcon, MessagesIcon, PhotoIcon } from 'app/icons/namedIcons'
import { useGate } from 'app/platform/experiments/useExperiments'
import { profilesMeIsHostSelector } from 'app/session/profileSelectors'
import { useAppSelector } from 'app/session/useAppSelector'
import type { PickedFile } from './doUploadAttachment'
import { pickMultipleDocuments, pickMultipleImages } from './pickAttachments'

const ids = testIDs.components.attachmentPickerMenu
const text = textsUnder('messages_chat.attachment_picker')

type Props = { onPick: (files: PickedFile[]) => void; openTemplates: () => void }

/** What can be added to a message. */
export function AttachmentsBottomSheet({ onPick, openTemplates }: Props) {
  const isHost = useAppSelector(profilesMeIsHostSelector)
  // The gate is a hook and must run on every render, so it stands before the host check. The other
  // way round, && would skip it for guests.
  const hasTemplates = useGate('message_templates') && isHost

  // Returns the press handler for one source, so the library and the camera share the same steps.
  // If the picker throws, the sheet stays open and onPick isn't called.
  const pickMedia = (source: 'library' | 'camera') => async () => {
    const files = await pickMultipleImages(source)
    closeGenericSheet()
    onPick(files)
  }

  async function pickFiles() {
    const files = await pickMultipleDocuments()
    // Without a chosen document the sheet stays open for another choice.
    if (!files.length) return
    closeGenericSheet()
    onPick(files)
  }

  // The templates button hands openTemplates to closeGenericSheet instead of calling it, which
  // leaves the moment of navigation to the sheet.
  return (
    <View>
      <ActionButton
        Icon={PhotoIcon}
        title={text('photo_gallery')}
        testID={ids.photoGalleryButton}
        onPress={pickMedia('library')}
      />
      <ActionButton
        Icon={CameraIcon}
        title={text('camera')}
        testID={ids.cameraButton}
        onPress={pickMedia('camera')}
      />
      <ActionButton
        Icon={FileIcon}
        title={text('files')}
        testID={ids.filesButton}
        onPress={pickFiles}
      />
      {hasTemplates && (
        <ActionButton
          Icon={MessagesIcon}
          title={text('templates')}
          testID={ids.messageTemplatesButton}
          onPress={() => closeGenericSheet(openTemplates)}
        />
      )}
    </View>
  )
}
