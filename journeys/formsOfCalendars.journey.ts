import { calendarForms } from './forms/calendarForms'
import { walkForms } from './forms/walkForms'

walkForms(calendarForms)
