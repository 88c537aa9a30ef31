import { type RowOf, sheet } from '../../../game/sheet';

/** How close two friends are, from so many points on. */
export default sheet<RowOf<'friendLevel'>>(
  [
    { level: 1, point: 0, desc: '萍水相逢' },
    { level: 2, point: 50, desc: '點頭之交' },
    { level: 3, point: 200, desc: '意氣相投' },
    { level: 4, point: 500, desc: '推心置腹' },
    { level: 5, point: 1000, desc: '莫逆之交' },
    { level: 6, point: 2000, desc: '生死與共' },
  ],
  {},
  ['level'],
);
