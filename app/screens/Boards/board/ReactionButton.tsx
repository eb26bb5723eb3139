/*
 * Renders one vote control: a thumb that is filled while selected, with the count beside it. The
 * parent owns the selection, the count and the action, and the store only tells whether a reaction
 * request is running.
 */
import { StyleSheet, Text } from 'react-native'
import { usePressLock } from 'app/components/buttons/usePressLock'
import { localized } from 'app/i18n/localized'
import { Icon } from 'app/icons/Icon'
import { pressedState } from 'app/platform/views/pressedState'
import { TouchableOpacity } from 'app/platform/views/touchable'
import { selectIsReactionsLoading } from 'app/records/boards/boardsSelectors'
import { useAppSelector } from 'app/session/useAppSelector'
import { colorTokens } from 'app/theme/colorTokens'
import { opacityTokens } from 'app/theme/opacityTokens'
import { typography } from 'app/theme/typography'

export const VARIANT_UPVOTE = 'upvote'
export const VARIANT_DOWNVOTE = 'downvote'

/**
 * Base names only. Rendering adds the state and the size, so a selected upvote asks for
 * "ThumbsUpFilled24" and an unselected downvote for "ThumbsDown24".
 */
const icons = { upvote: 'ThumbsUp', downvote: 'ThumbsDown' }

type Props = {
  variant?: typeof VARIANT_UPVOTE | typeof VARIANT_DOWNVOTE
  onPress: () => void
  isSelected?: boolean
  count?: number
  testID?: string
  numberOfReactionsTestID?: string
}

/** A thumb up or down with the number of votes. Disabled while any reaction is being sent. */
export function ReactionButton({
  variant = VARIANT_UPVOTE,
  onPress,
  isSelected = false,
  count = 0,
  testID,
  numberOfReactionsTestID,
}: Props) {
  const isLoading = useAppSelector(selectIsReactionsLoading)
  const press = usePressLock(onPress, isLoading)
  // The variant is part of the translation key, so a new variant needs a text there as well as an
  // entry in `icons`. Three votes make the label end in ", 3", while a count of 0 is left out of
  // both the label and the visible text.
  const name = localized(`screens.board.attached_listing.${variant}`)
  return (
    <TouchableOpacity
      role="button"
      aria-label={count ? `${name}, ${count}` : name}
      {...pressedState(isSelected)}
      activeOpacity={opacityTokens.active}
      disabled={isLoading}
      hitSlop={10}
      onPress={press}
      style={styles.button}
      testID={testID}
    >
      <Icon
        name={`${icons[variant]}${isSelected ? 'Filled' : ''}24`}
        color={isSelected ? colorTokens.purple800 : colorTokens.gray600}
      />
      {count !== 0 && (
        <Text style={styles.count} testID={numberOfReactionsTestID}>
          {count}
        </Text>
      )}
    </TouchableOpacity>
  )
}

const styles = StyleSheet.create({
  button: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  count: { ...typography.body1MLong, color: colorTokens.purple800 },
})
