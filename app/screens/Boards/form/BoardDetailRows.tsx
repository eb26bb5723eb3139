/*
 * Renders the rows that creating and editing a board have in common. The values come from the form
 * through `useBoardForm`, so a choice made in a picker screen shows here without being passed as a
 * prop. Each row shows either its value or a placeholder and leads to its own picker, while the
 * caller supplies the tracking sources.
 */
import { Divider } from 'app/components/layout/Divider'
import { testIDs } from 'app/components/testIDs/testIDs'
import { LocalesFormatting } from 'app/i18n/datePatterns'
import { localized } from 'app/i18n/localized'
import { StringVariant } from 'app/i18n/specialCharacters'
import { formatScheduleForDate } from 'app/i18n/timeUtils'
import { selectActivityTranslator } from 'app/session/envSelectors'
import { useAppSelector } from 'app/session/useAppSelector'
import { BoardFormRow } from './BoardFormRow'
import { useBoardForm } from './useBoardForm'

const ids = testIDs.screens.boardForm

type Props = {
  /** The referrer source that is tracked for each picker screen. */
  sources: { activity: string; date: string; location: string }
  /** Marks activity and location as required, which they are for a new board. */
  isNew?: boolean
}

/** Activity, date and location, each below a line. */
export function BoardDetailRows({ sources, isNew = false }: Props) {
  const { activity, activityDate, location } = useBoardForm().values
  const nameActivity = useAppSelector(selectActivityTranslator)
  // Stays undefined without a date, which selects the placeholder below.
  const date =
    activityDate && formatScheduleForDate(activityDate, LocalesFormatting.MonthDayYearPretty)
  // Added to the labels of activity and location but not to the date, which is optional.
  // `BoardFormButton` applies the same rule when it creates a board, so the two must change
  // together.
  const mark = isNew ? StringVariant.Star : ''
  // `isPlaceholder` has to go along with the text, since `BoardFormRow` can't tell a placeholder
  // from a value and assumes a placeholder by default. It depends on the form's value: with a
  // location of "Oslo" the row shows "Oslo" and passes false; without one it shows the prompt and
  // passes true.
  return (
    <>
      <Divider variant="extraSmall" />
      <BoardFormRow
        label={localized('screens.create_board.row.activity.title') + mark}
        displayValue={
          nameActivity(activity) || localized('screens.create_board.row.activity.placeholder')
        }
        isPlaceholder={!activity}
        navigateTo="AddActivityScreen"
        referrerSource={sources.activity}
        testID={ids.activityRowContainer}
      />
      <Divider variant="extraSmall" />
      <BoardFormRow
        label={localized('screens.create_board.row.activity_date.title')}
        displayValue={date || localized('screens.create_board.row.activity_date.placeholder')}
        isPlaceholder={!date}
        navigateTo="AddActivityDateScreen"
        referrerSource={sources.date}
        testID={ids.activityDateRowContainer}
      />
      <Divider variant="extraSmall" />
      <BoardFormRow
        label={localized('screens.create_board.row.location.title') + mark}
        displayValue={location || localized('screens.create_board.row.location.placeholder')}
        isPlaceholder={!location}
        navigateTo="AddLocationScreen"
        referrerSource={sources.location}
        testID={ids.locationRowContainer}
      />
    </>
  )
}
