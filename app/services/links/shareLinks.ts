/*
 * Creates short links for listings, boards, idea photos and booking invitations, and passes links
 * to the share sheet. The create functions describe their page to makeLink, which reports a
 * failure and returns undefined instead of throwing. The share functions run inside `share`, which
 * reports whatever else goes wrong, so a caller gets no error to handle. createRSVPLink opens no
 * sheet: it hands its link, or undefined, to the caller.
 */
import { v4 } from 'uuid'
import { TrackBookingShare } from 'app/analytics/bookingEvents'
import { reportFailure } from 'app/analytics/reportFailure'
import { NotifyUser } from 'app/components/toasts/NotifyUser'
import { localized } from 'app/i18n/localized'
import { device } from 'app/platform/device/device'
import { openShareSheet, type Shared } from 'app/platform/links/shareSheet'
import type { ShortLink } from 'app/platform/links/shortLink'
import { createShortLink } from 'app/platform/links/shortLinks'
import { settings } from 'app/platform/settings/settings'
import { urlForID } from 'app/services/images/imageService'

type Link = ShortLink['properties'] & {
  /** Where an error is reported from. */
  location: string
  canonicalIdentifier: string
  /** The page's folder on the web site, such as "boards/". */
  folder: string
  /**
   * Without it the link leads to the website's base address instead of a page in `folder`.
   */
  id?: string | null
  /**
   * The utm_medium of the page's address; the name of the operating system if left out.
   */
  medium?: string
  title: string
  description: string
  imageId?: string | null
  iosAddress?: string
}

async function makeLink({ location, folder, id, medium, iosAddress, ...link }: Link) {
  try {
    const utm = medium ?? device.osName
    // The folder "invite/" with the id "a/b" and the medium "branch_rsvp" gives
    // "invite/a%2Fb?utm_medium=branch_rsvp".
    const page = id ? `${folder}${encodeURIComponent(id)}?utm_medium=${utm}` : ''
    const canonicalUrl = settings.BASE_WWW_URL + page
    // What remains after the page's content is taken out, such as feature, channel, campaign and
    // tags, goes along as the link's properties. A new field of Link ends up there too unless it
    // is taken out here or in the parameters.
    const { title, description, imageId, canonicalIdentifier, ...properties } = link
    // The `await` matters: without it a rejected promise would leave the function before the catch
    // could report it.
    return await createShortLink({
      canonicalIdentifier,
      content: {
        title,
        contentDescription: description,
        contentImageUrl: urlForID(imageId ?? '', {}, 600, 480),
        canonicalUrl,
      },
      properties,
      control: { $desktop_url: canonicalUrl, ...(iosAddress && { $ios_url: iosAddress }) },
    })
  } catch (error) {
    reportFailure(location, error, 'Unknown')
    return undefined
  }
}

type SharedListing = {
  _id?: string | null
  uid?: string | null
  title?: string | null
  images?: { external_id?: string | null }[] | null
}

function createLinkForListing(listing: SharedListing) {
  // An empty `_id` also falls through to `uid`, which `??` would not do.
  const id = listing._id || listing.uid || ''
  return makeLink({
    location: 'createLinkForListing',
    canonicalIdentifier: id,
    folder: 'pages/listings/',
    id,
    title: listing.title ?? '',
    description: localized('services.branch.share.description'),
    imageId: listing.images?.[0]?.external_id,
    feature: 'listing',
    channel: 'app',
    campaign: 'listing_share',
    tags: [id],
  })
}

type SharedBoard = {
  id: string | null
  name?: string
  externalId?: string | null
  coverImageId?: string | null
}

/**
 * A board has two ids: `externalId` goes into the page's address, while `id` identifies the link
 * and tags it.
 */
const createBoardLink = (board: SharedBoard) =>
  makeLink({
    location: 'createBoardLink',
    canonicalIdentifier: board.id ?? '',
    folder: 'boards/',
    id: board.externalId,
    title: board.name ?? '',
    description: localized('services.branch.share.board.description'),
    imageId: board.coverImageId,
    feature: 'boards',
    channel: 'app',
    campaign: 'board_share',
    tags: [board.id ?? ''],
  })

const createIdeasPhotoLink = (photoId: string) =>
  makeLink({
    location: 'createIdeasPhotoLink',
    canonicalIdentifier: photoId,
    folder: 'ideas/',
    id: photoId,
    title: localized('ideas_pages.ideas_screen.screen_title'),
    description: localized('ideas_pages.ideas_screen.screen_subtitle'),
    imageId: photoId,
    feature: 'ideas',
    channel: 'app',
    campaign: 'ideas_image_share',
    tags: [photoId],
  })

/**
 * The canonical identifier is new on each call, so two links for one invitation differ in it; the
 * invitation itself is found in the address and the tags. The role of the sender is kept as the
 * stage.
 */
export const createRSVPLink = (isGuest: boolean, tag: string, inviteId: string, imageId: string) =>
  makeLink({
    location: 'createRSVPLink',
    canonicalIdentifier: v4(),
    folder: 'invite/',
    id: inviteId,
    medium: 'branch_rsvp',
    title: localized('bookings.rsvp.title'),
    description: localized('bookings.rsvp.share'),
    imageId,
    feature: 'booking',
    channel: 'app',
    campaign: 'rsvp_invite',
    tags: [tag, inviteId],
    stage: isGuest ? 'guest' : 'host',
    iosAddress: settings.APP_STORE,
  })

/**
 * Awaits `run` inside the try, so errors thrown before and after its first await are both reported
 * under `location`.
 */
async function share(location: string, run: () => Promise<unknown>) {
  try {
    await run()
  } catch (error) {
    reportFailure(location, error, `${location} error`)
  }
}

/** Opens the share sheet. A browser without one copies the link, so a toast tells the user. */
export async function openSharing(shared: Shared) {
  const result = await openShareSheet(shared)
  if (result.activityType === 'copy') NotifyUser(localized('services.branch.share.copied'))
  return result
}

export const shareListing = (listing: SharedListing, isHost: boolean) =>
  share('shareListing', async () => {
    const url = await createLinkForListing(listing)
    // makeLink has already turned its error into undefined, so this stops the sheet from opening
    // without a link. Such a failure is reported twice, under createLinkForListing and under
    // shareListing.
    if (!url) throw new Error('Listing link is not defined')
    const { activityType } = await openSharing({ title: listing.title ?? '', url })
    // Runs after the sheet has returned, because the event needs its activityType; if the sheet
    // fails, nothing is tracked.
    TrackBookingShare({ isHost, action: activityType })
  })

export const shareReferralLink = (url: string) =>
  share('shareReferralLink', () => openSharing({ title: localized('referrals_screen.title'), url }))

export const shareBoard = (board?: SharedBoard | null) =>
  share('shareBoard', async () => {
    // Checked before the link is made, so a board without an id causes no request for a short
    // link.
    if (!board?.id) throw new Error('Board link is not defined')
    const url = (await createBoardLink(board)) ?? ''
    await openSharing({ title: board.name ?? '', url })
  })

export const shareIdeaPhoto = (photoId?: string) =>
  share('shareIdeaPhoto', async () => {
    if (!photoId) throw new Error('Photo link is not defined')
    const url = (await createIdeasPhotoLink(photoId)) ?? ''
    await openSharing({ title: localized('ideas_pages.ideas_screen.screen_title'), url })
  })
