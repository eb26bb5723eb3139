/*
 * Lays out a phone screen as a scrolling area that makes room for the keyboard, with the footer
 * handed over through `renderFooter`. A tap on a button in the form is handled even while the
 * keyboard is open, so the first press counts. Only the bottom safe-area inset is applied here;
 * the other edges are left to the surroundings.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { SafeAreaView } from 'react-native-safe-area-context'
import { KeyboardAvoidingScrollView } from 'app/components/layout/KeyboardAvoidingScrollView'
import { withDrag } from 'app/platform/views/keyboardDismissal'
import { colorTokens } from 'app/theme/colorTokens'

type Props = { children: ReactNode; footer: ReactNode }

/** The layout of the phone screens: a scrolling form, and a footer for the buttons. */
export const PhoneForm = ({ children, footer }: Props) => (
  <SafeAreaView edges={['bottom']} style={styles.screen}>
    <KeyboardAvoidingScrollView
      keyboardDismissMode={withDrag}
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={styles.content}
      renderFooter={() => <View style={styles.footer}>{footer}</View>}
    >
      {children}
    </KeyboardAvoidingScrollView>
  </SafeAreaView>
)

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colorTokens.baseWhite },
  content: { paddingHorizontal: 16, paddingVertical: 24 },
  footer: { paddingHorizontal: 16, paddingBottom: 24 },
})
