/*
 * Sends the analytics events of the add-on form, for viewing it and for submitting it, each in one
 * version for a new add-on and one for an edited one. Both submit events pass the saved record
 * through `toEventProperties` and differ in `is_edit_item`.
 */
import { send } from 'app/analytics/send'
import type { AddOnModel, AddOnRecord } from 'app/services/listings/addOnsConverter'
import { transformAnalyticsAddon } from './transformAnalyticsAddon'

const origin = 'Custom Offer'

export const TrackCreateAddonItemFormViewed = (spaceId: string | null) =>
  send('create item form viewed', { space_id: spaceId, origin })

type View = { spaceId: string | null; addOn: AddOnModel; ssoId?: string }

export const TrackEditAddonItemFormViewed = ({ spaceId, addOn, ssoId }: View) =>
  send('edit item form viewed', {
    origin,
    space_id: spaceId,
    sso_id: ssoId,
    cost_display_string: addOn.costDisplay ?? '',
    ...transformAnalyticsAddon(addOn),
  })

type SavedItem = AddOnRecord & { group_id?: unknown }

/**
 * Takes `group_id` and `modified` out by name just to leave them out of `item`, and flattens
 * `currency` into two properties, with `$` and `USD` if there is none. `origin` follows the
 * spread, so a field of that name in the record can't replace it.
 */
function toEventProperties({
  group_id: _group,
  currency,
  modified: _modified,
  ...item
}: SavedItem) {
  return {
    ...item,
    currency_symbol: currency?.symbol ?? '$',
    currency_type: currency?.code ?? 'USD',
    origin,
  }
}

export const TrackCreateAddonItemFormSubmitted = (item: SavedItem) =>
  send('create item form submitted', { ...toEventProperties(item), is_edit_item: false })

export const TrackEditAddonItemFormSubmitted = (item: SavedItem) =>
  send('edit item form submitted', {
    ...toEventProperties(item),
    is_edit_item: true,
    label: 'Custom addon',
  })
