/*
 * Disconnects a synced calendar in two steps, so that one press can't do it by mistake. The menu
 * row only opens a second sheet, and the button on that sheet dispatches the request. The outcome
 * isn't handled here: `SyncedCalScreen` listens for it.
 */
import { Text } from 'react-native'
import { useDispatch } from 'react-redux'
import { PrimaryButton } from 'app/components/buttons/PrimaryButton'
import { closeGenericSheet, openGenericSheet } from 'app/components/sheets/genericSheet'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { localized } from 'app/i18n/localized'
import { MenuRow } from 'app/screens/HostCalendar/calendar/MenuRow'
import { menuSheet } from 'app/screens/HostCalendar/calendar/menuSheet'
import { disconnectSyncedCal } from 'app/screens/HostCalendar/connectCalendarSlice'
import { typography } from 'app/theme/typography'

const ids = testIDs.screens.hostCalendar.syncedCal
const texts = 'host_calendar.sync.synced_cal'

type Props = { spaceId: string }

/**
 * `isDestructive` comes after the spread of `menuSheet`, so it holds whatever that returns.
 */
export const DisconnectCalBottomSheet = ({ spaceId }: Props) => (
  <MenuRow
    icon="Trash24"
    label={`${texts}.disconnect_menu_item`}
    onPress={() =>
      openGenericSheet(<DisconnectCalConfirmBottomSheet spaceId={spaceId} />, {
        ...menuSheet(`${texts}.disconnect_modal_title`),
        isDestructive: true,
      })
    }
    testID={ids.disconnectMenuItemBtn}
  />
)

/**
 * Rendered inside the generic sheet and not below the menu row, so it needs `spaceId` handed on as
 * a prop.
 */
function DisconnectCalConfirmBottomSheet({ spaceId }: Props) {
  const dispatch = useDispatch()
  return (
    <>
      <Text style={typography.body2}>{localized(`${texts}.disconnect_modal_desc`)}</Text>
      <PrimaryButton
        onPress={() => {
          // The sheet closes straight after the dispatch without waiting for a result, so progress
          // has to show on the screen beneath.
          dispatch(disconnectSyncedCal({ spaceId }))
          closeGenericSheet()
        }}
        testID={resolveTestID(ids.disconnectPrimaryBtn)}
      >
        {localized(`${texts}.disconnect_modal_primary_button`)}
      </PrimaryButton>
    </>
  )
}
