import { FlatList, Pressable, StyleSheet, View } from 'react-native'
import { useDispatch } from 'react-redux'
import { BouncyLoader } from 'app/components/buttons/BouncyLoader'
import { PrimaryButton } from 'app/components/buttons/PrimaryButton'
import { ScreenContainer } from 'app/components/layout/ScreenContainer'
import { ScreenFooter } from 'app/components/layout/ScreenFooter'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { LoadFailure } from 'app/components/text/LoadFailure'
import { localized } from 'app/i18n/localized'
import { Navigate } from 'app/navigation/navigationService'
import { selectSpaceAddOns } from 'app/screens/CustomOffer/spaceAddOnsSelectors'
import { getAllAddons } from 'app/screens/CustomOffer/spaceAddOnsSlice'
import { AddOn } from 'app/screens/UpdateBooking/AddOn'
import { useBookingChange } from 'app/screens/UpdateBooking/useBookingChange'
import { useChangeForm } from 'app/screens/UpdateBooking/useChangeForm'
import { useAppSelector } from 'app/session/useAppSelector'
import { colorTokens } from 'app/theme/colorTokens'
import { radiusTokens } from 'app/theme/radiusTokens'
import { useCustomOfferQuote } from './CustomOfferQuoteContext'
import { OfferedTerms } from './OfferedTerms'

const ids = testIDs.screens.manageBooking.customOfferAddOns
const createAddon = () => Navigate('CreateAddon', {})

/** The step in which the host chooses the offer's add-ons. */
export function CustomOfferAddons() {
  const dispatch = useDispatch()
  const { bookingId, booking, submitAddOnsStep, hasListingFailed, refetchListing } =
    useCustomOfferQuote()
  const spaceId = booking.details?.space?.space_id ?? ''
  const { addOns: all = [], hasFailed } = useAppSelector((state) =>
    selectSpaceAddOns(state, spaceId),
  )
  const { selectedAddons, addOnsMerged } = useBookingChange(bookingId)
  const { addOne, removeOne } = useChangeForm(bookingId)

  /** Undefined for an add-on that isn't in the space's list: it can't be edited. */
  function getEditHandler(id?: string) {
    const item = all.find(({ _id }) => _id === id)
    return item && (() => Navigate('CreateAddon', { item }))
  }

  if (!addOnsMerged) {
    return hasListingFailed ? (
      <LoadFailure onRetry={refetchListing} />
    ) : (
      <BouncyLoader containerStyle={styles.loader} />
    )
  }
  return (
    <ScreenContainer edges={['bottom']}>
      <FlatList
        data={selectedAddons}
        keyExtractor={({ _id }, index) => _id ?? String(index)}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.list}
        ItemSeparatorComponent={Gap}
        renderItem={({ item, index }) => (
          <View style={styles.card}>
            <AddOn
              item={item}
              addOnIndex={index}
              onIncrement={() => addOne(index)}
              onDecrement={() => removeOne(index)}
              onEdit={getEditHandler(item._id)}
            />
          </View>
        )}
        ListHeaderComponent={
          hasFailed ? <LoadFailure onRetry={() => void dispatch(getAllAddons(spaceId))} /> : null
        }
        ListEmptyComponent={hasFailed ? null : EmptyAddonComponent}
        ListFooterComponent={
          <>
            <View style={styles.band} />
            <View style={styles.details}>
              <OfferedTerms />
            </View>
          </>
        }
        ListFooterComponentStyle={styles.footer}
      />
      <ScreenFooter>
        <PrimaryButton onPress={submitAddOnsStep} testID={resolveTestID(ids.continueButton)}>
          {localized('screens.tos.footer.buttons.continue')}
        </PrimaryButton>
      </ScreenFooter>
    </ScreenContainer>
  )
}

const Gap = () => <View style={styles.gap} />

const EmptyAddonComponent = () => (
  // Screen readers and the keyboard use the button inside.
  <Pressable accessible={false} tabIndex={-1} onPress={createAddon} style={styles.empty}>
    <PrimaryButton
      onPress={createAddon}
      containerStyle={styles.create}
      testID={resolveTestID(ids.addItemButton)}
    >
      {`+ ${localized('create_addon.no_addons.create_new')}`}
    </PrimaryButton>
  </Pressable>
)

const styles = StyleSheet.create({
  loader: { ...StyleSheet.absoluteFill, backgroundColor: colorTokens.baseWhite },
  list: { paddingTop: 20 },
  card: { paddingHorizontal: 16 },
  gap: { height: 24 },
  empty: {
    height: 250,
    alignItems: 'center',
    justifyContent: 'center',
    marginHorizontal: 16,
    marginVertical: 8,
    borderRadius: radiusTokens.rounded4,
    backgroundColor: colorTokens.gray150,
  },
  create: { paddingHorizontal: 30 },
  footer: { marginTop: 16 },
  band: { height: 10, backgroundColor: colorTokens.gray100 },
  details: { padding: 16 },
})
