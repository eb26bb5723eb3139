/*
 * Shows a header row that toggles the content below it. The expanded state lives here: a press
 * schedules an animation, tells the caller and then flips the state. The content is mounted only
 * while expanded, so children lose their own state when it collapses. With `alwaysExpanded` the
 * row can't be pressed and isn't announced as a button.
 */
import { useState, type ComponentType, type ReactNode } from 'react'
import {
  LayoutAnimation,
  StyleSheet,
  Text,
  View,
  type StyleProp,
  type ViewStyle,
} from 'react-native'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { ArrowDownIcon, ArrowUpIcon } from 'app/icons/namedIcons'
import { TouchableOpacity } from 'app/platform/views/touchable'
import { colorTokens } from 'app/theme/colorTokens'
import { legacyTheme } from 'app/theme/legacyTheme'
import { opacityTokens } from 'app/theme/opacityTokens'

const { corvantiaHeadlines } = legacyTheme
const ids = testIDs.components.accordion

type AccordionProps = {
  title: string
  Icon?: ComponentType<{ color?: string }>
  iconColor?: string
  children: ReactNode
  containerStyle?: StyleProp<ViewStyle>
  /**
   * Applied last, so it can override the top padding and the inset that an icon causes.
   */
  contentContainerStyle?: StyleProp<ViewStyle>
  /** Always expanded, without an arrow. */
  alwaysExpanded?: boolean
  /** Called before each change, with the state before it. */
  onToggle?: (wasExpanded: boolean) => void
  /**
   * Marks the outer view. The button and the title have fixed ids from the shared list instead.
   */
  testID?: string
}

/** A title that expands and collapses its content. */
export function Accordion({
  title,
  Icon,
  iconColor = colorTokens.gray900,
  children,
  containerStyle,
  contentContainerStyle,
  alwaysExpanded = false,
  onToggle,
  testID,
}: AccordionProps) {
  // The prop sets only the initial state. Changing it later neither expands nor collapses the
  // content.
  const [isExpanded, setIsExpanded] = useState(alwaysExpanded)
  const Arrow = isExpanded ? ArrowUpIcon : ArrowDownIcon

  const toggle = () => {
    // Animates the next layout change, so it has to be called before the state update that causes
    // that change.
    LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut)
    onToggle?.(isExpanded)
    setIsExpanded(!isExpanded)
  }

  return (
    <View style={containerStyle} testID={testID}>
      <TouchableOpacity
        accessible={!alwaysExpanded}
        {...(!alwaysExpanded && { role: 'button', 'aria-expanded': isExpanded })}
        activeOpacity={opacityTokens.active}
        disabled={alwaysExpanded}
        hitSlop={{ top: 12, bottom: 12 }}
        onPress={toggle}
        style={styles.header}
        testID={resolveTestID(ids.button)}
      >
        {!!Icon && (
          <View style={styles.icon}>
            <Icon color={iconColor} />
          </View>
        )}
        <Text style={styles.title} testID={resolveTestID(ids.title)}>
          {title}
        </Text>
        {!alwaysExpanded && <Arrow color={colorTokens.gray900} />}
      </TouchableOpacity>
      {isExpanded && (
        <View style={[styles.content, !!Icon && styles.belowTitle, contentContainerStyle]}>
          {children}
        </View>
      )}
    </View>
  )
}

/**
 * Shared by the icon's width and the content's inset, so that content below a title with an icon
 * starts where the title does, 40 from the left. The same inset applies on the right.
 */
const ICON_COLUMN = 40

const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center' },
  icon: { width: ICON_COLUMN, alignItems: 'flex-start' },
  title: { ...corvantiaHeadlines.H6, flex: 1, marginRight: 16 },
  content: { paddingTop: 16 },
  belowTitle: { paddingHorizontal: ICON_COLUMN },
})
