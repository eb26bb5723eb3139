/*
 * Draws one bar per price bin and leaves the arithmetic for bins, heights and colours to
 * histogramBins. The bars are placed by their own x offset, so the width given here has to be the
 * one the slider below uses, or the bars and thumbs drift apart. While loading, the bars are gray
 * whatever the range.
 */
import { StyleSheet, View } from 'react-native'
import { colorTokens } from 'app/theme/colorTokens'
import { AnimatedBar } from './AnimatedBar'
import {
  getBarHeight,
  getBarWidth,
  getEmptyStateLoadingBins,
  getFillColorForPositionInRange,
  getHistogramBins,
  HISTOGRAM_GAP_WIDTH,
  HISTOGRAM_HEIGHT,
} from './histogramBins'

type Props = {
  /** The prices to count. */
  data: number[]
  containerWidth: number
  priceMin: number
  priceMax: number
  isLoading: boolean
  /** There are no prices yet: the bars are placeholders. */
  isDefaultData?: boolean
}

export function Histogram({
  data,
  containerWidth,
  priceMin,
  priceMax,
  isLoading,
  isDefaultData = false,
}: Props) {
  // Without a price above 0 getHistogramBins returns an empty list, so the view keeps its height
  // but has no bars.
  const bins = isDefaultData ? getEmptyStateLoadingBins() : getHistogramBins(data)
  const width = getBarWidth(containerWidth)
  return (
    <View aria-hidden style={[styles.histogram, { width: containerWidth }]}>
      {bins.map((bin, index) => (
        <AnimatedBar
          key={index}
          height={getBarHeight(bins, bin, isDefaultData)}
          width={width}
          fill={
            isLoading
              ? colorTokens.gray300
              : getFillColorForPositionInRange(bin, priceMin, priceMax)
          }
          x={index * (width + HISTOGRAM_GAP_WIDTH)}
          isLoading={isLoading}
        />
      ))}
    </View>
  )
}

const styles = StyleSheet.create({ histogram: { height: HISTOGRAM_HEIGHT } })
