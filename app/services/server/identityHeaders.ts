import { v7 } from 'uuid'
import { device } from 'app/platform/device/device'

/** A correlation id for the logs of the server, new at each start of the app. @internal */
export const logKeyUUID = v7()

export const identityHeaders = () => ({
  'X-Client-Version': `${device.version} (${device.buildNumber})`,
  'log-key': logKeyUUID,
  'x-cv-caller': device.osName,
})
