export const eventDetails = {
  'event_details.button.contact_support': 'Contactar con soporte',
  'event_details.button.messaage_host': 'Escribir al anfitrión',
}
