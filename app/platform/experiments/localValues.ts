import { DEV_ENVIRONMENT } from 'app/basics/constants'
import { createSubject } from 'app/basics/createSubject'
import { settings } from 'app/platform/settings/settings'

type Values = Record<string, unknown>

/**
 * The values of gates, experiments, configurations and remote flags in a browser. Tests set them directly; in
 * a development build the page's URL sets them with `?gate_show_total_price=1`,
 * `?flag_minimumAppVersion=2.0.0`, `?experiment_search-deboost.search variant=true` and
 * `?config_app_maintenance.isMaintenance=true`.
 */
export const localValues = {
  gates: {} as Record<string, boolean>,
  experiments: {} as Record<string, Values>,
  configs: {} as Record<string, Values>,
  flags: {} as Values,
}

const changes = createSubject<void>()

/** Changes the values and re-renders what reads them. @internal */
export function setLocalValues(values: Partial<typeof localValues>) {
  Object.assign(localValues, values)
  changes.next()
}

export const onLocalValues = changes.subscribe

const parse = (text: string): unknown => {
  try {
    return JSON.parse(text)
  } catch {
    return text
  }
}

const storageKey = 'corvantiaLocalValues'

/**
 * Reads the values from the page's URL. `sessionStorage` keeps them, since the URL changes with the screens.
 * Only development builds do this: otherwise a link could put a stranger's text into the app.
 */
export function readLocalValues(search = window.location.search) {
  if (settings.ENVIRONMENT !== DEV_ENVIRONMENT) return
  setValues(keepInTab(search))
}

function keepInTab(search: string) {
  const hasValues = /[?&](gate|flag|experiment|config)_/.test(search)
  try {
    if (hasValues) window.sessionStorage.setItem(storageKey, search)
    return window.sessionStorage.getItem(storageKey) ?? ''
  } catch {
    // Storage is blocked: the values last until the next load.
    return search
  }
}

function setValues(search: string) {
  for (const [key, text] of new URLSearchParams(search)) {
    const [, kind, name] = key.match(/^(gate|flag|experiment|config)_(.+)$/) ?? []
    const value = parse(text)
    if (kind === 'gate') localValues.gates[name] = value === 1 || value === true
    if (kind === 'flag') localValues.flags[name] = value
    if (kind === 'experiment' || kind === 'config') {
      const [id, parameter] = name.split('.')
      const values = kind === 'config' ? localValues.configs : localValues.experiments
      values[id] = { ...values[id], [parameter]: value }
    }
  }
}
