import { peopleForms } from './forms/peopleForms'
import { testForms } from './forms/testForms'

testForms(peopleForms)
