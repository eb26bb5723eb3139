export { PlayedCardField as CardField } from './PlayedCardField'
