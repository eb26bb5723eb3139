/*
 * Shows the title and description from the route's params in a bottom sheet, with a button that
 * goes back. Both are displayed as they come, so the caller has to localize them before it
 * navigates here.
 */
import { useRoute, type RouteProp } from '@react-navigation/native'
import { StyleSheet, Text, View } from 'react-native'
import { CloseButton } from 'app/components/buttons/CloseButton'
import { BottomSheetScreen } from 'app/components/sheets/BottomSheetScreen'
import { GoBack } from 'app/navigation/navigationService'
import type { ListingParams } from 'app/screens/Listing/listingParams'
import { typography } from 'app/theme/typography'
import { windowHeight } from 'app/theme/window'

/** A tooltip, shown as a bottom sheet. */
export function EventFaqTooltip() {
  const { title, description } = useRoute<RouteProp<ListingParams, 'EventFaqTooltip'>>().params
  return (
    <BottomSheetScreen containerStyle={styles.sheet}>
      <View style={styles.header}>
        <Text role="heading" aria-level={1} style={typography.headline2M}>
          {title}
        </Text>
        <CloseButton onPress={GoBack} />
      </View>
      <Text style={styles.text}>{description}</Text>
    </BottomSheetScreen>
  )
}

/**
 * The sheet grows with its text but keeps at least 35% of the window's height: 280 for a window of
 * 800.
 */
const styles = StyleSheet.create({
  sheet: { height: 'auto', minHeight: windowHeight * 0.35 },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    padding: 16,
  },
  text: { ...typography.body2Long, paddingHorizontal: 16 },
})
