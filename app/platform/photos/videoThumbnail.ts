import { getThumbnailAsync } from 'expo-video-thumbnails'

/** The URI of a frame from the start of a video. Rejects for files that aren't videos. */
export const makeVideoThumbnail = async (url: string): Promise<string> =>
  (await getThumbnailAsync(url)).uri
