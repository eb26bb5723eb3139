import { useScreenMask } from 'app/components/layout/privacyMask'
import { testIDs } from 'app/components/testIDs/testIDs'
import type { EditorProps } from 'app/screens/EditListing/editor/editorProps'
import { HintSection } from 'app/screens/EditListing/editor/HintSection'
import { TextEditor } from 'app/screens/EditListing/editor/TextEditor'
import { useEditedField } from 'app/screens/EditListing/editor/useEditedField'

export function Wifi({ space }: EditorProps) {
  // Session replays must not show the wifi password.
  useScreenMask()
  return (
    <TextEditor
      {...useEditedField('wifi', space)}
      autoFocus={false}
      // The keyboard would change the password, also by a capital at the beginning of a line.
      autoCapitalize="none"
      autoCorrect={false}
      isLong
      testID={testIDs.screens.editListingScreen.editWifiModalInput}
    >
      <HintSection />
    </TextEditor>
  )
}
