/*
 * Lets a host with several spaces pick the one to connect, in a panel that opens over the content
 * below. The choice lives in the store, where the other steps read it through `selectSpaceId`, and
 * only the open state is local. On mount the first space is stored if none is selected yet, even
 * when nothing is drawn. A press on a row stores that space's id and closes the panel.
 */
import { useIsFocused } from '@react-navigation/native'
import { useEffect, useState } from 'react'
import { ScrollView, StyleSheet, Text, View } from 'react-native'
import Animated, { FadeInUp } from 'react-native-reanimated'
import { useDispatch } from 'react-redux'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { localized } from 'app/i18n/localized'
import { Icon } from 'app/icons/Icon'
import { handleBackButton } from 'app/platform/views/backButton'
import { pressedState } from 'app/platform/views/pressedState'
import { TouchableOpacity } from 'app/platform/views/touchable'
import type { HostSpace } from 'app/screens/HostCalendar/calendarEvent'
import { selectSpaceId } from 'app/screens/HostCalendar/connectCalendarSelectors'
import { setSelectedSpaceId } from 'app/screens/HostCalendar/connectCalendarSlice'
import { selectSpaces } from 'app/screens/HostCalendar/hostCalendarSelectors'
import { useAppSelector } from 'app/session/useAppSelector'
import { colorTokens } from 'app/theme/colorTokens'
import { opacityTokens } from 'app/theme/opacityTokens'
import { radiusTokens } from 'app/theme/radiusTokens'
import { shadowStyles } from 'app/theme/shadowStyles'
import { typography } from 'app/theme/typography'

const label = 'host_calendar.sync.add_external.select_space_title'

/** Selects the space to connect. Hidden for a host with only one space. */
export function SpaceSelectDropdown() {
  const dispatch = useDispatch()
  const spaces = useAppSelector(selectSpaces)
  const selectedId = useAppSelector(selectSpaceId)
  const [isOpen, setIsOpen] = useState(false)

  // Runs again when the spaces arrive, so a list that is empty at first still gets its default. An
  // id that is already selected is left alone.
  useEffect(() => {
    if (!selectedId && spaces.length) dispatch(setSelectedSpaceId(spaces[0]._id))
  }, [dispatch, selectedId, spaces])

  // If another screen is open above, Back has to close that one.
  const isOnTop = useIsFocused() && isOpen
  // What `handleBackButton` returns becomes the cleanup of the effect, which React runs when the
  // panel closes, the screen loses focus or the component unmounts. While the panel is closed no
  // handler is registered.
  useEffect(() => (isOnTop ? handleBackButton(() => setIsOpen(false)) : undefined), [isOnTop])

  // Has to stay below the hooks, which React needs in the same order on each render. It also lets
  // the effect above select the space of a host who has just one.
  if (spaces.length < 2) return null
  // The fallback covers the first render, before the effect has stored a default. With spaces A
  // and B and nothing selected, A is shown and A is what the effect stores.
  const shown = spaces.find(({ _id }) => _id === selectedId) ?? spaces[0]
  // Storing the id doesn't close the panel by itself, so both calls are needed. Pressing the
  // selected space again just closes it.
  const handleSpaceSelected = (id: string) => {
    dispatch(setSelectedSpaceId(id))
    setIsOpen(false)
  }
  return (
    <View style={styles.block}>
      <Text style={styles.label}>{localized(label)}</Text>
      <TouchableOpacity
        role="button"
        aria-expanded={isOpen}
        activeOpacity={opacityTokens.active}
        onPress={() => setIsOpen(!isOpen)}
        style={[styles.trigger, isOpen && styles.open]}
        testID={resolveTestID(testIDs.screens.hostCalendar.connectCal.spacesDropDown)}
      >
        <SpaceLines space={shown} />
        <Icon name="ChevronDown16" style={isOpen && styles.turned} />
      </TouchableOpacity>
      {isOpen && (
        <Animated.View entering={FadeInUp.duration(200)} style={styles.panel}>
          <ScrollView nestedScrollEnabled>
            {spaces.map((space) => (
              <TouchableOpacity
                key={space._id}
                role="button"
                {...pressedState(space._id === selectedId)}
                activeOpacity={opacityTokens.active}
                onPress={() => handleSpaceSelected(space._id)}
                style={[styles.row, space._id === selectedId && styles.selected]}
              >
                <SpaceLines space={space} />
              </TouchableOpacity>
            ))}
          </ScrollView>
        </Animated.View>
      )}
    </View>
  )
}

/**
 * Shared by the trigger and the rows of the panel. The `!!` matters: an empty string would
 * otherwise be rendered straight into a `View`, and React Native allows text only inside `Text`.
 */
const SpaceLines = ({ space: { title, street } }: { space: HostSpace }) => (
  <View style={styles.lines}>
    {!!title && (
      <Text numberOfLines={1} style={typography.body2}>
        {title}
      </Text>
    )}
    {!!street && (
      <Text numberOfLines={1} style={styles.street}>
        {street}
      </Text>
    )}
  </View>
)

/**
 * Used by the trigger and the rows alike, so that a space has the same height and padding in both.
 */
const frame = { minHeight: 48, paddingVertical: 8, paddingHorizontal: 16 }

/**
 * The panel is positioned absolutely at the bottom edge of `block`, so opening it doesn't push the
 * content down. At `maxHeight` 200 and rows of at least 48, four rows fit (192) and the rest is
 * reached by scrolling.
 */
const styles = StyleSheet.create({
  // The panel lies over what follows.
  block: { zIndex: 1 },
  label: { ...typography.body2M, marginBottom: 8 },
  trigger: {
    ...frame,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    borderWidth: 1,
    borderColor: colorTokens.gray400,
    borderRadius: radiusTokens.rounded4,
  },
  open: { borderColor: colorTokens.gray900 },
  turned: { transform: [{ rotate: '180deg' }] },
  panel: {
    position: 'absolute',
    top: '100%',
    left: 4,
    right: 4,
    maxHeight: 200,
    marginTop: 4,
    borderRadius: radiusTokens.rounded4,
    backgroundColor: colorTokens.baseWhite,
    ...shadowStyles.shadowMd,
    elevation: 4,
  },
  row: { ...frame, justifyContent: 'center' },
  selected: { backgroundColor: colorTokens.gray100 },
  lines: { flex: 1 },
  street: { ...typography.body1Long, color: colorTokens.gray600 },
})
