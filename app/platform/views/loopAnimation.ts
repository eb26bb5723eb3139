import type { ViewProps, ViewStyle } from 'react-native'

/** An animation that repeats for ever. Define it outside of components. */
export type LoopAnimation = {
  /**
   * Styles by their time in the cycle: "from", "to" or a percentage. The transform is CSS text: react-native-web
   * drops a list of transforms from keyframes.
   */
  keyframes: Record<string, Pick<ViewStyle, 'backgroundColor' | 'opacity'> & { transform?: string }>
  /** Of one cycle, in milliseconds. */
  duration: number
  /** Where in its cycle the animation starts, in milliseconds. */
  from?: number
  timing?: 'linear' | 'ease-in-out'
  /** Every second cycle runs backwards. */
  alternates?: boolean
}

/** Without an animation the view stands still. */
export type LoopingViewProps = ViewProps & { animation: LoopAnimation | undefined }
