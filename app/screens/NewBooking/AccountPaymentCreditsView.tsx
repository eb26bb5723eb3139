/*
 * Lays out the payment page, both for choosing a card for a booking and for use outside of one.
 * The cards, the selection and the address come in as props and a choice goes out through a
 * callback, so the parent owns that state. The view itself tracks only whether the page is
 * scrolled, which the header needs.
 */
import type { ReactNode } from 'react'
import { ScrollView, StyleSheet, Text } from 'react-native'
import { AnimatedHeader } from 'app/components/layout/AnimatedHeader'
import { ScreenContainer } from 'app/components/layout/ScreenContainer'
import { useIsScrolled } from 'app/components/layout/useIsScrolled'
import { localized } from 'app/i18n/localized'
import { CloseIcon } from 'app/icons/namedIcons'
import type { PaymentCard } from 'app/services/profile/profile'
import { typography } from 'app/theme/typography'
import { BillingInformation } from './billing/BillingInformation'
import { CreditCardsList } from './savedCards/CreditCardsList'
import { CreditsList } from './savedCards/CreditsList'

type Props = {
  /** Opened to choose a card for a booking: the billing address is hidden. */
  comesFromBooking: boolean
  creditCards: PaymentCard[]
  selectCard: (card: PaymentCard) => void
  /**
   * The view doesn't remember a choice: the parent has to pass the new card here after
   * `selectCard`.
   */
  selectedCard?: PaymentCard | null
  /**
   * Like `isFetchingBilling`, this has no effect with `comesFromBooking`, as the billing block
   * isn't rendered then.
   */
  formattedBillingAddress?: string[]
  isFetchingBilling?: boolean
  onPressAddNewCard: () => unknown
  /**
   * Replaces only the large heading in the page. The animated header keeps its fixed title, so the
   * two can differ.
   */
  pageTitle?: string
  /**
   * An empty string counts as no subtitle. The `!!` turns it into `false`, since React Native
   * doesn't allow a bare string outside of `Text`.
   */
  subtitle?: string
  showCredits?: boolean
  /** Rendered below the list. */
  footer?: ReactNode
}

/** The user's cards with the selected one, their credits and their billing address. */
export function AccountPaymentCreditsView({
  comesFromBooking,
  creditCards,
  selectCard,
  selectedCard,
  formattedBillingAddress = [],
  isFetchingBilling = false,
  onPressAddNewCard,
  pageTitle = localized('account_edit.payments.credits.title'),
  subtitle,
  showCredits = true,
  footer,
}: Props) {
  // The two belong together: `scrollProps` must be on the ScrollView for `isScrolled` to follow
  // it.
  const { isScrolled, scrollProps } = useIsScrolled()
  // The footer comes after the ScrollView and not inside it, so it doesn't scroll away with a long
  // list of cards.
  return (
    <ScreenContainer>
      <AnimatedHeader
        BackIcon={CloseIcon}
        title={localized('account_edit.payments.credits.title')}
        animateHeaderTitle
        isScrolled={isScrolled}
      />
      <ScrollView {...scrollProps} contentContainerStyle={styles.content}>
        <Text role="heading" aria-level={1} style={styles.title}>
          {pageTitle}
        </Text>
        {!comesFromBooking && (
          <BillingInformation
            isFetchingBilling={isFetchingBilling}
            formattedBillingAddress={formattedBillingAddress}
          />
        )}
        {!!subtitle && <Text style={styles.subtitle}>{subtitle}</Text>}
        {showCredits && <CreditsList />}
        <CreditCardsList
          cards={creditCards}
          cardSelected={selectedCard}
          onSelectCard={selectCard}
          onPressAddNewCard={onPressAddNewCard}
        />
      </ScrollView>
      {footer}
    </ScreenContainer>
  )
}

const styles = StyleSheet.create({
  content: { paddingHorizontal: 16, paddingBottom: 32 },
  title: { ...typography.headline4M, marginVertical: 16 },
  subtitle: { ...typography.body2, marginBottom: 16 },
})
