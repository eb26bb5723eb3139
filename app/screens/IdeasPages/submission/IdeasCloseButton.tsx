import { useDispatch } from 'react-redux'
import { useTapSource } from 'app/analytics/useTapSource'
import { CloseButton } from 'app/components/buttons/CloseButton'
import { Navigate } from 'app/navigation/navigationService'
import { clearIdeasPhotoUpload } from 'app/screens/IdeasPages/ideasSlice'

/** Clears the photos only after the screens that show them have slid out. */
const CLEAR_DELAY = 500

/** Closes the submission from any of its steps. */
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
