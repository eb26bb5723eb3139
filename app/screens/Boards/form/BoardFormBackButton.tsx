import { useNavigation } from '@react-navigation/native'
import { TouchableOpacity } from 'react-native'
import { useDispatch } from 'react-redux'
import { localized } from 'app/i18n/localized'
import { CloseIcon } from 'app/icons/namedIcons'
import { resetBoardForm } from 'app/screens/Boards/boardFormSlice'
import { legacyTheme } from 'app/theme/legacyTheme'

/** Throws the form away. */
export function BoardFormBackButton() {
  const dispatch = useDispatch()
  const navigation = useNavigation()
  const close = () => {
    dispatch(resetBoardForm())
    navigation.goBack()
  }
  return (
    <TouchableOpacity
      role="button"
      aria-label={localized('components.screen_loader.button.go_back')}
      activeOpacity={legacyTheme.opacity.active}
      hitSlop={12}
      onPress={close}
    >
      <CloseIcon />
    </TouchableOpacity>
  )
}
