import { apiClients } from 'app/services/server/apiClients'
import { Locales } from 'app/i18n/locale'
import type {
  AddonCategory,
  CancellationPolicy,
  EnvConfig,
  ProductSettings,
  SearchKeyword,
} from './envConfig'

const get = <Answer>(path: string) => apiClients.corvantiaBakedApi.get<Answer | undefined>(path)

/** The server knows one environment for all platforms. */
export const updateEnvironment = () =>
  get<EnvConfig & { corvantia?: ProductSettings }>('/v1/env/ios')

export const getKeywords = (locale: string = Locales['en-US']) =>
  get<{ response?: SearchKeyword[] }>(`/v1/env/keywords/${locale}`)

export const getActivities = (locale: string = Locales['en-US']) =>
  get<string[]>(`/v1/env/activities/${locale}`)

export const getCancellationPolicies = (locale: string = Locales['en-US']) =>
  get<{ cancellation_policies?: CancellationPolicy[] }>(`/v1/env/spaces/${locale}`)

export const getAddonsCategories = (locale: string = Locales['en-US']) =>
  get<{ categories?: AddonCategory[]; subcategories?: Record<string, AddonCategory[]> }>(
    `/v1/env/addons/${locale}`,
  )
