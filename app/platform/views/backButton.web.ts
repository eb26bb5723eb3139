export { takeBackButton } from './backSteps'
