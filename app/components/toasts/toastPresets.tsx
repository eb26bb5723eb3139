/*
 * Ready-made toasts that can be requested from outside of components. Each function passes a
 * `ToastMessage` to `NotifyUser`, and the texts are looked up when the message renders, not on
 * import.
 */
import { localized } from 'app/i18n/localized'
import { NotifyUser } from './NotifyUser'
import { ToastMessage } from './ToastMessage'

/**
 * In milliseconds, shorter than the default of `ToastBox`.
 */
export const PRESET_DURATION = 3000

const MessageReportedMessage = () => (
  <ToastMessage
    title={localized('components.toasts.message_reported.title')}
    numberOfLines={0}
    showCloseButton
  />
)

/** The host has confirmed the calendar, or wants to be asked again later. */
const CalendarAvailabilityMessage = ({
  messageType,
}: {
  /**
   * Selects the text only; the colour comes from the type that the callers below pass.
   */
  messageType: 'confirmed' | 'reminder'
}) => (
  <ToastMessage
    title={
      messageType === 'confirmed'
        ? localized('components.toasts.calendar_availability.success')
        : localized('components.toasts.calendar_availability.remind_later')
    }
    numberOfLines={0}
    showCloseButton
  />
)

/**
 * Each call creates a new element, which `ToastHost` doesn't recognise as the same content, so
 * repeated calls add toasts instead of replacing one.
 */
export const showReportedMessagesSuccessToast = () =>
  NotifyUser(<MessageReportedMessage />, 'warning', PRESET_DURATION)

export const showCalendarAvailabilityRemindLaterToast = () =>
  NotifyUser(<CalendarAvailabilityMessage messageType="reminder" />, 'warning', PRESET_DURATION)

export const showCalendarAvailabilityConfirmedToast = () =>
  NotifyUser(<CalendarAvailabilityMessage messageType="confirmed" />, 'success', PRESET_DURATION)
