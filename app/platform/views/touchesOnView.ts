/** A ref for a view that can't be pressed, only dragged. Phones give it all touches on it. */
export const receiveTouches = undefined
