/*
 * Gathers what the route's editor needs and tells the caller what is missing, what failed and how
 * to retry. An event topic needs the answers for `spaceId`, a field of the space needs the
 * listing's space, and other editors need the listing alone. Until the listing has loaded,
 * `hasFailed` and `load` refer to it, and afterwards to the space data.
 */
import { useEffect } from 'react'
import { useDispatch } from 'react-redux'
import { FAILURE, LOADING, SUCCESS } from 'app/basics/constants'
import { useOnAppForeground } from 'app/navigation/useOnAppForeground'
import {
  selectHaveSpacesFailed,
  selectSpaceOfListing,
  getProfileSpacesRequest,
} from 'app/records/spaces/spacesSlice'
import { isEventTopic } from 'app/screens/EditListing/contentKeys'
import type { EditListingParams } from 'app/screens/EditListing/editListingParams'
import { selectEventFaqStatus } from 'app/screens/EditListing/editListingSelectors'
import { getEventFaqRequest } from 'app/screens/EditListing/eventFaq/eventFaqSlice'
import { isOfSpace } from 'app/screens/EditListing/fields'
import { useEditedListing } from 'app/screens/EditListing/useEditedListing'
import { useAppSelector } from 'app/session/useAppSelector'

type Editor = EditListingParams['EditListingSettingsMainScreen']

/**
 * The stored values for an editor: the listing, and depending on the editor its space or the answers about events.
 * Fetches what isn't loaded yet.
 */
export function useStoredValues({ listingId, spaceId, subsectionVariant: key }: Editor) {
  const dispatch = useDispatch()
  const { listing, isLoaded, hasFailed, load: loadListing } = useEditedListing(listingId)
  const space = useAppSelector((state) => selectSpaceOfListing(state, listing))
  const haveSpacesFailed = useAppSelector(selectHaveSpacesFailed)
  const answersStatus = useAppSelector((state) => selectEventFaqStatus(state, spaceId))
  const isEventFaq = isEventTopic(key)
  const lacksSpaceData = isEventFaq ? answersStatus !== SUCCESS : isOfSpace(key) && !space

  const loadSpaceData = () =>
    void dispatch(isEventFaq ? getEventFaqRequest(spaceId) : getProfileSpacesRequest())
  // Depends on the lack alone: going from `LOADING` to `FAILURE` leaves it true, so a failed
  // request isn't repeated in a loop.
  useEffect(() => {
    if (lacksSpaceData && !(isEventFaq && answersStatus === LOADING)) loadSpaceData()
    // oxlint-disable-next-line react-hooks/exhaustive-deps -- after a failure `LoadFailure` retries
  }, [lacksSpaceData])

  // Answers are fetched again even if they have loaded already.
  useOnAppForeground(() => {
    if (isEventFaq) loadSpaceData()
  })

  // `hasFailed` means something only together with `areMissing`: failed spaces set it even for an
  // editor that needs no space.
  return {
    listing,
    space,
    areMissing: !isLoaded || lacksSpaceData,
    hasFailed: isLoaded ? (isEventFaq ? answersStatus === FAILURE : haveSpacesFailed) : hasFailed,
    load: isLoaded ? loadSpaceData : loadListing,
  }
}
