// Phones tell lists of the focus by themselves.
export {}
