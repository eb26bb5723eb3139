// What the workers ask for later than the start, since the rules of all countries' numbers are large.
export { readPhoneNumber } from 'app/components/phone/phoneNumbers'
