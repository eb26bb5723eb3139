import { useEffect } from 'react'
import { useDispatch } from 'react-redux'
import { isEventTopic, type ContentKey } from 'app/screens/EditListing/contentKeys'
import {
  selectEventFaqSpaceId,
  selectEventFaqStatus,
} from 'app/screens/EditListing/editListingSelectors'
import { getEventFaqRequest } from 'app/screens/EditListing/faq/eventFaqSlice'
import { isOfSpace } from 'app/screens/EditListing/isOfSpace'
import { FAILURE, LOADING, SUCCESS } from 'app/services/values/constants'
import { selectActiveSpace } from 'app/records/listings/listingSelectors'
import { selectHaveSpacesFailed } from 'app/session/profileSelectors'
import { getProfileSpacesRequest } from 'app/session/profilesSlice'
import { useAppSelector } from 'app/session/useAppSelector'

/**
 * Whether the values are there that an editor starts from. They may belong to the listing, to its
 * space or to the event questions; what is missing is asked for again.
 */
export function useStoredValues(key?: ContentKey) {
  const dispatch = useDispatch()
  const hasSpace = Boolean(useAppSelector(selectActiveSpace))
  const haveSpacesFailed = useAppSelector(selectHaveSpacesFailed)
  const answers = useAppSelector(selectEventFaqStatus)
  const spaceId = useAppSelector(selectEventFaqSpaceId)
  const ofEvent = isEventTopic(key)
  const areMissing = ofEvent ? answers !== SUCCESS : isOfSpace(key) && !hasSpace

  const load = () =>
    void dispatch(ofEvent ? getEventFaqRequest(spaceId) : getProfileSpacesRequest())
  useEffect(() => {
    if (areMissing && !(ofEvent && answers === LOADING)) load()
    // eslint-disable-next-line react-hooks/exhaustive-deps -- after a failure the host decides
  }, [areMissing])
  return { areMissing, hasFailed: ofEvent ? answers === FAILURE : haveSpacesFailed, load }
}
