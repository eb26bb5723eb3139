import { isDevBuild } from 'app/platform/settings/isDevBuild'
import { chooseAccount } from './mockAccounts'
import type { AppleAccount } from './providerAccounts'

export const hasApple = () => isDevBuild()

export async function signInWithApple(): Promise<AppleAccount | undefined> {
  const account = await chooseAccount('Apple')
  return account && { ...account, idToken: account.token }
}
