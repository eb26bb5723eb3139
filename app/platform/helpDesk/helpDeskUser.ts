/**
 * All fields are optional, so an update can carry only the changes.
 */
export type HelpDeskUser = {
  email?: string
  userId?: string
  name?: string
  customAttributes?: Record<string, string>
}
