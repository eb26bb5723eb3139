/**
 * Route params: `surveyId` is a survey's `statsig_id`, `url` its form's address.
 */
export type SurveysParams = {
  SurveyBottomSheetScreen: { surveyId: string }
  TypeFormModal: { url: string }
}
