import { type RowOf, sheet } from '../../../game/sheet';

const [BOXES, MONSTERS] = [1, 2];
const JADE = 10100001;

const target = (id: number, type: number, desc: string, needNum: number): RowOf<'mazeTarget'> => ({
  ...{ id, maze: Math.floor(id / 100), level: Math.floor(id / 10) % 10, type, desc, needNum },
  awardList: [{ id: JADE, num: 5 * needNum }],
});

export default sheet<RowOf<'mazeTarget'>>(
  [
    target(200111, BOXES, '開啟寶箱{0}', 1),
    target(200121, MONSTERS, '擊敗妖物{0}', 1),
    target(200211, BOXES, '開啟寶箱{0}', 1),
    target(200212, MONSTERS, '擊敗妖物{0}', 2),
    target(200221, MONSTERS, '擊敗妖物{0}', 2),
    target(200231, MONSTERS, '擊敗妖物{0}', 1),
  ],
  { maze: 'maze', awardList: 'item' },
);
