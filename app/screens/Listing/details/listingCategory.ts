import type { ComponentType } from 'react'

/** One subject of a listing's details, with its entries in order. */
export type ListingCategoryRecord = {
  Icon: ComponentType<{ color?: string }>
  title: string
  content: { subtitle: string; data?: (string | undefined)[] }[]
}
