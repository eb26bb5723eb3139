/*
 * Binds five text fields of a listing to the shared `TextEditor`. Each component hands its field's
 * key and the listing to `useEditedField`, spreads the result into the editor and adds what
 * differs: a long text, a help link, a keyboard or a test ID.
 */
import { testIDs } from 'app/components/testIDs/testIDs'
import { helpLink } from './editor/EditorHeading'
import type { EditorProps } from './editor/editorProps'
import { TextEditor } from './editor/TextEditor'
import { useEditedField } from './editor/useEditedField'

const ids = testIDs.screens.editListingScreen

/**
 * The spread comes first here and in the editors below, so a prop written after it wins over one
 * of the same name from the hook.
 */
export const Title = ({ listing }: EditorProps) => (
  <TextEditor
    {...useEditedField('title', listing)}
    useType={listing.use_type}
    link={helpLink({ sectionVariant: 'about', subsectionVariant: 'title' })}
    testID={ids.editTitleModalInput}
  />
)

export const Description = ({ listing }: EditorProps) => (
  <TextEditor
    {...useEditedField('description', listing)}
    isLong
    useType={listing.use_type}
    link={helpLink({ sectionVariant: 'about', subsectionVariant: 'description' })}
    testID={ids.editDescriptionModalTextArea}
  />
)

export const HouseRules = ({ listing }: EditorProps) => (
  <TextEditor
    {...useEditedField('house_rules', listing)}
    isLong
    useType={listing.use_type}
    link={helpLink({ sectionVariant: 'rules', subsectionVariant: 'house_rules' })}
    testID={ids.houseRulesTextArea}
  />
)

/**
 * The key is written with a capital H, unlike the other keys here. The decimal pad has a
 * separator, so that a text such as 1.5 can be typed.
 */
export const MinimumHours = ({ listing }: EditorProps) => (
  <TextEditor
    {...useEditedField('minimum_Hours', listing)}
    useType={listing.use_type}
    keyboardType="decimal-pad"
    testID={ids.minimumHoursInput}
  />
)

/**
 * The keyboard type only picks the keys on show. It does not check the text, which can also be
 * pasted.
 */
export const MaximumGuests = ({ listing }: EditorProps) => (
  <TextEditor
    {...useEditedField('maximum_guests', listing)}
    useType={listing.use_type}
    keyboardType="numeric"
    testID={ids.maximumGuestsInput}
  />
)
