import { testIDs } from 'app/components/testIDs/testIDs'
import { writeNumber } from 'app/i18n/localized'
import { helpLink } from './editor/EditorHeading'
import type { EditorProps } from './editor/editorProps'
import { TextEditor } from './editor/TextEditor'
import { useEditedField } from './editor/useEditedField'

const ids = testIDs.screens.editListingScreen

export const Title = ({ listing }: EditorProps) => (
  <TextEditor
    {...useEditedField('title', listing.title ?? '')}
    useType={listing.use_type}
    link={helpLink({ sectionVariant: 'about', subsectionVariant: 'title' })}
    testID={ids.editTitleModalInput}
  />
)

export const Description = ({ listing }: EditorProps) => (
  <TextEditor
    {...useEditedField('description', listing.description ?? '')}
    isLong
    useType={listing.use_type}
    link={helpLink({ sectionVariant: 'about', subsectionVariant: 'description' })}
    testID={ids.editDescriptionModalTextArea}
  />
)

export const HouseRules = ({ listing }: EditorProps) => (
  <TextEditor
    {...useEditedField('house_rules', listing.rules)}
    isLong
    useType={listing.use_type}
    link={helpLink({ sectionVariant: 'rules', subsectionVariant: 'house_rules' })}
    testID={ids.houseRulesTextArea}
  />
)

export const MinimumHours = ({ listing }: EditorProps) => (
  <TextEditor
    {...useEditedField('minimum_Hours', writeNumber(listing.minimum_duration ?? 1))}
    useType={listing.use_type}
    keyboardType="numeric"
    testID={ids.minimumHoursInput}
  />
)

export const MaximumGuests = ({ listing }: EditorProps) => (
  <TextEditor
    {...useEditedField('maximum_guests', String(listing.number_guests || 1))}
    useType={listing.use_type}
    keyboardType="numeric"
    testID={ids.maximumGuestsInput}
  />
)
