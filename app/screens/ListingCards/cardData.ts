/*
 * Turns a listing model into what a card displays: price label, captions, photo URL and tag. A
 * booking total takes precedence over an hourly rate, and each label is built together with its
 * modal params, so that both describe the same price. The locale argument affects only the
 * amounts; the words come from the localization functions. Missing data gives an empty string,
 * list or object, which callers can test for.
 */
import { localizeHostResponsiveness } from 'app/i18n/listingLabels'
import { localized, localizedValue, localizedWithArgs } from 'app/i18n/localized'
import { defaultCloudinaryOptions, urlForID } from 'app/services/images/imageService'
import type {
  ListingCardModel,
  ListingImageModel,
} from 'app/services/listings/convertListingItemProps'
import { colorTokens } from 'app/theme/colorTokens'
import {
  formatAmount,
  formatRoundedUp,
  hourlyModalParams,
  totalModalParams,
  type Price,
  type PriceModalParams,
} from './cardPrice'
import { spaceTypeIconNames } from './spaceTypeIconNames'

type Locale = string | null | undefined

export type CardPriceLabel = {
  /** Empty when the card shows no price. */
  label: string
  sublabel?: string
  /**
   * Missing when there is no price, so there is no breakdown to open.
   */
  modalProps?: PriceModalParams
  /**
   * True exactly when the label is a total.
   */
  showQuestionIcon: boolean
}

export type CardCaption = { text: string; color?: string }

/** "Responds within 2 hours"; empty if the host's response time is unknown. */
export function responseTimeText(hostResponsiveness?: ListingCardModel['hostResponsiveness']) {
  const time = localizeHostResponsiveness(hostResponsiveness)
  return time ? `${localized('landing.list_item.responds')} ${time}` : ''
}

/**
 * Instant booking hides the response time. The result is empty if the listing has neither.
 */
export const getMetadata = (listing: ListingCardModel) =>
  listing.isInstantBookActive
    ? localized('components.list_item.label.instant_book')
    : responseTimeText(listing.hostResponsiveness)

function getHourlyPrice(price: Price, locale: Locale): Omit<CardPriceLabel, 'showQuestionIcon'> {
  // A rate of 0 counts as no price.
  if (!price?.hourly) return { label: '' }
  const hour = localized('landing.list_item.hour_abbreviation')
  // Not rounded, unlike a total: 149.5 becomes $149.50.
  const rate = formatAmount(price.hourly, price, locale)
  return {
    label: `${localized('landing.list_item.from')} ${rate}/${hour}`,
    modalProps: hourlyModalParams(price),
  }
}

/**
 * Only the label is rounded up. The modal params keep the exact total, such as 120.2 behind a
 * label of 121.
 */
const getTotalPrice = (price: Price, locale: Locale) => ({
  label: `${formatRoundedUp(price.total, price, locale)} ${localized('list_item.total.title')}`,
  sublabel: localized('list_item.total.before_taxes'),
  modalProps: totalModalParams(price),
})

/**
 * A total of 0 falls through to the hourly rate. The optional chaining here and in getHourlyPrice
 * lets a missing price end as an empty label.
 */
export const getPriceLabel = (price: Price, locale?: Locale): CardPriceLabel =>
  price?.total
    ? { ...getTotalPrice(price, locale), showQuestionIcon: true }
    : { ...getHourlyPrice(price, locale), showQuestionIcon: false }

/** What the price includes, and whether the listing is sponsored. */
export function getPriceSublabel({ price, isPaidBoost }: ListingCardModel, locale?: Locale) {
  const captions: CardCaption[] = []
  // Needs both the hours and the amount. If either is 0 or missing, the next branch can still show
  // the hours of the total.
  if (price.isFlatRate && price.flatRateNumberHours && price.flatRateFAndBAmount) {
    const foodAndDrink = formatRoundedUp(price.flatRateFAndBAmount, price, locale)
    const key = 'list_item.flat_rate.total.details'
    // The arguments fill the text by position: hours first, then the amount.
    captions.push({ text: localizedWithArgs(key, price.flatRateNumberHours, foodAndDrink) })
  } else if (price.total && price.totalHours) {
    captions.push({ text: localizedWithArgs('list_item.total.details', price.totalHours) })
  }
  // Stands outside the price branches, so a sponsored listing without a total gets its caption
  // too, after any price details.
  if (isPaidBoost) {
    captions.push({ text: localized('list_item.sponsorship.title'), color: colorTokens.gray600 })
  }
  return captions
}

/** The image service resizes a photo to the width. A photo that it doesn't store has only its own URLs. */
export const getImageUrl = (image: ListingImageModel, width: number) =>
  width && image.externalId
    ? urlForID(image.externalId, defaultCloudinaryOptions, width)
    : image.urlSmall || image.url || image.urlLarge || ''

type HighTouch = Pick<ListingCardModel, 'isDravelHost' | 'isFullService' | 'spaceTypeTag'>

/** The tag over the picture: the type of a full-service venue, or the badge of a top host. */
export function getHighTouchProps({ isDravelHost, isFullService, spaceTypeTag }: HighTouch) {
  // An empty text skips the type below, so the tag never appears without words.
  const type = spaceTypeTag ? localizedValue('space_type_tag', spaceTypeTag) : ''
  if (isFullService && spaceTypeTag && type) {
    // The icon is undefined for a type that the table lacks, such as `music_studio`; the label is
    // still shown.
    return { label: type, iconName: spaceTypeIconNames[spaceTypeTag] }
  }
  // A full-service venue without a type to show can still get this badge.
  if (isDravelHost) return { label: localized('components.list_item.label.dravel_host') }
  return {}
}
