/*
 * Renders a round icon button that opens a bottom sheet, or nothing when useShowsSearchExperiment
 * returns false. Without props it opens the sheet with the experiment values; a caller can swap
 * the sheet, the label and the shadow.
 */
import { StyleSheet, type ViewStyle } from 'react-native'
import { BottomSheetNames, type BottomSheetName } from 'app/components/sheets/bottomSheetNames'
import { useBottomSheet } from 'app/components/sheets/useBottomSheet'
import { InfoIcon } from 'app/icons/namedIcons'
import { TouchableOpacity } from 'app/platform/views/touchable'
import { colorTokens } from 'app/theme/colorTokens'
import { opacityTokens } from 'app/theme/opacityTokens'
import { radiusTokens } from 'app/theme/radiusTokens'
import { shadowStyles } from 'app/theme/shadowStyles'
import { useShowsSearchExperiment } from './useShowsSearchExperiment'

/**
 * The label is read only by assistive technology, since the button shows just an icon. Pass a
 * matching label along with another sheet, or the default one is announced for it.
 */
type Props = { label?: string; sheet?: BottomSheetName; shadow?: ViewStyle }

/** Shows staff which experiment the search took part in, or opens another sheet for them. */
export function SearchExperimentButton({
  label = 'Current Search Variant',
  sheet = BottomSheetNames.SearchExperimentValues,
  shadow = shadowStyles.shadowSm,
}: Props) {
  const { openBottomSheet } = useBottomSheet()
  // Must come after the other hook: returning earlier would change the number of hooks between
  // renders.
  if (!useShowsSearchExperiment()) return null
  return (
    <TouchableOpacity
      role="button"
      aria-label={label}
      activeOpacity={opacityTokens.active}
      onPress={() => openBottomSheet(sheet)}
      style={[styles.button, shadow]}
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
  },
})
