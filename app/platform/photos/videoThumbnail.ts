import { getThumbnailAsync } from 'expo-video-thumbnails'

/** The address of a picture from a video's beginning. It fails for what can't be read as a video. */
export const makeVideoThumbnail = async (address: string): Promise<string> =>
  (await getThumbnailAsync(address)).uri
