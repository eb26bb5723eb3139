import { createSubject } from 'app/services/state/createSubject'

type Values = Record<string, unknown>

/**
 * What gates, experiments, configurations and remote flags hold in a browser. Tests set them
 * directly; a page's address sets them with `?gate_show_total_price=1`, `?flag_minimumAppVersion=2.0.0`,
 * `?experiment_search-deboost.search variant=true` and `?config_app_maintenance.isMaintenance=true`.
 */
export const localValues = {
  gates: {} as Record<string, boolean>,
  experiments: {} as Record<string, Values>,
  configs: {} as Record<string, Values>,
  flags: {} as Values,
}

const changes = createSubject<void>()

/** Changes the values and lets what is drawn follow. */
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

/** Reads the values that a page's address names. */
export function readLocalValues(search: string) {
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
