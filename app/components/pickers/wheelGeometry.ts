export const WHEEL_ROW = 40
export const WHEEL_HEIGHT = 5 * WHEEL_ROW

/** The angle between two items, in radians. */
export const WHEEL_STEP = 0.36
export const WHEEL_RADIUS = WHEEL_ROW / WHEEL_STEP

/** How many rows are visible on each side of the selected one. */
export const WHEEL_ROWS_PER_SIDE = 4
