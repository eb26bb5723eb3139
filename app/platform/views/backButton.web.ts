export { handleBackButton } from './backSteps'
