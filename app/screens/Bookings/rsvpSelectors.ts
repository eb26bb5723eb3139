import { FAILURE, LOADING } from 'app/services/values/constants'
import type { RootState } from 'app/session/rootState'

export const selectActiveRsvp = (state: RootState) => state.rsvps.activeRsvp
export const selectRsvpGuestList = (state: RootState) => state.rsvps.guestList.$set
export const selectGetActiveRSVPLoading = (state: RootState) =>
  state.rsvps.getRSVP.status === LOADING
export const selectGetActiveRSVPStatusMeta = (state: RootState) => state.rsvps.getRSVP.statusMeta
export const selectPostRSVPStatus = (state: RootState) => state.rsvps.postRSVP.statusMeta
export const selectUpdateRsvpStatusLoading = (state: RootState) => state.rsvps.updateRsvpLoading
export const selectUpdateRsvpStatusSuccess = (state: RootState) => state.rsvps.updateRsvpSuccess
export const selectUpdateRsvpStatusFailure = (state: RootState) => state.rsvps.updateRsvpFailure
/** Whether the invitation or its guests could not be loaded, so that those of another may be held. */
export const selectHasInvitationFailed = ({ rsvps }: RootState) =>
  rsvps.getRSVP.status === FAILURE || rsvps.getGuestList.status === FAILURE
