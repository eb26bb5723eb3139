import { dictionary, list, record, text, type Schema } from 'app/basics/schema'
import { Locales } from 'app/i18n/locale'
import { apiClients } from 'app/services/server/apiClients'
import { Endpoints } from 'app/services/server/endpoints'
import { parseResponse } from 'app/services/server/parseResponse'
import { namedCategory, cancellationPolicy, environment, searchKeyword } from './envConfig'

const get = <T>(schema: Schema<T>, path: string) =>
  parseResponse(schema, apiClients.corvantiaBakedApi.get(path))

/** The server knows one environment for all platforms. */
export const updateEnvironment = () => get(environment, Endpoints.Environment)

export const getKeywords = (locale: string = Locales['en-US']) =>
  get(record({ response: list(searchKeyword, []) }), `/v1/env/keywords/${locale}`)

export const getActivities = (locale: string = Locales['en-US']) =>
  get(list(text()), `/v1/env/activities/${locale}`)

export const getCancellationPolicies = (locale: string = Locales['en-US']) =>
  get(record({ cancellation_policies: list(cancellationPolicy, []) }), `/v1/env/spaces/${locale}`)

export const getAddonsCategories = (locale: string = Locales['en-US']) =>
  get(
    record({
      categories: list(namedCategory, []),
      subcategories: dictionary(list(namedCategory, []), {}),
    }),
    `/v1/env/addons/${locale}`,
  )
