/*
 * Draws a space as a pressable row with its picture, title and street. It serves both as the
 * button above the calendar and as an item in the list of spaces, and leaves the effect of a press
 * to the caller.
 */
import { Image, StyleSheet, Text, View, type StyleProp, type ViewStyle } from 'react-native'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { ChevronDownIcon } from 'app/icons/namedIcons'
import { TouchableOpacity } from 'app/platform/views/touchable'
import type { HostSpace } from 'app/screens/HostCalendar/calendarEvent'
import { colorTokens } from 'app/theme/colorTokens'
import { legacyTheme } from 'app/theme/legacyTheme'
import { opacityTokens } from 'app/theme/opacityTokens'
import { radiusTokens } from 'app/theme/radiusTokens'

const ids = testIDs.screens.hostCalendar.spaceSelector

type Props = {
  space: HostSpace
  onSelect: () => void
  /** For a selector that opens the list of spaces. */
  showCarat?: boolean
  /**
   * The calendar screen passes its padding here. The list passes nothing, as its container already
   * has padding.
   */
  containerStyle?: StyleProp<ViewStyle>
}

export function SpaceSelector({ space, onSelect, showCarat = false, containerStyle }: Props) {
  // The picture is found by its order number and not by its position: with the orders 2, 3, 1 it
  // is the third one. Without images, or without an order of 1, this is undefined and the row
  // starts with the texts.
  const picture = space.images?.find(({ sort_order }) => sort_order === 1)?.url
  return (
    <TouchableOpacity
      role="button"
      activeOpacity={opacityTokens.active}
      onPress={onSelect}
      style={containerStyle}
      testID={resolveTestID(ids.selectButton)}
    >
      <View style={styles.row} testID={resolveTestID(ids.container)}>
        {!!picture && <Image source={{ uri: picture }} style={styles.picture} />}
        <View style={styles.texts}>
          <Text
            numberOfLines={showCarat ? 1 : undefined}
            style={legacyTheme.corvantiaTypography.Medium}
            testID={resolveTestID(ids.title)}
          >
            {space.title}
          </Text>
          <Text style={styles.street} testID={resolveTestID(ids.street)}>
            {space.street}
          </Text>
        </View>
        {showCarat && <ChevronDownIcon />}
      </View>
    </TouchableOpacity>
  )
}

const { corvantiaTypography } = legacyTheme

/**
 * `texts` takes the width that is left, which keeps the chevron at the end of the row however long
 * the title is.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  picture: { width: 40, height: 40, borderRadius: radiusTokens.rounded6 },
  texts: { flex: 1 },
  street: { ...corvantiaTypography.Regular, color: colorTokens.gray600 },
})
