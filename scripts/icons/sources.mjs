/**
 * The sources of the app's icons. A source without a prefix is a regular icon of the Fluent set. The prefixes:
 * "filled:" is Fluent's solid version, "slim:" the same without its empty sides, "line:" an icon of the Phosphor set
 * (its lines are as thick), "own:" one of drawings.mjs, "simple:" a company's logo.
 */

/** The sized icons: "name source sizes". Without sizes an icon is drawn at 24 and scaled. */
export const sizedIcons = `
Access own:HandTruck 16,20,24,28,32
Account person 16,20,24,28,32,48
AccountAdd person_add
AccountAddFilled filled:person_add
AccountFilled filled:person 16,20,24,28,32,48
AccountRemove person_subtract
AccountRemoveFilled filled:person_subtract
AppleTV tv
Arcade xbox_controller
ArrowAngleRight line:arrow-elbow-down-right
ArrowCircleRightFilled filled:arrow_circle_right
ArrowCircleUp arrow_circle_up
ArrowCurveLeft arrow_undo
ArrowDown arrow_down 16,24
ArrowLeft arrow_left
ArrowRight arrow_right
ArrowStylizedFilled filled:location_arrow
ArrowUp arrow_up
Attachment attach
BBQ own:BBQ
Backdrop own:Backdrop
Bank building_bank
BarFood own:BurgerAndCocktail
BasketballHoop own:BasketballHoop
Bell alert
BlackoutCurtains own:BlackoutCurtains
Blinds own:Blinds
BlockGeneral prohibited
BreakoutRoom breakout_room
Brewery line:beer-stein
Broom broom
BufferTime own:BufferTime
Building building
Cabin own:Cabin
Calendar calendar_ltr
CalendarCheck calendar_checkmark
CalendarDates calendar_month 20,24,32
CalendarX calendar_cancel
Camera camera
CameraFlash own:CameraFlash
Chair line:chair
Chalkboard line:chalkboard
Check checkmark 16,24
CheckAll line:checks
CheckCircle checkmark_circle
CheckCircleFilled filled:checkmark_circle
Chef line:chef-hat
ChevronDown chevron_down 16,20,24
ChevronLeft chevron_left
ChevronRight chevron_right
ChevronUp chevron_up
Church line:church
CircleCheck checkmark_circle 24,32
ClappingHands line:hands-clapping
Cleaner line:spray-bottle
CleaningSanitizer line:hand-soap
CleaningSoap own:Soap
CleaningSupplies own:Bucket
Close dismiss 16,20,24
CocktailBar line:martini
Coffee drink_coffee
Comment comment
CompanyParty own:CompanyParty
ConferenceRoom own:ConferenceRoom
Copy copy
Coworking own:Coworking
Creative line:palette
CreditCard payment
DanceStudio own:Dancer
DaylightStudio own:DaylightStudio
Desert line:cactus
Diamond diamond
Distillery own:Tumbler
DocLines document_text
Door door
Download arrow_download
DravelHost ribbon_star
DravelHostFilled filled:ribbon_star
DrinkAlcoholic line:cheers
DrinkNonAlcoholic line:pint-glass
Dumbbell own:Gym
Duplicate document_copy
ElectricalPlug plug_disconnected
Elevator elevator
Envelope mail
Event line:calendar-star
Experiences own:TicketWithStar
ExtraSpace own:ExtraSpace
Farm line:barn
Filter options
Fire fire
Flag flag
FlagFilled filled:flag
FlexSpace line:arrows-out
FlipChart own:FlipChart
Gallery own:Gallery
GalleryPhoto grid
Garden line:flower-tulip
Gift gift
GiftFilled filled:gift
Globe globe
Grip own:FlagStand
Group people
GroupFilled filled:people
GroupLarge people_team
GroupLargeFilled filled:people_team
Handicap line:wheelchair
Handshake line:handshake
Health line:first-aid-kit
Heart heart 20,24
HeartFilled filled:heart 20,24
Hide line:eye-slash
House home
HouseDamages own:CrackedHouse
HouseDetail own:HouseDetail
HouseFilled filled:home
Info info
InfoFilled filled:info
InstantBook flash
InstantBookFilled filled:flash 16,24
InstantBookSlimFilled slim:flash 20,24
Kitchen line:cooking-pot
Ladder line:ladder
Light line:lamp-pendant
Lightbulb lightbulb
LightingProd own:LightStand
Link link
List text_bullet_list
Lock lock_closed 24,32
Loft own:Loft
Lounge own:Lounge
Lunch line:hamburger
Mansion own:Mansion
Map map 20,24
MapFilled filled:map
MapPin location
MapPinFilled filled:location
Mask line:face-mask
MeasuringTape own:MeasuringTape
Meeting people_audience
Mention mention
Menu own:MenuCard
Message chat
Messages chat_multiple
Mic mic
MicSong line:microphone-stage
MidCentury own:Sideboard
Minimalist own:VaseWithTwig
Minus subtract
Mobile phone
Modern own:Modern
Money money
Monitor desktop
MoreHorizontal more_horizontal
MoreVertical more_vertical
Mountains line:mountains
MultiSet own:MultiSet
Music music_note_2
Mute speaker_mute
MuteFilled filled:speaker_mute
New sparkle
Notification alert_badge
OfficeSupplies own:OfficeSupplies
Open open
OutdoorArea tree_deciduous
OutdoorLounge own:OutdoorLounge
OutdoorTrees tree_evergreen
PDF document_pdf
Party line:confetti
PartyAddOns balloon
PauseCircle pause_circle
PauseMedia pause
Pencil edit
PencilFilled filled:edit
Pending line:hourglass
People people_community
PeopleFilled filled:people_community
Photo image
PhotoCover image_border
PhysicalDistance own:PhysicalDistance
PingPong line:ping-pong
PlayCircle play_circle
PlayMedia play
Playground own:Slide
Plus add
Pool swimming_pool
Presentation projection_screen
Pricetag tag
Printer print
PrivateOffice line:office-chair
Projector own:Projector
Props line:cowboy-hat
Question question_circle 16,24
QuestionFilled filled:question_circle
Refund own:Refund
Reorder re_order_dots_vertical
Restaurant food
Retry arrow_clockwise
Review star_edit
Rooftop own:Rooftop
Safe line:vault
Sandbag own:Sandbag
Screen line:projector-screen
Search search
SearchFilled filled:search
Security shield_checkmark
ServingTray own:ServingTray
Setting settings
SettingFilled filled:settings
Share share_ios
ShareStylized share
ShareStylizedFilled filled:share
Show line:eye
Signage street_sign
Sink own:Sink
Skylight own:Skylight
Soundboard line:faders
Soundproof own:Soundproof
Speaker speaker_2
Speaker1Filled filled:speaker_1
Speaker2Filled filled:speaker_2
SportsArena own:SportsArena
SquareFoot own:SquareFoot
SquareFootFilled own:SquareFootFilled
Stage own:Stage
Star star 20,24
StarFilled filled:star 16,20,24
StarHalf star_half
Steamer own:Iron
Stereo speaker_box
Storefront own:Storefront
StreetAccess own:StreetAccess
SwatchBook line:swatches
Table own:Table
TableSetting own:TableSetting
Tablecloth own:Tablecloth
ThreadReply arrow_reply
ThumbsDown thumb_dislike
ThumbsDownFilled filled:thumb_dislike
ThumbsUp thumb_like
ThumbsUpFilled filled:thumb_like
Ticket ticket_diagonal
Time clock
TimeFilled filled:clock 20,24
Timer timer
ToiletPaper line:toilet-paper
Trash delete
TrashFilled filled:delete
Utensils spatula_spoon
Video video_clip
VideoCamera video
View line:binoculars
VintageTV line:television
Wardrobe own:ClothesRack
Warehouse own:Warehouse
Warning warning
Whiteboard whiteboard
Wifi wifi_1
Window own:Window
WineBar drink_wine
Winebar own:BottleAndGlass
Winery own:Grapes
Write compose
X own:CloseThick
XCircle dismiss_circle
XCircleFilled filled:dismiss_circle
YogaMat own:YogaMat
`

/** The drawings of the named icons: "name source size", the size being that of the grid. */
export const namedIcons = `
AccessIcon own:HandTruck 32
AccountFilled16 filled:person 16
AccountFilled20 filled:person 20
AccountIcon person 24
AddOnPlaceholderIcon puzzle_piece 24
AdditionIcon own:Plus 18
AlertIcon error_circle 24
AppleIcon simple:Apple 24
AppleTVIcon tv 24
ArrowDownIcon own:ChevronDownWide 24
ArrowLeftIcon arrow_left 24
ArrowRightIcon arrow_right 24
ArrowUpIcon own:ChevronUpWide 24
AvatarPlaceholderIcon own:Avatar 24
BabyShowerIcon line:baby-carriage 24
BackdropIcon own:Backdrop 24
BarFoodIcon own:BurgerAndCocktail 32
BellIcon alert 24
BlindsIcon own:Blinds 24
BlueVerified filled:checkmark_starburst 24
BoltGreenIcon filled:flash 24
BookingGiftIcon gift_card 24
BreakoutRoomIcon breakout_room 24
BufferTimeIcon own:BufferTime 24
CalendarCheckedIcon calendar_checkmark 24
CalendarIcon calendar_ltr 24
CalendarXIcon calendar_cancel 24
CameraIcon own:Camera 24
ChairIcon line:chair 24
ChalkboardIcon line:chalkboard 24
CheckMarkCircleIcon checkmark_circle 24
ChevronDownIcon own:ChevronDownSmall 24
ChevronLeftIcon own:ChevronLeft 24
ChevronRightIcon own:ChevronRight 24
ChevronRightSmallIcon own:ChevronRightSmall 24
ChurchIcon line:church 24
CleanerIcon line:spray-bottle 24
ClockFilled own:ClockFilled 20
ClockIcon own:Clock 24
CloseBubbleIcon filled:dismiss_circle 24
CloseIcon own:Close 24
CoffeeIcon drink_coffee 24
ColumnViewIcon own:ColumnView 24
CommentsIcon comment_multiple 24
CompanyPartyIcon own:CompanyParty 32
ConferencePhoneIcon own:ConferencePhone 24
ConferenceRoomIcon own:ConferenceRoom 24
CopyLinkIcon link 24
CreditCardIcon payment 24
CreditCardIconNew own:CardWide 24
CrossedEyeIcon line:eye-slash 24
DanceStudioIcon own:Dancer 24
DaylightStudioIcon own:DaylightStudio 24
DiscountIcon line:percent 24
DoneCheckMarkIcon checkmark 24
DoorIcon door 24
DownloadIcon24 own:Download24 24
DownloadIcon32 own:Download32 32
DownvoteIcon thumb_dislike 24
DravelHostIcon ribbon_star 24
DravelHostV2Icon filled:ribbon 16
DrinkAlcoholicIcon line:cheers 24
DuplicateIcon document_copy 24
ElectricalIcon plug_disconnected 24
ElevatorIcon elevator 24
EnhancedHealthIcon line:shield-plus 24
EventIcon line:confetti 24
ExitIcon sign_out 24
ExperiencesIcon own:TicketWithStar 24
ExtraSpaceIcon own:ExtraSpace 32
FacebookIcon simple:Facebook 24
FavoriteIcon filled:heart 24
FileIcon document 24
FilterIcon own:Filter 20
FlagIcon flag 24
FlipBoardIcon clipboard 24
FlipChartIcon own:FlipChart 24
ForwardArrowIcon own:ForwardArrow 24
GalleryIcon own:Gallery 24
GalleryPhotoIcon own:GalleryPhoto 20
GiftIcon gift 24
GuestListIcon people_list 24
GymIcon own:Gym 24
HandicapAccessIcon line:wheelchair 24
HelpIcon question_circle 24
HostRulesIcon clipboard_task 24
HouseDetailIcon own:HouseDetail 24
HouseIcon home 24
InfoFilled filled:info 16
InfoIcon info 24
InstagramIcon simple:Instagram 24
InstantBookingIcon filled:flash 24
InsuranceIcon umbrella 24
KitchenIcon line:cooking-pot 24
LightingIcon line:lamp-pendant 24
LightingProdIcon own:LightStand 24
ListIcon text_bullet_list 24
LocationIcon location 24
LockCheckIcon lock_closed 24
LoftIcon own:Loft 24
LoungeIcon own:Lounge 24
LunchIcon line:hamburger 24
MansionIcon own:Mansion 24
MapIcon map 24
MaskIcon line:face-mask 24
MeetingIcon people_audience 24
MessageIcon chat 24
MessagesIcon chat_multiple 24
MicIcon mic 24
MoneyIcon money 24
MonitorIcon desktop 24
MultiSetIcon own:MultiSet 24
MusicIcon music_note_2 24
NewHiddenIcon line:eye-slash 24
NewIcon sparkle 24
NotFavoriteIcon heart 24
OfficeSupplies own:OfficeSupplies 32
OutdoorAreaIcon tree_deciduous 24
OutdoorLoungeIcon own:OutdoorLounge 24
PanelViewIcon own:PanelView 24
ParkingIcon vehicle_car 24
ParkingLetterIcon own:ParkingLetter 24
PartyIcon line:balloon 24
PauseIcon own:Pause 24
PencilIcon own:Pencil 24
PeopleIcon people_community 24
PersonIcon person_circle 24
PhoneNotificationIcon phone_vibrate 24
PhotoCameraIcon camera 24
PhotoCoverIcon image_border 24
PhotoIcon own:Photo 24
PhysicalDistanceIcon own:PhysicalDistance 24
PinDefaultIcon filled:location 24
PinInstantBookingIcon filled:location_ripple 24
PingPongIcon line:ping-pong 24
PlayIcon filled:play 24
PlusIcon own:Plus 18
PlusOnDisc own:PlusOnDisc 32
PreviewIcon arrow_up_right 24
PrinterIcon print 24
PrivateOfficeIcon line:office-chair 24
ProductionIcon line:film-slate 24
ProjectorIcon own:Projector 24
PublicTransitIcon vehicle_bus 24
RefundGreenIcon own:Refund 24
RestaurantIcon own:Restaurant 24
RetryIcon arrow_clockwise 20
RooftopIcon own:Rooftop 24
SafeIcon line:vault 24
SandbagIcon own:Sandbag 24
ScreenIcon line:projector-screen 24
SearchIcon search 24
SecurityIcon own:Security 24
SendArrow own:SendArrow 32
ServingTrayIcon own:ServingTray 24
ShareIcon own:Share 18
SignageIcon street_sign 24
SinkIcon own:Sink 24
SkylightIcon own:Skylight 24
SoundBarIcon own:SoundBar 32
SoundIcon speaker_2 24
SoundproofIcon own:Soundproof 24
SpaceAccessIcon key 24
SpaceGreenIcon home_checkmark 24
SqrFootIcon own:SquareFoot 24
SquareFootFilled own:SquareFootFilled 20
SquareFootIcon own:SetSquare 24
StageIcon own:Stage 24
StarIcon filled:star 16
SteamerIcon own:Iron 24
StereoIcon speaker_box 24
StorefrontIcon own:Storefront 24
StreetAccessIcon own:StreetAccess 24
SubtractionIcon own:Minus 18
TableIcon own:Table 24
TableclothIcon own:Tablecloth 24
ThreeDotsIcon more_horizontal 24
ToiletIcon line:toilet 24
TooltipIcon question_circle 20
TrashIcon own:Trash 24
TriangleIcon own:Pointer 24
TwoPeopleIcon people 24
UnionIcon line:share-network 24
UpvoteIcon thumb_like 24
UserIcon person 24
UtensilsAndPlatesIcon own:TableSetting 24
VideoCameraIcon video 24
VideoIcon own:Clapper 24
ViewIcon line:binoculars 24
VisaWord simple:Visa 24
WardrobeRackIcon own:ClothesRack 24
WarehouseIcon own:Warehouse 24
WarningIcon warning 24
WhiteboardIcon whiteboard 24
WifiIcon wifi_1 24
YogaStudioIcon own:YogaMat 24
YouTubeIcon simple:Youtube 24
`

/** Lettering, drawn as outlines into a box [left, top, width, height]: font, text, box. */
export const letterings = {
  awardsProgramme: ['Anton-Regular', 'CORVANTIA', [2, 2, 144, 38]],
  awardsWord: ['Anton-Regular', 'AWARDS', [2, 43, 144, 51]],
  figures2023: ['Anton-Regular', '2023', [9, 14.3, 30, 21.2]],
  figures2024: ['Anton-Regular', '2024', [9, 14.3, 30, 21.2]],
  figures2025: ['Anton-Regular', '2025', [9, 14.3, 30, 21.2]],
  winner: ['Anton-Regular', 'WINNER', [9, 38.4, 30, 12.3]],
  prix: ['Anton-Regular', 'PRIX', [14.5, 38.4, 19, 12.3]],
  wordmark: ['HankenGrotesk-Bold', 'Corvantia', [0, 2, 120, 20]],
  payBesideApple: ['HankenGrotesk-Medium', 'Pay', [16.5, 8, 13, 9.4]],
  payBesideGoogle: ['HankenGrotesk-Medium', 'Pay', [18, 8.2, 12, 8.8]],
  klarna: ['HankenGrotesk-Bold', 'Klarna', [6, 4.6, 27, 7.6]],
  american: ['HankenGrotesk-Bold', 'AMERICAN', [4.6, 6.6, 22, 4.4]],
  express: ['HankenGrotesk-Bold', 'EXPRESS', [12, 13, 19.4, 4.4]],
  disc: ['HankenGrotesk-Bold', 'DISC', [5.4, 10.5, 10.8, 3.5]],
  ver: ['HankenGrotesk-Bold', 'VER', [20.7, 10.5, 8.4, 3.5]],
  registered: ['HankenGrotesk-Medium', '®', [29.6, 10.2, 1.2, 1.2]],
  payOfPal: ['HankenGrotesk-Bold', 'Pay', [5.6, 8, 11.4, 8.6]],
  palOfPay: ['HankenGrotesk-Bold', 'Pal', [17.4, 8, 10.4, 6.7]],
  trademark: ['HankenGrotesk-Medium', 'tm', [28.4, 7.6, 2.2, 1.2]],
}

/** What a browser draws before it has loaded all drawings: on the home screen, on the welcome screen and in the tabs. */
export const startDrawings = {
  sized: `AccountFilled16 BarFood24 Brewery24 Building24 Cabin24 Camera24 Chair24 Chalkboard24 ChevronRight24 Church24 CocktailBar24 Coffee24 ConferenceRoom24 Creative24 DanceStudio24 DaylightStudio24 Distillery24 DrinkAlcoholic24 Dumbbell24 Envelope24 FlexSpace24 Gallery24 Heart20 HeartFilled20 HouseDetail24 InstantBookFilled16 Lounge24 Mansion24 Mic24 MicSong24 MultiSet24 New24 OutdoorArea24 OutdoorLounge24 OutdoorTrees24 PartyAddOns24 Pool24 Presentation24 PrivateOffice24 Question16 Restaurant24 Review24 Sandbag24 ServingTray24 Stage24 StarFilled16 Storefront24 TableSetting24 Utensils24 Video24 VideoCamera24 View24 Warehouse24 Winebar24 Winery24 YogaMat24`,
  named: `AccountIcon AvatarPlaceholderIcon BabyShowerIcon CalendarIcon ChairIcon CheckMarkCircleIcon ChevronLeftIcon ChevronRightIcon CloseIcon DownloadIcon24 DownloadIcon32 GiftIcon MessageIcon NotFavoriteIcon PartyIcon PhotoCameraIcon SearchIcon ThreeDotsIcon VideoCameraIcon WarningIcon WhiteboardIcon figures2025 prix winner wordmark`,
}
