/** Phones measure a screen also while it is hidden. */
export const MeasureWhileHidden = () => null
