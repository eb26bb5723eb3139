import { lazy, Suspense, type ReactNode } from 'react'
import { isDevBuild } from 'app/platform/settings/isDevBuild'

const Gallery = lazy(async () => ({
  default: (await import('app/navigation/deferredScreens')).Gallery,
}))

/** Phones have no address; there the gallery is never asked for. */
const isGalleryAsked = () =>
  isDevBuild() && new URLSearchParams(globalThis.location?.search).has('gallery')

/** Shows the gallery of components instead of the app, in development at the address "?gallery". */
export function GalleryGate({ children }: { children: ReactNode }) {
  return isGalleryAsked() ? (
    <Suspense>
      <Gallery />
    </Suspense>
  ) : (
    children
  )
}
