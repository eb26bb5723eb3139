/*
 * Lists the host's spaces from the store in a bottom sheet that is opened by name. Pressing a
 * space dispatches the choice and closes the sheet; the calendar behind it then follows the store.
 */
import { StyleSheet } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { useDispatch } from 'react-redux'
import { Separator } from 'app/components/layout/Separator'
import { BottomSheetNames } from 'app/components/sheets/bottomSheetNames'
import { bottomSheetStyles, resolvePaddingBottom } from 'app/components/sheets/bottomSheetStyles'
import { Sheet } from 'app/components/sheets/Sheet'
import { SheetFlatList } from 'app/components/sheets/sheetScrollables'
import { useBottomSheet } from 'app/components/sheets/useBottomSheet'
import type { HostSpace } from 'app/screens/HostCalendar/calendarEvent'
import { selectSpaces } from 'app/screens/HostCalendar/hostCalendarSelectors'
import { postChoseSpace } from 'app/screens/HostCalendar/hostCalendarSlice'
import { useAppSelector } from 'app/session/useAppSelector'
import { SpaceSelector } from './SpaceSelector'

/**
 * Defined once, so that each render passes the same array. With dynamic sizing off, the sheet
 * takes half the height however many spaces there are, and the list scrolls inside it.
 */
const snapPoints = ['50%']

/** The host's spaces, to switch to the calendar of another one. */
export function SpaceListBottomSheet() {
  const dispatch = useDispatch()
  const { bottom } = useSafeAreaInsets()
  const { closeBottomSheet } = useBottomSheet()
  return (
    <Sheet
      name={BottomSheetNames.SpaceList}
      snapPoints={snapPoints}
      enableDynamicSizing={false}
      handleIndicatorStyle={bottomSheetStyles.indicator()}
    >
      <SheetFlatList<HostSpace>
        data={useAppSelector(selectSpaces)}
        keyExtractor={({ _id }: HostSpace) => _id}
        renderItem={({ item }: { item: HostSpace }) => (
          <SpaceSelector
            space={item}
            onSelect={() => {
              dispatch(postChoseSpace({ spaceId: item._id }))
              closeBottomSheet(BottomSheetNames.SpaceList)
            }}
          />
        )}
        ItemSeparatorComponent={Gap}
        bounces={false}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={[styles.list, { paddingBottom: resolvePaddingBottom(bottom) }]}
        testID="spacesBottomSheetList"
      />
    </Sheet>
  )
}

/**
 * A component created during the render would be a new type each time, and React would mount all
 * separators again.
 */
const Gap = () => <Separator size={12} />

/**
 * The bottom padding is missing here because it depends on the device's safe area and is added
 * during the render.
 */
const styles = StyleSheet.create({ list: { paddingHorizontal: 16, paddingTop: 24 } })
