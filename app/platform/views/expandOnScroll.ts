/** On phones a swipe expands a sheet before it scrolls the list inside. */
export const expandOnScroll = (_expand: () => void): (() => void) | undefined => undefined
