export type CameraPermission = 'unavailable' | 'denied' | 'granted' | 'blocked' | 'limited'

/** No permission needed: a page only gets the pictures that the user takes, and never the camera itself. */
export const checkCamera = async (): Promise<CameraPermission> => 'granted'

export const askForCamera = async () => true
