/** A `ref`. On phones, a touch presses only what it began on. */
export const preventClicks = undefined
