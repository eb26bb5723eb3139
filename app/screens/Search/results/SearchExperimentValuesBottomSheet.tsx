/*
 * Shows which search experiment applies to the current search, in a bottom sheet of label and
 * value rows. Every value comes from one selector on the store, and the sheet only displays them:
 * nothing here changes the variant.
 */
import type { ReactNode } from 'react'
import { StyleSheet, Text, View } from 'react-native'
import { BottomSheet } from 'app/components/sheets/BottomSheet'
import { BottomSheetNames } from 'app/components/sheets/bottomSheetNames'
import { selectSearchExperimentValues } from 'app/records/search/searchSelectors'
import { useAppSelector } from 'app/session/useAppSelector'
import { typography } from 'app/theme/typography'

/**
 * `label` takes any node, not only a string, because the variant's label nests a second `Text` in
 * another weight.
 */
const Row = ({ label, children }: { label: ReactNode; children: ReactNode }) => (
  <View style={styles.row}>
    <Text style={typography.body2}>{label}</Text>
    <Text style={[typography.body2, styles.value]}>{children}</Text>
  </View>
)

/** For staff, and therefore in English only. */
export function SearchExperimentValuesBottomSheet() {
  const { name, variant, variantId, geoExp, isOverridden } = useAppSelector(
    selectSearchExperimentValues,
  )
  // `||` replaces empty values as well as missing ones, so a name of '' reads 'N/A'. The variant
  // and the geo group have no such fallback: null leaves their value blank.
  return (
    <BottomSheet
      name={BottomSheetNames.SearchExperimentValues}
      closeButtonShown={false}
      containerStyle={styles.container}
    >
      <Text style={styles.title}>Current Search Variant</Text>
      <Row label="Experiment">{name || 'N/A'}</Row>
      <Row
        label={
          <>
            Variant
            {isOverridden && <Text style={typography.body2M}> (Overridden)</Text>}
          </>
        }
      >
        {variant}
      </Row>
      <Row label="Variant Id">{variantId || 'None'}</Row>
      <Row label="Geo Buffer Exp. Group">{geoExp}</Row>
    </BottomSheet>
  )
}

/**
 * A long value shrinks and wraps instead of pushing its label aside.
 */
const styles = StyleSheet.create({
  container: { minHeight: 0 },
  title: { ...typography.headline2M, marginBottom: 16, textAlign: 'center' },
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: 16, paddingVertical: 8 },
  value: { flexShrink: 1, textAlign: 'right' },
})
