import type { StyleProp, ViewStyle } from 'react-native'
import { localized } from 'app/i18n/localized'
import { Navigate } from 'app/navigation/navigationService'
import type { SectionKey } from 'app/screens/EditListing/contentKeys'
import type { HelpKey } from 'app/screens/EditListing/help/helpKeys'
import type { MessagePart } from './ComplexMessage'
import { ScreenTitleSection } from './ScreenTitleSection'
import { useLocalizedListingType } from './useLocalizedListingType'

type Props = {
  /** What the keys of the editor's texts begin with, such as "about.title". */
  texts: string
  /** Leads away from the end of the description. */
  link?: MessagePart
  /** Tells what the listing is for. What belongs to the whole space leaves it out. */
  hasListingType?: boolean
  containerStyle?: StyleProp<ViewStyle>
}

export function EditorHeading({ texts, link, hasListingType = true, containerStyle }: Props) {
  const listingType = useLocalizedListingType()
  const description = localized(`screens.edit_listing.${texts}.description`)
  return (
    <ScreenTitleSection
      title={localized(`screens.edit_listing.${texts}.title`)}
      subtitle={hasListingType ? listingType : undefined}
      description={link ? [{ text: description }, link] : description}
      containerStyle={containerStyle}
    />
  )
}

/** The link to a help page of the app's own. */
export const helpLink = (
  sectionVariant: SectionKey,
  subsectionVariant: HelpKey,
  label = 'help',
): MessagePart => ({
  text: localized(`screens.edit_listing.buttons.${label}`),
  onPress: () => Navigate('EditListingSettingsHelp', { sectionVariant, subsectionVariant }),
})
