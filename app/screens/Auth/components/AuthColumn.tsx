import type { ReactNode } from 'react'
import { ScrollView } from 'react-native'
import { KeyboardAvoidingContainer } from 'app/components/layout/KeyboardAvoidingContainer'
import { ScreenLoader } from 'app/components/layout/ScreenLoader'
import { withDrag } from 'app/platform/views/keyboardDismissal'
import { accountStyles } from 'app/screens/Auth/confirmCommonStyles'

type Properties = {
  children: ReactNode
  /** An attempt is running. */
  isLoading: boolean
}

/** The scrolling column of the sign-in and sign-up screens. */
export const AuthColumn = ({ children, isLoading }: Properties) => (
  <KeyboardAvoidingContainer>
    <ScrollView
      showsVerticalScrollIndicator={false}
      keyboardDismissMode={withDrag}
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={accountStyles.column}
    >
      {children}
    </ScrollView>
    {isLoading && <ScreenLoader />}
  </KeyboardAvoidingContainer>
)
