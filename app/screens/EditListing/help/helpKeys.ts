/** The help pages, named after the editors that link to them. */
export type HelpKey =
  | 'title'
  | 'size'
  | 'description'
  | 'cancellation_policy'
  | 'house_rules'
  | 'arrival_instructions'
  | 'discounts'
