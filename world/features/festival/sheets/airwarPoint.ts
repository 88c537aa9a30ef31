/*
 * Sets up the six points of the air war: the hero's hit points, weapon group and skill, the
 * background, and the line-ups in their order. The ids are those of airwarChapterPoint, which
 * holds the chapter and the next point.
 */
import { type RowOf, sheet } from '../../../game/sheet';

/** Line-ups in the order in which they come; `[101, 2]` comes twice. */
const waves = (...list: (number | [id: number, times: number])[]) =>
  list.map((one) => (typeof one === 'number' ? { value: one, weight: 1 } : { value: one[0], weight: one[1] }));

const initHp = 5;
/**
 * Types in airwarEffect, not ids of groups.
 */
const [FLASH, WAVES] = [8, 9];
const first = { initHp, attEffGroup: 1, skillEff: FLASH, bg: 'airwar_river' };
const second = { initHp, attEffGroup: 2, skillEff: WAVES, bg: 'airwar_peaks' };

export default sheet<RowOf<'airwarPoint'>>(
  [
    { id: 1001, name: '霧渡晨飛', ...first, enemyList: waves([101, 2], 102, 103, 104, 105, 106, 109) },
    { id: 1002, name: '蘆汀逐鴉', ...first, enemyList: waves(201, 202, 203, 204, 205, 206, [201, 2], 209) },
    { id: 1003, name: '雲海尋面', ...first, enemyList: waves(301, 302, 303, 304, 305, 306, 301, 309) },
    { id: 2001, name: '墨雨初歇', ...second, enemyList: waves([401, 2], 402, 403, 404, 405, 409) },
    { id: 2002, name: '千山斷線', ...second, enemyList: waves(501, 502, 503, 504, 505, 501, 509) },
    { id: 2003, name: '鵬翼蔽天', ...second, enemyList: waves(601, 602, 603, 604, 605, 606, 609) },
  ],
  {
    attEffGroup: 'airwarEffectGroup',
    // The ids sit inside objects, so a function has to pick them out for the reference to
    // airwarEnemyLineup.
    enemyList: ({ enemyList = [] }) => [['airwarEnemyLineup', enemyList.map(({ value }) => value)]],
  },
);
