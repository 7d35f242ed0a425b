/** Stands beside the kit's index, so that the first screen does not load React Native's virtual list. */
export { LongList } from './components/foundation/scroll/LongList';
