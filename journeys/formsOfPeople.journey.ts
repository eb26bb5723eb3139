import { peopleForms } from './forms/peopleForms'
import { walkForms } from './forms/walkForms'

walkForms(peopleForms)
