/*
 * Renders the two icon buttons of the calendar's header. The plus goes straight to the screen for
 * blocking time, and the dots open the calendar menu in the generic sheet, after marking the hint
 * in the store as viewed.
 */
import { StyleSheet, View } from 'react-native'
import { useDispatch } from 'react-redux'
import { IconButton } from 'app/components/buttons/IconButton'
import { openGenericSheet } from 'app/components/sheets/genericSheet'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { localized } from 'app/i18n/localized'
import { PlusIcon, ThreeDotsIcon } from 'app/icons/namedIcons'
import { Navigate } from 'app/navigation/navigationService'
import { setNuxViewed } from 'app/screens/HostCalendar/connectCalendarSlice'
import { CalendarMenuBottomSheet } from './CalendarMenuBottomSheet'
import { menuSheet } from './menuSheet'

const ids = testIDs.screens.hostCalendar

/** The buttons that block a time and open the menu. */
export function HostCalendarHeaderRight() {
  const dispatch = useDispatch()
  const openMenu = () => {
    dispatch(setNuxViewed())
    openGenericSheet(<CalendarMenuBottomSheet />, menuSheet('host_calendar.sheet_menu.title'))
  }
  return (
    <View style={styles.row}>
      <IconButton
        aria-label={localized('host_calendar.add_event.title')}
        hitSlop={styles.hitSlop}
        onPress={() => Navigate('BlockTimeScreen')}
        testID={resolveTestID(ids.headerPlusBtn)}
      >
        <PlusIcon />
      </IconButton>
      <IconButton
        aria-label={localized('host_calendar.sheet_menu.title')}
        hitSlop={styles.hitSlop}
        onPress={openMenu}
        testID={resolveTestID(ids.headerMenuBtn)}
      >
        <ThreeDotsIcon />
      </IconButton>
    </View>
  )
}

/**
 * `hitSlop` is a prop and not a style, so it stays outside `StyleSheet.create`. Its sides depend
 * on the gap: 8 to the right of one button and 8 to the left of the other fill the 16 between
 * them, so the touch areas meet without overlapping.
 */
const styles = {
  ...StyleSheet.create({ row: { flexDirection: 'row', alignItems: 'center', gap: 16 } }),
  hitSlop: { top: 12, bottom: 12, left: 8, right: 8 },
}
