import { DEV_ENVIRONMENT } from 'app/basics/constants'
import { createSubject } from 'app/basics/createSubject'
import { settings } from 'app/platform/settings/settings'

type Values = Record<string, unknown>

/**
 * What gates, experiments, configurations and remote flags hold in a browser. Tests set them
 * directly; in a development build a page's address sets them with `?gate_show_total_price=1`, `?flag_minimumAppVersion=2.0.0`,
 * `?experiment_search-deboost.search variant=true` and `?config_app_maintenance.isMaintenance=true`.
 */
export const localValues = {
  gates: {} as Record<string, boolean>,
  experiments: {} as Record<string, Values>,
  configs: {} as Record<string, Values>,
  flags: {} as Values,
}

const changes = createSubject<void>()

/** Changes the values and lets what is drawn follow. @internal */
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
 * Reads the values that a page's address names. The tab keeps them, since the address changes with
 * the screens. A build for users reads none: a link could put a stranger's text into it.
 */
export function readLocalValues(search = window.location.search) {
  if (settings.ENVIRONMENT !== DEV_ENVIRONMENT) return
  setValues(keepInTab(search))
}

function keepInTab(search: string) {
  const isNaming = /[?&](gate|flag|experiment|config)_/.test(search)
  try {
    if (isNaming) window.sessionStorage.setItem(storageKey, search)
    return window.sessionStorage.getItem(storageKey) ?? ''
  } catch {
    // The browser forbids storage; the values last until the next load.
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
