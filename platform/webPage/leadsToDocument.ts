import { request } from '../transport';
import { isDocument } from './pageUrl';

/** A page comes late rather than never. */
const PATIENCE = 3_000;

/** Whether the system is to open an address. Android's web view draws no PDF, and does not tell that it got one. */
export async function leadsToDocument(url: string): Promise<boolean> {
  if (isDocument(url)) return true;
  const stop = new AbortController();
  const timer = setTimeout(() => stop.abort(), PATIENCE);
  try {
    const { headers } = await request(url, { method: 'HEAD', signal: stop.signal });
    return headers.get('content-type')?.startsWith('application/pdf') ?? false;
  } catch {
    return false;
  } finally {
    clearTimeout(timer);
  }
}
