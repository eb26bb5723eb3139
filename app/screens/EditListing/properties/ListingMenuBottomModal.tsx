/*
 * Shows the menu of an edited listing: rename its space, preview the listing, or share it while it
 * is active. The edited listing comes from the store by its id, and its type name is filled into
 * the preview and share titles. Every action goes through closeGenericSheet, so that this menu
 * closes before or as the next sheet, screen or share dialog takes over.
 */
import { ActionButton } from 'app/components/buttons/ActionButton'
import { BottomSheetNames } from 'app/components/sheets/bottomSheetNames'
import { closeGenericSheet } from 'app/components/sheets/genericSheet'
import { useBottomSheet } from 'app/components/sheets/useBottomSheet'
import { testIDs } from 'app/components/testIDs/testIDs'
import { localized, localizedWithArgs } from 'app/i18n/localized'
import { PencilIcon, PreviewIcon, ShareIcon } from 'app/icons/namedIcons'
import { Navigate } from 'app/navigation/navigationService'
import { ListingStatusEnum } from 'app/records/listings/listingDetails'
import { selectMyListings } from 'app/records/spaces/spacesSlice'
import { selectEditedListing } from 'app/screens/EditListing/editedListingsSlice'
import { getListingTypeName } from 'app/screens/EditListing/editor/getListingTypeName'
import { shareListing } from 'app/services/links/shareLinks'
import { profilesMeIsHostSelector } from 'app/session/profileSelectors'
import { useAppSelector } from 'app/session/useAppSelector'

const ids = testIDs.screens.editListingScreen
/**
 * A prefix for the text keys of the titles, which add their own last part, such as
 * `.edit_nickname`.
 */
const titles = 'screens.edit_space.modals.settings.items.titles'

/** The actions for the listing that is being edited, and for its space. */
export function ListingMenuBottomModal({ listingId }: { listingId: string }) {
  const { openBottomSheet } = useBottomSheet()
  const listing = useAppSelector((state) => selectEditedListing(state, listingId))
  const isHost = useAppSelector(profilesMeIsHostSelector)
  // While the listing loads, its use type comes from the host's list of listings.
  const own = useAppSelector(selectMyListings).find(({ _id }) => _id === listingId)
  // An empty use type also falls through to the host's list because of `||`. If the listing isn't
  // in that list either, the name is looked up with undefined.
  const type = getListingTypeName(listing.use_type || own?.use_type)
  // The follow-up of each button is passed as a callback instead of being called after
  // closeGenericSheet, which leaves its timing to the sheet. Keep this form for new actions, as
  // two sheets are involved when the nickname editor opens.
  return (
    <>
      <ActionButton
        Icon={PencilIcon}
        title={localized(`${titles}.edit_nickname`)}
        onPress={() =>
          closeGenericSheet(() => openBottomSheet(BottomSheetNames.ListingEditNickname))
        }
        testID={ids.editActivityModalEditSpaceNicknameButton}
      />
      <ActionButton
        Icon={PreviewIcon}
        title={localizedWithArgs(`${titles}.preview_listing`, type)}
        onPress={() =>
          closeGenericSheet(() =>
            Navigate('EditListingReviewScreen', { _id: listingId, from: 'editListing' }),
          )
        }
        testID={ids.editActivityModalPreviewActivityListingButton}
      />
      {listing.status === ListingStatusEnum.Active && (
        <ActionButton
          Icon={ShareIcon}
          title={localizedWithArgs(`${titles}.share_listing`, type)}
          onPress={() => closeGenericSheet(() => void shareListing(listing, isHost))}
          testID={ids.editActivityModalShareActivityListingButton}
        />
      )}
    </>
  )
}
