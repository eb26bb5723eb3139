/*
 * Puts together the page of one activity: a header, the filter pills, the photo list and the staff
 * settings. The route's params say which activity and which filters to open with, and they go to
 * the hook that handles the loads. A second hook supplies the filters and the tap handler for the
 * pills. The list takes its photos from the store, so this screen hands it only the activity and a
 * way to retry.
 */
import { Portal } from '@gorhom/portal'
import { useFocusEffect, useNavigation, useRoute, type RouteProp } from '@react-navigation/native'
import { useCallback } from 'react'
import { StyleSheet, Text, View } from 'react-native'
import { BackButton } from 'app/components/buttons/BackButton'
import { IconButton } from 'app/components/buttons/IconButton'
import { ScreenContainer } from 'app/components/layout/ScreenContainer'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { localized } from 'app/i18n/localized'
import { LocationIcon } from 'app/icons/namedIcons'
import { Navigate } from 'app/navigation/navigationService'
import { findActivityTitle } from 'app/records/listings/photoCategories'
import { getIdeasLabel } from 'app/screens/IdeasPages/getIdeasLabel'
import type { IdeasParams } from 'app/screens/IdeasPages/ideasParams'
import { HoveringButtonContainer } from 'app/screens/Search/HoveringButtonContainer'
import { addOSTrigger } from 'app/session/push'
import { typography } from 'app/theme/typography'
import { ActivityImagesList } from './ActivityImagesList'
import { FilterPills } from './FilterPills'
import { IdeasActivityExperimentBottomSheet } from './IdeasActivityExperimentBottomSheet'
import { IdeasExperimentButton } from './IdeasExperimentButton'
import { useActivityLoads } from './useActivityLoads'
import { useIdeasFilterActivity } from './useIdeasFilterActivity'

const ids = testIDs.screens.ugc.ideasActivityList

/** The guests' photos of one kind of activity. */
export function IdeasActivityScreen() {
  const navigation = useNavigation()
  const { params } = useRoute<RouteProp<Partial<IdeasParams>, 'IdeasActivityScreen'>>()
  // The route type allows for missing params, hence the fallbacks here and for the label.
  const { activityId = '', selectedTagIds, selectedLocationId } = params ?? {}
  // A label from the caller wins; otherwise the title is looked up by the activity's id.
  const activityLabel = params?.activityLabel ?? findActivityTitle(activityId)
  // Used twice: for the loads, and with the label as the params with which the settings sheet
  // opens this screen again.
  const opened = { activityId, selectedTagIds, selectedLocationId }
  // The list calls this retry when the load of the photos fails, but not for a failed further
  // page, which it requests itself.
  const { retry } = useActivityLoads(opened)
  // The filter sheet calls the same hook for its full set of sections; this screen needs just the
  // top filters, their count and the locations.
  const { topFilters, numFiltersSelected, locationFilters, onPressFilterTag } =
    useIdeasFilterActivity()

  // Runs on each focus, so also on the return from a photo. Without useCallback the effect would
  // run again after every render while the screen is focused.
  useFocusEffect(
    useCallback(() => {
      // The braces keep the promise from being returned, as a focus effect may return nothing but
      // a cleanup function.
      void addOSTrigger('screen', `${activityLabel} ideas list`)
    }, [activityLabel]),
  )

  // Without location filters an empty view takes the button's place. It is as wide as the back
  // button, which keeps the title centred. The portal renders the settings sheet at its host
  // instead of inside this container, so the screen's layout doesn't confine it.
  return (
    <ScreenContainer edges={['top']}>
      <View style={styles.header}>
        <BackButton
          onPress={() => navigation.goBack()}
          style={styles.side}
          testID={resolveTestID(ids.backButton)}
        />
        <Text
          role="heading"
          aria-level={1}
          numberOfLines={1}
          style={styles.title}
          testID={resolveTestID(ids.headerTitle)}
        >
          {getIdeasLabel(activityLabel)}
        </Text>
        {locationFilters.length > 0 ? (
          <IconButton
            aria-label={localized('screens.listing.location.title')}
            onPress={() => Navigate('IdeasFilterSheet')}
            style={styles.side}
            testID={resolveTestID(ids.locationFilterIcon)}
          >
            <LocationIcon />
          </IconButton>
        ) : (
          <View style={styles.side} />
        )}
      </View>
      <FilterPills
        filters={topFilters}
        numFiltersSelected={numFiltersSelected}
        onPress={onPressFilterTag}
      />
      <ActivityImagesList activityId={activityId} activityLabel={activityLabel} onRetry={retry} />
      <HoveringButtonContainer renderRightItem={() => <IdeasExperimentButton />} />
      <Portal>
        <IdeasActivityExperimentBottomSheet {...opened} activityLabel={activityLabel} />
      </Portal>
    </ScreenContainer>
  )
}

/**
 * The title takes the width between the two sides of 24 and is cut to one line if the label is
 * long.
 */
const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingVertical: 12,
    paddingHorizontal: 16,
  },
  side: { width: 24 },
  title: { ...typography.body2M, flex: 1, textAlign: 'center' },
})
