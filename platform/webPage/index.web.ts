export type { WebPageProps } from './types';
export { leadsToDocument } from './leadsToDocument.web';
export { WebPage } from './WebPage.web';
