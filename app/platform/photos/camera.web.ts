export type CameraPermission = 'unavailable' | 'denied' | 'granted' | 'blocked' | 'limited'

/** A page is handed the pictures that the user takes, and never the camera itself. */
export const checkCamera = async (): Promise<CameraPermission> => 'granted'

export const askForCamera = async () => true
