import axios from 'axios'

/** Phones send every request in the way that the library chooses. */
export const requestAdapter = axios.getAdapter(axios.defaults.adapter)
