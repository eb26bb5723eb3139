import { useEffect } from 'react'
import { useDispatch } from 'react-redux'
import { openGenericSheet } from 'app/components/sheets/genericSheet'
import { setNuxViewed } from 'app/screens/Account/nuxSlice'
import { profilesMeIsHostSelector, selectNuxAttachments } from 'app/session/profileSelectors'
import { useAppSelector } from 'app/session/useAppSelector'
import { ssoIdSelector } from 'app/session/userSelectors'
import { AttachmentsNux } from './AttachmentsNux'

/** Shows a host once that messages can have attachments. */
export function useAttachmentsNotice() {
  const dispatch = useDispatch()
  const { id, status } = useAppSelector(selectNuxAttachments)
  const isHost = useAppSelector(profilesMeIsHostSelector)
  const ssoId = useAppSelector(ssoIdSelector)
  const isDue = status && isHost && Boolean(ssoId)

  useEffect(() => {
    if (!isDue) return
    openGenericSheet(<AttachmentsNux />, {
      roundedTopCorners: true,
      onDismiss: () => dispatch(setNuxViewed({ id, type: 'inboxAttachments' })),
    })
  }, [isDue, id, dispatch])
}
