/**
 * How far the focus ring extends beyond a control. A list clips it, unless it is larger than its content by
 * that much.
 */
export const FOCUS_RING = 4
