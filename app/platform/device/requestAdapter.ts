import axios from 'axios'

/** Phones use axios's default adapter. */
export const requestAdapter = axios.getAdapter(axios.defaults.adapter)
