import { useFocusEffect, useRoute, type RouteProp } from '@react-navigation/native'
import { useCallback, useState } from 'react'
import { StyleSheet, View, type LayoutChangeEvent } from 'react-native'
import { reportFailure } from 'app/analytics/reportFailure'
import { ScreenContainer } from 'app/components/layout/ScreenContainer'
import { GoBack } from 'app/navigation/navigationService'
import { lockPortrait, unlockOrientation } from 'app/platform/device/orientation'
import { InertWhenCovered } from 'app/platform/views/focusScope'
import { useListing } from 'app/records/listings/useListing'
import { ListingFailure } from 'app/screens/Listing/ListingFailure'
import type { ListingParams } from 'app/screens/Listing/listingParams'
import { colorTokens } from 'app/theme/colorTokens'
import { windowHeight, windowWidth } from 'app/theme/window'
import { ListingsImageryDetails } from './ListingsImageryDetails'
import { ListingsImageryGrid } from './ListingsImageryGrid'

const reportOrientation = (error: unknown) => reportFailure('ListingsImageryGallery', error)

/** All photos of a listing, as a grid or one by one. */
export function ListingsImageryGallery() {
  const { params } = useRoute<RouteProp<ListingParams, 'ListingImageryScreen'>>()
  const { listing, isLoaded, hasFailed, load } = useListing(params.listingId)
  /** The index of the photo that is open above the grid. */
  const [photo, setPhoto] = useState<number | null>(null)
  const [size, setSize] = useState({ width: windowWidth, height: windowHeight })

  useFocusEffect(
    useCallback(() => {
      unlockOrientation().catch(reportOrientation)
      return () => void lockPortrait().catch(reportOrientation)
    }, []),
  )

  // Updates when the phone is turned. In a browser a covered screen has a size of 0, which is ignored.
  const measure = ({ nativeEvent }: LayoutChangeEvent) => {
    const { width, height } = nativeEvent.layout
    if (width > 0) setSize({ width, height })
  }
  if (hasFailed && !isLoaded) {
    return <ListingFailure isNotFound={false} isRetrying={false} retry={load} goBack={GoBack} />
  }
  return (
    <ScreenContainer edges={['top']} onLayout={measure}>
      {/* Stays mounted below an open photo, and so keeps its scroll offset. */}
      <InertWhenCovered isCovered={photo !== null}>
        <ListingsImageryGrid listing={listing} width={size.width} onOpen={setPhoto} />
      </InertWhenCovered>
      {photo !== null && (
        <View style={styles.details}>
          <ListingsImageryDetails
            listing={listing}
            size={size}
            initialIndex={photo}
            close={() => setPhoto(null)}
          />
        </View>
      )}
    </ScreenContainer>
  )
}

const styles = StyleSheet.create({
  details: { ...StyleSheet.absoluteFill, backgroundColor: colorTokens.baseBlack },
})
