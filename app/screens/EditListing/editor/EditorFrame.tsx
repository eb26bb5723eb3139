import { useEffect, type ComponentType } from 'react'
import { useDispatch } from 'react-redux'
import { ScreenLoader } from 'app/components/layout/ScreenLoader'
import { LoadFailure } from 'app/components/text/LoadFailure'
import type { ContentKey } from 'app/screens/EditListing/contentKeys'
import { isOfSpace } from 'app/screens/EditListing/isOfSpace'
import { selectActiveSpace, selectHaveSpacesFailed } from 'app/session/profileSelectors'
import { getProfileSpacesRequest } from 'app/session/profilesSlice'
import { useAppSelector } from 'app/session/useAppSelector'
import { ScreenContentWrapper } from './ScreenContentWrapper'

type Props = { editors: Partial<Record<ContentKey, ComponentType>>; contentKey?: ContentKey }

/** The editor of that key. One whose values the space holds waits for the space. */
export function EditorFrame({ editors, contentKey }: Props) {
  const dispatch = useDispatch()
  const Editor = contentKey && editors[contentKey]
  const hasFailed = useAppSelector(selectHaveSpacesFailed)
  const lacksSpace = !useAppSelector(selectActiveSpace) && isOfSpace(contentKey)
  useEffect(() => {
    if (lacksSpace) dispatch(getProfileSpacesRequest())
  }, [dispatch, lacksSpace])
  if (lacksSpace && !hasFailed) return <ScreenLoader />
  return (
    <ScreenContentWrapper>
      {lacksSpace ? (
        <LoadFailure onRetry={() => dispatch(getProfileSpacesRequest())} />
      ) : (
        Editor && <Editor />
      )}
    </ScreenContentWrapper>
  )
}
