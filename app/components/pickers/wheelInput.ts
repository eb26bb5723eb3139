export type WheelInput = {
  /** The selected item's label. */
  value: string
  /** Chooses the item that many places further. */
  step: (by: number) => void
}
