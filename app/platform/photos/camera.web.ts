export type CameraPermission = 'unavailable' | 'denied' | 'granted' | 'blocked' | 'limited'

/** Pages take their pictures from files. */
export const checkCamera = async (): Promise<CameraPermission> => 'unavailable'

export const askForCamera = async () => false
