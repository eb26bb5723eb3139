/** An `onPointerDown`. On phones a drag goes on even if the view on which it began is removed. */
export const holdTouch = undefined
