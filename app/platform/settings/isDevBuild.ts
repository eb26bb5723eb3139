import { DEV_ENVIRONMENT } from 'app/basics/constants'
import { settings } from './settings'

/** Only there are outside services played where they are missing; the bundler leaves them out of others. */
export const isDevBuild = () => settings.ENVIRONMENT === DEV_ENVIRONMENT
