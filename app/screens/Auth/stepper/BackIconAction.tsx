/*
 * Draws the back chevron of the sign-up header. The icon has no text, so the label is what a
 * screen reader announces, and hitSlop extends the touch area by 12 on each side.
 */
import { useNavigation } from '@react-navigation/native'
import { localized } from 'app/i18n/localized'
import { ChevronLeftIcon } from 'app/icons/namedIcons'
import { TouchableOpacity } from 'app/platform/views/touchable'

/** Goes back one screen, unless there is a `goBack`. */
export function BackIconAction({ goBack }: { goBack?: () => void }) {
  const navigation = useNavigation()
  return (
    <TouchableOpacity
      role="button"
      aria-label={localized('components.screen_loader.button.go_back')}
      activeOpacity={1}
      hitSlop={12}
      onPress={() => (goBack ? goBack() : navigation.goBack())}
    >
      <ChevronLeftIcon />
    </TouchableOpacity>
  )
}
