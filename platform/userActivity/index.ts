export { ActivityArea } from './ActivityArea';
export type { ActivityAreaProps } from './types';
