import { createSelector } from '@reduxjs/toolkit'
import { LocalesFormatting } from 'app/i18n/datePatterns'
import { formatScheduleForDate } from 'app/i18n/timeUtils'
import type { RootState } from 'app/session/rootState'
import type { BoardValues, CalendarDay } from 'app/records/boards/boardRecord'
import { selectBoard, selectBoards } from 'app/records/boards/boardsSelectors'

export const selectBoardForm = (state: RootState) => state.boards.boardForm
export const selectBoardName = (state: RootState) => state.boards.boardForm.name
export const selectBoardFormLoading = (state: RootState) => state.boards.boardForm.isLoading
export const selectBoardFormSuccess = (state: RootState) => state.boards.boardForm.success
export const selectBoardActivity = (state: RootState) => state.boards.boardForm.activity
export const selectBoardActivityDate = (state: RootState) => state.boards.boardForm.activityDate
export const selectBoardLocation = (state: RootState) => state.boards.boardForm.location
export const selectBoardDescription = (state: RootState) => state.boards.boardForm.description
export const selectIsNotificationsEnabled = (state: RootState) =>
  state.boards.boardForm.isNotificationsEnabled

type FormDay = RootState['boards']['boardForm']['activityDate']

/** The chosen day, once all of its parts are known. */
function completeDay(date: FormDay): CalendarDay | undefined {
  if (date?.year == null || date.month == null || date.day == null) return undefined
  return { year: date.year, month: date.month, day: date.day }
}

export function selectBoardActivityDateFormatted(state: RootState) {
  const day = completeDay(selectBoardActivityDate(state))
  return day ? formatScheduleForDate(day, LocalesFormatting.MonthDayYearPretty) : ''
}

export const selectBoardWithDuplicatedName = createSelector(
  [selectBoards, selectBoardName],
  (boards, name) => boards.find((board) => board.name.trim() === name.value.trim())?.id ?? null,
)

export const selectIsCreateBoardFormValid = createSelector(
  [selectBoardForm, selectBoardWithDuplicatedName],
  ({ name, activity, location }, duplicate) =>
    !name.error &&
    Boolean(name.value.trim() && activity?.trim() && location.trim()) &&
    duplicate === null,
)

export const selectCreateBoardForm = createSelector(
  [selectBoardForm],
  ({ name, activity, location, activityDate }): BoardValues => {
    const day = completeDay(activityDate)
    return { name: name.value, activity, location, ...(day && { activityDate: day }) }
  },
)

export const selectEditBoardForm = createSelector(
  [selectBoardForm],
  ({ name, activity, activityDate, location, description, isNotificationsEnabled }) => ({
    name,
    activity,
    activityDate,
    location,
    description,
    isNotificationsEnabled,
  }),
)

const isSameDay = (a?: CalendarDay | null, b?: CalendarDay | null) =>
  a?.year === b?.year && a?.month === b?.month && a?.day === b?.day

/** The board that the form changes. */
export const selectFormBoard = (state: RootState) =>
  selectBoard(state, state.boards.boardForm.externalId ?? '')

/** Only what the form changes of its board. A date can be set or changed, never removed. */
export const selectModifiedBoardValues = createSelector(
  [selectFormBoard, selectEditBoardForm],
  (board, form): BoardValues => {
    if (!board) return {}
    const { activity, location, isNotificationsEnabled } = form
    const name = form.name.value
    const description = form.description.value
    const activityDate = completeDay(form.activityDate)
    return {
      ...(name !== board.name && { name }),
      ...(activity !== board.activity && { activity }),
      ...(activityDate && !isSameDay(activityDate, board.activityDate) && { activityDate }),
      ...(location !== board.location && { location }),
      ...(description !== board.description && { description }),
      ...(isNotificationsEnabled !== board.isNotificationsEnabled && { isNotificationsEnabled }),
    }
  },
)

export const selectIsEditBoardFormValid = createSelector(
  [selectModifiedBoardValues, selectBoardName],
  (changes, name) => Object.keys(changes).length > 0 && !name.error && Boolean(name.value.trim()),
)
