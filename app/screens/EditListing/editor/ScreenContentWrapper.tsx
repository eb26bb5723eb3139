import type { PropsWithChildren } from 'react'
import { StyleSheet } from 'react-native'
import { KeyboardAvoidingScrollView } from 'app/components/layout/KeyboardAvoidingScrollView'
import { legacyTheme } from 'app/theme/legacyTheme'

/** The scrolling body of an editor. */
export const ScreenContentWrapper = ({ children }: PropsWithChildren) => (
  <KeyboardAvoidingScrollView
    containerProps={{ style: styles.container }}
    contentContainerStyle={styles.content}
    keyboardShouldPersistTaps="handled"
    showsVerticalScrollIndicator={false}
  >
    {children}
  </KeyboardAvoidingScrollView>
)

const styles = StyleSheet.create({
  container: { flex: 1, paddingHorizontal: 16, backgroundColor: legacyTheme.colors.white },
  content: { paddingTop: 24, paddingBottom: 15 },
})
