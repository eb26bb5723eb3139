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
import type { Drawing } from './drawing'
import type { IconProperties } from './iconProperties'
import { letterings } from './letterings'
import { namedPaths } from './namedPaths'
import { SquareIconBase } from './SquareIconBase'
import { SquareIconSetBase } from './SquareIconSetBase'

const { components, assets } = testIDs

const toShapes = (path: Drawing): IconShape[] => [{ path, evenOdd: true }]

/** A glyph of one colour on a canvas of its own. */
const glyph = (
  paths: Drawing,
  size: number,
  { color = colorTokens.gray900 as string, testID = undefined as string | undefined } = {},
) =>
  defineIcon({
    width: size,
    height: size,
    color,
    testID,
    shapes: toShapes(paths),
  })

// Interface glyphs
export const CheckMarkCircleIcon = glyph(namedPaths.CheckMarkCircleIcon, 24, {
  color: colorTokens.gray600,
  testID: assets.checkMarkCircleIcon,
})
export const ChevronLeftIcon = glyph(namedPaths.ChevronLeftIcon, 24, {
  testID: assets.chevronLeftIcon,
})
export const ChevronRightIcon = glyph(namedPaths.ChevronRightIcon, 24, {
  color: colorTokens.baseBlack,
  testID: assets.chevronRightIcon,
})

export const ChevronRightSmallIcon = glyph(namedPaths.ChevronRightSmallIcon, 24, {
  testID: assets.chevronRightSmallIcon,
})
export const ChevronDownIcon = glyph(namedPaths.ChevronDownIcon, 24, {
  testID: assets.chevronDownIcon,
})
export const CloseIcon = glyph(namedPaths.CloseIcon, 24, {
  testID: components.closeIcon.closeIconButton,
})
export const DoneCheckMarkIcon = glyph(namedPaths.DoneCheckMarkIcon, 24, {
  color: colorTokens.baseBlack,
  testID: components.doneCheckMarkIcon,
})
export const FilterIcon = glyph(namedPaths.FilterIcon, 20, { testID: components.filterIcon })
export const PencilIcon = glyph(namedPaths.PencilIcon, 24)
export const PlusIcon = glyph(namedPaths.PlusIcon, 18, {
  color: colorTokens.baseBlack,
  testID: components.plusIcon.plusIconButton,
})
export const PreviewIcon = glyph(namedPaths.PreviewIcon, 24)
export const SearchIcon = glyph(namedPaths.SearchIcon, 24)
export const SecurityIcon = glyph(namedPaths.SecurityIcon, 24)
export const TrashIcon = glyph(namedPaths.TrashIcon, 24, { testID: assets.trashIcon })
export const UserIcon = glyph(namedPaths.UserIcon, 24)

export const CreditCardIconNew = defineIcon({
  width: 36,
  height: 24,
  color: colorTokens.gray900,
  shapes: toShapes(namedPaths.CreditCardIconNew),
})

const InfoOutline = glyph(namedPaths.InfoIcon, 24, { testID: assets.infoIcon })
const InfoSolid = defineIcon({
  width: 24,
  height: 24,
  viewBox: '0 0 16 16',
  color: colorTokens.gray900,
  testID: assets.infoIcon,
  shapes: toShapes(namedPaths.InfoFilled),
})

export function InfoIcon({
  filledIn = false,
  ...properties
}: IconProperties & { filledIn?: boolean }) {
  return filledIn ? <InfoSolid {...properties} /> : <InfoOutline {...properties} />
}

const disc = { width: 32, height: 32, radius: 16 }
const sendArrow = toShapes(namedPaths.SendArrow)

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
export const MessageTextIcon = defineIcon({
  width: 32,
  height: 32,
  color: colorTokens.baseWhite,
  testID: assets.messageTextIcon,
  shapes: [{ rect: disc, fill: colorTokens.purple600 }, ...sendArrow],
})
export const PlusOutlinedIcon = defineIcon({
  width: 32,
  height: 32,
  color: colorTokens.baseBlack,
  testID: components.plusIcon.plusOutlinedIconButton,
  shapes: [{ rect: disc, fill: '#F2F3F6' }, ...toShapes(namedPaths.PlusOnDisc)],
})
export const CloseBubbleIcon = defineIcon({
  width: 24,
  height: 24,
  color: colorTokens.baseWhite,
  shapes: toShapes(namedPaths.CloseBubbleIcon).map((shape) => ({ ...shape, opacity: 0.8 })),
})

/** A padlock over a field of a second colour. */
export function LockCheckIcon({
  width = 24,
  height = 24,
  color = colorTokens.gray900,
  backgroundColor = colorTokens.gray900,
  style,
}: IconProperties & { backgroundColor?: string }) {
  const field = { rect: { width: 24, height: 24, radius: 2 }, fill: backgroundColor }
  return (
    <View style={style}>
      <Svg width={width} height={height} viewBox="0 0 24 24" fill="none">
        <Shapes shapes={[field, ...toShapes(namedPaths.LockCheckIcon)]} color={color} />
      </Svg>
    </View>
  )
}

// Glyphs on the square base
export const AccessIcon = defineSquareIcon(namedPaths.AccessIcon, grid(32))
export const BarFoodIcon = defineSquareIcon(namedPaths.BarFoodIcon, grid(32))
export const CameraIcon = defineSquareIcon(namedPaths.CameraIcon, { testID: components.cameraIcon })
export const CompanyPartyIcon = defineSquareIcon(namedPaths.CompanyPartyIcon, grid(32))
export const ConferenceRoomIcon = defineSquareIcon(namedPaths.ConferenceRoomIcon)
export const DaylightStudioIcon = defineSquareIcon(namedPaths.DaylightStudioIcon)
export const DravelHostV2Icon = defineSquareIcon(namedPaths.DravelHostV2Icon, {
  ...grid(16),
  testID: components.dravelHostV2Icon,
})
export const ExtraSpaceIcon = defineSquareIcon(namedPaths.ExtraSpaceIcon, grid(32))
export const FavoriteIcon = defineSquareIcon(namedPaths.FavoriteIcon, {
  testID: components.filledInHeartIcon,
})
export const FileIcon = defineSquareIcon(namedPaths.FileIcon, { testID: components.fileIcon })
export const GymIcon = defineSquareIcon(namedPaths.GymIcon)
export const HouseDetailIcon = defineSquareIcon(namedPaths.HouseDetailIcon)
export const LoungeIcon = defineSquareIcon(namedPaths.LoungeIcon)
export const NotFavoriteIcon = defineSquareIcon(namedPaths.NotFavoriteIcon, {
  testID: components.notFilledInHeartIcon,
})
export const OfficeSupplies = defineSquareIcon(namedPaths.OfficeSupplies, grid(32))
export const OutdoorLoungeIcon = defineSquareIcon(namedPaths.OutdoorLoungeIcon)
export const PauseIcon = defineSquareIcon(namedPaths.PauseIcon, { testID: components.pauseIcon })
export const PhotoIcon = defineSquareIcon(namedPaths.PhotoIcon, { testID: components.photoIcon })
export const PlayIcon = defineSquareIcon(namedPaths.PlayIcon, { testID: components.playIcon })
export const RestaurantIcon = defineSquareIcon(namedPaths.RestaurantIcon)
export const RooftopIcon = defineSquareIcon(namedPaths.RooftopIcon)
export const ServingTrayIcon = defineSquareIcon(namedPaths.ServingTrayIcon)
export const ShareIcon = defineSquareIcon(namedPaths.ShareIcon, grid(18))
export const SoundBarIcon = defineSquareIcon(namedPaths.SoundBarIcon, grid(32))
export const StarIcon = defineSquareIcon(namedPaths.StarIcon, grid(16))
export const StorefrontIcon = defineSquareIcon(namedPaths.StorefrontIcon)
export const VideoIcon = defineSquareIcon(namedPaths.VideoIcon, { testID: components.videoIcon })
export const WarehouseIcon = defineSquareIcon(namedPaths.WarehouseIcon)
export const YogaStudioIcon = defineSquareIcon(namedPaths.YogaStudioIcon)

/** The bolt keeps its test ID, whatever the caller passes. */
export function InstantBookingIcon({ filled: _filled, ...properties }: IconProperties) {
  const testID = resolveTestID(assets.instantBookingIcon)
  return <SquareIconBase {...properties} paths={namedPaths.InstantBookingIcon} testID={testID} />
}

const solidAccount = { 16: namedPaths.AccountFilled16, 20: namedPaths.AccountFilled20 }

export function AccountIcon({ filled = false, ...properties }: IconProperties) {
  return filled ? (
    <SquareIconSetBase {...properties} pathsMap={solidAccount} />
  ) : (
    <SquareIconBase {...properties} paths={namedPaths.AccountIcon} />
  )
}

/** An outline on the grid of 24 units with a solid variant on that of 20. */
const withSolid = (outline: Drawing, solid: Drawing) => {
  const Outline = defineSquareIcon(outline)
  const Solid = defineSquareIcon(solid, grid(20))
  return function IconWithSolid({ filled = false, ...properties }: IconProperties) {
    return filled ? <Solid {...properties} /> : <Outline {...properties} />
  }
}

export const ClockIcon = withSolid(namedPaths.ClockIcon, namedPaths.ClockFilled)
export const SquareFootIcon = withSolid(namedPaths.SquareFootIcon, namedPaths.SquareFootFilled)

export const DownloadIcon = defineMultiSizeIcon(
  { 24: namedPaths.DownloadIcon24, 32: namedPaths.DownloadIcon32 },
  components.downloadIcon,
)
export const GalleryPhotoIcon = defineMultiSizeIcon(
  { 20: namedPaths.GalleryPhotoIcon },
  components.galleryPhotoIcon,
)
export const RetryIcon = defineMultiSizeIcon({ 20: namedPaths.RetryIcon }, components.retryIcon)

// Marks with colours of their own
export const InstagramIcon = defineSquareIcon(namedPaths.InstagramIcon, { color: '#E4405F' })
export const YouTubeIcon = defineSquareIcon(namedPaths.YouTubeIcon, { color: '#FF0000' })
export const BlueVerified = defineSquareIcon(namedPaths.BlueVerified, {
  color: colorTokens.blue700,
})
export const BoltGreenIcon = defineSquareIcon(namedPaths.BoltGreenIcon, {
  color: colorTokens.green800,
})
export const RefundGreenIcon = defineSquareIcon(namedPaths.RefundGreenIcon, {
  color: colorTokens.green800,
})
export const SpaceGreenIcon = defineSquareIcon(namedPaths.SpaceGreenIcon, {
  color: colorTokens.green800,
})

/** Shown over the pictures of the first launch, hence white. */
export const CorvantiaWordmarkLogoIcon = defineSquareIcon(() => [letterings.wordmark], {
  ...grid(120, 24),
  color: colorTokens.baseWhite,
})
export const AwardsTitleIcon = defineIcon({
  width: 148,
  height: 96,
  color: colorTokens.baseWhite,
  testID: components.awards.awardsTitleIcon,
  shapes: [{ path: () => [letterings.awardsProgramme] }, { path: () => [letterings.awardsWord] }],
})

const pennant =
  'M1.4 5.7 46.2 0.4C47.2 0.3 48 1 48 2V60.2C48 61.3 47 62.1 46 61.8L24.6 58.6C24.2 58.5 23.8 58.5 23.4 58.6L2 67.1C1 67.5 0 66.8 0 65.7V7.3C0 6.5 0.6 5.8 1.4 5.7Z'

/** The badge of one edition of the awards, in English or French. */
const awardBadge = (figures: Drawing, word: Drawing) =>
  defineIcon({
    width: 48,
    height: 68,
    color: colorTokens.gray900,
    shapes: [
      { path: pennant },
      { path: figures, fill: colorTokens.baseWhite },
      { path: word, fill: colorTokens.baseWhite },
    ],
  })

export const Awards2025Icon = awardBadge(
  () => [letterings.figures2025],
  () => [letterings.winner],
)
export const Awards2025IconFR = awardBadge(
  () => [letterings.figures2025],
  () => [letterings.prix],
)
export const Awards2024Icon = awardBadge(
  () => [letterings.figures2024],
  () => [letterings.winner],
)
export const Awards2024IconFR = awardBadge(
  () => [letterings.figures2024],
  () => [letterings.prix],
)
export const Awards2023Icon = awardBadge(
  () => [letterings.figures2023],
  () => [letterings.winner],
)
export const Awards2023IconFR = awardBadge(
  () => [letterings.figures2023],
  () => [letterings.prix],
)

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
export const AddOnPlaceholderIcon = defineSquareIcon(namedPaths.AddOnPlaceholderIcon)
export const AdditionIcon = defineSquareIcon(namedPaths.AdditionIcon, grid(18))
export const AlertIcon = defineSquareIcon(namedPaths.AlertIcon)
export const AppleTVIcon = defineSquareIcon(namedPaths.AppleTVIcon)
export const ArrowDownIcon = defineSquareIcon(namedPaths.ArrowDownIcon)
export const ArrowLeftIcon = defineSquareIcon(namedPaths.ArrowLeftIcon)
export const ArrowRightIcon = defineSquareIcon(namedPaths.ArrowRightIcon)
export const ArrowUpIcon = defineSquareIcon(namedPaths.ArrowUpIcon)
export const AvatarPlaceholderIcon = defineSquareIcon(namedPaths.AvatarPlaceholderIcon, {
  color: colorTokens.gray400,
})
export const BabyShowerIcon = defineSquareIcon(namedPaths.BabyShowerIcon)
export const BackdropIcon = defineSquareIcon(namedPaths.BackdropIcon)
export const BellIcon = defineSquareIcon(namedPaths.BellIcon)
export const BlindsIcon = defineSquareIcon(namedPaths.BlindsIcon)
export const BookingGiftIcon = defineSquareIcon(namedPaths.BookingGiftIcon)
export const BreakoutRoomIcon = defineSquareIcon(namedPaths.BreakoutRoomIcon)
export const BufferTimeIcon = defineSquareIcon(namedPaths.BufferTimeIcon)
export const CalendarCheckedIcon = defineSquareIcon(namedPaths.CalendarCheckedIcon)
export const CalendarIcon = defineSquareIcon(namedPaths.CalendarIcon)
export const CalendarXIcon = defineSquareIcon(namedPaths.CalendarXIcon)
export const ChairIcon = defineSquareIcon(namedPaths.ChairIcon)
export const ChalkboardIcon = defineSquareIcon(namedPaths.ChalkboardIcon)
export const ChurchIcon = defineSquareIcon(namedPaths.ChurchIcon)
export const CleanerIcon = defineSquareIcon(namedPaths.CleanerIcon)
export const CoffeeIcon = defineSquareIcon(namedPaths.CoffeeIcon)
export const ColumnViewIcon = defineSquareIcon(namedPaths.ColumnViewIcon)
export const CommentsIcon = defineSquareIcon(namedPaths.CommentsIcon)
export const ConferencePhoneIcon = defineSquareIcon(namedPaths.ConferencePhoneIcon)
export const CopyLinkIcon = defineSquareIcon(namedPaths.CopyLinkIcon)
export const CreditCardIcon = defineSquareIcon(namedPaths.CreditCardIcon)
export const CrossedEyeIcon = defineSquareIcon(namedPaths.CrossedEyeIcon)
export const DanceStudioIcon = defineSquareIcon(namedPaths.DanceStudioIcon)
export const DiscountIcon = defineSquareIcon(namedPaths.DiscountIcon)
export const DoorIcon = defineSquareIcon(namedPaths.DoorIcon)
export const DownvoteIcon = defineSquareIcon(namedPaths.DownvoteIcon)
export const DravelHostIcon = defineSquareIcon(namedPaths.DravelHostIcon)
export const DrinkAlcoholicIcon = defineSquareIcon(namedPaths.DrinkAlcoholicIcon)
export const DuplicateIcon = defineSquareIcon(namedPaths.DuplicateIcon)
export const ElectricalIcon = defineSquareIcon(namedPaths.ElectricalIcon)
export const ElevatorIcon = defineSquareIcon(namedPaths.ElevatorIcon)
export const EnhancedHealthIcon = defineSquareIcon(namedPaths.EnhancedHealthIcon)
export const EventIcon = defineSquareIcon(namedPaths.EventIcon)
export const ExitIcon = defineSquareIcon(namedPaths.ExitIcon)
export const ExperiencesIcon = defineSquareIcon(namedPaths.ExperiencesIcon)
export const FlagIcon = defineSquareIcon(namedPaths.FlagIcon)
export const FlipBoardIcon = defineSquareIcon(namedPaths.FlipBoardIcon)
export const FlipChartIcon = defineSquareIcon(namedPaths.FlipChartIcon)
export const ForwardArrowIcon = defineSquareIcon(namedPaths.ForwardArrowIcon, grid(10, 18))
export const GalleryIcon = defineSquareIcon(namedPaths.GalleryIcon)
export const GiftIcon = defineSquareIcon(namedPaths.GiftIcon)
export const GuestListIcon = defineSquareIcon(namedPaths.GuestListIcon)
export const HandicapAccessIcon = defineSquareIcon(namedPaths.HandicapAccessIcon)
export const HelpIcon = defineSquareIcon(namedPaths.HelpIcon)
export const HostRulesIcon = defineSquareIcon(namedPaths.HostRulesIcon)
export const HouseIcon = defineSquareIcon(namedPaths.HouseIcon)
export const InsuranceIcon = defineSquareIcon(namedPaths.InsuranceIcon)
export const KitchenIcon = defineSquareIcon(namedPaths.KitchenIcon)
export const LightingIcon = defineSquareIcon(namedPaths.LightingIcon)
export const LightingProdIcon = defineSquareIcon(namedPaths.LightingProdIcon)
export const ListIcon = defineSquareIcon(namedPaths.ListIcon)
export const LocationIcon = defineSquareIcon(namedPaths.LocationIcon)
export const LoftIcon = defineSquareIcon(namedPaths.LoftIcon)
export const LunchIcon = defineSquareIcon(namedPaths.LunchIcon)
export const MansionIcon = defineSquareIcon(namedPaths.MansionIcon)
export const MapIcon = defineSquareIcon(namedPaths.MapIcon)
export const MaskIcon = defineSquareIcon(namedPaths.MaskIcon)
export const MeetingIcon = defineSquareIcon(namedPaths.MeetingIcon)
export const MessageIcon = defineSquareIcon(namedPaths.MessageIcon)
export const MessagesIcon = defineSquareIcon(namedPaths.MessagesIcon)
export const MicIcon = defineSquareIcon(namedPaths.MicIcon)
export const MoneyIcon = defineSquareIcon(namedPaths.MoneyIcon)
export const MonitorIcon = defineSquareIcon(namedPaths.MonitorIcon)
export const MultiSetIcon = defineSquareIcon(namedPaths.MultiSetIcon)
export const MusicIcon = defineSquareIcon(namedPaths.MusicIcon)
export const NewIcon = defineSquareIcon(namedPaths.NewIcon)
export const OutdoorAreaIcon = defineSquareIcon(namedPaths.OutdoorAreaIcon)
export const PanelViewIcon = defineSquareIcon(namedPaths.PanelViewIcon)
export const ParkingIcon = defineSquareIcon(namedPaths.ParkingIcon)
export const ParkingLetterIcon = defineSquareIcon(namedPaths.ParkingLetterIcon)
export const PartyIcon = defineSquareIcon(namedPaths.PartyIcon)
export const PeopleIcon = defineSquareIcon(namedPaths.PeopleIcon)
export const PersonIcon = defineSquareIcon(namedPaths.PersonIcon)
export const PhoneNotificationIcon = defineSquareIcon(namedPaths.PhoneNotificationIcon)
export const PhotoCameraIcon = defineSquareIcon(namedPaths.PhotoCameraIcon)
export const PhotoCoverIcon = defineSquareIcon(namedPaths.PhotoCoverIcon)
export const PhysicalDistanceIcon = defineSquareIcon(namedPaths.PhysicalDistanceIcon)
export const PinDefaultIcon = defineSquareIcon(namedPaths.PinDefaultIcon)
export const PinInstantBookingIcon = defineSquareIcon(namedPaths.PinInstantBookingIcon)
export const PingPongIcon = defineSquareIcon(namedPaths.PingPongIcon)
export const PrinterIcon = defineSquareIcon(namedPaths.PrinterIcon)
export const PrivateOfficeIcon = defineSquareIcon(namedPaths.PrivateOfficeIcon)
export const ProductionIcon = defineSquareIcon(namedPaths.ProductionIcon)
export const ProjectorIcon = defineSquareIcon(namedPaths.ProjectorIcon)
export const PublicTransitIcon = defineSquareIcon(namedPaths.PublicTransitIcon)
export const SafeIcon = defineSquareIcon(namedPaths.SafeIcon)
export const SandbagIcon = defineSquareIcon(namedPaths.SandbagIcon)
export const ScreenIcon = defineSquareIcon(namedPaths.ScreenIcon)
export const SignageIcon = defineSquareIcon(namedPaths.SignageIcon)
export const SinkIcon = defineSquareIcon(namedPaths.SinkIcon)
export const SkylightIcon = defineSquareIcon(namedPaths.SkylightIcon)
export const SoundIcon = defineSquareIcon(namedPaths.SoundIcon)
export const SoundproofIcon = defineSquareIcon(namedPaths.SoundproofIcon)
export const SpaceAccessIcon = defineSquareIcon(namedPaths.SpaceAccessIcon)
export const SqrFootIcon = defineSquareIcon(namedPaths.SqrFootIcon)
export const StageIcon = defineSquareIcon(namedPaths.StageIcon)
export const SteamerIcon = defineSquareIcon(namedPaths.SteamerIcon)
export const StereoIcon = defineSquareIcon(namedPaths.StereoIcon)
export const StreetAccessIcon = defineSquareIcon(namedPaths.StreetAccessIcon)
export const SubtractionIcon = defineSquareIcon(namedPaths.SubtractionIcon, grid(18))
export const TableIcon = defineSquareIcon(namedPaths.TableIcon)
export const TableclothIcon = defineSquareIcon(namedPaths.TableclothIcon)
export const ThreeDotsIcon = defineSquareIcon(namedPaths.ThreeDotsIcon)
export const ToiletIcon = defineSquareIcon(namedPaths.ToiletIcon)
export const TooltipIcon = defineSquareIcon(namedPaths.TooltipIcon, grid(20))
/** The pointer at a bubble's top right corner. */
export const TriangleIcon = defineSquareIcon(namedPaths.TriangleIcon, grid(12, 10))
export const TwoPeopleIcon = defineSquareIcon(namedPaths.TwoPeopleIcon)
export const UnionIcon = defineSquareIcon(namedPaths.UnionIcon)
export const UpvoteIcon = defineSquareIcon(namedPaths.UpvoteIcon)
export const UtensilsAndPlatesIcon = defineSquareIcon(namedPaths.UtensilsAndPlatesIcon)
export const VideoCameraIcon = defineSquareIcon(namedPaths.VideoCameraIcon)
export const ViewIcon = defineSquareIcon(namedPaths.ViewIcon)
export const WardrobeRackIcon = defineSquareIcon(namedPaths.WardrobeRackIcon)
export const WarningIcon = defineSquareIcon(namedPaths.WarningIcon)
export const WhiteboardIcon = defineSquareIcon(namedPaths.WhiteboardIcon)
export const WifiIcon = defineSquareIcon(namedPaths.WifiIcon)
