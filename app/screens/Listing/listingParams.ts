import type { PriceParams } from './priceLineItems'

export type ListingParams = { PriceModal: PriceParams }
