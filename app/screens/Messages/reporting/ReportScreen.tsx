import type { ReactNode } from 'react'
import { ScrollView, StyleSheet, Text } from 'react-native'
import { PrimaryButton } from 'app/components/buttons/PrimaryButton'
import { KeyboardAvoidingContainer } from 'app/components/layout/KeyboardAvoidingContainer'
import { ScreenContainer } from 'app/components/layout/ScreenContainer'
import { ScreenFooter } from 'app/components/layout/ScreenFooter'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { localized } from 'app/i18n/localized'
import type { TextKey } from 'app/i18n/textKeys'
import { legacyTheme } from 'app/theme/legacyTheme'

type Props = {
  /** Keys of texts. */
  title: TextKey
  subtitle: TextKey
  children: ReactNode
  submit?: { onPress: () => unknown; disabled?: boolean; loading: boolean; testID: string }
}

/** A question about a message that is reported. */
export const ReportScreen = ({ title, subtitle, children, submit }: Props) => (
  <ScreenContainer edges={['bottom', 'left', 'right']}>
    <KeyboardAvoidingContainer>
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
        <Text role="heading" aria-level={1} style={styles.title}>
          {localized(title)}
        </Text>
        <Text style={corvantiaTypography.Large}>{localized(subtitle)}</Text>
        {children}
      </ScrollView>
      {submit && (
        <ScreenFooter style={styles.footer}>
          <PrimaryButton
            onPress={submit.onPress}
            disabled={submit.disabled}
            loading={submit.loading}
            testID={resolveTestID(submit.testID)}
          >
            {localized('common.submit')}
          </PrimaryButton>
        </ScreenFooter>
      )}
    </KeyboardAvoidingContainer>
  </ScreenContainer>
)

const { corvantiaHeadlines, corvantiaTypography } = legacyTheme

const styles = StyleSheet.create({
  content: { paddingHorizontal: 16, paddingVertical: 24 },
  title: { ...corvantiaHeadlines.H4, marginBottom: 8 },
  footer: { borderTopWidth: 0 },
})
