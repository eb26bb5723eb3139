/*
 * Defines the app's named icon components by binding drawing names to a canvas, a default colour
 * and a test ID. Simple icons come from factories that run once when the module loads, and
 * hand-written components cover the cases where a prop selects the drawing, adds a second colour
 * or must be ignored. Layered icons pass a list of shapes, painted from first to last, in which a
 * shape without a fill is left to the icon's colour. The drawings themselves are referred to by
 * name and are registered elsewhere. Since the exports are counted and rendered by the icon test,
 * helpers such as glyph stay private to the module.
 */
import { View } from 'react-native'
import Svg from 'react-native-svg'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { colorTokens } from 'app/theme/colorTokens'
import {
  grid,
  defineMultiSizeIcon,
  defineSquareIcon,
  defineIcon,
  Shapes,
  type IconShape,
} from './defineIcon'
import type { DrawingName } from './drawing'
import type { IconProperties } from './iconProperties'
import { SquareIconBase } from './SquareIconBase'
import { SquareIconSetBase } from './SquareIconSetBase'

/**
 * Some entries of components are groups themselves: plusIcon holds one ID for PlusIcon and another
 * for PlusOutlinedIcon.
 */
const { components, assets } = testIDs

/**
 * Makes a one-layer list, which callers use as it is or spread among other layers. Under the
 * even-odd rule a contour inside another cuts a hole whichever way round it is drawn, so rings and
 * cut-outs do not depend on the direction of their paths.
 */
const toShapes = (drawing: DrawingName): IconShape[] => [{ drawing, evenOdd: true }]

/** A glyph of one colour on a canvas of its own. */
const glyph = (
  drawing: DrawingName,
  size: number,
  { color = colorTokens.gray900 as string, testID = undefined as string | undefined } = {},
) =>
  defineIcon({
    width: size,
    height: size,
    color,
    testID,
    shapes: toShapes(drawing),
  })

// Interface glyphs
export const CheckMarkCircleIcon = glyph('CheckMarkCircleIcon', 24, {
  color: colorTokens.gray600,
  testID: assets.checkMarkCircleIcon,
})
export const ChevronLeftIcon = glyph('ChevronLeftIcon', 24, {
  testID: assets.chevronLeftIcon,
})
/**
 * Black by default, whereas ChevronLeftIcon keeps the gray900 of glyph, so a screen that shows
 * both and wants them equal has to pass a colour.
 */
export const ChevronRightIcon = glyph('ChevronRightIcon', 24, {
  color: colorTokens.baseBlack,
  testID: assets.chevronRightIcon,
})

export const ChevronRightSmallIcon = glyph('ChevronRightSmallIcon', 24, {
  testID: assets.chevronRightSmallIcon,
})
export const ChevronDownIcon = glyph('ChevronDownIcon', 24, {
  testID: assets.chevronDownIcon,
})
export const CloseIcon = glyph('CloseIcon', 24, {
  testID: components.closeIcon.closeIconButton,
})
export const DoneCheckMarkIcon = glyph('DoneCheckMarkIcon', 24, {
  color: colorTokens.baseBlack,
  testID: components.doneCheckMarkIcon,
})
/**
 * The size given here fixes the view box as well as the default width and height. With a height of
 * 24 from the caller the icon renders as 20x24 of 0 0 20 20, so changing the 20 would crop or
 * shrink the drawing instead of scaling it. The test ID is fixed too: one passed by the caller is
 * ignored.
 */
export const FilterIcon = glyph('FilterIcon', 20, { testID: components.filterIcon })
/**
 * The string, not the name of the export, decides which picture is shown. Without options the icon
 * is gray900 and has no test ID.
 */
export const PencilIcon = glyph('PencilIcon', 24)
/**
 * Drawn on 18 units, so beside the glyphs of 24 it takes up less room unless the caller sets both
 * width and height.
 */
export const PlusIcon = glyph('PlusIcon', 18, {
  color: colorTokens.baseBlack,
  testID: components.plusIcon.plusIconButton,
})
export const PreviewIcon = glyph('PreviewIcon', 24)
export const SearchIcon = glyph('SearchIcon', 24)
export const SecurityIcon = glyph('SecurityIcon', 24)
export const TrashIcon = glyph('TrashIcon', 24, { testID: assets.trashIcon })
export const UserIcon = glyph('UserIcon', 24)

/**
 * Goes to defineIcon directly because glyph uses one size for both sides, and this canvas is 36 by
 * 24.
 */
export const CreditCardIconNew = defineIcon({
  width: 36,
  height: 24,
  color: colorTokens.gray900,
  shapes: toShapes('CreditCardIconNew'),
})

/**
 * Carries the same test ID as the solid version, so a test finds the icon in either state but
 * cannot tell the states apart by ID.
 */
const InfoOutline = glyph('InfoIcon', 24, { testID: assets.infoIcon })
/**
 * The drawing uses 16 units on a canvas of 24, so the view box has to be given apart from the
 * size. It scales the drawing by 1.5: a point at 8 lands at 12.
 */
const InfoSolid = defineIcon({
  width: 24,
  height: 24,
  viewBox: '0 0 16 16',
  color: colorTokens.gray900,
  testID: assets.infoIcon,
  shapes: toShapes('InfoFilled'),
})

/**
 * Picks between two components that were built at module level. The switch is called filledIn
 * here, not filled as in AccountIcon and ClockIcon, and it is taken out of the props before the
 * rest is passed on.
 */
export function InfoIcon({
  filledIn = false,
  ...properties
}: IconProperties & { filledIn?: boolean }) {
  // The two branches are different component types, so React mounts a new element when filledIn
  // changes.
  return filledIn ? <InfoSolid {...properties} /> : <InfoOutline {...properties} />
}

/**
 * A radius of half the side turns the square into a circle. Three icons share this object, so a
 * change here reaches the send buttons and the outlined plus alike.
 */
const disc = { width: 32, height: 32, radius: 16 }
/**
 * Shared by both send buttons. Whoever needs a variant must copy the shapes, as
 * EmptyMessageTextIcon does with map and a spread, because writing to them would recolour the
 * other button.
 */
const sendArrow = toShapes('SendArrow')

/** The send button while there is nothing to send. */
export const EmptyMessageTextIcon = defineIcon({
  width: 32,
  height: 32,
  color: colorTokens.gray300,
  testID: assets.emptyMessageTextIcon,
  shapes: [
    { rect: disc },
    ...sendArrow.map((shape) => ({ ...shape, fill: colorTokens.baseWhite })),
  ],
})
/**
 * The disc has to come first, or it would cover the arrow. Here the disc has a fixed fill and the
 * arrow takes the icon's colour; in EmptyMessageTextIcon it is the other way round, so a colour
 * from the caller affects a different part of each button.
 */
export const MessageTextIcon = defineIcon({
  width: 32,
  height: 32,
  color: colorTokens.baseWhite,
  testID: assets.messageTextIcon,
  shapes: [{ rect: disc, fill: colorTokens.purple600 }, ...sendArrow],
})
/**
 * The icon's colour goes to the plus, as the disc has a fill of its own.
 */
export const PlusOutlinedIcon = defineIcon({
  width: 32,
  height: 32,
  color: colorTokens.baseBlack,
  testID: components.plusIcon.plusOutlinedIconButton,
  shapes: [{ rect: disc, fill: '#F2F3F6' }, ...toShapes('PlusOnDisc')],
})
/**
 * The opacity is set on the shapes and not in the colour, so it also applies when the caller
 * chooses another colour.
 */
export const CloseBubbleIcon = defineIcon({
  width: 24,
  height: 24,
  color: colorTokens.baseWhite,
  shapes: toShapes('CloseBubbleIcon').map((shape) => ({ ...shape, opacity: 0.8 })),
})

/** A padlock over a field of a second colour. */
export function LockCheckIcon({
  width = 24,
  height = 24,
  color = colorTokens.gray900,
  backgroundColor = colorTokens.gray900,
  style,
}: IconProperties & { backgroundColor?: string }) {
  // Covers the whole canvas of 24 units and is listed before the padlock, which would otherwise be
  // hidden. It is built during rendering because its fill is a prop, and it scales with the
  // padlock because the view box stays at 24 whatever the width and height.
  const field = { rect: { width: 24, height: 24, radius: 2 }, fill: backgroundColor }
  return (
    <View style={style}>
      <Svg width={width} height={height} viewBox="0 0 24 24" fill="none">
        <Shapes shapes={[field, ...toShapes('LockCheckIcon')]} color={color} />
      </Svg>
    </View>
  )
}

// Glyphs on the square base
export const AccessIcon = defineSquareIcon('AccessIcon', grid(32))
/**
 * With grid(32) the view box has 32 units. An icon like this that is asked for 16 by 16 keeps that
 * view box and so shows its drawing at half scale.
 */
export const BarFoodIcon = defineSquareIcon('BarFoodIcon', grid(32))
/**
 * Without a grid the canvas is 24 by 24. The test ID is a default here, which a caller may
 * replace, unlike that of the glyphs above.
 */
export const CameraIcon = defineSquareIcon('CameraIcon', { testID: components.cameraIcon })
export const CompanyPartyIcon = defineSquareIcon('CompanyPartyIcon', grid(32))
export const ConferenceRoomIcon = defineSquareIcon('ConferenceRoomIcon')
export const DaylightStudioIcon = defineSquareIcon('DaylightStudioIcon')
/**
 * The grid and the test ID are options of one object, so the result of grid is spread into it.
 */
export const DravelHostV2Icon = defineSquareIcon('DravelHostV2Icon', {
  ...grid(16),
  testID: components.dravelHostV2Icon,
})
export const ExtraSpaceIcon = defineSquareIcon('ExtraSpaceIcon', grid(32))
export const FavoriteIcon = defineSquareIcon('FavoriteIcon', {
  testID: components.filledInHeartIcon,
})
export const FileIcon = defineSquareIcon('FileIcon', { testID: components.fileIcon })
export const GymIcon = defineSquareIcon('GymIcon')
export const HouseDetailIcon = defineSquareIcon('HouseDetailIcon')
export const LoungeIcon = defineSquareIcon('LoungeIcon')
/**
 * Has a different test ID from FavoriteIcon, so a test can tell by ID whether the heart is filled
 * in, as long as the caller passes none.
 */
export const NotFavoriteIcon = defineSquareIcon('NotFavoriteIcon', {
  testID: components.notFilledInHeartIcon,
})
export const OfficeSupplies = defineSquareIcon('OfficeSupplies', grid(32))
export const OutdoorLoungeIcon = defineSquareIcon('OutdoorLoungeIcon')
export const PauseIcon = defineSquareIcon('PauseIcon', { testID: components.pauseIcon })
export const PhotoIcon = defineSquareIcon('PhotoIcon', { testID: components.photoIcon })
export const PlayIcon = defineSquareIcon('PlayIcon', { testID: components.playIcon })
export const RestaurantIcon = defineSquareIcon('RestaurantIcon')
export const RooftopIcon = defineSquareIcon('RooftopIcon')
export const ServingTrayIcon = defineSquareIcon('ServingTrayIcon')
export const ShareIcon = defineSquareIcon('ShareIcon', grid(18))
export const SoundBarIcon = defineSquareIcon('SoundBarIcon', grid(32))
export const StarIcon = defineSquareIcon('StarIcon', grid(16))
export const StorefrontIcon = defineSquareIcon('StorefrontIcon')
export const VideoIcon = defineSquareIcon('VideoIcon', { testID: components.videoIcon })
export const WarehouseIcon = defineSquareIcon('WarehouseIcon')
export const YogaStudioIcon = defineSquareIcon('YogaStudioIcon')

/** The bolt keeps its test ID, whatever the caller passes. */
export function InstantBookingIcon({ filled: _filled, ...properties }: IconProperties) {
  // Uses SquareIconBase directly, since an icon from defineSquareIcon would let the caller's test
  // ID through, as FavoriteIcon does. The filled flag was taken out of the props above because the
  // bolt has a single drawing.
  const testID = resolveTestID(assets.instantBookingIcon)
  // Attributes after the spread win over those in it, so a caller that passes the test ID 'mine'
  // still gets that of the bolt. With the spread last, the caller could replace it.
  return <SquareIconBase {...properties} drawing="InstantBookingIcon" testID={testID} />
}

/**
 * The keys are the sizes that the solid figure was drawn at. The assertion as const keeps the
 * values as exact names instead of widening them to string.
 */
const solidAccount = { 16: 'AccountFilled16', 20: 'AccountFilled20' } as const

/**
 * Not built by withSolid, because the solid figure comes in two sizes and needs the base that
 * chooses between them. Both states default to 24 by 24.
 */
export function AccountIcon({ filled = false, ...properties }: IconProperties) {
  // Without a width the solid figure uses the smallest drawing, giving 24x24 of 0 0 16 16. An
  // explicit width of 24 selects the largest drawing that is not above it, giving 24x24 of 0 0 20
  // 20, so the two calls differ in detail though not in size.
  return filled ? (
    <SquareIconSetBase {...properties} drawings={solidAccount} />
  ) : (
    <SquareIconBase {...properties} drawing="AccountIcon" />
  )
}

/** An outline on the grid of 24 units with a solid variant on that of 20. */
const withSolid = (outline: DrawingName, solid: DrawingName) => {
  // Both components are made once per call of withSolid. Made inside the returned function, they
  // would be new types on each render, and React would mount the svg again each time.
  const Outline = defineSquareIcon(outline)
  // The grid also sets the default size, so the solid variant is 20 by 20 where the outline is 24
  // by 24. A width of 24 alone gives 24x20; a caller that toggles filled should pass both sides to
  // keep the layout still.
  const Solid = defineSquareIcon(solid, grid(20))
  return function IconWithSolid({ filled = false, ...properties }: IconProperties) {
    return filled ? <Solid {...properties} /> : <Outline {...properties} />
  }
}

export const ClockIcon = withSolid('ClockIcon', 'ClockFilled')
export const SquareFootIcon = withSolid('SquareFootIcon', 'SquareFootFilled')

/**
 * The width selects the drawing and also scales it: 28 shows the drawing of 24 at 28x28, and 40
 * shows that of 32 at 40x40. The second argument is a default test ID, which a caller may replace.
 */
export const DownloadIcon = defineMultiSizeIcon(
  { 24: 'DownloadIcon24', 32: 'DownloadIcon32' },
  components.downloadIcon,
)
/**
 * With a single size in the map there is nothing to choose, so a width of 16, below that size,
 * still uses the drawing of 20 units.
 */
export const GalleryPhotoIcon = defineMultiSizeIcon(
  { 20: 'GalleryPhotoIcon' },
  components.galleryPhotoIcon,
)
export const RetryIcon = defineMultiSizeIcon({ 20: 'RetryIcon' }, components.retryIcon)

// Marks with colours of their own
export const InstagramIcon = defineSquareIcon('InstagramIcon', { color: '#E4405F' })
/**
 * The colour belongs to the mark and is written out, whereas the coloured icons that follow take
 * theirs from the theme's tokens.
 */
export const YouTubeIcon = defineSquareIcon('YouTubeIcon', { color: '#FF0000' })
export const BlueVerified = defineSquareIcon('BlueVerified', {
  color: colorTokens.blue700,
})
/**
 * The green in the name comes from this option, not from the drawing's name, so changing the token
 * changes the icon.
 */
export const BoltGreenIcon = defineSquareIcon('BoltGreenIcon', {
  color: colorTokens.green800,
})
export const RefundGreenIcon = defineSquareIcon('RefundGreenIcon', {
  color: colorTokens.green800,
})
export const SpaceGreenIcon = defineSquareIcon('SpaceGreenIcon', {
  color: colorTokens.green800,
})

/** Shown over the pictures of the first launch, hence white. */
export const CorvantiaWordmarkLogoIcon = defineSquareIcon('wordmark', {
  ...grid(120, 24),
  color: colorTokens.baseWhite,
})
/**
 * Two layers share one canvas of 148 by 96, so both drawings must be made in those units. Neither
 * has a fill, so both take the icon's white.
 */
export const AwardsTitleIcon = defineIcon({
  width: 148,
  height: 96,
  color: colorTokens.baseWhite,
  testID: components.awards.awardsTitleIcon,
  shapes: [{ drawing: 'awardsProgramme' }, { drawing: 'awardsWord' }],
})

/**
 * Drawn in the units of the canvas in awardBadge: x runs from 0 to 48, and y stays just inside 68.
 * Changing that canvas means changing these coordinates. As the first layer it takes the icon's
 * colour, while the lettering above it has a fixed white.
 */
const pennant =
  'M1.4 5.7 46.2 0.4C47.2 0.3 48 1 48 2V60.2C48 61.3 47 62.1 46 61.8L24.6 58.6C24.2 58.5 23.8 58.5 23.4 58.6L2 67.1C1 67.5 0 66.8 0 65.7V7.3C0 6.5 0.6 5.8 1.4 5.7Z'

/** The badge of one edition of the awards, in English or French. */
const awardBadge = (figures: DrawingName, word: DrawingName) =>
  defineIcon({
    width: 48,
    height: 68,
    color: colorTokens.gray900,
    shapes: [
      { path: pennant },
      { drawing: figures, fill: colorTokens.baseWhite },
      { drawing: word, fill: colorTokens.baseWhite },
    ],
  })

/**
 * A badge combines the figures of a year with a word in one language, so a new edition needs one
 * new drawing of figures and two lines here.
 */
export const Awards2025Icon = awardBadge('figures2025', 'winner')
export const Awards2025IconFR = awardBadge('figures2025', 'prix')
export const Awards2024Icon = awardBadge('figures2024', 'winner')
export const Awards2024IconFR = awardBadge('figures2024', 'prix')
export const Awards2023Icon = awardBadge('figures2023', 'winner')
export const Awards2023IconFR = awardBadge('figures2023', 'prix')

export {
  AmericanExpressIcon,
  AppleIcon,
  ApplePayMarkIcon,
  DiscoverCardIcon,
  FacebookIcon,
  GoogleIcon,
  GooglePayMarkIcon,
  JSBIcon,
  KlarnaIcon,
  MastercardIcon,
  PaypalIcon,
  UnionPayIcon,
  VisaIcon,
} from './brandMarks'

// Things, places and actions
export const AddOnPlaceholderIcon = defineSquareIcon('AddOnPlaceholderIcon')
/**
 * On the same grid of 18 units as SubtractionIcon, so the two can stand in a pair at equal size.
 */
export const AdditionIcon = defineSquareIcon('AdditionIcon', grid(18))
export const AlertIcon = defineSquareIcon('AlertIcon')
export const AppleTVIcon = defineSquareIcon('AppleTVIcon')
export const ArrowDownIcon = defineSquareIcon('ArrowDownIcon')
export const ArrowLeftIcon = defineSquareIcon('ArrowLeftIcon')
export const ArrowRightIcon = defineSquareIcon('ArrowRightIcon')
export const ArrowUpIcon = defineSquareIcon('ArrowUpIcon')
export const AvatarPlaceholderIcon = defineSquareIcon('AvatarPlaceholderIcon', {
  color: colorTokens.gray400,
})
export const BabyShowerIcon = defineSquareIcon('BabyShowerIcon')
export const BackdropIcon = defineSquareIcon('BackdropIcon')
export const BellIcon = defineSquareIcon('BellIcon')
export const BlindsIcon = defineSquareIcon('BlindsIcon')
export const BookingGiftIcon = defineSquareIcon('BookingGiftIcon')
export const BreakoutRoomIcon = defineSquareIcon('BreakoutRoomIcon')
export const BufferTimeIcon = defineSquareIcon('BufferTimeIcon')
export const CalendarCheckedIcon = defineSquareIcon('CalendarCheckedIcon')
export const CalendarIcon = defineSquareIcon('CalendarIcon')
export const CalendarXIcon = defineSquareIcon('CalendarXIcon')
export const ChairIcon = defineSquareIcon('ChairIcon')
export const ChalkboardIcon = defineSquareIcon('ChalkboardIcon')
export const ChurchIcon = defineSquareIcon('ChurchIcon')
export const CleanerIcon = defineSquareIcon('CleanerIcon')
export const CoffeeIcon = defineSquareIcon('CoffeeIcon')
export const ColumnViewIcon = defineSquareIcon('ColumnViewIcon')
export const CommentsIcon = defineSquareIcon('CommentsIcon')
export const ConferencePhoneIcon = defineSquareIcon('ConferencePhoneIcon')
export const CopyLinkIcon = defineSquareIcon('CopyLinkIcon')
/**
 * A different drawing from CreditCardIconNew, on the square canvas of 24 instead of 36 by 24, so
 * swapping one for the other changes the layout.
 */
export const CreditCardIcon = defineSquareIcon('CreditCardIcon')
export const CrossedEyeIcon = defineSquareIcon('CrossedEyeIcon')
export const DanceStudioIcon = defineSquareIcon('DanceStudioIcon')
export const DiscountIcon = defineSquareIcon('DiscountIcon')
export const DoorIcon = defineSquareIcon('DoorIcon')
export const DownvoteIcon = defineSquareIcon('DownvoteIcon')
export const DravelHostIcon = defineSquareIcon('DravelHostIcon')
export const DrinkAlcoholicIcon = defineSquareIcon('DrinkAlcoholicIcon')
export const DuplicateIcon = defineSquareIcon('DuplicateIcon')
export const ElectricalIcon = defineSquareIcon('ElectricalIcon')
export const ElevatorIcon = defineSquareIcon('ElevatorIcon')
export const EnhancedHealthIcon = defineSquareIcon('EnhancedHealthIcon')
export const EventIcon = defineSquareIcon('EventIcon')
export const ExitIcon = defineSquareIcon('ExitIcon')
export const ExperiencesIcon = defineSquareIcon('ExperiencesIcon')
export const FlagIcon = defineSquareIcon('FlagIcon')
export const FlipBoardIcon = defineSquareIcon('FlipBoardIcon')
export const FlipChartIcon = defineSquareIcon('FlipChartIcon')
/**
 * Two arguments to grid are the width and the height. Despite the name defineSquareIcon, the
 * canvas may be oblong, here 10 by 18.
 */
export const ForwardArrowIcon = defineSquareIcon('ForwardArrowIcon', grid(10, 18))
export const GalleryIcon = defineSquareIcon('GalleryIcon')
export const GiftIcon = defineSquareIcon('GiftIcon')
export const GuestListIcon = defineSquareIcon('GuestListIcon')
export const HandicapAccessIcon = defineSquareIcon('HandicapAccessIcon')
export const HelpIcon = defineSquareIcon('HelpIcon')
export const HostRulesIcon = defineSquareIcon('HostRulesIcon')
export const HouseIcon = defineSquareIcon('HouseIcon')
export const InsuranceIcon = defineSquareIcon('InsuranceIcon')
export const KitchenIcon = defineSquareIcon('KitchenIcon')
export const LightingIcon = defineSquareIcon('LightingIcon')
export const LightingProdIcon = defineSquareIcon('LightingProdIcon')
export const ListIcon = defineSquareIcon('ListIcon')
export const LocationIcon = defineSquareIcon('LocationIcon')
export const LoftIcon = defineSquareIcon('LoftIcon')
export const LunchIcon = defineSquareIcon('LunchIcon')
export const MansionIcon = defineSquareIcon('MansionIcon')
export const MapIcon = defineSquareIcon('MapIcon')
export const MaskIcon = defineSquareIcon('MaskIcon')
export const MeetingIcon = defineSquareIcon('MeetingIcon')
export const MessageIcon = defineSquareIcon('MessageIcon')
export const MessagesIcon = defineSquareIcon('MessagesIcon')
export const MicIcon = defineSquareIcon('MicIcon')
export const MoneyIcon = defineSquareIcon('MoneyIcon')
export const MonitorIcon = defineSquareIcon('MonitorIcon')
export const MultiSetIcon = defineSquareIcon('MultiSetIcon')
export const MusicIcon = defineSquareIcon('MusicIcon')
export const NewIcon = defineSquareIcon('NewIcon')
export const OutdoorAreaIcon = defineSquareIcon('OutdoorAreaIcon')
export const PanelViewIcon = defineSquareIcon('PanelViewIcon')
export const ParkingIcon = defineSquareIcon('ParkingIcon')
export const ParkingLetterIcon = defineSquareIcon('ParkingLetterIcon')
export const PartyIcon = defineSquareIcon('PartyIcon')
export const PeopleIcon = defineSquareIcon('PeopleIcon')
export const PersonIcon = defineSquareIcon('PersonIcon')
export const PhoneNotificationIcon = defineSquareIcon('PhoneNotificationIcon')
export const PhotoCameraIcon = defineSquareIcon('PhotoCameraIcon')
export const PhotoCoverIcon = defineSquareIcon('PhotoCoverIcon')
export const PhysicalDistanceIcon = defineSquareIcon('PhysicalDistanceIcon')
export const PinDefaultIcon = defineSquareIcon('PinDefaultIcon')
export const PinInstantBookingIcon = defineSquareIcon('PinInstantBookingIcon')
export const PingPongIcon = defineSquareIcon('PingPongIcon')
export const PrinterIcon = defineSquareIcon('PrinterIcon')
export const PrivateOfficeIcon = defineSquareIcon('PrivateOfficeIcon')
export const ProductionIcon = defineSquareIcon('ProductionIcon')
export const ProjectorIcon = defineSquareIcon('ProjectorIcon')
export const PublicTransitIcon = defineSquareIcon('PublicTransitIcon')
export const SafeIcon = defineSquareIcon('SafeIcon')
export const SandbagIcon = defineSquareIcon('SandbagIcon')
export const ScreenIcon = defineSquareIcon('ScreenIcon')
export const SignageIcon = defineSquareIcon('SignageIcon')
export const SinkIcon = defineSquareIcon('SinkIcon')
export const SkylightIcon = defineSquareIcon('SkylightIcon')
export const SoundIcon = defineSquareIcon('SoundIcon')
export const SoundproofIcon = defineSquareIcon('SoundproofIcon')
export const SpaceAccessIcon = defineSquareIcon('SpaceAccessIcon')
/**
 * Separate from SquareFootIcon, which has a drawing of its own and a solid variant that filled
 * turns on.
 */
export const SqrFootIcon = defineSquareIcon('SqrFootIcon')
export const StageIcon = defineSquareIcon('StageIcon')
export const SteamerIcon = defineSquareIcon('SteamerIcon')
export const StereoIcon = defineSquareIcon('StereoIcon')
export const StreetAccessIcon = defineSquareIcon('StreetAccessIcon')
export const SubtractionIcon = defineSquareIcon('SubtractionIcon', grid(18))
export const TableIcon = defineSquareIcon('TableIcon')
export const TableclothIcon = defineSquareIcon('TableclothIcon')
export const ThreeDotsIcon = defineSquareIcon('ThreeDotsIcon')
export const ToiletIcon = defineSquareIcon('ToiletIcon')
export const TooltipIcon = defineSquareIcon('TooltipIcon', grid(20))
/** The pointer at a bubble's top right corner. */
export const TriangleIcon = defineSquareIcon('TriangleIcon', grid(12, 10))
export const TwoPeopleIcon = defineSquareIcon('TwoPeopleIcon')
export const UnionIcon = defineSquareIcon('UnionIcon')
export const UpvoteIcon = defineSquareIcon('UpvoteIcon')
export const UtensilsAndPlatesIcon = defineSquareIcon('UtensilsAndPlatesIcon')
export const VideoCameraIcon = defineSquareIcon('VideoCameraIcon')
export const ViewIcon = defineSquareIcon('ViewIcon')
export const WardrobeRackIcon = defineSquareIcon('WardrobeRackIcon')
export const WarningIcon = defineSquareIcon('WarningIcon')
export const WhiteboardIcon = defineSquareIcon('WhiteboardIcon')
export const WifiIcon = defineSquareIcon('WifiIcon')
