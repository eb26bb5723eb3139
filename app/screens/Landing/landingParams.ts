/**
 * Declares the landing screen's route, which takes no navigation parameters.
 */
export type LandingParams = { LandingScreen: undefined }
