export const pressedState = (isPressed?: boolean) => ({ 'aria-pressed': isPressed })
