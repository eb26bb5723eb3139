import { accountForms } from './forms/accountForms'
import { walkForms } from './forms/walkForms'

walkForms(accountForms)
