/*
 * Gives each contest type its small game, with a counter and shared awards. Rows are keyed by
 * `type`, having no id.
 */
import { type RowOf, sheet } from '../../../game/sheet';

const awards = [
  { id: 32600001, num: 30 },
  { id: 10100001, num: 20 },
];

/** The small game of each contest. */
export default sheet<RowOf<'contestFlip'>>(
  [
    { type: 1, cd: 2008, limitTime: 60, awards },
    { type: 2, cd: 2172, limitTime: 60, awards },
    { type: 3, cd: 2142, limitTime: 60, awards },
  ],
  { cd: 'cd', awards: 'item' },
  ['type'],
);
