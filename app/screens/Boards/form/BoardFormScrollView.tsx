/*
 * Lays out a title and the form's fields in a scroll view that makes room for the keyboard. Taps
 * on buttons and rows are handled while the keyboard is open, instead of the first tap only
 * closing it.
 */
import type { ReactNode } from 'react'
import { StyleSheet, Text } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { KeyboardAvoidingScrollView } from 'app/components/layout/KeyboardAvoidingScrollView'
import { legacyTheme } from 'app/theme/legacyTheme'

/** The body of the board forms. */
export function BoardFormScrollView({ title, children }: { title: string; children: ReactNode }) {
  // Added to the bottom padding, so the last field can scroll clear of the system's area: an inset
  // of 34 gives 58.
  const { bottom } = useSafeAreaInsets()
  return (
    <KeyboardAvoidingScrollView
      showsVerticalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={[styles.content, { paddingBottom: bottom + 24 }]}
    >
      <Text role="heading" aria-level={1} style={styles.title}>
        {title}
      </Text>
      {children}
    </KeyboardAvoidingScrollView>
  )
}

const styles = StyleSheet.create({
  content: { paddingHorizontal: 16, paddingTop: 8 },
  title: { ...legacyTheme.corvantiaHeadlines.H4, marginBottom: 24 },
})
