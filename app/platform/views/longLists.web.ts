import { InteractionManager } from 'react-native'

/**
 * Further rows of a list wait until the browser has nothing else to do, which on a slow phone is not
 * before the scrolling ends. With a deadline they come in turn.
 */
export const drawRowsInTime = () => InteractionManager.setDeadline(1)
