/*
 * Compares the ids the parent passes in with those the experiments service holds, and shows a
 * check row for a match or the service's own id for a mismatch. The button resets analytics, hands
 * the new anonymous id to the experiments service and then calls the parent back.
 */
import { useState } from 'react'
import { Pressable, Text, View } from 'react-native'
import { getAnonymousId, segmentClient } from 'app/analytics/segmentClient'
import { Spinner } from 'app/components/buttons/Spinner'
import { DoneCheckMarkIcon, ForwardArrowIcon } from 'app/icons/namedIcons'
import {
  getExperimentsUser,
  replaceExperimentsUser,
} from 'app/platform/experiments/experimentsService'
import { colorTokens } from 'app/theme/colorTokens'
import { AdminDebugId } from './AdminDebugId'
import { AdminSection } from './AdminSection'
import { adminStyles } from './adminStyles'

type Props = {
  ssoId: string
  anonymousId: string
  /** The ids have changed. They are no React state, so the parent must re-render. */
  onReset: () => void
}

/** Whether the experiments service knows the same user and installation as analytics. */
export function StatsigSection({ ssoId, anonymousId, onReset }: Props) {
  'use no memo'
  const [isResetting, setResetting] = useState(false)
  // Read anew on each render, since the service is no React store. The directive above keeps React
  // Compiler from caching the result, which would leave old ids on the screen after a reset.
  const user = getExperimentsUser()
  const userId = user?.userID ?? ''
  const customId = user?.customIDs?.segmentAnonymousID ?? ''

  async function resetAnonymousId() {
    setResetting(true)
    try {
      await segmentClient.reset()
      // The id must be read after the reset has finished, or the old one would be sent.
      // `customIDs` stands last so that it wins over the one in the spread user.
      const customIDs = { segmentAnonymousID: getAnonymousId() }
      await replaceExperimentsUser({ userID: userId, ...getExperimentsUser(), customIDs })
    } finally {
      // Runs after a failure too: the analytics id may have changed even if the experiments
      // service was not updated, and the rows then show the mismatch.
      setResetting(false)
      onReset()
    }
  }

  return (
    <AdminSection title="Statsig">
      {userId === ssoId ? (
        <Match>User IDs match</Match>
      ) : (
        <AdminDebugId title="User ID" id={userId} />
      )}
      {customId === anonymousId ? (
        <Match>Anonymous IDs match</Match>
      ) : (
        <AdminDebugId title="Custom ID" id={customId} />
      )}
      <Pressable
        role="button"
        disabled={isResetting}
        onPress={() => void resetAnonymousId()}
        style={adminStyles.row}
      >
        <Text style={adminStyles.bold}>Reset Anonymous ID</Text>
        {isResetting ? <Spinner color={colorTokens.gray900} /> : <ForwardArrowIcon />}
      </Pressable>
    </AdminSection>
  )
}

const Match = ({ children }: { children: string }) => (
  <View style={adminStyles.row}>
    <Text style={[adminStyles.bold, adminStyles.success]}>{children}</Text>
    <DoneCheckMarkIcon color={colorTokens.green900} />
  </View>
)
