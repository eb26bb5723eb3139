/*
 * Shows a dark toggle button that fades in when mounted and out when unmounted. Its indicator
 * follows the search loading flag in the store, while the press goes straight to the handler from
 * the parent, so this component starts no search itself.
 */
import { StyleSheet } from 'react-native'
import Animated, { FadeIn, FadeOut } from 'react-native-reanimated'
import { ToggleButton } from 'app/components/buttons/ToggleButton'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { localized } from 'app/i18n/localized'
import { selectIsSearchLoading } from 'app/records/search/searchSelectors'
import { useAppSelector } from 'app/session/useAppSelector'

export function SearchThisAreaButton({ onPress }: { onPress: () => void }) {
  const isLoading = useAppSelector(selectIsSearchLoading)
  return (
    <Animated.View entering={FadeIn} exiting={FadeOut} style={styles.container}>
      <ToggleButton
        variant="dark"
        label={localized('component.button_toggle.search')}
        showIndicator={isLoading}
        onPress={onPress}
        testID={resolveTestID(testIDs.components.mapButton)}
      />
    </Animated.View>
  )
}

/**
 * The `zIndex` draws the wrapper over overlapping siblings that have a lower one.
 */
const styles = StyleSheet.create({
  container: { flex: 1, zIndex: 1 },
})
