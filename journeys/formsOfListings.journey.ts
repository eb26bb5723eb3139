import { editingForms } from './forms/editingForms'
import { testForms } from './forms/testForms'

testForms(editingForms)
