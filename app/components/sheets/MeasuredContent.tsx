import { useEffect, useRef } from 'react'
import { View, type ViewProps } from 'react-native'

/** From its layout on, the sheet takes some frames to learn of the content's height. */
const SETTLING_MS = 50

type Props = Omit<ViewProps, 'onLayout'> & { onMeasured: () => void }

/**
 * What a sheet is filled with in the moment in which it opens. Raised before `onMeasured`, the sheet could
 * stop at the height of what was in it before, with buttons below the edge.
 */
export function MeasuredContent({ onMeasured, ...view }: Props) {
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined)
  useEffect(() => () => clearTimeout(timer.current), [])
  return (
    <View
      {...view}
      onLayout={() => {
        timer.current ??= setTimeout(onMeasured, SETTLING_MS)
      }}
    />
  )
}
