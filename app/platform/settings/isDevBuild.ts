import { DEV_ENVIRONMENT } from 'app/basics/constants'
import { settings } from './settings'

/** Only development builds mock missing outside services; the bundler leaves the mocks out of all others. */
export const isDevBuild = () => settings.ENVIRONMENT === DEV_ENVIRONMENT
