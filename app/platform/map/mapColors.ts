/** Muted colours, so that the pins stand out. */
export const mapColors = {
  land: '#F0F1F4',
  park: '#DCEBD9',
  street: '#FFFFFF',
  sea: '#C7DCEE',
  credit: '#6A6E7A',
  user: '#107EE6',
  shadow: '#12121259',
} as const
