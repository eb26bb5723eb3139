import { Hono, type Context } from 'hono'
import { randomUUID } from 'node:crypto'
import type { CreateAddonPayload } from 'app/screens/CustomOffer/createAddonPayload'
import { inventoryOf } from '../inventory'
import { isAmount } from '../possibleNumbers'
import { collectsSalesTax } from '../pricing'
import { describeAddOn } from '../seed/addOns'
import { listingOfSpace } from '../seed/listings'
import { noSession, signedInId } from '../session'
import type { ServerState } from '../state'

/** The add-ons that hosts offer with their spaces. */
export function inventoryRoutes(state: ServerState) {
  const app = new Hono()

  app.get('/v1/inventory/space/:space/items/active', (c) => {
    const listing = listingOfSpace(c.req.param('space'))
    if (!signedInId(c, state) || !listing) return noSession(c)
    return c.json({ inventory: inventoryOf(state, listing).filter(({ active }) => active) })
  })

  async function save(c: Context, itemId?: string) {
    const body = await c.req.json<CreateAddonPayload>()
    const listing = listingOfSpace(body.space_id)
    const userId = signedInId(c, state)
    if (!userId || !listing || listing.ownerId !== userId) return noSession(c)
    const inventory = inventoryOf(state, listing)
    const former = inventory.find(({ _id }) => _id === itemId)
    if (itemId && !former) return c.json({ error: 'no_such_item' }, 404)
    const { label, category, unit_cost, unit_cost_basis, additional_charges } = body
    const amounts = [unit_cost, ...additional_charges.map(({ amount }) => amount)]
    const isPossible = unit_cost > 0 && amounts.every(isAmount) && (body.count ?? 1) >= 1
    if (!label || !category || !unit_cost_basis || !isPossible) {
      return c.json({ error: 'invalid_item' }, 400)
    }
    const hasTax = additional_charges.some(({ charge_type }) => charge_type === 'tax')
    if (hasTax && collectsSalesTax(listing)) return c.json({ error: 'tax_not_configurable' }, 400)

    const { space_id: _space, sso_id: _user, ...written } = body
    const item = describeAddOn(
      {
        ...written,
        _id: itemId ?? randomUUID(),
        type: former?.type ?? 'optional',
        label,
        category,
        unit_cost_basis,
      },
      listing,
    )
    state.inventories.set(
      listing.id,
      former ? inventory.map((other) => (other === former ? item : other)) : [...inventory, item],
    )
    return c.json(item)
  }
  app.post('/v1/inventory/item', (c) => save(c))
  app.post('/v1/inventory/item/:id', (c) => save(c, c.req.param('id')))

  return app
}
