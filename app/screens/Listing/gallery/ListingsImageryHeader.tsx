/*
 * Draws the bar above the photo grid and over an open photo, with buttons to go back, share and
 * save. A middleLabel marks the variant for an open photo, which changes the colour, the position
 * and the analytics origin, and drops the button for the view mode. Favourites and view mode come
 * from the store. The grid stays mounted below an open photo, so two of these headers can exist at
 * once, and both follow the same stored values.
 */
import type { ReactNode } from 'react'
import { StyleSheet, Text, View } from 'react-native'
import Animated from 'react-native-reanimated'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { useDispatch } from 'react-redux'
import { originTypes } from 'app/analytics/analyticsSlice'
import { useFade } from 'app/components/layout/useFade'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { VisuallyHidden } from 'app/components/text/VisuallyHidden'
import { localized, localizedWithArgs } from 'app/i18n/localized'
import { Icon } from 'app/icons/Icon'
import { ChevronLeftIcon, ColumnViewIcon, PanelViewIcon, ShareIcon } from 'app/icons/namedIcons'
import { GoBack } from 'app/navigation/navigationService'
import { pressedState } from 'app/platform/views/pressedState'
import { TouchableOpacity } from 'app/platform/views/touchable'
import { selectIsListingFavorited } from 'app/records/boards/boardsSelectors'
import type { ListingDetails } from 'app/records/listings/listingDetails'
import { selectImageViewMode } from 'app/records/listings/listingSelectors'
import { ImageViewMode, setImageViewMode } from 'app/records/listings/listingsSlice'
import { useSaveListing } from 'app/screens/ListingCards/useSaveListing'
import { shareListing } from 'app/services/links/shareLinks'
import { profilesMeIsHostSelector } from 'app/session/profileSelectors'
import { useAppSelector } from 'app/session/useAppSelector'
import { colorTokens } from 'app/theme/colorTokens'
import { legacyTheme } from 'app/theme/legacyTheme'
import { opacityTokens } from 'app/theme/opacityTokens'

/**
 * Half a second each way. Defined outside the component, so that renders share one object.
 */
const FADE = { showMs: 500, hideMs: 500 }
const SIDE_PADDING = 8

type Props = {
  listing: ListingDetails
  /** The position of an open photo, such as "2/9". Undefined above the grid. */
  middleLabel?: string
  /**
   * Fades the header out and lets touches through to the photo. The header stays mounted.
   */
  shouldHideHeader?: boolean
  /**
   * Leaves the screen by default. An open photo is state of the gallery and not a route, so it has
   * to pass its own close function: otherwise the back button would leave the whole gallery.
   */
  goBack?: () => void
}

/** The header of the grid, and of an open photo. */
export function ListingsImageryHeader({
  listing,
  middleLabel,
  shouldHideHeader = false,
  goBack = GoBack,
}: Props) {
  const dispatch = useDispatch()
  const { top, left, right } = useSafeAreaInsets()
  const isHost = useAppSelector(profilesMeIsHostSelector)
  // The label doubles as the switch between the two variants, so a caller can't get the one for an
  // open photo without passing a position.
  const isShowingDetails = middleLabel !== undefined
  const isFavorited = useAppSelector(selectIsListingFavorited(listing._id))
  const isPanel = useAppSelector(selectImageViewMode) === ImageViewMode.Panel
  // Saves the listing and not the open photo: the image is the listing's first one, whichever
  // photo is showing, or null if there are none.
  const saveListing = useSaveListing(
    {
      id: listing._id,
      imageId: listing.images[0]?.external_id ?? null,
      name: listing.title ?? '',
    },
    isShowingDetails ? originTypes.ListingImageryScreenFullView : originTypes.ListingImageryScreen,
  )

  // The hook takes whether to show the header, hence the negation.
  const fade = useFade(!shouldHideHeader, FADE)

  const color = isShowingDetails ? colorTokens.baseWhite : colorTokens.gray900
  // Shows the layout that a press switches to, not the current one: with two columns, it is the
  // icon for a single column.
  const ModeIcon = isPanel ? ColumnViewIcon : PanelViewIcon

  // Touches are turned off as soon as the header starts to hide, without waiting for the fade.
  // Otherwise an invisible button could still take a tap meant for the photo. The top inset is
  // added only over a photo, as the gallery's container already handles the top edge for the grid.
  return (
    <Animated.View
      pointerEvents={shouldHideHeader ? 'none' : 'auto'}
      style={[
        styles.header,
        // In landscape the notch or the system buttons are at the side.
        { paddingLeft: left + SIDE_PADDING, paddingRight: right + SIDE_PADDING },
        isShowingDetails && [styles.overPhoto, { paddingTop: top }],
        fade,
      ]}
    >
      <VisuallyHidden role="heading" aria-level={1}>
        {localized('image_toggle_screen.labels.title')}
      </VisuallyHidden>
      <View style={styles.side}>
        <HeaderButton label={localized('components.screen_loader.button.go_back')} onPress={goBack}>
          <ChevronLeftIcon color={color} />
        </HeaderButton>
      </View>
      {isShowingDetails && <Text style={[styles.label, { color }]}>{middleLabel}</Text>}
      <View style={[styles.side, styles.right]}>
        <HeaderButton
          label={localized('common.actions.listing.share')}
          onPress={() => void shareListing(listing, isHost)}
          testID={resolveTestID(testIDs.components.shareButton)}
        >
          <ShareIcon color={color} />
        </HeaderButton>
        <HeaderButton
          label={localizedWithArgs('spoken.save_space', listing.title ?? '')}
          isPressed={isFavorited}
          onPress={saveListing}
          testID={resolveTestID(testIDs.components.favoriteButton)}
        >
          <Icon
            name={isFavorited ? 'HeartFilled20' : 'Heart20'}
            color={isFavorited ? colorTokens.purple600 : color}
          />
        </HeaderButton>
        {!isShowingDetails && (
          <HeaderButton
            label={localized('spoken.photos_side_by_side')}
            isPressed={isPanel}
            onPress={() =>
              dispatch(setImageViewMode(isPanel ? ImageViewMode.Default : ImageViewMode.Panel))
            }
          >
            <ModeIcon color={color} />
          </HeaderButton>
        )}
      </View>
    </Animated.View>
  )
}

type ButtonProps = {
  label: string
  /**
   * Set for the two toggles, save and view mode. Back and share leave it undefined, since they
   * have no on or off state.
   */
  isPressed?: boolean
  onPress: () => void
  testID?: string
  children: ReactNode
}

const HeaderButton = ({ label, isPressed, onPress, testID, children }: ButtonProps) => (
  <TouchableOpacity
    role="button"
    aria-label={label}
    {...pressedState(isPressed)}
    activeOpacity={opacityTokens.active}
    onPress={onPress}
    style={styles.button}
    testID={testID}
  >
    {children}
  </TouchableOpacity>
)

/**
 * Both sides have flex: 1 and so get equal widths, which keeps the position label centred although
 * the left side has one button and the right side two. The 80 appended to the black is a
 * hexadecimal alpha, 128 of 255 or about half, and needs a colour token in six-digit hex form. The
 * minimum size of 44 gives the small icons a touch area that is easy to hit.
 */
const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', minHeight: 56 },
  overPhoto: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    backgroundColor: `${colorTokens.baseBlack}80`,
  },
  side: { flex: 1, flexDirection: 'row', alignItems: 'center' },
  right: { justifyContent: 'flex-end' },
  button: {
    minWidth: 44,
    minHeight: 44,
    alignItems: 'center',
    justifyContent: 'center',
  },
  label: legacyTheme.corvantiaTypography.Medium,
})
