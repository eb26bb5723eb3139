// The lists of phones need none of this.
export {}
