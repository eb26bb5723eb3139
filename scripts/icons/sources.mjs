/**
 * Where each drawing of the icon sets comes from: a subject of Fluent's set, drawn in its regular or
 * (after "filled:") solid form, or (after "mdi:") a drawing of the Material Design set.
 */
export const sizedIcons = `
Access mdi:Dolly
Account person
AccountAdd person_add
AccountAddFilled filled:person_add
AccountFilled filled:person
AccountRemove person_subtract
AccountRemoveFilled filled:person_subtract
AppleTV tv
Arcade xbox_controller
ArrowAngleRight mdi:ArrowRightBottom
ArrowCircleRightFilled filled:arrow_circle_right
ArrowCircleUp arrow_circle_up
ArrowCurveLeft arrow_undo
ArrowDown arrow_down
ArrowLeft arrow_left
ArrowRight arrow_right
ArrowStylizedFilled filled:navigation
ArrowUp arrow_up
Attachment attach
BBQ mdi:GrillOutline
Backdrop wallpaper
Bank building_bank
BarFood mdi:FoodOutline
BasketballHoop mdi:BasketballHoopOutline
Bell alert
BlackoutCurtains mdi:CurtainsClosed
Blinds mdi:Blinds
BlockGeneral prohibited
BreakoutRoom breakout_room
Brewery drink_beer
Broom broom
BufferTime mdi:TimerSandComplete
Building building
Cabin mdi:HomeGroup
Calendar calendar_ltr
CalendarCheck calendar_checkmark
CalendarDates calendar_month
CalendarX calendar_cancel
Camera camera
CameraFlash mdi:CameraIris
Chair mdi:ChairRolling
Chalkboard mdi:Draw
Check checkmark
CheckAll mdi:CheckAll
CheckCircle checkmark_circle
CheckCircleFilled filled:checkmark_circle
Chef mdi:ChefHat
ChevronDown chevron_down
ChevronLeft chevron_left
ChevronRight chevron_right
ChevronUp chevron_up
Church mdi:Church
CircleCheck checkmark_circle
ClappingHands mdi:HandClap
Cleaner mdi:SprayBottle
CleaningSanitizer mdi:HandWater
CleaningSoap mdi:BottleTonicPlusOutline
CleaningSupplies mdi:PailOutline
Close dismiss
CocktailBar drink_margarita
Coffee drink_coffee
Comment comment
CompanyParty mdi:PartyPopper
ConferenceRoom conference_room
Copy copy
Coworking cowork
Creative mdi:PaletteOutline
CreditCard payment
DanceStudio mdi:DanceBallroom
DaylightStudio weather_sunny
Desert mdi:Cactus
Diamond diamond
Distillery mdi:GlassTulip
DocLines document_text
Door door
Download arrow_download
DravelHost ribbon_star
DravelHostFilled filled:ribbon_star
DrinkAlcoholic mdi:GlassMugVariant
DrinkNonAlcoholic drink_bottle
Dumbbell dumbbell
Duplicate document_copy
ElectricalPlug plug_disconnected
Elevator elevator
Envelope mail
Event mdi:Balloon
Experiences mdi:TicketConfirmationOutline
ExtraSpace add_square_multiple
Farm mdi:Barn
Filter options
Fire fire
Flag flag
FlagFilled filled:flag
FlexSpace mdi:ArrowExpandAll
FlipChart presenter
Gallery mdi:ImageFrame
GalleryPhoto grid
Garden plant_grass
Gift gift
GiftFilled filled:gift
Globe globe
Grip mdi:VideoStabilization
Group people
GroupFilled filled:people
GroupLarge people_team
GroupLargeFilled filled:people_team
Handicap accessibility
Handshake handshake
Health mdi:MedicalBag
Heart heart
HeartFilled filled:heart
Hide eye_off
House home
HouseDamages mdi:HomeAlertOutline
HouseDetail mdi:HomeCityOutline
HouseFilled filled:home
Info info
InfoFilled filled:info
InstantBook flash
InstantBookFilled filled:flash
InstantBookSlimFilled slim:flash
Kitchen mdi:CountertopOutline
Ladder mdi:Ladder
Light mdi:CeilingLightOutline
Lightbulb lightbulb
LightingProd mdi:SpotlightBeam
Link link
List text_bullet_list
Lock lock_closed
Loft building_townhouse
Lounge couch
Lunch mdi:FoodForkDrink
Mansion mdi:HomeModern
Map map
MapFilled filled:map
MapPin location
MapPinFilled filled:location
Mask mdi:DramaMasks
MeasuringTape mdi:TapeMeasure
Meeting people_audience
Mention mention
Menu mdi:SilverwareForkKnife
Message chat
Messages chat_multiple
Mic mic
MicSong mdi:MicrophoneVariant
MidCentury mdi:SofaSingleOutline
Minimalist circle
Minus subtract
Mobile phone
Modern mdi:VectorSquare
Money money
Monitor desktop
MoreHorizontal more_horizontal
MoreVertical more_vertical
Mountains mdi:ImageFilterHdr
MultiSet grid_kanban
Music music_note_2
Mute speaker_mute
MuteFilled filled:speaker_mute
New sparkle
Notification alert_badge
OfficeSupplies mdi:PencilRuler
Open open
OutdoorArea tree_deciduous
OutdoorLounge mdi:UmbrellaBeachOutline
OutdoorTrees tree_evergreen
PDF document_pdf
Party mdi:PartyPopper
PartyAddOns balloon
PauseCircle pause_circle
PauseMedia pause
Pencil edit
PencilFilled filled:edit
Pending mdi:TimerSand
People people_community
PeopleFilled filled:people_community
Photo image
PhotoCover image_border
PhysicalDistance mdi:AccountArrowLeftOutline
PingPong mdi:TableTennis
PlayCircle play_circle
PlayMedia play
Playground mdi:Slide
Plus add
Pool swimming_pool
Presentation projection_screen
Pricetag tag
Printer print
PrivateOffice mdi:DeskLamp
Projector mdi:Projector
Props mdi:HatFedora
Question question_circle
QuestionFilled filled:question_circle
Refund mdi:CashRefund
Reorder re_order_dots_vertical
Restaurant food
Retry arrow_clockwise
Review star_edit
Rooftop balcony
Safe vault
Sandbag mdi:Sack
Screen mdi:ProjectorScreenOutline
Search search
SearchFilled filled:search
Security shield_checkmark
ServingTray mdi:RoomServiceOutline
Setting settings
SettingFilled filled:settings
Share share_ios
ShareStylized share
ShareStylizedFilled filled:share
Show eye
Signage street_sign
Sink mdi:FaucetVariant
Skylight mdi:WindowOpenVariant
Soundboard mdi:TuneVertical
Soundproof mdi:VolumeMute
Speaker speaker_2
Speaker1Filled filled:speaker_1
Speaker2Filled filled:speaker_2
SportsArena mdi:Stadium
SquareFoot mdi:RulerSquare
SquareFootFilled mdi:VectorSquareEdit
Stage mdi:Theater
Star star
StarFilled filled:star
StarHalf star_half
Steamer mdi:IronOutline
Stereo speaker_box
Storefront building_shop
StreetAccess mdi:RoadVariant
SwatchBook style_guide
Table mdi:TableFurniture
TableSetting mdi:SilverwareVariant
Tablecloth mdi:TableLarge
ThreadReply arrow_reply
ThumbsDown thumb_dislike
ThumbsDownFilled filled:thumb_dislike
ThumbsUp thumb_like
ThumbsUpFilled filled:thumb_like
Ticket ticket_diagonal
Time clock
TimeFilled filled:clock
Timer timer
ToiletPaper mdi:PaperRollOutline
Trash delete
TrashFilled filled:delete
Utensils spatula_spoon
Video video_clip
VideoCamera video
View mdi:Binoculars
VintageTV mdi:TelevisionClassic
Wardrobe mdi:WardrobeOutline
Warehouse mdi:Warehouse
Warning warning
Whiteboard whiteboard
Wifi wifi_1
Window mdi:WindowClosedVariant
WineBar drink_wine
Winebar mdi:BottleWineOutline
Winery mdi:FruitGrapesOutline
Write compose
X mdi:CloseThick
XCircle dismiss_circle
XCircleFilled filled:dismiss_circle
YogaMat mdi:Yoga
`

/**
 * The named icons on a grid of their own: "name grid source". A source of several parts, joined by
 * "+", is drawn in one picture.
 */
export const namedIcons = `
AddOnPlaceholderIcon 24 puzzle_piece
AdditionIcon 24 add_circle
AlertIcon 24 error_circle
AppleTVIcon 24 tv
ArrowDownIcon 24 arrow_down
ArrowLeftIcon 24 arrow_left
ArrowRightIcon 24 arrow_right
ArrowUpIcon 24 arrow_up
AvatarPlaceholderIcon 24 filled:person
BabyShowerIcon 24 mdi:BabyCarriage
BackdropIcon 24 wallpaper
BellIcon 24 alert
BlindsIcon 24 mdi:Blinds
BookingGiftIcon 24 mdi:GiftOpenOutline
BreakoutRoomIcon 24 breakout_room
BufferTimeIcon 24 mdi:TimerSandComplete
CalendarCheckedIcon 24 calendar_checkmark
CalendarIcon 24 calendar_ltr
CalendarXIcon 24 calendar_cancel
ChairIcon 24 mdi:ChairRolling
ChalkboardIcon 24 mdi:Draw
ChurchIcon 24 mdi:Church
CleanerIcon 24 mdi:SprayBottle
CoffeeIcon 24 drink_coffee
ColumnViewIcon 24 grid
CommentsIcon 24 comment_multiple
ConferencePhoneIcon 24 mdi:PhoneVoip
CopyLinkIcon 24 link
CreditCardIcon 24 payment
CrossedEyeIcon 24 eye_off
DanceStudioIcon 24 mdi:DanceBallroom
DiscountIcon 24 tag_percent
DoorIcon 24 door
DownvoteIcon 24 thumb_dislike
DravelHostIcon 24 ribbon_star
DrinkAlcoholicIcon 24 mdi:GlassMugVariant
DuplicateIcon 24 document_copy
ElectricalIcon 24 plug_disconnected
ElevatorIcon 24 elevator
EnhancedHealthIcon 24 mdi:HandWater
EventIcon 24 balloon
ExitIcon 24 sign_out
ExperiencesIcon 24 mdi:TicketConfirmationOutline
FlagIcon 24 flag
FlipBoardIcon 24 clipboard
FlipChartIcon 24 presenter
ForwardArrowIcon 24 arrow_forward
GalleryIcon 24 mdi:ImageFrame
GiftIcon 24 gift
GuestListIcon 24 people_list
HandicapAccessIcon 24 mdi:WheelchairAccessibility
HelpIcon 24 question_circle
HostRulesIcon 24 clipboard_task
HouseIcon 24 home
InsuranceIcon 24 umbrella
KitchenIcon 24 mdi:CountertopOutline
LightingIcon 24 mdi:CeilingLightOutline
LightingProdIcon 24 mdi:SpotlightBeam
ListIcon 24 text_bullet_list
LocationIcon 24 location
LoftIcon 24 building_townhouse
LunchIcon 24 mdi:FoodForkDrink
MansionIcon 24 mdi:HomeModern
MapIcon 24 map
MaskIcon 24 mdi:FaceMaskOutline
MeetingIcon 24 people_audience
MessageIcon 24 chat
MessagesIcon 24 chat_multiple
MicIcon 24 mic
MoneyIcon 24 money
MonitorIcon 24 desktop
MultiSetIcon 24 grid_kanban
MusicIcon 24 music_note_2
NewIcon 24 sparkle
OutdoorAreaIcon 24 tree_deciduous
PanelViewIcon 24 mdi:ViewAgendaOutline
ParkingIcon 24 vehicle_car
ParkingLetterIcon 24 mdi:AlphaPBoxOutline
PartyIcon 24 mdi:PartyPopper
PeopleIcon 24 people_community
PersonIcon 24 person
PhoneNotificationIcon 24 phone_vibrate
PhotoCameraIcon 24 camera
PhotoCoverIcon 24 image_border
PhysicalDistanceIcon 24 mdi:AccountArrowLeftOutline
PinDefaultIcon 24 filled:location
PinInstantBookingIcon 24 filled:flash
PingPongIcon 24 mdi:TableTennis
PrinterIcon 24 print
PrivateOfficeIcon 24 mdi:DeskLamp
ProductionIcon 24 mdi:MovieOpenOutline
ProjectorIcon 24 mdi:Projector
PublicTransitIcon 24 vehicle_bus
SafeIcon 24 vault
SandbagIcon 24 mdi:Sack
ScreenIcon 24 mdi:ProjectorScreenOutline
SignageIcon 24 street_sign
SinkIcon 24 mdi:FaucetVariant
SkylightIcon 24 mdi:WindowOpenVariant
SoundIcon 24 speaker_2
SoundproofIcon 24 mdi:VolumeMute
SpaceAccessIcon 24 key
SqrFootIcon 24 mdi:RulerSquare
StageIcon 24 mdi:Theater
SteamerIcon 24 mdi:IronOutline
StereoIcon 24 speaker_box
StreetAccessIcon 24 mdi:RoadVariant
SubtractionIcon 24 subtract_circle
TableIcon 24 mdi:TableFurniture
TableclothIcon 24 mdi:TableLarge
ThreeDotsIcon 24 more_horizontal
ToiletIcon 24 mdi:Toilet
TooltipIcon 24 question_circle
TriangleIcon 24 filled:triangle
TwoPeopleIcon 24 people
UnionIcon 24 filled:checkmark_starburst
UpvoteIcon 24 thumb_like
UtensilsAndPlatesIcon 24 food
VideoCameraIcon 24 video
ViewIcon 24 mdi:Binoculars
WardrobeRackIcon 24 mdi:WardrobeOutline
WarningIcon 24 warning
WhiteboardIcon 24 whiteboard
WifiIcon 24 wifi_1
InstagramIcon 24 simple:Instagram
YouTubeIcon 24 simple:Youtube
BlueVerified 24 filled:checkmark_starburst
BoltGreenIcon 24 filled:flash
RefundGreenIcon 24 mdi:CashRefund
SpaceGreenIcon 24 home_checkmark
AccessIcon 32 mdi:Dolly
AccountIcon 24 person
AccountFilledIcon16 16 filled:person
AccountFilledIcon20 20 filled:person
BarFoodIcon 32 mdi:FoodOutline
CameraIcon 24 camera
CheckMarkCircleIcon 24 checkmark_circle
ChevronSmall 16 chevron_right
ClockIcon 24 clock
ClockFilledIcon 20 filled:clock
CompanyPartyIcon 32 mdi:PartyPopper
ConferenceRoomIcon 24 conference_room
DaylightStudioIcon 24 mdi:WindowClosedVariant
DoneCheckMarkIcon 24 checkmark
DownloadIcon24 24 arrow_download
DownloadIcon32 32 arrow_download
DravelHostV2Icon 16 filled:ribbon
ExtraSpaceIcon 32 add_square_multiple
FavoriteIcon 24 filled:heart
FileIcon 24 document
FilterIcon 20 options
GalleryPhotoIcon 20 grid
GymIcon 24 dumbbell
HouseDetailIcon 24 mdi:HomeCityOutline
InfoIcon 24 info
InfoFilledIcon 16 filled:info
InstantBookingIcon 24 filled:flash
LockCheckIcon 24 lock_closed
LoungeIcon 24 couch
NotFavoriteIcon 24 heart
OfficeSupplies 32 mdi:PencilRuler
OutdoorLoungeIcon 24 mdi:UmbrellaBeachOutline
PauseIcon 24 filled:pause
PencilIcon 24 edit
PhotoIcon 24 image
PlayIcon 24 filled:play
PlusIcon 18 add
CloseBubbleIcon 24 filled:dismiss_circle
CloseIcon 24 dismiss
ChevronLeftIcon 24 chevron_left
ChevronRightIcon 24 chevron_right
ArrowSend 24 filled:arrow_up
CreditCardIconNew 24 payment
ShareIcon 18 share_ios
PreviewIcon 24 arrow_up_right
RestaurantIcon 24 food
RetryIcon 20 arrow_clockwise
RooftopIcon 24 balcony
SearchIcon 24 search
SecurityIcon 24 shield_checkmark
ServingTrayIcon 24 mdi:RoomServiceOutline
SoundBarIcon 32 mdi:TuneVertical
SquareFootIcon 24 mdi:RulerSquare
SquareFootFilledIcon 20 mdi:VectorSquareEdit
StarIcon 16 filled:star
StorefrontIcon 24 building_shop
TrashIcon 24 delete
UserIcon 24 person
VideoIcon 24 mdi:MovieOpenOutline
WarehouseIcon 24 mdi:Warehouse
YogaStudioIcon 24 mdi:Yoga
AppleIcon 24 simple:Apple
FacebookIcon 24 simple:Facebook
GoogleIcon 24 simple:Google
KlarnaWord 24 simple:Klarna
VisaWord 24 simple:Visa
DiscoverWord 24 simple:Discover
PaypalWord 24 simple:Paypal
AmexWord 24 simple:Americanexpress
MaintenanceIcon 24 wrench_screwdriver
NewHiddenIcon 24 eye_off
`

/** Lettering, drawn as outlines into a box [left, top, width, height]: font, text, box. */
export const letterings = {
  awardsProgramme: ['Anton-Regular', 'TAMBERLYN', [2, 2, 144, 38]],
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
