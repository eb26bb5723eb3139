/**
 * How far the frame of the keyboard's focus reaches beyond a control. A list cuts it off, unless it is so
 * much larger than what it holds.
 */
export const FOCUS_RING = 4
