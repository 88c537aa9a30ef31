import { reportFault } from '@/engine';
import { DateUtil } from './DateUtil';
import { UrlUtil } from './UrlUtil';

/** The player waits for some of these: what takes longer would not come any more. */
const PATIENCE = 10_000;

/** Asks one of the operator's addresses. Empty when no usable answer comes. */
export async function fetchText(url: string): Promise<string> {
  const patience = new AbortController();
  const timer = setTimeout(() => patience.abort(), PATIENCE);
  try {
    const answer = await fetch(url, { signal: patience.signal });
    DateUtil.foretell(Date.parse(answer.headers.get('date') ?? ''));
    if (!answer.ok) throw new Error(`status ${answer.status}`);
    return (await answer.text()).trim();
  } catch (fault) {
    reportFault(`${fault}`, UrlUtil.clearParam(url));
    return '';
  } finally {
    clearTimeout(timer);
  }
}

/** As `fetchText`, for an address that answers a record as JSON; null when none comes. */
export async function fetchRecord(url: string): Promise<any> {
  const text = await fetchText(url);
  try {
    const record = JSON.parse(text || 'null');
    if (typeof record === 'object') return record;
  } catch {
    // Told below without the text, which may name the player.
  }
  reportFault('unreadable answer', UrlUtil.clearParam(url));
  return null;
}
