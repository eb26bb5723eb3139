import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native'
import { openGenericSheet } from 'app/components/sheets/genericSheet'
import { FULL_SERVICE } from 'app/screens/Search/derivedSearchSelectors'
import { FullServiceEduModal } from './FullServiceEduModal'

/** The filter for venues that include food and drink, as the app itself adds it. */
export const fullServiceOption = { name: FULL_SERVICE, display_name: 'Food and drink included' }

/** Explains how booking such a venue works. */
export const openFullServiceEducation = (headerStyle?: StyleProp<ViewStyle>) =>
  openGenericSheet(<FullServiceEduModal />, {
    showHandle: false,
    roundedTopCorners: true,
    containerStyle: styles.sheet,
    headerStyle,
  })

const styles = StyleSheet.create({ sheet: { paddingHorizontal: 24 } })
