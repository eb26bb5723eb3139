/*
 * Picks the icon that stands in for an add-on's photo by looking up the add-on's category in a
 * fixed map.
 */
import type { ComponentType } from 'react'
import { AddOnCategory } from 'app/basics/enumerations'
import * as icons from 'app/icons/namedIcons'

type CategoryIcon = ComponentType<{ width?: number; height?: number; color?: string }>

/**
 * The value type includes undefined because any string may be looked up. An id without an entry
 * falls back to `ExperiencesIcon`, which is not the icon of the `EXPERIENCES` category: that one
 * has `CompanyPartyIcon`.
 */
const categoryIcons: Record<string, CategoryIcon | undefined> = {
  [AddOnCategory.PARKING]: icons.ParkingIcon,
  [AddOnCategory.PARTY_ADDONS]: icons.PartyIcon,
  [AddOnCategory.STAFFING]: icons.ServingTrayIcon,
  [AddOnCategory.FURNITURE]: icons.ChairIcon,
  [AddOnCategory.TABLE_SETTINGS]: icons.TableIcon,
  [AddOnCategory.DROP_OFFS_DELIVERIES]: icons.AccessIcon,
  [AddOnCategory.FOOD_DRINKS]: icons.BarFoodIcon,
  [AddOnCategory.EXTRA_SPACE]: icons.ExtraSpaceIcon,
  [AddOnCategory.EXPERIENCES]: icons.CompanyPartyIcon,
  [AddOnCategory.OFFICE_SUPPLIES]: icons.OfficeSupplies,
  [AddOnCategory.AV_EQUIPMENT]: icons.SoundBarIcon,
  [AddOnCategory.PRODUCTION_EQUIPMENT]: icons.LightingProdIcon,
}

/** The placeholder for the photo of an add-on. */
export const getAddOnCategoryIcon = (categoryId?: string): CategoryIcon =>
  categoryIcons[categoryId ?? ''] ?? icons.ExperiencesIcon
