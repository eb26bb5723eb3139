/*
 * Offers the attendee ranges as radio buttons and writes the chosen one to the search filter as
 * two numbers. The store holds the choice; the component keeps no state of its own.
 */
import { useDispatch } from 'react-redux'
import { SectionContainer } from 'app/components/layout/SectionContainer'
import { RadioButtonList } from 'app/components/selection/RadioButtonList'
import { testIDs } from 'app/components/testIDs/testIDs'
import { localized } from 'app/i18n/localized'
import {
  selectFilterAttendeesHigh,
  selectFilterAttendeesLow,
} from 'app/records/search/searchSelectors'
import { postFiltersRequest } from 'app/records/search/searchSlice'
import { AttendeesVariants } from 'app/screens/Search/filterSections'
import { useAppSelector } from 'app/session/useAppSelector'

export function Attendee() {
  const dispatch = useDispatch()
  const attendeesLow = useAppSelector(selectFilterAttendeesLow)
  const attendeesHigh = useAppSelector(selectFilterAttendeesHigh)
  return (
    <SectionContainer
      title={localized('filter.title.attendees')}
      testID={testIDs.screens.filter.attendeesContainer}
    >
      <RadioButtonList
        items={AttendeesVariants}
        value={`${attendeesLow}-${attendeesHigh}`}
        onChange={(value) => {
          // An option's value is its two bounds joined by a hyphen: '11-25' gives 11 and 25. The
          // value built from the store must have the same form to match an option, as 0 and 0 do
          // for any amount.
          const [low, high] = value.split('-').map(Number)
          dispatch(postFiltersRequest({ attendeesLow: low, attendeesHigh: high }))
        }}
      />
    </SectionContainer>
  )
}
