/** The app stands in a column that is at most as wide as a phone; see public/index.html. */
const COLUMN_WIDTH = 430

const { innerWidth, innerHeight } = window

export const windowSize = {
  width: Math.min(innerWidth, COLUMN_WIDTH),
  height: innerHeight,
  screenHeight: innerHeight,
}
