import type { WebPageProps } from '@/platform/webPage/types';

export { leadsToDocument } from '@/platform/webPage/leadsToDocument.web';

/** Stands for the page of a web view: `jest.mock('@/platform/webPage', () => require('@/test/webPage'))`. */
export const WebPage = jest.fn<null, [Required<WebPageProps>]>(() => null);

/** What the page that was drawn last was given. */
export const shownPage = () => WebPage.mock.lastCall![0];
