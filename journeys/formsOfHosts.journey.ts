import { walkForms } from './forms/walkForms'

walkForms((user) => user.startsWith('host'))
