import { calendarForms } from './forms/calendarForms'
import { testForms } from './forms/testForms'

testForms(calendarForms)
