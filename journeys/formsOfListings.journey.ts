import { editingForms } from './forms/editingForms'
import { walkForms } from './forms/walkForms'

walkForms(editingForms)
