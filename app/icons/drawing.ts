/** The paths of an icon, which are read when it is first drawn. */
export type Drawing = () => string[]
