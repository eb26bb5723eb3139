import { useState, type ReactNode } from 'react'
import { Pressable, StyleSheet, Text, View } from 'react-native'
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated'
import { scheduleOnRN } from 'react-native-worklets'
import { LinkedText, type SentencePart } from 'app/components/text/LinkedText'
import { Icon } from 'app/icons/Icon'
import { TouchableOpacity } from 'app/platform/views/touchable'
import { colorTokens } from 'app/theme/colorTokens'
import { typography } from 'app/theme/typography'

const MARGIN_FROM_HEADER = 8
const DURATION_MS = 300

type Props = {
  title: string
  /** Replaces the title while the accordion is open. */
  openTitle?: (string | SentencePart)[]
  priceLabel: string
  children: ReactNode
}

/** A total that expands to show its lines. */
export function PriceAccordion({ title, openTitle = [title], priceLabel, children }: Props) {
  const [isOpen, setIsOpen] = useState(false)
  // The lines stay mounted until the closing animation ends.
  const [isRendered, setIsRendered] = useState(false)
  const open = useSharedValue(0)
  const height = useSharedValue(0)
  const contentStyle = useAnimatedStyle(() => ({ height: open.get() * height.get() }))
  const arrowStyle = useAnimatedStyle(() => ({ transform: [{ rotate: `${180 * open.get()}deg` }] }))

  function toggle() {
    const next = !isOpen
    const timing = { duration: DURATION_MS, easing: Easing.out(Easing.cubic) }
    setIsOpen(next)
    if (next) setIsRendered(true)
    open.set(
      withTiming(next ? 1 : 0, timing, (isFinished) => {
        if (isFinished && !next) scheduleOnRN(setIsRendered, false)
      }),
    )
  }

  return (
    <View>
      {/* The title may contain a link, which can't be inside a button. */}
      <Pressable accessible={false} tabIndex={-1} onPress={toggle} style={styles.header}>
        <LinkedText parts={isOpen ? openTitle : [title]} style={styles.title} />
        <TouchableOpacity
          role="button"
          aria-label={`${title} ${priceLabel}`}
          aria-expanded={isOpen}
          activeOpacity={1}
          hitSlop={12}
          onPress={toggle}
          style={styles.price}
        >
          <Text style={typography.body2M}>{priceLabel}</Text>
          <Animated.View style={arrowStyle}>
            <Icon name="ChevronDown20" color={colorTokens.gray900} />
          </Animated.View>
        </TouchableOpacity>
      </Pressable>
      {isRendered && (
        <Animated.View style={[styles.clip, contentStyle]}>
          <View
            onLayout={({ nativeEvent }) => height.set(nativeEvent.layout.height)}
            style={styles.content}
          >
            {children}
          </View>
        </Animated.View>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 16 },
  title: { ...typography.body2M, flexShrink: 1, maxWidth: '60%' },
  price: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  clip: { overflow: 'hidden' },
  content: { position: 'absolute', top: 0, right: 0, left: 0, paddingTop: MARGIN_FROM_HEADER },
})
