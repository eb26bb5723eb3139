import type { StyleProp, ViewStyle } from 'react-native'
import { localized } from 'app/i18n/localized'
import type { TextBetween, TextUnder } from 'app/i18n/textKeys'
import { Navigate } from 'app/navigation/navigationService'
import type { EditListingParams } from 'app/screens/EditListing/editListingParams'
import type { MessagePart } from './ComplexMessage'
import { getListingTypeName } from './getListingTypeName'
import { ScreenTitleSection } from './ScreenTitleSection'

export type EditorHeadingProps = {
  /** What the keys of the editor's texts begin with, such as "about.title". */
  texts: TextBetween<'screens.edit_listing', 'title'> &
    TextBetween<'screens.edit_listing', 'description'>
  /** Leads away from the end of the description. */
  link?: MessagePart
  /** What the listing is for. Some of what belongs to the whole space leaves it out. */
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

/** The link to a help page of the app's own. */
export const helpLink = (
  params: EditListingParams['EditListingSettingsHelp'],
  label: TextUnder<'screens.edit_listing.buttons'> = 'help',
): MessagePart => ({
  text: localized(`screens.edit_listing.buttons.${label}`),
  onPress: () => Navigate('EditListingSettingsHelp', params),
})
