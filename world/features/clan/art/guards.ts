/** The clan's beasts as the screens show them: their heads in cells, and their whole bodies. */
import { at, circle, clipped, type Drawing, glow } from '../../../art/draw';
import { guardians } from '../../../art/guardians';
import { row } from '../../../sheets';

const HEAD = 96;
/** Round, as the heads of heroes: it leaves the cell's frame and grade free. */
const ROUND = 'M6 47a42 42 0 0 1 84 0a42 42 0 0 1 -84 0Z';
/** The tortoise carries its head before its shell. */
const LOW_HEADS = ['1'];
const BODY = 300;

function beastOf(id: string): string | null {
  const url = row('assets', row('clanGuard', id)?.assets ?? 0)?.url ?? '';
  return guardians[url.replace('spirit_', '')]?.() ?? null;
}

export function head(id: string): Drawing | null {
  const beast = beastOf(id);
  const foot = LOW_HEADS.includes(id) ? 0.91 : 1.26;
  return beast ? { width: HEAD, height: HEAD, body: clipped(ROUND, at(HEAD / 2, HEAD * foot, beast, 0.72)) } : null;
}

export function body(id: string): Drawing | null {
  const beast = beastOf(id);
  const light = circle(BODY / 2, BODY / 2, BODY / 2, glow([0, '#FFF6D8', 0.6], [1, '#FFF6D8', 0]));
  return beast ? { width: BODY, height: BODY, body: light + at(BODY / 2, BODY * 0.93, beast, 1.45) } : null;
}
