import { v7 } from 'uuid'
import { device } from 'app/platform/device/device'

/** One for each start of the app; the server's logs tell its requests by it. @internal */
export const logKeyUUID = v7()

export const identityHeaders = () => ({
  'X-Client-Version': `${device.version} (${device.buildNumber})`,
  'log-key': logKeyUUID,
  'x-cv-caller': device.osName,
})
