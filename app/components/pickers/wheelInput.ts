export type WheelInput = {
  /** The selected item's label. */
  value: string
  /** The `id` of the selected item's element. */
  optionID: string
  /** Selects the item `by` places further. */
  step: (by: number) => void
}
