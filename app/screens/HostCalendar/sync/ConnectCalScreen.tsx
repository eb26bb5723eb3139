/*
 * Shows the value propositions and then the choice of space and sync type within one screen, while
 * the flow hook holds the current step and decides what the button does. Mounting begins a
 * connection and unmounting clears its temporary state. The result of the link request arrives
 * separately, through a subject: a failure is tracked and shown, and a link is opened for
 * authorization.
 */
import { useEffect } from 'react'
import { useStore } from 'react-redux'
import {
  analyticsCalSyncCurrentStep as steps,
  TrackSyncContinueButtonPressed,
  TrackSyncFailed,
} from 'app/analytics/hostCalendarEvents'
import { useSubject } from 'app/basics/useSubject'
import { PrimaryButton } from 'app/components/buttons/PrimaryButton'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { localized } from 'app/i18n/localized'
import { openAuthorization } from 'app/platform/links/openAuthorization'
import { selectSpaceId } from 'app/screens/HostCalendar/connectCalendarSelectors'
import { beginConnection, clearTempStates } from 'app/screens/HostCalendar/connectCalendarSlice'
import { selectChosenSpace } from 'app/screens/HostCalendar/hostCalendarSelectors'
import { CronofyLinkResultSubject$ } from 'app/screens/HostCalendar/hostCalendarSubjects'
import { calSyncResult } from 'app/screens/HostCalendar/syncedCalendar'
import { openOrShowError } from 'app/services/links/openURL'
import { useIsStillFocused } from 'app/services/state/useIsStillFocused'
import type { RootState } from 'app/session/rootState'
import { useAppSelector } from 'app/session/useAppSelector'
import { ssoIdSelector } from 'app/session/userSelectors'
import { ConnectAddExternalCal } from './ConnectAddExternalCal'
import { ConnectValuePropsView } from './ConnectValuePropsView'
import { showSyncResult } from './showSyncResult'
import { SyncFrame } from './SyncFrame'
import { useConnectCalFlowNav } from './useConnectCalFlowNav'

/** The first screen of connecting an external calendar. */
export function ConnectCalScreen() {
  const { dispatch, getState } = useStore<RootState>()
  const ssoId = useAppSelector(ssoIdSelector) ?? undefined
  const chosenSpace = useAppSelector(selectSpaceId)
  const { currentStep, canContinue, handleNext } = useConnectCalFlowNav()
  const isShown = useIsStillFocused()
  const isFirst = currentStep === 'value_props'

  useSubject(CronofyLinkResultSubject$, ({ result, link, spaceId }) => {
    // A failure is reported even if the host has left the screen or picked another space; only
    // opening a link depends on these.
    if (result === calSyncResult.failure) {
      TrackSyncFailed(ssoId, steps.ExternalCalSync, result)
      showSyncResult(result)
    } else if (link && isShown() && spaceId === chosenSpace) {
      // The host may have moved on while the link was pending. A link for another space, or one
      // that arrives when the screen isn't focused, is dropped without a message.
      void openOrShowError(link, openAuthorization)
    }
  })
  useEffect(() => {
    // The calendar's space is read once, on mounting. As a dependency of this effect, a change of
    // it would clear the connection under way and begin another.
    dispatch(beginConnection({ spaceId: selectChosenSpace(getState()) }))
    return () => void dispatch(clearTempStates())
  }, [dispatch, getState])

  const onContinuePressed = () => {
    // `isFirst` belongs to the render whose button was pressed, so the event names the step that
    // the host is leaving.
    TrackSyncContinueButtonPressed(ssoId, isFirst ? steps.ValueProps : steps.ExternalCalSync)
    handleNext()
  }
  return (
    <SyncFrame
      title={localized(
        isFirst ? 'host_calendar.sync.connect_label' : 'host_calendar.sync.add_external.title',
      )}
      overview={isFirst ? undefined : localized('host_calendar.sync.add_external.overview')}
      button={
        <PrimaryButton
          disabled={!canContinue}
          onPress={onContinuePressed}
          testID={resolveTestID(testIDs.screens.hostCalendar.connectCal.continueBtn)}
        >
          {localized('common.continue')}
        </PrimaryButton>
      }
    >
      {isFirst ? <ConnectValuePropsView /> : <ConnectAddExternalCal />}
    </SyncFrame>
  )
}
