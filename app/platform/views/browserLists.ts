// Lists on phones need none of this.
export {}
