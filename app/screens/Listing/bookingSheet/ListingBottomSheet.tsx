import { useIsFocused, useRoute, type RouteProp } from '@react-navigation/native'
import { useEffect, useEffectEvent, useState } from 'react'
import { Pressable, StyleSheet, useWindowDimensions, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { useDispatch } from 'react-redux'
import { PricingCalcStartBookingAnalytics } from 'app/analytics/bookingEvents'
import { ScreenKeys } from 'app/analytics/screenKeys'
import { useListingUXRefreshExperiment } from 'app/analytics/useExperimentValues'
import { CloseButton } from 'app/components/buttons/CloseButton'
import { PrimaryButton } from 'app/components/buttons/PrimaryButton'
import { BottomSheetNames } from 'app/components/sheets/bottomSheetNames'
import { bottomSheetStyles, resolvePaddingBottom } from 'app/components/sheets/bottomSheetStyles'
import { Sheet } from 'app/components/sheets/Sheet'
import { createSheetHandle } from 'app/components/sheets/sheetHandle'
import { SheetScrollView } from 'app/components/sheets/sheetScrollables'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { Rating } from 'app/components/text/Rating'
import { localized } from 'app/i18n/localized'
import { Navigate } from 'app/navigation/navigationService'
import { useOnAppForeground } from 'app/navigation/useOnAppForeground'
import { showDialog } from 'app/platform/views/dialog'
import { holdTouch } from 'app/platform/views/holdTouch'
import { selectReviewPricingDates } from 'app/records/bookingInProgress/newBookingSelectors'
import { selectReviewPricingError } from 'app/records/bookingInProgress/quoteSelectors'
import { getBookingPricingNew } from 'app/records/bookingInProgress/reviewPricingSlice'
import type { ListingDetails } from 'app/records/listings/listingDetails'
import { selectIsAuthorized } from 'app/screens/Auth/authSelectors'
import type { ListingParams } from 'app/screens/Listing/listingParams'
import { useShowsTotalPrice } from 'app/screens/Listing/pricing/useShowsTotalPrice'
import { useIsOwnListing } from 'app/screens/Listing/useStartBooking'
import { RatingShort } from 'app/screens/ListingCards/RatingShort'
import { StepButton } from 'app/screens/NewBooking/StepButton'
import { selectTransactProblem, selectTransactProblemLoader } from 'app/session/profileSelectors'
import { useAppSelector } from 'app/session/useAppSelector'
import { opacityTokens } from 'app/theme/opacityTokens'
import { windowHeight } from 'app/theme/window'
import { getNextStep, getStartStep } from './bookingSheetSteps'
import { ListingBottomSheetDetails } from './ListingBottomSheetDetails'
import { SheetPrice } from './SheetPrice'
import { usePriceOfSearchedDay } from './usePriceOfSearchedDay'

/** The start-booking button of the collapsed sheet. */
const BUTTON_HEIGHT = 40
const HANDLE_HEIGHT = 16
/** The width that the price and the rating need at the default font size. */
const PRICE_WIDTH = 116

const ids = testIDs.screens.listing

type Props = {
  onStartBooking: () => void
  /** A press is waiting for the server's check of the user. */
  isStarting: boolean
  listing: ListingDetails
  scrollToReviews: () => void
  isListingActive: boolean
  showTransactProblem: () => void
  /** Called with how much of the page's height the collapsed sheet covers. */
  onCollapsedHeight: (height: number) => void
}

/** The listing page's bottom sheet. Collapsed, it shows the price; expanded, the booking in progress. */
export function ListingBottomSheet({
  onStartBooking,
  isStarting,
  listing,
  scrollToReviews,
  isListingActive,
  showTransactProblem,
  onCollapsedHeight,
}: Props) {
  const { _id: listingId, hasOptionalAddOns, addOns } = listing
  const dispatch = useDispatch()
  const { bottom } = useSafeAreaInsets()
  const { fontScale } = useWindowDimensions()
  const { params = {} } = useRoute<RouteProp<ListingParams, 'ListingScreen'>>()
  const { displayUXRefresh } = useListingUXRefreshExperiment()
  const showsTotal = useShowsTotalPrice(listing)
  const isAuthorized = useAppSelector(selectIsAuthorized)
  const hasTransactProblem = !!useAppSelector(selectTransactProblem)?.length
  const isProblemLoading = useAppSelector(selectTransactProblemLoader)
  const hasDays = useAppSelector((state) => selectReviewPricingDates(state, listingId)).length > 0
  const quoteError = useAppSelector((state) => selectReviewPricingError(state, listingId))

  // A host previews a listing that guests can't book.
  const isPreviewLocked = !isListingActive && params.from === ScreenKeys.EditListing
  const { expanded, expand, collapse, sheetProps } = useSheetPosition(listingId, isPreviewLocked)
  usePriceOfSearchedDay(listing, isPreviewLocked)
  useQuoteAlert(quoteError)
  useOnAppForeground(() => {
    if (hasDays)
      dispatch(getBookingPricingNew({ listingId, disableSalesTax: true, isRefetch: true }))
  })

  const padding = resolvePaddingBottom(bottom)
  // Long words and large fonts take more room.
  const [rowHeight, setRowHeight] = useState(0)
  const collapsedRowHeight = Math.max(BUTTON_HEIGHT + (showsTotal ? 32 : 16), rowHeight)
  const collapsedHeight = padding + HANDLE_HEIGHT + collapsedRowHeight
  useEffect(() => onCollapsedHeight(collapsedHeight), [onCollapsedHeight, collapsedHeight])
  // Without days, both buttons call `onStartBooking`, which tells hosts that they can't book their own space.
  const isOwn = useIsOwnListing(listing)
  const booking = { hasDays: hasDays && !isOwn, isAuthorized, hasOptionalAddOns }

  function onStartBookingPress() {
    const step = getStartStep(booking)
    if (step === 'chooseDay') onStartBooking()
    else if (step === 'raiseSheet') expand()
    else Navigate(step, { listingId })
  }

  function onNextPress() {
    const step = getNextStep({
      ...booking,
      hasTransactProblem,
      addOnsTotal: addOns?.total_results,
    })
    if (step === 'chooseDay') {
      onStartBooking()
    } else if (step === 'showTransactProblem') {
      showTransactProblem()
    } else if (step === 'SignUpScreen') {
      Navigate(step)
    } else {
      if (step === 'AddOnsScreen') {
        PricingCalcStartBookingAnalytics(listing.is_instant_book_active, listingId || 'unknown')
      }
      Navigate(step, { listingId })
    }
  }

  const goToReviews = () => {
    collapse()
    scrollToReviews()
  }
  const { space_review_count: reviewsAmount, space_review_stars: stars } = listing
  const rating = { rating: stars, reviewsAmount }
  const hasRating = !!reviewsAmount && !!stars && (!showsTotal || expanded)
  const startBookingTitle = localized('screens.listing.button.start_booking')

  return (
    <Sheet
      {...sheetProps}
      name={BottomSheetNames.BookingPreview}
      hasBar
      index={0}
      animateOnMount={false}
      snapPoints={[collapsedHeight, 0.7 * windowHeight]}
      enableDynamicSizing={false}
      enablePanDownToClose={false}
      handleStyle={styles.handle}
      handleIndicatorStyle={bottomSheetStyles.indicator()}
      style={bottomSheetStyles.roundedTopCornersLarge}
    >
      {/* Hidden from the keyboard and screen readers, which use the buttons inside. */}
      <Pressable
        accessible={false}
        tabIndex={-1}
        onPress={expanded ? collapse : expand}
        onPointerDown={holdTouch}
        onLayout={({ nativeEvent }) => {
          if (!expanded) setRowHeight(nativeEvent.layout.height)
        }}
        style={styles.row}
        testID={resolveTestID(ids.listingBottomContainer)}
      >
        <View
          style={[styles.price, { flexBasis: PRICE_WIDTH * fontScale }]}
          testID={resolveTestID(ids.ratingContainer)}
        >
          <SheetPrice expanded={expanded} listing={listing} />
          {hasRating &&
            (displayUXRefresh ? (
              <RatingShort {...rating} size="large" scrollToReviews={goToReviews} />
            ) : (
              <Rating {...rating} scrollToReviews={goToReviews} />
            ))}
        </View>
        {expanded ? (
          <CloseButton onPress={collapse} />
        ) : (
          <PrimaryButton
            disabled={isPreviewLocked}
            onPress={onStartBookingPress}
            // Disabled, it would leave further taps to the row, which expands the sheet.
            containerStyle={[styles.startButton, isStarting && styles.starting]}
            testID={resolveTestID(ids.startBookingButton)}
          >
            {startBookingTitle}
          </PrimaryButton>
        )}
      </Pressable>
      {expanded && (
        <>
          <SheetScrollView style={styles.details} contentContainerStyle={styles.detailsContent}>
            {!isPreviewLocked && (
              <ListingBottomSheetDetails listing={listing} onStartBooking={onStartBooking} />
            )}
          </SheetScrollView>
          <View style={[styles.footer, { paddingBottom: padding }]}>
            <StepButton
              listingId={listingId}
              disabled={quoteError !== '' || isProblemLoading}
              onPress={onNextPress}
              testID={resolveTestID(ids.startBookingButton)}
            >
              {startBookingTitle}
            </StepButton>
          </View>
        </>
      )}
    </Sheet>
  )
}

/**
 * Expands the sheet if days are selected, on every focus of the page and when their number changes. A locked one always
 * stays collapsed.
 */
function useSheetPosition(listingId: string, isLocked: boolean) {
  const [handle] = useState(createSheetHandle)
  const [expanded, setExpanded] = useState(false)
  const isFocused = useIsFocused()
  const numberOfDays = useAppSelector((state) => selectReviewPricingDates(state, listingId)).length

  const expand = () => {
    if (isLocked) return
    setExpanded(true)
    handle.expand()
  }
  const collapse = () => {
    setExpanded(false)
    handle.collapse()
  }
  const show = useEffectEvent(numberOfDays > 0 ? expand : collapse)
  useEffect(() => {
    if (isFocused) show()
  }, [isFocused, numberOfDays])

  return {
    expanded,
    expand,
    collapse,
    sheetProps: {
      handle,
      enableHandlePanningGesture: !isLocked,
      enableContentPanningGesture: !isLocked,
      // The user can also drag the sheet. Coming from the closed state, it may only pass the collapsed position.
      onAnimate: (from: number, to: number) => {
        if (from >= 0 && to >= 0) setExpanded(to > 0)
      },
      // Corrects `onAnimate`: when a covered screen returns, the package reports moves that never happen.
      onRaisedChange: setExpanded,
    },
  }
}

/** Shows a dialog that says why the selected days have no price. */
function useQuoteAlert(quoteError: string) {
  const isFocused = useIsFocused()
  const showError = useEffectEvent(() => {
    if (quoteError && isFocused) void showDialog(quoteError)
  })
  useEffect(() => showError(), [quoteError])
}

const styles = StyleSheet.create({
  handle: { height: HANDLE_HEIGHT, paddingTop: 8, paddingBottom: 4 },
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    // Beside a long German button the price has just enough room for one line on the narrowest phones.
    columnGap: 8,
    rowGap: 8,
    paddingHorizontal: 16,
  },
  // If the price would have to break within a word, the button wraps to a line of its own.
  price: { flexGrow: 1000, flexShrink: 1 },
  startButton: { flexGrow: 1, minHeight: BUTTON_HEIGHT, paddingHorizontal: 12 },
  starting: { opacity: opacityTokens.inactive },
  details: { flex: 1, marginTop: 20 },
  detailsContent: { paddingHorizontal: 16, paddingBottom: 16 },
  footer: { paddingTop: 12, paddingHorizontal: 16 },
})
