import type { ComponentType } from 'react'
import { ScreenLoader } from 'app/components/layout/ScreenLoader'
import { LoadFailure } from 'app/components/text/LoadFailure'
import type { ContentKey } from 'app/screens/EditListing/contentKeys'
import { useOwnListing } from 'app/screens/Listing/useOwnListing'
import { ScreenContentWrapper } from './ScreenContentWrapper'
import { useStoredValues } from './useStoredValues'

type Props = { editors: Partial<Record<ContentKey, ComponentType>>; contentKey?: ContentKey }

/** The editor of that key. It waits for its values: an empty one would store that it is empty. */
export function EditorFrame({ editors, contentKey }: Props) {
  const Editor = contentKey && editors[contentKey]
  useOwnListing()
  const { areMissing, hasFailed, load } = useStoredValues(contentKey)
  if (areMissing && !hasFailed) return <ScreenLoader />
  return (
    <ScreenContentWrapper>
      {areMissing ? <LoadFailure onRetry={load} /> : Editor && <Editor />}
    </ScreenContentWrapper>
  )
}
