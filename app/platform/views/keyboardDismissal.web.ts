// A browser scrolls by itself too, to the field that gains the focus for one: the field would lose it again.
export const onDrag = 'none'
export const withDrag = 'none'
