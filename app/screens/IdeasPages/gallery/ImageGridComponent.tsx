/*
 * Lays out a cover and a grid of smaller pictures as two equal halves. The images need their size
 * in numbers, so the views are laid out by flex first, `measure` stores the resulting widths, and
 * the images render again with them. All cells share one stored side, that of the cell measured
 * last.
 */
import { useState } from 'react'
import { StyleSheet, View, type LayoutChangeEvent } from 'react-native'
import { CloudinaryImage } from 'app/components/images/CloudinaryImage'
import { radiusTokens } from 'app/theme/radiusTokens'

type Props = { coverImage: string; gridImages: readonly string[] }

/** Until the pictures are laid out. */
const START_SIDE = 10

/** Ignores the width of 0 that everything has behind the other tab. */
const measure =
  (setSide: (side: number) => void) =>
  ({ nativeEvent }: LayoutChangeEvent) => {
    if (nativeEvent.layout.width) setSide(nativeEvent.layout.width)
  }

/** A square picture beside a square of smaller ones. */
export function ImageGridComponent({ coverImage, gridImages }: Props) {
  const [coverSide, setCoverSide] = useState(START_SIDE)
  const [cellSide, setCellSide] = useState(START_SIDE)
  // Five pictures give 3 in a row and 2 rows, the second with 2 pictures. An empty list gives 0 /
  // 0 = NaN, which `Array.from` takes as a length of 0, so there are no rows.
  const inRow = Math.ceil(Math.sqrt(gridImages.length))
  const rows = Array.from({ length: Math.ceil(gridImages.length / inRow) }, (_, row) =>
    gridImages.slice(row * inRow, (row + 1) * inRow),
  )
  // The aspect ratio makes the rows fill the square even if the last is shorter. For five
  // pictures, cells in the first row get 2 / 3 and in the second 2 / 2, so both rows are about
  // half the square high.
  return (
    <View style={styles.halves}>
      <View onLayout={measure(setCoverSide)} style={styles.cover}>
        <CloudinaryImage
          imageId={coverImage}
          width={coverSide}
          height={coverSide}
          styles={styles.picture}
        />
      </View>
      <View style={styles.grid}>
        {rows.map((row, index) => (
          <View key={index} style={styles.row}>
            {row.map((picture) => (
              <View
                key={picture}
                onLayout={measure(setCellSide)}
                style={[styles.cell, { aspectRatio: rows.length / row.length }]}
              >
                <CloudinaryImage
                  imageId={picture}
                  width={cellSide}
                  height={cellSide}
                  styles={styles.picture}
                />
              </View>
            ))}
          </View>
        ))}
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  halves: {
    flexDirection: 'row',
    gap: 2,
    borderRadius: radiusTokens.rounded4,
    overflow: 'hidden',
  },
  cover: { flex: 1, aspectRatio: 1, overflow: 'hidden' },
  grid: { flex: 1, gap: 2 },
  row: { flexDirection: 'row', gap: 2 },
  cell: { flex: 1, overflow: 'hidden' },
  picture: { width: '100%', height: '100%', borderRadius: 0 },
})
