import { StyleSheet, type StyleProp, type TextStyle } from 'react-native'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { FittedText } from 'app/components/text/FittedText'
import { localized } from 'app/i18n/localized'
import { TouchableOpacity } from 'app/platform/views/touchable'
import { useIsStillFocused } from 'app/services/state/useIsStillFocused'
import { colorTokens } from 'app/theme/colorTokens'
import { opacityTokens } from 'app/theme/opacityTokens'
import { body } from 'app/theme/typography'
import { usePressLock } from './usePressLock'

type SaveAddButtonProps = {
  onPress: () => unknown
  disabled?: boolean
  /** Says "Add", or `addLabel`, instead of "Save". */
  isAddLabel?: boolean
  addLabel?: string
  /** Also has to style the disabled state; see `headerActionStyles`. */
  actionTextStyle?: StyleProp<TextStyle>
}

/** The action of a form in the navigator's header. */
export function SaveAddButton({
  onPress,
  disabled = false,
  isAddLabel = false,
  addLabel = localized('account_edit_screen.navigation_header.add'),
  actionTextStyle,
}: SaveAddButtonProps) {
  const isStillFocused = useIsStillFocused()
  // The header can still be tapped while its screen slides away.
  const press = usePressLock(() => (isStillFocused() ? onPress() : undefined))
  return (
    <TouchableOpacity
      role="button"
      activeOpacity={opacityTokens.active}
      disabled={disabled}
      onPress={press}
      testID={resolveTestID(testIDs.components.saveAddButton)}
    >
      <FittedText style={[styles.text, actionTextStyle]}>
        {isAddLabel ? addLabel : localized('account_edit_screen.navigation_header.save')}
      </FittedText>
    </TouchableOpacity>
  )
}

const styles = StyleSheet.create({ text: { ...body.body2M, color: colorTokens.purple600 } })
