import { View } from 'react-native'
import Svg from 'react-native-svg'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { colorTokens } from 'app/theme/colorTokens'
import { grid, onSizes, onSquare, ownCanvas, Shapes, type IconShape } from './defineIcon'
import type { Drawing } from './drawing'
import type { IconProps } from './iconProperties'
import { letterings } from './letterings'
import { namedPaths } from './namedPaths'
import { SquareIconBase } from './SquareIconBase'
import { SquareIconSetBase } from './SquareIconSetBase'

const { components, assets } = testIDs

const schemasOf = (path: Drawing): IconShape[] => [{ path, evenOdd: true }]

/** A glyph of one colour on a canvas of its own. */
const glyph = (
  paths: Drawing,
  size: number,
  { color = colorTokens.gray900 as string, testID = undefined as string | undefined } = {},
) =>
  ownCanvas({
    width: size,
    height: size,
    color,
    testID,
    shapes: schemasOf(paths),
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

export const CreditCardIconNew = ownCanvas({
  width: 36,
  height: 24,
  color: colorTokens.gray900,
  shapes: schemasOf(namedPaths.CreditCardIconNew),
})

const InfoOutline = glyph(namedPaths.InfoIcon, 24, { testID: assets.infoIcon })
const InfoSolid = ownCanvas({
  width: 24,
  height: 24,
  viewBox: '0 0 16 16',
  color: colorTokens.gray900,
  testID: assets.infoIcon,
  shapes: schemasOf(namedPaths.InfoFilled),
})

export function InfoIcon({ filledIn = false, ...properties }: IconProps & { filledIn?: boolean }) {
  return filledIn ? <InfoSolid {...properties} /> : <InfoOutline {...properties} />
}

const disc = { width: 32, height: 32, radius: 16 }
const sendArrow = schemasOf(namedPaths.SendArrow)

/** The send button while there is nothing to send. */
export const EmptyMessageTextIcon = ownCanvas({
  width: 32,
  height: 32,
  color: colorTokens.gray300,
  testID: assets.emptyMessageTextIcon,
  shapes: [
    { rect: disc },
    ...sendArrow.map((shape) => ({ ...shape, fill: colorTokens.baseWhite })),
  ],
})
export const MessageTextIcon = ownCanvas({
  width: 32,
  height: 32,
  color: colorTokens.baseWhite,
  testID: assets.messageTextIcon,
  shapes: [{ rect: disc, fill: colorTokens.purple600 }, ...sendArrow],
})
export const PlusOutlinedIcon = ownCanvas({
  width: 32,
  height: 32,
  color: colorTokens.baseBlack,
  testID: components.plusIcon.plusOutlinedIconButton,
  shapes: [{ rect: disc, fill: '#F2F3F6' }, ...schemasOf(namedPaths.PlusOnDisc)],
})
export const CloseBubbleIcon = ownCanvas({
  width: 24,
  height: 24,
  color: colorTokens.baseWhite,
  shapes: schemasOf(namedPaths.CloseBubbleIcon).map((shape) => ({ ...shape, opacity: 0.8 })),
})

/** A padlock over a field of a second colour. */
export function LockCheckIcon({
  width = 24,
  height = 24,
  color = colorTokens.gray900,
  backgroundColor = colorTokens.gray900,
  style,
}: IconProps & { backgroundColor?: string }) {
  const field = { rect: { width: 24, height: 24, radius: 2 }, fill: backgroundColor }
  return (
    <View style={style}>
      <Svg width={width} height={height} viewBox="0 0 24 24" fill="none">
        <Shapes shapes={[field, ...schemasOf(namedPaths.LockCheckIcon)]} color={color} />
      </Svg>
    </View>
  )
}

// Glyphs on the square base
export const AccessIcon = onSquare(namedPaths.AccessIcon, grid(32))
export const BarFoodIcon = onSquare(namedPaths.BarFoodIcon, grid(32))
export const CameraIcon = onSquare(namedPaths.CameraIcon, { testID: components.cameraIcon })
export const CompanyPartyIcon = onSquare(namedPaths.CompanyPartyIcon, grid(32))
export const ConferenceRoomIcon = onSquare(namedPaths.ConferenceRoomIcon)
export const DaylightStudioIcon = onSquare(namedPaths.DaylightStudioIcon)
export const DravelHostV2Icon = onSquare(namedPaths.DravelHostV2Icon, {
  ...grid(16),
  testID: components.dravelHostV2Icon,
})
export const ExtraSpaceIcon = onSquare(namedPaths.ExtraSpaceIcon, grid(32))
export const FavoriteIcon = onSquare(namedPaths.FavoriteIcon, {
  testID: components.filledInHeartIcon,
})
export const FileIcon = onSquare(namedPaths.FileIcon, { testID: components.fileIcon })
export const GymIcon = onSquare(namedPaths.GymIcon)
export const HouseDetailIcon = onSquare(namedPaths.HouseDetailIcon)
export const LoungeIcon = onSquare(namedPaths.LoungeIcon)
export const NotFavoriteIcon = onSquare(namedPaths.NotFavoriteIcon, {
  testID: components.notFilledInHeartIcon,
})
export const OfficeSupplies = onSquare(namedPaths.OfficeSupplies, grid(32))
export const OutdoorLoungeIcon = onSquare(namedPaths.OutdoorLoungeIcon)
export const PauseIcon = onSquare(namedPaths.PauseIcon, { testID: components.pauseIcon })
export const PhotoIcon = onSquare(namedPaths.PhotoIcon, { testID: components.photoIcon })
export const PlayIcon = onSquare(namedPaths.PlayIcon, { testID: components.playIcon })
export const RestaurantIcon = onSquare(namedPaths.RestaurantIcon)
export const RooftopIcon = onSquare(namedPaths.RooftopIcon)
export const ServingTrayIcon = onSquare(namedPaths.ServingTrayIcon)
export const ShareIcon = onSquare(namedPaths.ShareIcon, grid(18))
export const SoundBarIcon = onSquare(namedPaths.SoundBarIcon, grid(32))
export const StarIcon = onSquare(namedPaths.StarIcon, grid(16))
export const StorefrontIcon = onSquare(namedPaths.StorefrontIcon)
export const VideoIcon = onSquare(namedPaths.VideoIcon, { testID: components.videoIcon })
export const WarehouseIcon = onSquare(namedPaths.WarehouseIcon)
export const YogaStudioIcon = onSquare(namedPaths.YogaStudioIcon)

/** The bolt keeps its test ID, whatever the caller passes. */
export function InstantBookingIcon({ filled: _filled, ...properties }: IconProps) {
  const testID = resolveTestID(assets.instantBookingIcon)
  return <SquareIconBase {...properties} paths={namedPaths.InstantBookingIcon} testID={testID} />
}

const solidAccount = { 16: namedPaths.AccountFilled16, 20: namedPaths.AccountFilled20 }

export function AccountIcon({ filled = false, ...properties }: IconProps) {
  return filled ? (
    <SquareIconSetBase {...properties} pathsMap={solidAccount} />
  ) : (
    <SquareIconBase {...properties} paths={namedPaths.AccountIcon} />
  )
}

/** An outline on the grid of 24 units with a solid variant on that of 20. */
const withSolid = (outline: Drawing, solid: Drawing) => {
  const Outline = onSquare(outline)
  const Solid = onSquare(solid, grid(20))
  return function IconWithSolid({ filled = false, ...properties }: IconProps) {
    return filled ? <Solid {...properties} /> : <Outline {...properties} />
  }
}

export const ClockIcon = withSolid(namedPaths.ClockIcon, namedPaths.ClockFilled)
export const SquareFootIcon = withSolid(namedPaths.SquareFootIcon, namedPaths.SquareFootFilled)

export const DownloadIcon = onSizes(
  { 24: namedPaths.DownloadIcon24, 32: namedPaths.DownloadIcon32 },
  components.downloadIcon,
)
export const GalleryPhotoIcon = onSizes(
  { 20: namedPaths.GalleryPhotoIcon },
  components.galleryPhotoIcon,
)
export const RetryIcon = onSizes({ 20: namedPaths.RetryIcon }, components.retryIcon)

// Marks with colours of their own
export const InstagramIcon = onSquare(namedPaths.InstagramIcon, { color: '#E4405F' })
export const YouTubeIcon = onSquare(namedPaths.YouTubeIcon, { color: '#FF0000' })
export const BlueVerified = onSquare(namedPaths.BlueVerified, { color: colorTokens.blue700 })
export const BoltGreenIcon = onSquare(namedPaths.BoltGreenIcon, { color: colorTokens.green800 })
export const RefundGreenIcon = onSquare(namedPaths.RefundGreenIcon, {
  color: colorTokens.green800,
})
export const SpaceGreenIcon = onSquare(namedPaths.SpaceGreenIcon, { color: colorTokens.green800 })

/** Shown over the pictures of the first launch, hence white. */
export const CorvantiaWordmarkLogoIcon = onSquare(() => [letterings.wordmark], {
  ...grid(120, 24),
  color: colorTokens.baseWhite,
})
export const AwardsTitleIcon = ownCanvas({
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
  ownCanvas({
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
export const AddOnPlaceholderIcon = onSquare(namedPaths.AddOnPlaceholderIcon)
export const AdditionIcon = onSquare(namedPaths.AdditionIcon, grid(18))
export const AlertIcon = onSquare(namedPaths.AlertIcon)
export const AppleTVIcon = onSquare(namedPaths.AppleTVIcon)
export const ArrowDownIcon = onSquare(namedPaths.ArrowDownIcon)
export const ArrowLeftIcon = onSquare(namedPaths.ArrowLeftIcon)
export const ArrowRightIcon = onSquare(namedPaths.ArrowRightIcon)
export const ArrowUpIcon = onSquare(namedPaths.ArrowUpIcon)
export const AvatarPlaceholderIcon = onSquare(namedPaths.AvatarPlaceholderIcon, {
  color: colorTokens.gray400,
})
export const BabyShowerIcon = onSquare(namedPaths.BabyShowerIcon)
export const BackdropIcon = onSquare(namedPaths.BackdropIcon)
export const BellIcon = onSquare(namedPaths.BellIcon)
export const BlindsIcon = onSquare(namedPaths.BlindsIcon)
export const BookingGiftIcon = onSquare(namedPaths.BookingGiftIcon)
export const BreakoutRoomIcon = onSquare(namedPaths.BreakoutRoomIcon)
export const BufferTimeIcon = onSquare(namedPaths.BufferTimeIcon)
export const CalendarCheckedIcon = onSquare(namedPaths.CalendarCheckedIcon)
export const CalendarIcon = onSquare(namedPaths.CalendarIcon)
export const CalendarXIcon = onSquare(namedPaths.CalendarXIcon)
export const ChairIcon = onSquare(namedPaths.ChairIcon)
export const ChalkboardIcon = onSquare(namedPaths.ChalkboardIcon)
export const ChurchIcon = onSquare(namedPaths.ChurchIcon)
export const CleanerIcon = onSquare(namedPaths.CleanerIcon)
export const CoffeeIcon = onSquare(namedPaths.CoffeeIcon)
export const ColumnViewIcon = onSquare(namedPaths.ColumnViewIcon)
export const CommentsIcon = onSquare(namedPaths.CommentsIcon)
export const ConferencePhoneIcon = onSquare(namedPaths.ConferencePhoneIcon)
export const CopyLinkIcon = onSquare(namedPaths.CopyLinkIcon)
export const CreditCardIcon = onSquare(namedPaths.CreditCardIcon)
export const CrossedEyeIcon = onSquare(namedPaths.CrossedEyeIcon)
export const DanceStudioIcon = onSquare(namedPaths.DanceStudioIcon)
export const DiscountIcon = onSquare(namedPaths.DiscountIcon)
export const DoorIcon = onSquare(namedPaths.DoorIcon)
export const DownvoteIcon = onSquare(namedPaths.DownvoteIcon)
export const DravelHostIcon = onSquare(namedPaths.DravelHostIcon)
export const DrinkAlcoholicIcon = onSquare(namedPaths.DrinkAlcoholicIcon)
export const DuplicateIcon = onSquare(namedPaths.DuplicateIcon)
export const ElectricalIcon = onSquare(namedPaths.ElectricalIcon)
export const ElevatorIcon = onSquare(namedPaths.ElevatorIcon)
export const EnhancedHealthIcon = onSquare(namedPaths.EnhancedHealthIcon)
export const EventIcon = onSquare(namedPaths.EventIcon)
export const ExitIcon = onSquare(namedPaths.ExitIcon)
export const ExperiencesIcon = onSquare(namedPaths.ExperiencesIcon)
export const FlagIcon = onSquare(namedPaths.FlagIcon)
export const FlipBoardIcon = onSquare(namedPaths.FlipBoardIcon)
export const FlipChartIcon = onSquare(namedPaths.FlipChartIcon)
export const ForwardArrowIcon = onSquare(namedPaths.ForwardArrowIcon, grid(10, 18))
export const GalleryIcon = onSquare(namedPaths.GalleryIcon)
export const GiftIcon = onSquare(namedPaths.GiftIcon)
export const GuestListIcon = onSquare(namedPaths.GuestListIcon)
export const HandicapAccessIcon = onSquare(namedPaths.HandicapAccessIcon)
export const HelpIcon = onSquare(namedPaths.HelpIcon)
export const HostRulesIcon = onSquare(namedPaths.HostRulesIcon)
export const HouseIcon = onSquare(namedPaths.HouseIcon)
export const InsuranceIcon = onSquare(namedPaths.InsuranceIcon)
export const KitchenIcon = onSquare(namedPaths.KitchenIcon)
export const LightingIcon = onSquare(namedPaths.LightingIcon)
export const LightingProdIcon = onSquare(namedPaths.LightingProdIcon)
export const ListIcon = onSquare(namedPaths.ListIcon)
export const LocationIcon = onSquare(namedPaths.LocationIcon)
export const LoftIcon = onSquare(namedPaths.LoftIcon)
export const LunchIcon = onSquare(namedPaths.LunchIcon)
export const MansionIcon = onSquare(namedPaths.MansionIcon)
export const MapIcon = onSquare(namedPaths.MapIcon)
export const MaskIcon = onSquare(namedPaths.MaskIcon)
export const MeetingIcon = onSquare(namedPaths.MeetingIcon)
export const MessageIcon = onSquare(namedPaths.MessageIcon)
export const MessagesIcon = onSquare(namedPaths.MessagesIcon)
export const MicIcon = onSquare(namedPaths.MicIcon)
export const MoneyIcon = onSquare(namedPaths.MoneyIcon)
export const MonitorIcon = onSquare(namedPaths.MonitorIcon)
export const MultiSetIcon = onSquare(namedPaths.MultiSetIcon)
export const MusicIcon = onSquare(namedPaths.MusicIcon)
export const NewIcon = onSquare(namedPaths.NewIcon)
export const OutdoorAreaIcon = onSquare(namedPaths.OutdoorAreaIcon)
export const PanelViewIcon = onSquare(namedPaths.PanelViewIcon)
export const ParkingIcon = onSquare(namedPaths.ParkingIcon)
export const ParkingLetterIcon = onSquare(namedPaths.ParkingLetterIcon)
export const PartyIcon = onSquare(namedPaths.PartyIcon)
export const PeopleIcon = onSquare(namedPaths.PeopleIcon)
export const PersonIcon = onSquare(namedPaths.PersonIcon)
export const PhoneNotificationIcon = onSquare(namedPaths.PhoneNotificationIcon)
export const PhotoCameraIcon = onSquare(namedPaths.PhotoCameraIcon)
export const PhotoCoverIcon = onSquare(namedPaths.PhotoCoverIcon)
export const PhysicalDistanceIcon = onSquare(namedPaths.PhysicalDistanceIcon)
export const PinDefaultIcon = onSquare(namedPaths.PinDefaultIcon)
export const PinInstantBookingIcon = onSquare(namedPaths.PinInstantBookingIcon)
export const PingPongIcon = onSquare(namedPaths.PingPongIcon)
export const PrinterIcon = onSquare(namedPaths.PrinterIcon)
export const PrivateOfficeIcon = onSquare(namedPaths.PrivateOfficeIcon)
export const ProductionIcon = onSquare(namedPaths.ProductionIcon)
export const ProjectorIcon = onSquare(namedPaths.ProjectorIcon)
export const PublicTransitIcon = onSquare(namedPaths.PublicTransitIcon)
export const SafeIcon = onSquare(namedPaths.SafeIcon)
export const SandbagIcon = onSquare(namedPaths.SandbagIcon)
export const ScreenIcon = onSquare(namedPaths.ScreenIcon)
export const SignageIcon = onSquare(namedPaths.SignageIcon)
export const SinkIcon = onSquare(namedPaths.SinkIcon)
export const SkylightIcon = onSquare(namedPaths.SkylightIcon)
export const SoundIcon = onSquare(namedPaths.SoundIcon)
export const SoundproofIcon = onSquare(namedPaths.SoundproofIcon)
export const SpaceAccessIcon = onSquare(namedPaths.SpaceAccessIcon)
export const SqrFootIcon = onSquare(namedPaths.SqrFootIcon)
export const StageIcon = onSquare(namedPaths.StageIcon)
export const SteamerIcon = onSquare(namedPaths.SteamerIcon)
export const StereoIcon = onSquare(namedPaths.StereoIcon)
export const StreetAccessIcon = onSquare(namedPaths.StreetAccessIcon)
export const SubtractionIcon = onSquare(namedPaths.SubtractionIcon, grid(18))
export const TableIcon = onSquare(namedPaths.TableIcon)
export const TableclothIcon = onSquare(namedPaths.TableclothIcon)
export const ThreeDotsIcon = onSquare(namedPaths.ThreeDotsIcon)
export const ToiletIcon = onSquare(namedPaths.ToiletIcon)
export const TooltipIcon = onSquare(namedPaths.TooltipIcon, grid(20))
/** The pointer at a bubble's top right corner. */
export const TriangleIcon = onSquare(namedPaths.TriangleIcon, grid(12, 10))
export const TwoPeopleIcon = onSquare(namedPaths.TwoPeopleIcon)
export const UnionIcon = onSquare(namedPaths.UnionIcon)
export const UpvoteIcon = onSquare(namedPaths.UpvoteIcon)
export const UtensilsAndPlatesIcon = onSquare(namedPaths.UtensilsAndPlatesIcon)
export const VideoCameraIcon = onSquare(namedPaths.VideoCameraIcon)
export const ViewIcon = onSquare(namedPaths.ViewIcon)
export const WardrobeRackIcon = onSquare(namedPaths.WardrobeRackIcon)
export const WarningIcon = onSquare(namedPaths.WarningIcon)
export const WhiteboardIcon = onSquare(namedPaths.WhiteboardIcon)
export const WifiIcon = onSquare(namedPaths.WifiIcon)
