import { LinkButton } from 'app/components/buttons/LinkButton'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { localized } from 'app/i18n/localized'
import { DiscountIcon } from 'app/icons/namedIcons'
import { Navigate } from 'app/navigation/navigationService'
import type { EditorProps } from 'app/screens/EditListing/editor/editorProps'
import { TextEditor } from 'app/screens/EditListing/editor/TextEditor'
import { useEditedField } from 'app/screens/EditListing/editor/useEditedField'

export const Discounts = ({ listing }: EditorProps) => (
  <>
    <TextEditor
      {...useEditedField('discounts', listing)}
      useType={listing.use_type}
      keyboardType="numeric"
      RightIcon={DiscountIcon}
      rightIconBorder
      testID={testIDs.screens.editListingScreen.hourlyDiscountInput}
    />
    <LinkButton
      onPress={() =>
        Navigate('EditListingSettingsHelp', {
          sectionVariant: 'pricing',
          subsectionVariant: 'discounts',
        })
      }
      containerStyle={link}
      testID={resolveTestID(testIDs.screens.editListing.linkButton)}
    >
      {localized('screens.edit_listing.pricing.discounts.info')}
    </LinkButton>
  </>
)

const link = { marginTop: 16 }
