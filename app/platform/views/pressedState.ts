/** The state of a button that stays pressed. Phones know only selected ones. */
export const pressedState = (isPressed?: boolean) => ({ 'aria-selected': isPressed })
