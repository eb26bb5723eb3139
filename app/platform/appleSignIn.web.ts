import { chooseAccount } from './playedAccounts'

export type AppleAccount = {
  email: string | null
  idToken: string | null
  firstName: string
  lastName: string
}

export async function signInWithApple(): Promise<AppleAccount | undefined> {
  const account = await chooseAccount('Apple')
  return account && { ...account, idToken: account.token }
}
