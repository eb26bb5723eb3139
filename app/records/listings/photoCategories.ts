/*
 * A fixed list of photo categories with lookups that chain from a listing's use type to an id,
 * from the id to the English title, and from the title to its translation. Ids are also part of
 * the translation keys, so renaming one means renaming its key.
 */
import { localized } from 'app/i18n/localized'
import { UseType } from './useTypes'

/** The categories of guest photos, with the ids of a cover and four further pictures. */
export const UGC_CATEGORIES = [
  {
    title: 'Photo and video shoot',
    categoryId: 'ugcPhotoAndVideoShoot',
    coverImage: 'qk3v8m1x0c7bz5n2t9wd',
    gridImages: [
      'h7d2f9s4k1l6m3p8r5ta',
      'w5y1u8e3r6t9o2i4p7sb',
      'z9x4c7v2b5n8m1a3s6dc',
      'g6h3j8k1l4q7w2e5r9td',
    ],
  },
  {
    title: 'Party and event',
    categoryId: 'ugcPartyAndEvent',
    coverImage: 'p2o5i8u1y4t7r3e6w9qe',
    gridImages: [
      'm4n7b1v5c8x2z6l9k3jf',
      '7c1e5f0a-2b4d-4e6f-8a9c-3d5e7f1b2c4a',
      't8r2e5w9q3a6s1d4f7gg',
      'y1u4i7o2p5l8k3j6h9gh',
    ],
  },
  {
    title: 'Performance and art',
    categoryId: 'ugcPerformanceAndArt',
    coverImage: 'c3v6b9n2m5k8j1h4g7fi',
    gridImages: [
      'd5f8g2h6j9k3l7z1x4cj',
      'e9r3t6y1u5i8o2p4a7sk',
      'b2n5m8q1w4e7r3t6y9ul',
      'x7z1l4k8j2h5g9f3d6sm',
    ],
  },
  {
    title: 'Health & wellness',
    categoryId: 'ugcHealthAndWellness',
    coverImage: 'r4t7y2u6i9o3p8a1s5dn',
    gridImages: [
      'f1g5h8j3k6l9z2x7c4vo',
      'u6i2o9p4a7s1d5f8g3hp',
      'n8m3q6w1e5r9t2y4u7iq',
      'k5j9h2g6f1d4s8a3p7or',
    ],
  },
] as const

/**
 * Everything but events and meetings, even an empty or unknown use type, falls back to the photo
 * shoot, so the id is always one from the list.
 */
export const getActivityIdFromUseType = (useType: string) =>
  useType === UseType.Event || useType === UseType.Meeting
    ? 'ugcPartyAndEvent'
    : 'ugcPhotoAndVideoShoot'

export const findActivityTitle = (categoryId: string) =>
  UGC_CATEGORIES.find((category) => category.categoryId === categoryId)?.title ?? ''

/** Analytics and records use the English title; users see it in their own language. */
export function nameIdeasActivity(title: string) {
  // The match is exact: 'Party and event' leads to the key
  // `ideas_pages.activities.ugcPartyAndEvent`, while an unknown title is returned unchanged.
  const id = UGC_CATEGORIES.find((category) => category.title === title)?.categoryId
  return id ? localized(`ideas_pages.activities.${id}`) : title
}
