export const landing = {
  'landing.landing_header.party': 'Sporting event viewing party',
}
