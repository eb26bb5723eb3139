import { lazy, Suspense, type ReactNode } from 'react'
import { isDevBuild } from 'app/platform/settings/isDevBuild'

const Gallery = lazy(async () => ({
  default: (await import('app/navigation/deferredScreens')).Gallery,
}))

/** False on phones, which have no URL. */
const isGalleryRequested = () =>
  isDevBuild() && new URLSearchParams(globalThis.location?.search).has('gallery')

/** Shows the gallery of components instead of the app, in development at the URL "?gallery". */
export function GalleryGate({ children }: { children: ReactNode }) {
  return isGalleryRequested() ? (
    <Suspense>
      <Gallery />
    </Suspense>
  ) : (
    children
  )
}
