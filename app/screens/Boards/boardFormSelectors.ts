/*
 * Reads the board forms kept in the state and derives what the screens need from them: single
 * fields, the formatted date, the values to send and whether the form can be submitted. Forms are
 * looked up by external id, and an id without a form reads as the empty one. Creating takes the
 * values as entered and checks the name against the known boards. Editing compares the form with
 * the stored board, and its validity builds on that difference.
 */
import { createSelector } from '@reduxjs/toolkit'
import { LocalesFormatting } from 'app/i18n/datePatterns'
import { formatScheduleForDate } from 'app/i18n/timeUtils'
import type { RootState } from 'app/session/rootState'
import { emptyBoardForm } from 'app/records/boards/boardFormSlice'
import type { BoardValues, CalendarDay } from 'app/records/boards/boardRecord'
import { selectBoard, selectBoards } from 'app/records/boards/boardsSelectors'

/** The form of a board, or that of a new one. */
export const selectBoardForm = (state: RootState, externalId: string) =>
  state.boards.boardForm[externalId] ?? emptyBoardForm

/**
 * The generic key gives each selector made here the exact type of its own field instead of a union
 * of them all.
 */
const selectField =
  <Key extends keyof typeof emptyBoardForm>(key: Key) =>
  (state: RootState, externalId: string) =>
    selectBoardForm(state, externalId)[key]

export const selectBoardName = selectField('name')
export const selectBoardFormLoading = selectField('isLoading')
export const selectBoardFormSuccess = selectField('success')
export const selectBoardActivity = selectField('activity')
export const selectBoardActivityDate = selectField('activityDate')
export const selectBoardLocation = selectField('location')
export const selectBoardDescription = selectField('description')
export const selectIsNotificationsEnabled = selectField('isNotificationsEnabled')

/** The chosen day, once all of its parts are known. */
function completeDay(date: typeof emptyBoardForm.activityDate): CalendarDay | undefined {
  // The loose comparison rejects null and undefined alike but would let a 0 pass. A year and a
  // month without a day give undefined, so a half-chosen date counts as none.
  if (date?.year == null || date.month == null || date.day == null) return undefined
  return { year: date.year, month: date.month, day: date.day }
}

export function selectBoardActivityDateFormatted(state: RootState, externalId: string) {
  const day = completeDay(selectBoardActivityDate(state, externalId))
  return day ? formatScheduleForDate(day, LocalesFormatting.MonthDayYearPretty) : ''
}

/**
 * Both names are trimmed but keep their case: " Spring lookbook " matches the board "Spring
 * lookbook", while "spring lookbook" doesn't. The first match wins, and null stands for no
 * duplicate, which the validity check below relies on.
 */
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
    // Spreading undefined adds nothing, so an incomplete date leaves the activityDate key out
    // altogether.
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

/**
 * Two missing days count as the same, because null and undefined both read as undefined here.
 */
const isSameDay = (a?: CalendarDay | null, b?: CalendarDay | null) =>
  a?.year === b?.year && a?.month === b?.month && a?.day === b?.day

/** Only what the form changes of its board. A date can be set or changed, never removed. */
export const selectModifiedBoardValues = createSelector(
  [selectBoard, selectEditBoardForm],
  (board, form): BoardValues => {
    // An unknown board yields no changes, which also makes the edit form invalid.
    if (!board) return {}
    const { activity, location, isNotificationsEnabled } = form
    const name = form.name.value
    const description = form.description.value
    const activityDate = completeDay(form.activityDate)
    // Spreading false adds no key. With a board named "Loft" and a form that differs only in the
    // name "Party", the result is { name: 'Party' }.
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
