import type { ComponentType } from 'react'
import { PRODUCTION_ENVIRONMENT } from 'app/basics/constants'
import { testIDs } from 'app/components/testIDs/testIDs'
import type { TextKey } from 'app/i18n/textKeys'
import type { IconProperties } from 'app/icons/iconProperties'
import {
  BellIcon,
  CreditCardIcon,
  DoorIcon,
  ExperiencesIcon,
  HelpIcon,
  HouseIcon,
  NotFavoriteIcon,
  SecurityIcon,
  StorefrontIcon,
} from 'app/icons/namedIcons'
import type { RouteName } from 'app/navigation/routeParams'
import { settings } from 'app/platform/settings/settings'
import { allowShowReferrals } from 'app/services/places/countryRules'

/** One entry of the account menu. */
export type AccountMenuRow = {
  id: number
  /** The key of its text. */
  itemTitle: TextKey
  /** The route that a tap opens. Rows without one are handled by their id. */
  navigateTo?: RouteName
  navigateParams?: object
  showArrow: boolean
  /** A line above the row. */
  showDivider?: boolean
  icon?: ComponentType<IconProperties>
  /** Shows pictures of the user's spaces, and how many there are. */
  isHostItem?: boolean
  isBoards?: boolean
  onlyUSUser?: boolean
  testID: string
}

export const AccountRowId = { AddSpace: 2, LogOut: 7, ChangeServer: 8 } as const

const ids = testIDs.screens.account.rowItems

/** All rows of the menu. `filterRowItems` removes those that the user may not see. */
export function getProfileDataRows(
  isEditSpaceEnabled = false,
  adminDebugGate = false,
): AccountMenuRow[] {
  const isTestBuild = settings.ENVIRONMENT !== PRODUCTION_ENVIRONMENT
  const rows: (AccountMenuRow | false)[] = [
    {
      id: 1,
      itemTitle: 'profile_screen.menu_item.spaces',
      navigateTo: isEditSpaceEnabled ? 'EditListingScreen' : 'ViewProfileDetailsScreen',
      showArrow: true,
      // Shown until a space has a picture.
      icon: StorefrontIcon,
      isHostItem: true,
      testID: ids.mySpacesButton,
    },
    {
      id: AccountRowId.AddSpace,
      itemTitle: 'profile_screen.menu_item.add_space',
      showArrow: true,
      icon: HouseIcon,
      testID: ids.addSpaceButton,
    },
    {
      id: 3,
      itemTitle: 'profile_screen.menu_item.boards',
      navigateTo: 'BoardsScreen',
      showArrow: true,
      showDivider: true,
      icon: NotFavoriteIcon,
      isBoards: true,
      testID: ids.boardsButton,
    },
    {
      id: 4,
      itemTitle: 'profile_screen.menu_item.payments',
      navigateTo: 'AccountPaymentsCreditsScreen',
      showArrow: true,
      icon: CreditCardIcon,
      testID: ids.paymentsButton,
    },
    {
      id: 5,
      itemTitle: 'profile_screen.menu_item.earn_fifty',
      navigateTo: 'ReferralsScreen',
      navigateParams: { comesFromBooking: false },
      showArrow: true,
      icon: ExperiencesIcon,
      onlyUSUser: true,
      testID: ids.earnButton,
    },
    {
      id: 6,
      itemTitle: 'profile_screen.menu_item.help',
      navigateTo: 'AccountHelpScreen',
      showArrow: true,
      icon: HelpIcon,
      testID: ids.helpButton,
    },
    {
      id: 10,
      itemTitle: 'notification_center_screen.title',
      navigateTo: 'NotificationSettings',
      showArrow: true,
      icon: BellIcon,
      testID: ids.notificationButton,
    },
    {
      id: AccountRowId.LogOut,
      itemTitle: 'profile_screen.menu_item.log_out',
      showArrow: false,
      showDivider: true,
      icon: DoorIcon,
      testID: ids.logOutButton,
    },
    isTestBuild && {
      id: AccountRowId.ChangeServer,
      itemTitle: 'profile_screen.menu_item.change_server',
      showArrow: true,
      testID: ids.changeServerButton,
    },
    (isTestBuild || adminDebugGate) && {
      id: 9,
      itemTitle: 'profile_screen.menu_item.admin_debug',
      navigateTo: 'AdminDebugScreen',
      showArrow: true,
      icon: SecurityIcon,
      testID: ids.adminDebugButton,
    },
  ]
  return rows.filter((row) => row !== false)
}

/** Hosts have no Boards tab, and only users in the United States are paid for referrals. */
export const filterRowItems = (
  rows: AccountMenuRow[],
  isAuthorized: boolean,
  isHost: boolean,
  countryCode: string | null,
) =>
  rows.filter(({ isBoards, onlyUSUser }) => {
    if (isBoards) return isAuthorized && isHost
    return !onlyUSUser || (isAuthorized && allowShowReferrals(countryCode))
  })
