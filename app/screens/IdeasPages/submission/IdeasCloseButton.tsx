import { useDispatch } from 'react-redux'
import { useTapSource } from 'app/analytics/useTapSource'
import { CloseButton } from 'app/components/buttons/CloseButton'
import { Navigate } from 'app/navigation/navigationService'
import { clearIdeasPhotoUpload } from 'app/screens/IdeasPages/ideasSlice'

/** The photos stay until the screens that show them have slid away. */
const CLEAR_DELAY = 500

/** Ends the submission at any of its steps. */
export function IdeasCloseButton() {
  const dispatch = useDispatch()
  const setTapSource = useTapSource()
  const close = () => {
    setTapSource('close button', undefined, true)
    Navigate('IdeasScreen')
    setTimeout(() => dispatch(clearIdeasPhotoUpload()), CLEAR_DELAY)
  }
  return <CloseButton onPress={close} />
}
