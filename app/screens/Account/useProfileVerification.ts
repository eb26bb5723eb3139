import { useState } from 'react'
import type { Profile } from 'app/services/profile/profile'

/** What the user has verified. Once true, it stays true while the screen is open. */
export function useProfileVerification(profile?: Profile | null) {
  const [isEmailVerified, setIsEmailVerified] = useState(false)
  const [isPhoneVerified, setIsPhoneVerified] = useState(false)
  if (profile?.email_verified && !isEmailVerified) setIsEmailVerified(true)
  if (profile?.phone_verified && !isPhoneVerified) setIsPhoneVerified(true)
  return { isEmailVerified, isPhoneVerified }
}
