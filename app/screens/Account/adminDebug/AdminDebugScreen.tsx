/*
 * Puts the debug sections together and supplies the ids that they share. The user's id comes from
 * the store and the anonymous one from the analytics client, and both go down as props, while the
 * surveys and tips are read inside their own sections. A reset in the Statsig section calls
 * `onReset`, which renders the screen again, so that the ids are read afresh and passed down.
 */
import { useReducer } from 'react'
import { Pressable, ScrollView, StyleSheet, Text, View } from 'react-native'
import { getAnonymousId } from 'app/analytics/segmentClient'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { useSurveys } from 'app/screens/Surveys/useSurveys'
import { useAppSelector } from 'app/session/useAppSelector'
import { ssoIdSelector } from 'app/session/userSelectors'
import { colorTokens } from 'app/theme/colorTokens'
import { legacyTheme } from 'app/theme/legacyTheme'
import { AdminDebugId } from './AdminDebugId'
import { AdminSection } from './AdminSection'
import { adminStyles } from './adminStyles'
import { NuxesSection } from './NuxesSection'
import { SentrySection } from './SentrySection'
import { StatsigSection } from './StatsigSection'

/** The staff's debug screen: the user's ids in the outside services, and which surveys and tips were shown. */
export function AdminDebugScreen() {
  // The ids are no React state, so the React Compiler must not memoise them.
  'use no memo'
  // The count itself is never used. Raising it only forces a render, because React isn't told when
  // the anonymous id changes in the client.
  const [, rerender] = useReducer((count: number) => count + 1, 0)
  const ssoId = useAppSelector(ssoIdSelector) ?? ''
  const anonymousId = getAnonymousId() ?? ''

  return (
    <ScrollView style={styles.screen}>
      <Text role="heading" aria-level={1} style={styles.title}>
        Admin Debugging
      </Text>
      <AdminSection title="IDs">
        <AdminDebugId title="SSO ID" id={ssoId} />
        <AdminDebugId title="Segment Anonymous ID" id={anonymousId} />
      </AdminSection>
      <StatsigSection ssoId={ssoId} anonymousId={anonymousId} onReset={rerender} />
      <SurveysSection />
      <NuxesSection ssoId={ssoId} />
      <SentrySection />
    </ScrollView>
  )
}

/** After a tap on a survey it can be shown again. */
function SurveysSection() {
  // The section keeps no copy of the list, so a row changes only when the hook returns a new
  // `seen`. A tap calls `clearSurveySeen` for unseen surveys as well.
  const { validSurveys, clearSurveySeen } = useSurveys()
  return (
    <AdminSection title="Surveys">
      {validSurveys.map(({ statsig_id, location, typeform_id, seen }) => {
        // For an unseen survey this is falsy, which React Native ignores in a style array, so the
        // base style remains.
        const color = seen && adminStyles.success
        return (
          <Pressable
            key={statsig_id}
            role="button"
            onPress={() => void clearSurveySeen(statsig_id)}
            style={adminStyles.row}
          >
            <View testID={resolveTestID(testIDs.screens.adminDebug.surveyContainer)}>
              <Text style={[adminStyles.bold, color]}>{`${statsig_id} on ${location}`}</Text>
              <Text style={[adminStyles.text, color]}>{typeform_id}</Text>
            </View>
            <Text style={[adminStyles.text, color]}>{seen ? 'Viewed' : 'Not Viewed'}</Text>
          </Pressable>
        )
      })}
    </AdminSection>
  )
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colorTokens.baseWhite },
  title: { ...legacyTheme.corvantiaHeadlines.H3, padding: 16 },
})
