import { useScreenMask } from 'app/components/layout/privacyMask'
import { testIDs } from 'app/components/testIDs/testIDs'
import { helpLink } from 'app/screens/EditListing/editor/EditorHeading'
import type { EditorProps } from 'app/screens/EditListing/editor/editorProps'
import { HintSection } from 'app/screens/EditListing/editor/HintSection'
import { TextEditor } from 'app/screens/EditListing/editor/TextEditor'
import { useEditedField } from 'app/screens/EditListing/editor/useEditedField'

export function ArrivalInstructions({ space }: EditorProps) {
  // Session replays must not show the instructions, which may contain a door code.
  useScreenMask()
  return (
    <TextEditor
      {...useEditedField('arrival_instructions', space)}
      isLong
      link={helpLink({
        sectionVariant: 'info_for_guests',
        subsectionVariant: 'arrival_instructions',
      })}
      testID={testIDs.screens.editListingScreen.editArrivalInstructionsTextArea}
    >
      <HintSection />
    </TextEditor>
  )
}
