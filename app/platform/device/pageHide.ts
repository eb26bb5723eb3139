/** Nobody closes a page on a phone. */
export const onPageHide = (_listener: () => void) => () => {}
