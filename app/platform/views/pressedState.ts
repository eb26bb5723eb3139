/** The state of a toggle button. Phones only support "selected". */
export const pressedState = (isPressed?: boolean) => ({ 'aria-selected': isPressed })
