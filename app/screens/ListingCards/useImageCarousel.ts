import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { useStore } from 'react-redux'
import { CarouselAnalytics } from 'app/analytics/searchEvents'
import type { PhotoStripHandle } from 'app/components/PhotoStrip'
import { selectSearchId } from 'app/records/search/searchSelectors'
import { selectSource } from 'app/session/analyticsSelectors'
import type { RootState } from 'app/session/rootState'

export type CarouselImage = { externalId: string | null; url?: string | null }

const ARROW_DELAY_MS = 100

/** Removes duplicate photos. */
const filteredImagery = <Image extends CarouselImage>(images: Image[]) => {
  const key = ({ externalId, url }: Image) => externalId ?? url
  return images.filter((image, index) => images.findIndex((o) => key(o) === key(image)) === index)
}

type Options = {
  images: CarouselImage[]
  skipImagesFiltering: boolean
  coverImageIndex: number
  initialImagePage?: number
  onChangeImage?: (page: number) => void
  listingId?: string | null
}

/** The state of a photo carousel: the pages, the current one, and functions to change it. */
export function useImageCarousel(options: Options) {
  const { images, initialImagePage = 0, listingId = null, onChangeImage } = options
  const photos = options.skipImagesFiltering ? images : filteredImagery(images)
  const cover = images[options.coverImageIndex]?.externalId
  const coverPage = Math.max(
    0,
    photos.findIndex(({ externalId }) => externalId === cover),
  )

  const hasInitialPage = initialImagePage > 0 && initialImagePage < photos.length
  const startPage = hasInitialPage ? initialImagePage : coverPage

  const strip = useRef<PhotoStripHandle>(null)
  const [imagePage, setImagePage] = useState(startPage)
  const isZoomed = useRef(false)
  const arrowTimer = useRef<ReturnType<typeof setTimeout>>(undefined)

  const changePage = (page: number) => {
    setImagePage(page)
    onChangeImage?.(page)
  }
  const reportStartPage = useEffectEvent(() => onChangeImage?.(startPage))
  useEffect(() => reportStartPage(), [])

  /** While a photo is zoomed, only the page number changes. */
  const scrollTo = (page: number) => {
    clearTimeout(arrowTimer.current)
    arrowTimer.current = setTimeout(() => {
      if (!isZoomed.current) strip.current?.scrollToPage(page)
      setImagePage(page)
    }, ARROW_DELAY_MS)
  }
  useEffect(() => () => clearTimeout(arrowTimer.current), [])

  // Another listing in the same carousel starts at its cover. So does the same one if its cover changes.
  const coverKey = `${photos[0]?.externalId} ${coverPage}`
  const shownCoverKey = useRef(coverKey)
  useEffect(() => {
    if (shownCoverKey.current === coverKey) return
    shownCoverKey.current = coverKey
    strip.current?.scrollToPage(coverPage, false)
    setImagePage(coverPage)
  }, [coverKey, coverPage])

  // Reads the store when it sends the event, so that a new search doesn't re-render the cards.
  const { getState } = useStore<RootState>()
  const isReported = useRef(false)
  // The strip renders the pages beside the current one, too.
  const isThirdRendered = photos.length > 2 && Math.abs(imagePage - 2) <= 1
  useEffect(() => {
    if (!isThirdRendered || isReported.current) return
    isReported.current = true
    CarouselAnalytics(listingId, selectSearchId(getState()), selectSource(getState()))
  }, [isThirdRendered, listingId, getState])

  const last = Math.max(photos.length - 1, 0)
  return {
    photos,
    strip,
    imagePage,
    changePage,
    scrollLeft: () => scrollTo(imagePage > 0 ? imagePage - 1 : last),
    scrollRight: () => scrollTo(imagePage < last ? imagePage + 1 : 0),
    onZoom: (scale: number) => (isZoomed.current = scale !== 1),
  }
}
