import { Platform, Share } from 'react-native'

export type Shared = { title: string; url: string }

/** `activityType` names the selected target, if the system returns it. */
export async function openShareSheet({
  title,
  url,
}: Shared): Promise<{ activityType?: string | null }> {
  // Android shares only the message.
  const content = Platform.OS === 'android' ? { title, url, message: url } : { title, url }
  const result = await Share.share(content)
  return 'activityType' in result ? { activityType: result.activityType } : {}
}
