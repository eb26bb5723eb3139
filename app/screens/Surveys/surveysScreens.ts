export { SurveyBottomSheetScreen } from './SurveyBottomSheetScreen'
export { TypeFormModal } from './TypeFormModal'
