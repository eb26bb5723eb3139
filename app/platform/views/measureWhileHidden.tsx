/** Phones measure a screen even while it is hidden. */
export const MeasureWhileHidden = () => null
