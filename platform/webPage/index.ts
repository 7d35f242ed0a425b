export type { WebPageProps } from './types';
export { leadsToDocument } from './leadsToDocument';
export { WebPage } from './WebPage';
