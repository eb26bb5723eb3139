import { localized, localizedWithArgs } from 'app/i18n/localized'
import { formatHours } from 'app/i18n/localizedCount'

/** In minutes. */
export const getBufferTimeOptions = () =>
  [
    {
      value: '0',
      label: localized('host_calendar.buffer_time.none.title'),
      hintText: localized('host_calendar.buffer_time.none.description'),
    },
    { value: '30', label: localizedWithArgs('common.labels.mins', 30) },
    { value: '60', label: formatHours(1) },
    { value: '120', label: formatHours(2) },
  ].map((option) => ({ ...option, key: option.value }))
