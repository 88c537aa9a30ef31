import { type RowOf, sheet } from '../../../game/sheet';

/** Spirits that help in fights, under the numbers of their items. */
export default sheet<RowOf<'elf'>>(
  [
    { id: 110100001, name: '燈火貓', color: 3, assets: 520101, attType: 2, attackDelay: 6 },
    { id: 110100002, name: '渡口狸', color: 4, assets: 520102, attType: 2, attackDelay: 6 },
    { id: 110100003, name: '餘燼狐', color: 5, assets: 520103, attType: 1, attackDelay: 4 },
  ],
  { assets: 'assets', color: 'color' },
);
