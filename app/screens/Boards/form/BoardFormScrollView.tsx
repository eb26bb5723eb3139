import type { ReactNode } from 'react'
import { ScrollView, StyleSheet, Text } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { legacyTheme } from 'app/theme/legacyTheme'

/** The body of the board forms. */
export function BoardFormScrollView({ title, children }: { title: string; children: ReactNode }) {
  const { bottom } = useSafeAreaInsets()
  return (
    <ScrollView
      bounces={false}
      showsVerticalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      style={styles.screen}
      contentContainerStyle={[styles.content, { paddingBottom: bottom + 24 }]}
    >
      <Text role="heading" aria-level={1} style={styles.title}>
        {title}
      </Text>
      {children}
    </ScrollView>
  )
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: legacyTheme.colors.white },
  content: { paddingHorizontal: 16, paddingTop: 8 },
  title: { ...legacyTheme.corvantiaHeadlines.H4, marginBottom: 24 },
})
