import { bookingForms } from './forms/bookingForms'
import { walkForms } from './forms/walkForms'

walkForms(bookingForms)
