/*
 * Shows the fields of the billing address and closes once the address has been saved. The values
 * come from useBillingForm, and each field reports its change there. Country and state are picked
 * on another screen, which returns a code through a result listener. useForm tells whether a save
 * is running or done: a loader replaces the fields during the save, and they come back if it
 * fails.
 */
import { useNavigation } from '@react-navigation/native'
import { useEffect } from 'react'
import { StyleSheet, Text, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { useDispatch } from 'react-redux'
import { KeyboardAvoidingScrollView } from 'app/components/layout/KeyboardAvoidingScrollView'
import { ScreenLoader } from 'app/components/layout/ScreenLoader'
import { testIDs } from 'app/components/testIDs/testIDs'
import { localized } from 'app/i18n/localized'
import { Navigate } from 'app/navigation/navigationService'
import { useRunWhileFocused } from 'app/navigation/useRunWhileFocused'
import { billingResult } from 'app/screens/NewBooking/billingResult'
import { getSpaceCountryStatusRequest } from 'app/screens/NewBooking/spaceCountrySlice'
import { useForm } from 'app/services/forms/useForm'
import { typography } from 'app/theme/typography'
import { BillingPicker, BillingTextField } from './BillingFormItem'
import { useBillingForm } from './useBillingForm'

const ids = testIDs.screens.billingAddress

/** The form of the billing address. Its fields and their labels depend on the country. */
export function BillingFormScreen() {
  const dispatch = useDispatch()
  const navigation = useNavigation()
  // country and state are the full entries, with names, labels and zones, while values holds the
  // field texts. Before a country is chosen, country is undefined and the fields use their general
  // labels.
  const { form, values, country, state, isCountryFixed, change } = useBillingForm()
  const { bottom } = useSafeAreaInsets()

  // Asks once, when the form opens, for the country of the user's spaces. A host can't change the
  // country while isCountryFixed is set.
  useEffect(() => {
    dispatch(getSpaceCountryStatusRequest())
  }, [dispatch])
  const expectResult = billingResult.useResultListener()
  const { isSubmitting, isSaved } = useForm(form, values)
  // The form may be saved while another screen lies on top. Going back waits until the form has
  // focus again, so that screen stays open.
  useRunWhileFocused(() => {
    if (isSaved) navigation.goBack()
  }, [isSaved])

  // Must stay below the hooks, since React needs them on each render. The values live in the hook
  // above and not in the fields, so they survive while the loader is shown.
  if (isSubmitting) return <ScreenLoader />

  // The state is cleared along with the country, because its code belongs to the zones of the old
  // one: VIC means nothing after a change from Australia to another country.
  function pickCountry() {
    Navigate('SelectBillingScreen', {
      askedBy: expectResult(({ code }) => change({ country: code, state: '' })),
      selectionType: 'country',
      selectedBillingCountry: country,
    })
  }
  // Sends the country too, as the list of states depends on it. This can't run without a country,
  // because the picker is drawn just for countries with zones.
  function pickState() {
    Navigate('SelectBillingScreen', {
      askedBy: expectResult(({ code }) => change({ state: code })),
      selectionType: 'state',
      selectedBillingCountry: country,
      selectedBillingState: state,
    })
  }

  // With "handled", a tap on a picker works at once while the keyboard is open, instead of just
  // closing it. The bottom padding adds the safe area, so an inset of 34 gives 58. The double
  // negation before the state picker turns a length of 0 into false; React Native would otherwise
  // try to render the number outside a Text.
  return (
    <KeyboardAvoidingScrollView
      showsVerticalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={[styles.content, { paddingBottom: bottom + 24 }]}
    >
      <Text role="heading" aria-level={1} style={typography.headline3M}>
        {localized('account_edit.billing_form.title')}
      </Text>
      <View style={styles.fields}>
        <BillingPicker
          label="country"
          caption={country?.labels?.country}
          value={country?.name}
          disabled={isCountryFixed}
          onPress={pickCountry}
          testID={ids.countryRegionButton}
          valueTestID={ids.countryRegionValue}
        />
        <BillingTextField
          label="street"
          caption={country?.labels?.address1}
          value={values.street}
          onChangeText={(street) => change({ street })}
          autoComplete="address-line1"
          testID={ids.addressInput}
        />
        <BillingTextField
          label="unit"
          caption={country?.labels?.address2}
          isOptional
          value={values.unit}
          onChangeText={(unit) => change({ unit })}
          autoComplete="address-line2"
          testID={ids.apartmentInput}
        />
        <BillingTextField
          label="city"
          caption={country?.labels?.city}
          value={values.city}
          onChangeText={(city) => change({ city })}
          testID={ids.cityInput}
        />
        {!!country?.zones?.length && (
          <BillingPicker
            label="state"
            caption={country.labels?.zone}
            value={state?.name}
            onPress={pickState}
            testID={ids.stateButton}
            valueTestID={ids.stateValue}
          />
        )}
        <BillingTextField
          label="zip"
          caption={country?.labels?.postalCode}
          value={values.zip}
          onChangeText={(zip) => change({ zip })}
          autoComplete="postal-code"
          autoCapitalize="characters"
          testID={ids.zipCodeInput}
        />
      </View>
    </KeyboardAvoidingScrollView>
  )
}

/**
 * The bottom padding is missing here because it depends on the device and is added in the
 * component.
 */
const styles = StyleSheet.create({
  content: { gap: 24, paddingTop: 24, paddingHorizontal: 16 },
  fields: { gap: 24 },
})
