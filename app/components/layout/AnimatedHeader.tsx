import { NavigationContext } from '@react-navigation/native'
import { useContext, type ComponentType, type ReactNode } from 'react'
import { StyleSheet, Text, View } from 'react-native'
import Animated from 'react-native-reanimated'
import { BackButton } from 'app/components/buttons/BackButton'
import { ChevronLeftIcon } from 'app/icons/namedIcons'
import { colorTokens } from 'app/theme/colorTokens'
import { legacyTheme } from 'app/theme/legacyTheme'
import { useFade } from './useFade'

type AnimatedHeaderProps = {
  title?: string
  headerRight?: ReactNode
  /** Whether the content is scrolled away from the top; see `useIsScrolled`. */
  isScrolled?: boolean
  /** By default the back button calls `goBack` of the navigator around the screen. */
  onGoBackPress?: () => void
  showBackButton?: boolean
  BackIcon?: ComponentType
  /** The title shows only while the content is scrolled. */
  animateHeaderTitle?: boolean
  /** The right part shows only while the content is scrolled. */
  animateHeaderRight?: boolean
}

const FADE = { showMs: 250, hideMs: 250 }

/** A screen's header, with a line below it once the content is scrolled. */
export function AnimatedHeader({
  title = '',
  headerRight,
  isScrolled = false,
  onGoBackPress,
  showBackButton = true,
  BackIcon = ChevronLeftIcon,
  animateHeaderTitle = false,
  animateHeaderRight = false,
}: AnimatedHeaderProps) {
  const navigation = useContext(NavigationContext)
  const fade = useFade(isScrolled, FADE)
  return (
    <View style={[styles.header, isScrolled && styles.scrolled]}>
      <View style={styles.left}>
        {showBackButton && (
          <BackButton Icon={BackIcon} onPress={onGoBackPress ?? (() => navigation?.goBack())} />
        )}
      </View>
      <Animated.View
        // On phones: a screen reader must not be moved to a title that can't be seen.
        accessibilityElementsHidden={animateHeaderTitle && !isScrolled}
        style={[styles.centre, animateHeaderTitle && fade]}
      >
        <Text role="heading" aria-level={1} numberOfLines={1} style={styles.title}>
          {title}
        </Text>
      </Animated.View>
      <Animated.View style={[styles.right, animateHeaderRight && fade]}>
        {headerRight}
      </Animated.View>
    </View>
  )
}

const { corvantiaTypography } = legacyTheme

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingVertical: 12,
    paddingHorizontal: 16,
    borderBottomWidth: 0,
    borderBottomColor: colorTokens.gray300,
    backgroundColor: colorTokens.baseWhite,
  },
  scrolled: { borderBottomWidth: 1 },
  left: { flex: 1, alignItems: 'flex-start' },
  centre: { flex: 2, alignItems: 'center' },
  right: { flex: 1, alignItems: 'flex-end' },
  title: { ...corvantiaTypography.Medium, lineHeight: undefined },
})
