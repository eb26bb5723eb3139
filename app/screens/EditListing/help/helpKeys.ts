/** The help pages, by the editors that lead to them. */
export type HelpKey =
  | 'title'
  | 'size'
  | 'description'
  | 'cancellation_policy'
  | 'house_rules'
  | 'arrival_instructions'
  | 'discounts'
