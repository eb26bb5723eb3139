/*
 * Draws a round button over the page's bottom right corner while launcherState says so. That state
 * lives outside of React and is changed by showHelpDeskLauncher; the subscription brings each
 * change to the component.
 */
import { useSyncExternalStore } from 'react'
import { Pressable, StyleSheet } from 'react-native'
import { localized } from 'app/i18n/localized'
import { MessageIcon } from 'app/icons/namedIcons'
import { colorTokens } from 'app/theme/colorTokens'
import { launcherState } from './launcherState'

/** Replaces the button of the messenger, whose SDK doesn't support browsers. */
export function HelpDeskLauncher({ onPress }: { onPress: () => void }) {
  // The snapshot is a boolean, so showing a button that is already shown re-renders nothing.
  const isShown = useSyncExternalStore(launcherState.subscribe, launcherState.isShown)
  if (!isShown) return null
  return (
    <Pressable
      role="link"
      aria-label={localized('account.help_page.corvantia_questions.other_ways.link')}
      onPress={onPress}
      style={({ pressed }) => [styles.button, pressed && styles.pressed]}
    >
      <MessageIcon width={24} height={24} color={colorTokens.baseWhite} />
    </Pressable>
  )
}

/**
 * Half of the side as the radius makes a circle: 56 / 2 = 28. The icon of 24 has (56 - 24) / 2 =
 * 16 around it.
 */
const SIDE = 56

const styles = StyleSheet.create({
  button: {
    position: 'absolute',
    right: 16,
    bottom: 16,
    width: SIDE,
    height: SIDE,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: SIDE / 2,
    backgroundColor: colorTokens.purple800,
    boxShadow: '0 2px 8px rgba(18,18,18,0.3)',
  },
  pressed: { backgroundColor: colorTokens.purple900 },
})
