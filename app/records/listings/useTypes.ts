/** What a space is hired for, as the server writes it in listings and activities. */
export enum UseType {
  Event = 'Event',
  Production = 'Production',
  Meeting = 'Off-Site',
}

/** The default for guests without a recent use type. */
export const DEFAULT_USE_TYPE = UseType.Production
