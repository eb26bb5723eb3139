/*
 * Gives an editor a padded column that scrolls and makes room for the keyboard. Taps that a
 * control handles work while the keyboard is open, without closing it first.
 */
import type { PropsWithChildren } from 'react'
import { StyleSheet } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { KeyboardAvoidingScrollView } from 'app/components/layout/KeyboardAvoidingScrollView'
import { colorTokens } from 'app/theme/colorTokens'

/** The scrolling body of an editor. */
export function ScreenContentWrapper({ children }: PropsWithChildren) {
  // Added to a fixed 15: an inset of 34 gives a bottom padding of 49.
  const { bottom } = useSafeAreaInsets()
  return (
    <KeyboardAvoidingScrollView
      containerProps={{ style: styles.container }}
      contentContainerStyle={[styles.content, { paddingBottom: bottom + 15 }]}
      keyboardShouldPersistTaps="handled"
      showsVerticalScrollIndicator={false}
    >
      {children}
    </KeyboardAvoidingScrollView>
  )
}

const styles = StyleSheet.create({
  container: { flex: 1, paddingHorizontal: 16, backgroundColor: colorTokens.baseWhite },
  content: { paddingTop: 24 },
})
