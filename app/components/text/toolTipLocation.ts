/** The corner of a tooltip at which its triangle stands. */
export const ToolTipLocation = {
  TopLeft: 'Top Left',
  TopRight: 'Top Right',
  BottomLeft: 'Bottom Left',
  BottomRight: 'Bottom Right',
} as const

/**
 * The union of the four texts above, derived from the object so that a corner added there is
 * accepted here too.
 */
export type ToolTipCorner = (typeof ToolTipLocation)[keyof typeof ToolTipLocation]

/**
 * Compares exact texts: a string that is none of the four corners counts as neither bottom nor
 * left.
 */
export const isLocationBottom = (location: string) =>
  location === ToolTipLocation.BottomRight || location === ToolTipLocation.BottomLeft

export const isLocationLeft = (location: string) =>
  location === ToolTipLocation.TopLeft || location === ToolTipLocation.BottomLeft
