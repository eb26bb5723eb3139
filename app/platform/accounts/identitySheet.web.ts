import type { ImageRequireSource } from 'react-native'
import { playIdentitySheet } from './playedIdentitySheet'

/** The service has no sheet for browsers. */
export const presentIdentitySheet = (
  _sessionId: string,
  _ephemeralKeySecret: string,
  _logo: ImageRequireSource,
) => playIdentitySheet()
