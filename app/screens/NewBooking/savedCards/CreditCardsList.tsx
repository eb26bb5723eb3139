/*
 * Shows the cards as a radio group under a heading with an add button, and offers a retry when
 * loading them has failed. Selection and adding are left to the callbacks from the parent, so the
 * list holds no choice itself. From the store it reads just the failure flag, and it dispatches
 * the card request only for a retry.
 */
import { StyleSheet, Text, View } from 'react-native'
import { useDispatch } from 'react-redux'
import { usePressLock } from 'app/components/buttons/usePressLock'
import { LoadFailure } from 'app/components/text/LoadFailure'
import { localized } from 'app/i18n/localized'
import { PlusIcon } from 'app/icons/namedIcons'
import { TouchableOpacity } from 'app/platform/views/touchable'
import { selectHaveCardsFailed, getCreditCardsRequest } from 'app/records/cards/cardsSlice'
import type { PaymentCard } from 'app/services/profile/profile'
import { useAppSelector } from 'app/session/useAppSelector'
import { opacityTokens } from 'app/theme/opacityTokens'
import { typography } from 'app/theme/typography'
import { CreditCardItem } from './CreditCardItem'

type Props = {
  cards: PaymentCard[]
  /**
   * Null or undefined leaves every row unchecked. Rows are compared by id, so the selected card
   * may be a different object from the one in the list, such as a copy.
   */
  cardSelected?: PaymentCard | null
  onSelectCard: (card: PaymentCard) => void
  /**
   * The result isn't used here, so the callback may return a promise or nothing.
   */
  onPressAddNewCard: () => unknown
}

export function CreditCardsList({ cards, cardSelected, onSelectCard, onPressAddNewCard }: Props) {
  const dispatch = useDispatch()
  // A failure doesn't replace the list: the cards already known stay selectable above the retry.
  const haveFailed = useAppSelector(selectHaveCardsFailed)
  const add = usePressLock(onPressAddNewCard)
  // Used twice, as the visible heading and as the accessible name of the radio group, so both stay
  // the same.
  const title = localized('account_edit.payments.payment_methods.title')
  return (
    <View style={styles.section}>
      <View style={styles.header}>
        <Text role="heading" aria-level={2} style={typography.headline1M}>
          {title}
        </Text>
        <TouchableOpacity
          role="button"
          aria-label={localized('screens.payments.label.add_card')}
          activeOpacity={opacityTokens.active}
          onPress={() => add()}
          style={styles.add}
        >
          <PlusIcon />
        </TouchableOpacity>
      </View>
      <View role="radiogroup" aria-label={title}>
        {cards.map((card) => (
          <CreditCardItem
            key={card.id}
            card={card}
            isSelected={card.id === cardSelected?.id}
            onSelectCard={onSelectCard}
          />
        ))}
      </View>
      {haveFailed && <LoadFailure onRetry={() => void dispatch(getCreditCardsRequest())} />}
    </View>
  )
}

/**
 * The add button's negative margin lets its 44 by 44 touch area reach past the header's right
 * edge, so the icon can be aligned without making the target smaller.
 */
const styles = StyleSheet.create({
  section: { paddingVertical: 8 },
  header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  // Aligns the plus sign with the check marks of the rows.
  add: {
    width: 44,
    height: 44,
    marginRight: -13,
    alignItems: 'center',
    justifyContent: 'center',
  },
})
