/*
 * Serves the photos of guests by category, by booking and by user, and accepts new ones. Lists are
 * filtered or ranked first, then cut by `pageOf`, and only the photos of that page are translated.
 * Served photos come from the seed list, whose order matters for ranking and must not change. New
 * submissions go to `state.photoSubmissions` instead, where they are only counted per booking.
 */
import { unescape } from 'node:querystring'
import { Hono, type Context } from 'hono'
import { record, boolean, array, required, string, type Schema } from 'app/basics/schema'
import { publicRoute, guest, sameUser, signedIn } from '../guards'
import { throwHttpError } from '../httpErrors'
import { readBody } from '../readBody'
import { strippedObject } from '../schemas'
import { guestPhotos, photoTags, type GuestPhoto } from '../seed/guestPhotos'
import { listings } from '../seed/listings'
import { metros, stateOf } from '../seed/metros'
import { createTranslator } from '../seed/translations'
import type { PhotoSubmission, ServerState } from '../state'

type Query = Record<string, string | undefined>

const metroOf = ({ listing_id }: GuestPhoto) =>
  listings.find(({ id }) => id === listing_id)?.metro.place_id ?? ''

/**
 * The ID arrives as base64, possibly percent-encoded, as in `%3D` for `=`, so it is unescaped
 * before decoding. An unknown ID gives -1.
 */
const photoIndexOf = (encodedId: string) => {
  const id = Buffer.from(unescape(encodedId), 'base64').toString()
  return guestPhotos.findIndex(({ external_id }) => external_id === id)
}

/** One page of the photos, or those that follow the photo `imagesAfter`. */
function pageOf(photos: GuestPhoto[], { page = '1', pageSize = '20', imagesAfter }: Query) {
  if (imagesAfter) {
    // The place is sought in the list at hand, so filters and sorting have to stay the same from
    // one page to the next. At place 4 with 20 per page, this returns places 5 to 24. A photo that
    // isn't in the list gives -1, and so the first page.
    const place = photos.indexOf(guestPhotos[photoIndexOf(imagesAfter)])
    return photos.slice(place + 1, place + 1 + Number(pageSize))
  }
  // Pages count from 1: page 2 with 20 per page starts at index 20.
  const first = (Number(page) - 1) * Number(pageSize)
  return photos.slice(first, first + Number(pageSize))
}

const search = strippedObject(
  { filters: strippedObject({ metros: array(string()), tags: array(string(), []) }, {}) },
  {},
)

const photoSubmission: Schema<PhotoSubmission | undefined> = strippedObject({
  bookingId: required(string()),
  role: string(''),
  containsChildren: boolean(false),
  // Only a real `true` counts as consent. Everything else, such as `false` or the text "true",
  // becomes null.
  parentalConsentGiven: (value) => value === true || null,
  socialAccounts: record(string(), {}),
  description: string(''),
  images: array(strippedObject({ url: required(string()), externalId: string('') }), []),
})

/** Tags of the same type are alternatives (OR). Different types must all match (AND). */
function hasTags({ tags_filters }: GuestPhoto, chosen: string[]) {
  // The types of the chosen tags. With two tags of type A and one of type B, a photo needs one of
  // the first two and also the third. With no tags chosen the set is empty, and `every` accepts
  // all photos.
  const kinds = new Set(photoTags.filter(({ id }) => chosen.includes(id)).map((tag) => tag.typeId))
  return [...kinds].every((kind) =>
    tags_filters.some(({ id, typeId }) => typeId === kind && chosen.includes(id)),
  )
}

/** Translates tags into the language of the request. */
function createTagTranslator(c: Context) {
  const translate = createTranslator(c.req.header('accept-language') ?? '')
  return (tags: typeof photoTags) =>
    tags.map((tag) => ({
      ...tag,
      title: translate(tag.title),
      typeTitle: translate(tag.typeTitle),
    }))
}

function translatePhotos(c: Context, photos: GuestPhoto[]) {
  // One translator is created for the whole list. The photos are copied, so the seed data keeps
  // its original titles.
  const translateTags = createTagTranslator(c)
  return photos.map((photo) => ({ ...photo, tags_filters: translateTags(photo.tags_filters) }))
}

/** Photos that guests have submitted of their bookings. */
export function guestPhotoRoutes(state: ServerState) {
  const app = new Hono()

  app.get('/v1/reviews/structured/images/user/me', signedIn, (c) =>
    c.json({ images: guestPhotos.filter(({ sso_id }) => sso_id === c.var.userId) }),
  )

  app.get('/v1/reviews/structured/images/top-quality', publicRoute, (c) => {
    // The best of each category come first.
    const rank = (photo: GuestPhoto) =>
      guestPhotos.filter(({ category_id }) => category_id === photo.category_id).indexOf(photo)
    // Sorts a copy, since `rank` depends on the order of the seed list. Photos A1, A2 and B1 rank
    // 0, 1 and 0 within their categories and come out as A1, B1, A2, because equal ranks keep
    // their order.
    const best = [...guestPhotos].sort((a, b) => rank(a) - rank(b))
    return c.json({ top_images: translatePhotos(c, pageOf(best, c.req.query())) })
  })

  app.post('/v1/reviews/structured/images/activity-category/:id', publicRoute, async (c) => {
    const category_id = c.req.param('id')
    const { filters } = await readBody(c, search)
    // A category is required, while missing metros or tags don't narrow the search.
    const found = guestPhotos.filter(
      (photo) =>
        photo.category_id === category_id &&
        (!filters.metros || filters.metros.includes(metroOf(photo))) &&
        hasTags(photo, filters.tags),
    )
    if (c.req.query('sort') === 'recent') {
      // `found` is a new array, so sorting it in place leaves the seed list alone. The dates are
      // compared as text, which needs a format whose text order is the order in time.
      found.sort((a, b) => b.activatedAt.localeCompare(a.activatedAt))
    }
    return c.json({ category_id, images: translatePhotos(c, pageOf(found, c.req.query())) })
  })

  app.get('/v1/reviews/structured/images/filters/:id', publicRoute, (c) => {
    // Filters are offered only if some photo of this category has that tag or metro.
    const photos = guestPhotos.filter(({ category_id }) => category_id === c.req.param('id'))
    const places = new Set(photos.map(metroOf))
    return c.json({
      filters: {
        tags: createTagTranslator(c)(
          photoTags.filter(({ id }) =>
            photos.some(({ tags_filters }) => tags_filters.some((tag) => tag.id === id)),
          ),
        ),
        metros: metros
          .filter(({ place_id }) => places.has(place_id))
          .map(({ place_id, title }) => ({ id: place_id, title })),
      },
    })
  })

  app.get('/v1/reviews/structured/images/booking/:id', publicRoute, (c) => {
    const photo = guestPhotos.at(photoIndexOf(c.req.param('id')))
    // The index has to be tested as well, because `at(-1)` returns the last photo instead of
    // nothing.
    if (!photo || photoIndexOf(c.req.param('id')) < 0) return c.json({ message: 'Not found' }, 404)
    const { booking_id, category_id, listing_id } = photo
    const images = guestPhotos.filter((other) => other.booking_id === booking_id)
    return c.json({ category_id, listing_id, images: translatePhotos(c, images) })
  })

  app.get('/v1/reviews/structured/bookings/user/:userId', sameUser, (c) => {
    // `filter` makes a new array, so the sort, latest first, doesn't reorder the bookings in the
    // state.
    const past = state.bookings
      .filter((booking) => booking.guestId === c.var.userId && booking.state === 'EXECUTED')
      .sort((a, b) => +b.start - +a.start)
    // At most the ten latest bookings. Images are summed over all submissions of a booking: one
    // with 2 and one with 3 give 5.
    return c.json({
      bookings: past.slice(0, 10).map(({ id, activity, start, listing }) => ({
        id,
        role: 'guest',
        activityType: activity,
        bookingDate: start.toISOString(),
        numOfImagesUploaded: state.photoSubmissions
          .filter(({ bookingId }) => bookingId === id)
          .reduce((sum, { images }) => sum + images.length, 0),
        listing: {
          title: listing.title,
          coverImage: new URL(`/image/upload/w_128,h_128/${listing.pictures[0]}.jpg`, c.req.url)
            .href,
          location: { city: listing.metro.city, state: stateOf(listing.metro) },
        },
      })),
    })
  })

  app.post('/v1/reviews/structured', guest('bookingId'), async (c) => {
    const submission = await readBody(c, photoSubmission)
    // A missing list has become an empty one by now, so both cases are refused here, before
    // anything is stored.
    if (!submission.images.length) return throwHttpError(400, 'There is no photo')
    state.photoSubmissions.push(submission)
    return c.json({ status: 'in review' })
  })

  return app
}
