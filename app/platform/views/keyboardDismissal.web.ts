// Browsers also scroll automatically, as to a field that gets the focus: the field would lose it again.
export const onDrag = 'none'
export const withDrag = 'none'
