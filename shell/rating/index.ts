export { RatingAppTile } from './RatingAppTile';
export { useStorePage } from './storePages';
