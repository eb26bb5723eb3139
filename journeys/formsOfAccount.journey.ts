import { accountForms } from './forms/accountForms'
import { testForms } from './forms/testForms'

testForms(accountForms)
