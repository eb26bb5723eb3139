import { readSettings } from './readSettings'

const { protocol, hostname } = window.location

export const settings = readSettings(`${protocol}//${hostname}`, 'web')
