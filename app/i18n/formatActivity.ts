/** "PHOTO SHOOT" becomes "Photo Shoot". */
export const formatActivity = (text?: string | null) =>
  (text ?? '')
    .split(' ')
    .map((word) => word.slice(0, 1).toUpperCase() + word.slice(1).toLowerCase())
    .join(' ')
