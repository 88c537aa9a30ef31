import { rowsOf } from '../sheets';
import type { File } from './files';
import { shellFile } from './shell';

const PERSON = 5;

/** What the page lets search for, each as "id name". */
export type Names = Record<'items' | 'features' | 'people' | 'fights', string[]>;

const named = (rows: readonly { id?: number; name?: string }[]) => rows.map(({ id, name }) => `${id} ${name}`);

const names = (): Names => ({
  items: named(rowsOf('item')),
  features: named(rowsOf('feature')),
  people: named(rowsOf('pvePoint').filter(({ type }) => type === PERSON)),
  fights: named(rowsOf('pvePoint').filter(({ warriors }) => warriors)),
});

/** The operators' site. It knows nothing of any player: all that it does, it asks of the game that shows it. */
export async function gmFile(path: string): Promise<File | null> {
  if (['/', '/dt_system', '/dt_fightrecord'].includes(path)) return shellFile('gm/index.html');
  if (path === '/names') return { type: 'application/json', body: JSON.stringify(names()) };
  return path.startsWith('/shell/') ? shellFile(path.slice('/shell/'.length)) : null;
}
