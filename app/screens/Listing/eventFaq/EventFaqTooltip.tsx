import { useRoute, type RouteProp } from '@react-navigation/native'
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native'
import { BottomSheetScreen } from 'app/components/sheets/BottomSheetScreen'
import { localized } from 'app/i18n/localized'
import { CloseIcon } from 'app/icons/namedIcons'
import { GoBack } from 'app/navigation/navigationService'
import type { ListingParams } from 'app/screens/Listing/listingParams'
import { opacityTokens } from 'app/theme/opacityTokens'
import { typography } from 'app/theme/typography'
import { windowHeight } from 'app/theme/window'

/** Explains one thing in a sheet of its own. */
export function EventFaqTooltip() {
  const { title, description } = useRoute<RouteProp<ListingParams, 'EventFaqTooltip'>>().params
  return (
    <BottomSheetScreen containerStyle={styles.sheet}>
      <View style={styles.header}>
        <Text role="heading" style={typography.headline2M}>
          {title}
        </Text>
        <TouchableOpacity
          role="button"
          aria-label={localized('common.actions.close')}
          activeOpacity={opacityTokens.active}
          hitSlop={12}
          onPress={GoBack}
        >
          <CloseIcon />
        </TouchableOpacity>
      </View>
      <Text style={styles.text}>{description}</Text>
    </BottomSheetScreen>
  )
}

const styles = StyleSheet.create({
  sheet: { height: windowHeight * 0.35 },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    padding: 16,
  },
  text: { ...typography.body2Long, paddingHorizontal: 16 },
})
