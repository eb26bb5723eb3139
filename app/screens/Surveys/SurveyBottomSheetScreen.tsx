/*
 * Shows one survey's title and description in a bottom sheet, with a button that leads to its
 * form. The route carries only the survey's id; the texts and the form id are looked up through
 * `useSurveys`. However the sheet is closed, its unmounting marks the survey as seen, so the
 * buttons don't have to do so.
 */
import { useRoute, type RouteProp } from '@react-navigation/native'
import { useEffect, useEffectEvent } from 'react'
import { StyleSheet, Text, View } from 'react-native'
import { CloseButton } from 'app/components/buttons/CloseButton'
import { SubmitButton } from 'app/components/buttons/SubmitButton'
import { BottomSheetScreen } from 'app/components/sheets/BottomSheetScreen'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { GoBack, Navigate } from 'app/navigation/navigationService'
import { ExternalLinks } from 'app/services/links/externalLinks'
import { colorTokens } from 'app/theme/colorTokens'
import { legacyTheme } from 'app/theme/legacyTheme'
import { radiusTokens } from 'app/theme/radiusTokens'
import type { SurveysParams } from './surveysParams'
import { useSurveys } from './useSurveys'

const ids = testIDs.components.guestSearchSurveyModal

/** Invites the user to a survey. */
export function SurveyBottomSheetScreen() {
  const { surveyId } = useRoute<RouteProp<SurveysParams, 'SurveyBottomSheetScreen'>>().params
  const { getSurvey, dispatchSurveySeen } = useSurveys()
  // An unknown id yields an empty object, so the texts are undefined and the form id falls back to
  // an empty string.
  const { title, description, typeform_id: formId = '' } = getSurvey(surveyId)

  // The time until the survey is offered again starts when it closes.
  const markSeen = useEffectEvent(dispatchSurveySeen)
  // The work is in the cleanup, which runs on unmount or when the id changes. `dispatchSurveySeen`
  // is a new function on each render; as a dependency it would mark the survey on every re-render.
  useEffect(() => () => markSeen(surveyId), [surveyId])

  const takeSurvey = () => {
    // The sheet goes first, so that closing the form returns to the screen beneath it and not to
    // the invitation.
    GoBack()
    Navigate('TypeFormModal', { url: ExternalLinks.TypeFormSurvey(formId) })
  }

  return (
    <BottomSheetScreen hideSlideBar containerStyle={styles.sheet}>
      <View style={styles.header}>
        <CloseButton onPress={GoBack} />
      </View>
      <Text role="heading" aria-level={1} style={styles.title} testID={resolveTestID(ids.title)}>
        {title}
      </Text>
      <Text style={styles.description} testID={resolveTestID(ids.descriptionLabel)}>
        {description}
      </Text>
      <SubmitButton
        title="Take Survey"
        style={styles.button}
        titleStyle={styles.buttonTitle}
        onPress={takeSurvey}
      />
    </BottomSheetScreen>
  )
}

const { corvantiaHeadlines, corvantiaTypography } = legacyTheme

const styles = StyleSheet.create({
  sheet: { height: 'auto', gap: 16, padding: 20, paddingBottom: 40 },
  header: { flexDirection: 'row', justifyContent: 'flex-end' },
  title: { ...corvantiaHeadlines.H5, textAlign: 'center' },
  description: { ...corvantiaTypography.Regular, textAlign: 'center' },
  button: {
    alignItems: 'center',
    marginTop: 8,
    padding: 14,
    borderRadius: radiusTokens.rounded4,
    backgroundColor: colorTokens.purple600,
  },
  buttonTitle: { color: colorTokens.baseWhite },
})
