import { bookingForms } from './forms/bookingForms'
import { testForms } from './forms/testForms'

testForms(bookingForms)
