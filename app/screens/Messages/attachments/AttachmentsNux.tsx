/*
 * Announces attachments with a short text below a round window, through which a row of icons
 * slides one at a time. The movement comes from one shared value that is animated in an endless
 * loop and read by the style of the row.
 */
import { useEffect } from 'react'
import { StyleSheet, Text, View } from 'react-native'
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withRepeat,
  withSequence,
  withTiming,
} from 'react-native-reanimated'
import { textsUnder } from 'app/i18n/localized'
import { CameraIcon, FileIcon, PhotoIcon, VideoIcon } from 'app/icons/namedIcons'
import { colorTokens } from 'app/theme/colorTokens'
import { legacyTheme } from 'app/theme/legacyTheme'

/**
 * The width of the window, of each icon and of one slide. They must be equal, or the row would
 * stop between two icons.
 */
const SIDE = 48
/**
 * The animation has one slide for each icon after the first, so a fifth icon would also need a
 * next(4).
 */
const icons = [PhotoIcon, VideoIcon, FileIcon, CameraIcon]
/** Each slide overshoots a little before it settles. */
const slide = { duration: 700, easing: Easing.out(Easing.back(1.7)) }

/** A carousel of icons for the kinds of attachments. */
function IconCarousel() {
  const offset = useSharedValue(0)
  useEffect(() => {
    // Waits 1.5 seconds, then slides to an icon: next(2) ends at -2 * 48 = -96, where the third
    // icon fills the window.
    const next = (index: number) => withDelay(1500, withTiming(-index * SIDE, slide))
    // The last icon stays for 9 seconds, then the row jumps back without a visible slide.
    const back = withDelay(9000, withTiming(0, { duration: 0 }))
    // -1 repeats without end. One round takes 3 * (1500 + 700) + 9000 = 15600 ms and ends at 0,
    // where the next one starts.
    offset.set(withRepeat(withSequence(next(1), next(2), next(3), back), -1))
  }, [offset])
  const strip = useAnimatedStyle(() => ({ transform: [{ translateX: offset.get() }] }))
  return (
    <View style={styles.circle} aria-hidden>
      <Animated.View style={[styles.strip, strip]}>
        {icons.map((Icon, index) => (
          <View key={index} style={styles.icon}>
            <Icon />
          </View>
        ))}
      </Animated.View>
    </View>
  )
}

const text = textsUnder('screens.message_chat.stream.attachments_nux')

/** Announces that messages can have attachments. */
export const AttachmentsNux = () => (
  <View>
    <IconCarousel />
    <Text style={styles.title}>{text('confetti')}</Text>
    <Text role="heading" aria-level={2} style={styles.title}>
      {text('title')}
    </Text>
    <Text style={styles.subtitle}>{text('subtitle')}</Text>
    <Text style={styles.date}>{text('availability_date')}</Text>
  </View>
)

const { corvantiaHeadlines, corvantiaTypography } = legacyTheme
/**
 * Without "as const" the alignment would be typed as a plain string, which a text style doesn't
 * accept.
 */
const centred = { ...corvantiaTypography.Regular, textAlign: 'center' } as const

const styles = StyleSheet.create({
  circle: {
    width: SIDE,
    height: SIDE,
    alignSelf: 'center',
    marginBottom: 20,
    borderRadius: SIDE / 2,
    overflow: 'hidden',
    backgroundColor: colorTokens.gray200,
  },
  strip: { flexDirection: 'row' },
  icon: { width: SIDE, height: SIDE, alignItems: 'center', justifyContent: 'center' },
  title: { ...corvantiaHeadlines.H4, textAlign: 'center' },
  subtitle: { ...centred, marginVertical: 24 },
  date: { ...centred, color: colorTokens.gray600 },
})
