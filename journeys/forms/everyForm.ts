import type { FormName } from 'app/services/forms/formTitles'
import { accountForms } from './accountForms'
import { bookingForms } from './bookingForms'
import { calendarForms } from './calendarForms'
import { editingForms } from './editingForms'
import type { FormCase } from './formCase'
import { peopleForms } from './peopleForms'

/** A form (`FormName`) without a case in one of these tables is a type error. */
export const everyForm: Record<FormName, FormCase | FormCase[]> = {
  ...accountForms,
  ...bookingForms,
  ...calendarForms,
  ...editingForms,
  ...peopleForms,
}
