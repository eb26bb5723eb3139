import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { ToggleButton } from 'app/components/buttons/ToggleButton'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { localized } from 'app/i18n/localized'
import { getMapButtonBottom } from 'app/navigation/hoveringButtonLayout'

type Props = { showMap: boolean; onToggle: () => void }

/** Switches between the board's list and its map. */
export function BoardsMapButton({ showMap, onToggle }: Props) {
  const { bottom } = useSafeAreaInsets()
  return (
    <View style={[styles.place, { bottom: getMapButtonBottom(bottom) }]}>
      <ToggleButton
        label={localized(showMap ? 'component.button_toggle.list' : 'component.button_toggle.map')}
        onPress={onToggle}
        testID={resolveTestID(testIDs.components.mapButton)}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  place: { position: 'absolute', alignSelf: 'center' },
})
