/*
 * Lists a space's active add-ons and saves new or edited ones. Both writing routes go through
 * `save`, which finishes its checks before it replaces the listing's whole inventory in `state`.
 */
import { randomUUID } from 'node:crypto'
import { Hono, type Context } from 'hono'
import { boolean, array, required, string } from 'app/basics/schema'
import { owner } from '../guards'
import { inventoryOf } from '../inventory'
import { collectsSalesTax } from '../pricing'
import { readBody } from '../readBody'
import { between, count, strictArray, enumOf, strippedObject, optionalField } from '../schemas'
import { type AddOn, describeAddOn } from '../seed/addOns'
import type { Listing } from '../seed/listings'
import type { ServerState } from '../state'

const charge = strippedObject({
  charge_type: enumOf('tax', 'fee'),
  charge_unit: string(),
  label: string(),
  amount: required(between(0)),
})

/**
 * An add-on has to cost at least 0.01, whereas a charge on top of it may be 0.
 */
const addOn = strippedObject({
  label: required(string()),
  category: required(string()),
  subcategory: string(),
  description: string(''),
  unit_cost: required(between(0.01)),
  unit_cost_basis: required(string()),
  count: optionalField(count(1)),
  additional_charges: required(strictArray(charge)),
  visible_on_listing: boolean(false),
  image_ids: array(string(), []),
})

/** The add-ons that hosts offer with their spaces. */
export function inventoryRoutes(state: ServerState) {
  const app = new Hono()

  app.get('/v1/inventory/space/:space/items/active', owner('space'), (c) =>
    c.json({ inventory: inventoryOf(state, c.var.listing).filter(({ active }) => active) }),
  )

  // Creates an add-on, or edits the one with `itemId`. An id that isn't in this listing's
  // inventory ends in a 404 before the body is read.
  async function save(c: Context, listing: Listing, itemId?: string) {
    const inventory = inventoryOf(state, listing)
    const previous = inventory.find(({ _id }) => _id === itemId)
    if (itemId && !previous) return c.json({ error: 'no_such_item' }, 404)
    const written = await readBody(c, addOn)
    const hasTax = written.additional_charges.some(({ charge_type }) => charge_type === 'tax')
    if (hasTax && collectsSalesTax(listing)) return c.json({ error: 'tax_not_configurable' }, 400)

    // Spread last below, so the body can't set the id or type. An edit keeps the earlier type.
    const own = { _id: itemId ?? randomUUID(), type: previous?.type ?? 'optional' }
    const item = describeAddOn({ ...written, ...own }, listing)
    const items = previous
      ? inventory.map((other) => (other === previous ? item : other))
      : [...inventory, item]
    // Keeps the add-ons of a category together.
    const categories = items.map(({ category }) => category)
    // A category's first item decides its place. Food, Gear, Food gives 0, 1, 0, and as the sort
    // is stable, the result is Food, Food, Gear with both Food items in their earlier order.
    const placeOf = ({ category }: AddOn) => categories.indexOf(category)
    state.inventories.set(
      listing.id,
      items.toSorted((one, other) => placeOf(one) - placeOf(other)),
    )
    return c.json(item)
  }
  app.post('/v1/inventory/item', owner('space_id'), (c) => save(c, c.var.listing))
  app.post('/v1/inventory/item/:id', owner('space_id'), (c) =>
    save(c, c.var.listing, c.req.param('id')),
  )

  return app
}
