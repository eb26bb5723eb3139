import { useNavigation } from '@react-navigation/native'
import { TouchableOpacity } from 'react-native'
import { localized } from 'app/i18n/localized'
import { CloseIcon } from 'app/icons/namedIcons'
import { legacyTheme } from 'app/theme/legacyTheme'

/** Goes back one screen unless it is told what else to do. */
export function CloseIconAction({ goBack }: { goBack?: () => void }) {
  const navigation = useNavigation()
  return (
    <TouchableOpacity
      role="button"
      aria-label={localized('common.actions.close')}
      activeOpacity={legacyTheme.opacity.active}
      hitSlop={12}
      onPress={() => (goBack ? goBack() : navigation.goBack())}
    >
      <CloseIcon />
    </TouchableOpacity>
  )
}
