/*
 * Lays out one step of a report: a heading, a subtitle and the caller's content in a scroll view
 * that makes room for the keyboard, with an optional submit button in the footer. It holds no
 * state, so input and progress come from the caller through `children` and `submit`.
 */
import type { ReactNode } from 'react'
import { StyleSheet, Text } from 'react-native'
import { PrimaryButton } from 'app/components/buttons/PrimaryButton'
import { KeyboardAvoidingScrollView } from 'app/components/layout/KeyboardAvoidingScrollView'
import { ScreenContainer } from 'app/components/layout/ScreenContainer'
import { ScreenFooter } from 'app/components/layout/ScreenFooter'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { localized } from 'app/i18n/localized'
import type { TextKey } from 'app/i18n/textKeys'
import { legacyTheme } from 'app/theme/legacyTheme'

type Props = {
  /** The keys of localized texts. */
  title: TextKey
  subtitle: TextKey
  children: ReactNode
  /**
   * Without it there is no footer, which suits questions that are answered by pressing something
   * in `children`.
   */
  submit?: { onPress: () => unknown; disabled?: boolean; loading: boolean; testID: string }
}

/** A question about a message that is reported. */
export const ReportScreen = ({ title, subtitle, children, submit }: Props) => (
  <ScreenContainer edges={['bottom', 'left', 'right']}>
    <KeyboardAvoidingScrollView
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={styles.content}
      renderFooter={() =>
        submit && (
          <ScreenFooter>
            <PrimaryButton
              onPress={submit.onPress}
              disabled={submit.disabled}
              loading={submit.loading}
              testID={resolveTestID(submit.testID)}
            >
              {localized('common.submit')}
            </PrimaryButton>
          </ScreenFooter>
        )
      }
    >
      <Text role="heading" aria-level={1} style={styles.title}>
        {localized(title)}
      </Text>
      <Text style={corvantiaTypography.Large}>{localized(subtitle)}</Text>
      {children}
    </KeyboardAvoidingScrollView>
  </ScreenContainer>
)

/**
 * The component above can use these constants because it reads them only when it renders, but
 * `styles` reads them while the module loads and must stay below.
 */
const { corvantiaHeadlines, corvantiaTypography } = legacyTheme

const styles = StyleSheet.create({
  content: { paddingHorizontal: 16, paddingVertical: 24 },
  title: { ...corvantiaHeadlines.H4, marginBottom: 8 },
})
