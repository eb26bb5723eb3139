import type { PayloadAction } from '@reduxjs/toolkit'
import { writeAmount } from 'app/i18n/localized'
import { emptyText, filledNumber, filledText } from 'app/screens/EditListing/checkedText'
import { createFieldSlice } from 'app/screens/EditListing/createFieldSlice'
import { toggle } from 'app/services/state/toggle'
import {
  ApplyToTimeVariant,
  clockStamp,
  validateEndTime,
  type CalendarPriceRecord,
  type CalendarRateGroup,
} from './calendarRate'

/** The rate being added or changed. */
const emptyForm = {
  isLoading: false,
  errorMessage: '',
  /** Nothing while a new rate is added. */
  selectedGroupId: null as string | null,
  title: emptyText,
  hourlyRate: emptyText,
  applyToDays: [] as number[],
  applyToTime: {
    variant: ApplyToTimeVariant.AllDay,
    after: { starts: clockStamp(17) },
    custom: { starts: clockStamp(9), ends: clockStamp(17), isEndValid: false },
  },
}

const initialState = {
  ...emptyForm,
  /** The list may lack rates that the listing has. */
  haveRatesFailed: false,
  pricesByGroup: [] as CalendarRateGroup[],
  prices: [] as CalendarPriceRecord[],
}

type Prices = Pick<typeof initialState, 'pricesByGroup' | 'prices'>

function checkEnd({ applyToTime: { custom } }: typeof initialState) {
  custom.isEndValid = validateEndTime(custom.starts, custom.ends)
}

export const calendarPricingSlice = createFieldSlice({
  name: 'pricing/calendar_pricing',
  initialState,
  reducers: {
    changeTitle(state, { payload }: PayloadAction<string>) {
      state.title = filledText(payload)
    },
    changeHourlyRate(state, { payload }: PayloadAction<string>) {
      state.hourlyRate = filledNumber(payload)
    },
    setDay(state, { payload }: PayloadAction<number>) {
      state.applyToDays = toggle(state.applyToDays, payload)
      checkEnd(state)
    },
    changeApplyToTime(state, { payload }: PayloadAction<ApplyToTimeVariant>) {
      state.applyToTime.variant = payload
      checkEnd(state)
    },
    changeApplyToTimeAfterStarts(state, { payload }: PayloadAction<number>) {
      state.applyToTime.after.starts = payload
    },
    changeApplyToTimeCustomStarts(state, { payload }: PayloadAction<number>) {
      state.applyToTime.custom.starts = payload
      checkEnd(state)
    },
    changeApplyToTimeCustomEnds(state, { payload }: PayloadAction<number>) {
      state.applyToTime.custom.ends = payload
      checkEnd(state)
    },
    setRateByGroupId(state, { payload: id }: PayloadAction<string>) {
      const group = state.pricesByGroup.find(({ group_id }) => group_id === id)
      const record = state.prices.find(({ group_id }) => group_id === id)
      state.selectedGroupId = id
      state.title = { value: group?.name ?? '', isValid: true }
      state.hourlyRate = { value: writeAmount(group?.hourly_rate), isValid: true }
      state.applyToDays = group?.dows ?? []
      const { applyToTime } = state
      if (record?.all_day ?? true) {
        applyToTime.variant = ApplyToTimeVariant.AllDay
      } else {
        // Also a rate that was given a start only: the editor then fills in an end.
        applyToTime.variant = ApplyToTimeVariant.CustomTime
        const { h: startHour = 9, m: startMinute } = record?.start?.time ?? {}
        const { h: endHour = 17, m: endMinute } = record?.end?.time ?? {}
        applyToTime.custom.starts = clockStamp(startHour, startMinute)
        applyToTime.custom.ends = clockStamp(endHour, endMinute)
      }
      checkEnd(state)
    },
    clearCalendarPricingFields(state) {
      Object.assign(state, emptyForm)
    },
    getCalendarPricesRequest(state) {
      state.isLoading = true
      state.haveRatesFailed = false
    },
    getCalendarPricesSuccess(state, { payload }: PayloadAction<Prices>) {
      state.isLoading = false
      state.errorMessage = ''
      state.haveRatesFailed = false
      state.prices = payload.prices
      state.pricesByGroup = payload.pricesByGroup
    },
    getCalendarPricesFailure(state, { payload }: PayloadAction<string>) {
      state.isLoading = false
      state.haveRatesFailed = true
      state.errorMessage = payload
    },
    deleteCalendarRateRequest(state, _action: PayloadAction<string>) {
      state.isLoading = true
    },
    deleteCalendarRateSuccess(state, { payload }: PayloadAction<string>) {
      state.isLoading = false
      state.errorMessage = ''
      // The list may not have loaded again.
      state.pricesByGroup = state.pricesByGroup.filter(({ group_id }) => group_id !== payload)
    },
    deleteCalendarRateFailure(state, { payload }: PayloadAction<string>) {
      state.isLoading = false
      state.errorMessage = payload
    },
  },
})

export const {
  changeTitle,
  changeHourlyRate,
  setDay,
  changeApplyToTime,
  changeApplyToTimeAfterStarts,
  changeApplyToTimeCustomStarts,
  changeApplyToTimeCustomEnds,
  setRateByGroupId,
  clearCalendarPricingFields,
  getCalendarPricesRequest,
  getCalendarPricesSuccess,
  getCalendarPricesFailure,
  deleteCalendarRateRequest,
  deleteCalendarRateSuccess,
  deleteCalendarRateFailure,
} = calendarPricingSlice.actions
