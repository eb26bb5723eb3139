/*
 * Fetches the environment and the lists that exist per language, each request pairing a path with
 * the schema through which its response is parsed. Nothing is stored, retried or caught here;
 * envWorkers does that.
 */
import { record, array, object, string, type Schema } from 'app/basics/schema'
import { Locales } from 'app/i18n/locale'
import { apiClients } from 'app/services/server/apiClients'
import { Endpoints } from 'app/services/server/endpoints'
import { parseResponse } from 'app/services/server/parseResponse'
import { namedCategory, cancellationPolicy, environment, searchKeyword } from './envConfig'

const get = <T>(schema: Schema<T>, path: string) =>
  parseResponse(schema, apiClients.corvantiaBakedApi.get(path))

/** The server knows one environment for all platforms. */
export const updateEnvironment = () => get(environment, Endpoints.Environment)

/**
 * The locale goes into the path unchanged, so it has to be normalised before the call, as
 * envWorkers does.
 */
export const getKeywords = (locale: string = Locales['en-US']) =>
  get(object({ response: array(searchKeyword, []) }), `/v1/env/keywords/${locale}`)

/**
 * The names come as a bare list without ids and without a default, so the caller handles a missing
 * list.
 */
export const getActivities = (locale: string = Locales['en-US']) =>
  get(array(string()), `/v1/env/activities/${locale}`)

export const getCancellationPolicies = (locale: string = Locales['en-US']) =>
  get(object({ cancellation_policies: array(cancellationPolicy, []) }), `/v1/env/spaces/${locale}`)

export const getAddonsCategories = (locale: string = Locales['en-US']) =>
  get(
    object({
      categories: array(namedCategory, []),
      subcategories: record(array(namedCategory, []), {}),
    }),
    `/v1/env/addons/${locale}`,
  )
