/*
 * Lists countries or the zones of one country as radio buttons and sends the chosen row back to
 * the screen that asked. The route params carry everything that depends on the caller: the kind of
 * selection, the current values and the askedBy key for the reply. A press replies and closes the
 * screen at once, so the screen keeps no selection of its own.
 */
import { useNavigation, useRoute, type RouteProp } from '@react-navigation/native'
import { FlatList, StyleSheet, Text, View } from 'react-native'
import { COUNTRY_CA } from 'app/basics/constants'
import { ScreenContainer } from 'app/components/layout/ScreenContainer'
import { RadioButton } from 'app/components/selection/RadioButton'
import { convertLocaleCodeToShort } from 'app/i18n/locale'
import { localized } from 'app/i18n/localized'
import { useUserLocale } from 'app/i18n/useUserLocale'
import type { BillingCountry } from 'app/records/bookingInProgress/billingSlice'
import { billingResult } from 'app/screens/NewBooking/billingResult'
import type { NewBookingParams } from 'app/screens/NewBooking/newBookingParams'
import { getFormattedCountryList, type AddressCountry } from 'app/services/addresses/countries'
import { colorTokens } from 'app/theme/colorTokens'
import { typography } from 'app/theme/typography'

/** Selects the billing country, or one of its provinces. */
export function SelectBilling() {
  const navigation = useNavigation()
  const { params } = useRoute<RouteProp<NewBookingParams, 'SelectBillingScreen'>>()
  const isCountry = params.selectionType === 'country'
  const language = convertLocaleCodeToShort(useUserLocale())
  const { selectedBillingCountry: country, selectedBillingState: state } = params
  // Zones come with the country in the params, so a missing country or one without zones gives an
  // empty list. A zone without a name gets an empty string, as a row needs one.
  const rows: AddressCountry[] = isCountry
    ? getFormattedCountryList(language)
    : (country?.zones ?? []).map(({ code, name = '' }) => ({ code, name }))
  // Rows are matched by code, because the country names depend on the user's language.
  const selected = isCountry ? country?.code : state?.code

  const title = getTitle(isCountry, country)

  // The reply is sent before the screen closes, with the askedBy key exactly as it was received.
  function select(row: AddressCountry) {
    billingResult.sendResult(params.askedBy, row)
    navigation.goBack()
  }

  return (
    <ScreenContainer edges={['bottom']}>
      <FlatList
        role="radiogroup"
        aria-label={title}
        data={rows}
        keyExtractor={({ code }) => code}
        initialNumToRender={20}
        // The keyboard can focus only rendered rows.
        windowSize={rows.length}
        maxToRenderPerBatch={50}
        stickyHeaderIndices={[0]}
        ListHeaderComponent={<SelectBillingHeader title={title} />}
        renderItem={({ item }) => (
          <RadioButton
            value={item.name}
            label={item.name}
            isSelected={item.code === selected}
            onChange={() => select(item)}
          />
        )}
        contentContainerStyle={styles.list}
      />
    </ScreenContainer>
  )
}

/**
 * Gives both the visible heading and the spoken name of the radio group.
 */
function getTitle(isCountry: boolean, country?: BillingCountry | null) {
  if (isCountry) return localized('select_billing_screen.header.country_title')
  // Canada's label is only "Province". The default title includes its territories.
  const zone = country?.code === COUNTRY_CA ? undefined : country?.labels?.zone
  // The default also serves a country that has no label for its zones.
  return zone ?? localized('select_billing_screen.header.province_title')
}

const SelectBillingHeader = ({ title }: { title: string }) => (
  <View style={styles.header}>
    <Text role="heading" aria-level={1} style={typography.headline3M}>
      {title}
    </Text>
    <Text style={styles.description}>{localized('select_billing_screen.header.description')}</Text>
  </View>
)

const styles = StyleSheet.create({
  list: { gap: 24, paddingHorizontal: 16, paddingBottom: 24 },
  header: { gap: 8, paddingBottom: 8, backgroundColor: colorTokens.baseWhite },
  description: { ...typography.body2, color: colorTokens.gray600 },
})
