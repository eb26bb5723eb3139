import { StyleSheet, TouchableOpacity } from 'react-native'
import { BottomSheetNames } from 'app/components/sheets/bottomSheetNames'
import { useBottomSheet } from 'app/components/sheets/useBottomSheet'
import { InfoIcon } from 'app/icons/namedIcons'
import { colorTokens } from 'app/theme/colorTokens'
import { radiusTokens } from 'app/theme/radiusTokens'
import { shadowStyles } from 'app/theme/shadowStyles'
import { useShowsSearchExperiment } from './useShowsSearchExperiment'

/** Shows staff which experiment the search took part in. */
export function SearchExperimentButton() {
  const { openBottomSheet } = useBottomSheet()
  if (!useShowsSearchExperiment()) return null
  return (
    <TouchableOpacity
      role="button"
      aria-label="Current Search Variant"
      onPress={() => openBottomSheet(BottomSheetNames.SearchExperimentValues)}
      style={styles.button}
    >
      <InfoIcon />
    </TouchableOpacity>
  )
}

const styles = StyleSheet.create({
  button: {
    width: 40,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radiusTokens.roundedCircular,
    backgroundColor: colorTokens.baseWhite,
    ...shadowStyles.shadowSm,
  },
})
