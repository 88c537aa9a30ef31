import { type RowOf, sheet } from '../../../game/sheet';
import { PROTAGONIST } from '../heroes';
import { TEAM_SCORE } from '../majorSkills';

const TOP = 3;

/** `first`: what unlocking it takes. Each further level takes a star and five scores more. */
function levels(
  id: number,
  partners: number[][],
  first: { major: number; partner: number; scores: number; drama?: number },
) {
  return Array.from({ length: TOP + 1 }, (_, level): RowOf<'teamSkill'> => {
    const more = Math.max(0, level - 1);
    return {
      id,
      level,
      groups: partners.map((group) => [PROTAGONIST, ...group]),
      exp: 40 * level,
      majorStarLimit: first.major,
      warriorStarLimit: first.partner + more,
      dramaLimit: level === 1 ? (first.drama ?? 0) : 0,
      consume: level ? [{ id: TEAM_SCORE, num: first.scores + 5 * more }] : [],
    };
  });
}

/** The levels of the team skills. */
export default sheet<RowOf<'teamSkill'>>(
  [
    ...levels(100001, [[201], [225]], { major: 3, partner: 1, scores: 5 }),
    ...levels(100002, [[222], [221], [208], [211, 212], [219], [220], [230, 226]], {
      major: 3,
      partner: 2,
      scores: 10,
    }),
    ...levels(100003, [[223, 216]], { major: 3, partner: 2, scores: 60, drama: 20000020 }),
    ...levels(100004, [[231], [232]], { major: 5, partner: 4, scores: 20 }),
  ],
  { groups: 'warrior', dramaLimit: 'drama', consume: 'item' },
  ['id', 'level'],
);
