import { StyleSheet, TouchableOpacity } from 'react-native'
import { BottomSheetNames } from 'app/components/sheets/bottomSheetNames'
import { useBottomSheet } from 'app/components/sheets/useBottomSheet'
import { InfoIcon } from 'app/icons/namedIcons'
import { useShowsSearchExperiment } from 'app/screens/Search/useShowsSearchExperiment'
import { colorTokens } from 'app/theme/colorTokens'
import { opacityTokens } from 'app/theme/opacityTokens'
import { radiusTokens } from 'app/theme/radiusTokens'
import { shadowStyles } from 'app/theme/shadowStyles'

/** Lets staff try other values for the list of photos. */
export function IdeasExperimentButton() {
  const { openBottomSheet } = useBottomSheet()
  if (!useShowsSearchExperiment()) return null
  return (
    <TouchableOpacity
      role="button"
      aria-label="Current MiC Configuration"
      activeOpacity={opacityTokens.active}
      onPress={() => openBottomSheet(BottomSheetNames.IdeasActivityExperimentValues)}
      style={styles.button}
    >
      <InfoIcon color={colorTokens.gray900} />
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
    ...shadowStyles.shadowMd,
    elevation: 1,
  },
})
