/*
 * Shows a switch for the instant booking filter. The component keeps no state: the value comes
 * from the store, and a change dispatches its opposite, after which the new store value renders
 * the switch again.
 */
import { useDispatch } from 'react-redux'
import { SectionContainer } from 'app/components/layout/SectionContainer'
import { Switcher } from 'app/components/selection/Switcher'
import { testIDs } from 'app/components/testIDs/testIDs'
import { localized } from 'app/i18n/localized'
import { InstantBookingIcon } from 'app/icons/namedIcons'
import { selectFilterInstantBook } from 'app/records/search/searchSelectors'
import { postFiltersRequest } from 'app/records/search/searchSlice'
import { useAppSelector } from 'app/session/useAppSelector'

export function InstantBook() {
  const dispatch = useDispatch()
  // The change handler ignores what the switch reports and negates this value, so it relies on the
  // value of the latest render.
  const isInstantBook = useAppSelector(selectFilterInstantBook)
  return (
    <SectionContainer>
      <Switcher
        label={localized('screens.filter.title.instant_book')}
        LabelIcon={<InstantBookingIcon width={14} height={20} />}
        hintText={localized('screens.filter.hint.spaces_instantly_booked')}
        value={isInstantBook}
        onChange={() => dispatch(postFiltersRequest({ instantBook: !isInstantBook }))}
        testID={testIDs.screens.filter.instantBookingContainer}
      />
    </SectionContainer>
  )
}
