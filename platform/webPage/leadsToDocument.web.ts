import { isDocument } from './pageUrl';

/** A browser draws what else turns out to be a document, and may not ask other origins about it. */
export const leadsToDocument = (url: string): Promise<boolean> => Promise.resolve(isDocument(url));
