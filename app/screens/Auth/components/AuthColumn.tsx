import type { ReactNode } from 'react'
import { KeyboardAvoidingScrollView } from 'app/components/layout/KeyboardAvoidingScrollView'
import { ScreenLoader } from 'app/components/layout/ScreenLoader'
import { withDrag } from 'app/platform/views/keyboardDismissal'
import { accountStyles } from 'app/screens/Auth/confirmCommonStyles'

type Props = {
  children: ReactNode
  /** A sign-in or a sign-up is pending. */
  isLoading: boolean
}

/** The scrolling column of the sign-in and sign-up screens. */
export const AuthColumn = ({ children, isLoading }: Props) => (
  <KeyboardAvoidingScrollView
    showsVerticalScrollIndicator={false}
    keyboardDismissMode={withDrag}
    keyboardShouldPersistTaps="handled"
    contentContainerStyle={accountStyles.column}
    renderHeader={() => isLoading && <ScreenLoader />}
  >
    {children}
  </KeyboardAvoidingScrollView>
)
