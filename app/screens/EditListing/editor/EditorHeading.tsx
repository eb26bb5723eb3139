import type { StyleProp, ViewStyle } from 'react-native'
import { localized } from 'app/i18n/localized'
import type { TextBetween, TextUnder } from 'app/i18n/textKeys'
import { Navigate } from 'app/navigation/navigationService'
import type { EditListingParams } from 'app/screens/EditListing/editListingParams'
import type { MessagePart } from './ComplexMessage'
import { getListingTypeName } from './getListingTypeName'
import { ScreenTitleSection } from './ScreenTitleSection'

export type EditorHeadingProps = {
  /** The prefix of the editor's text keys, such as "about.title". */
  texts: TextBetween<'screens.edit_listing', 'title'> &
    TextBetween<'screens.edit_listing', 'description'>
  /** Shown at the end of the description. */
  link?: MessagePart
  /** The listing's use type, shown above the title. Some editors for the whole space omit it. */
  useType?: string
  containerStyle?: StyleProp<ViewStyle>
}

export function EditorHeading({ texts, link, useType, containerStyle }: EditorHeadingProps) {
  const description = localized(`screens.edit_listing.${texts}.description`)
  return (
    <ScreenTitleSection
      title={localized(`screens.edit_listing.${texts}.title`)}
      subtitle={getListingTypeName(useType)}
      description={link ? [{ text: description }, link] : description}
      containerStyle={containerStyle}
    />
  )
}

/** A link to one of the app's own help pages. */
export const helpLink = (
  params: EditListingParams['EditListingSettingsHelp'],
  label: TextUnder<'screens.edit_listing.buttons'> = 'help',
): MessagePart => ({
  text: localized(`screens.edit_listing.buttons.${label}`),
  onPress: () => Navigate('EditListingSettingsHelp', params),
})
