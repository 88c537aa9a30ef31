import { JADE } from '@/conf/goods';
import { type RowOf, sheet } from '../../../game/sheet';
import { cardOf } from '../../warrior/heroes';
import { MEET_TICKET, RELATION_JADE, TICKET } from '../goods';

const [BY_RECHARGE, BY_SUMMONS] = [1, 2];
const STAR_SAND = 34000020;
/** Who waits at the end of each stage. */
const SWORDSMEN = [227, 225, 510];

/** What was paid and drawn counts through the whole run, so each stage begins where the last has ended. */
const GRADES = { [BY_RECHARGE]: [30, 300, 600, 1000], [BY_SUMMONS]: [10, 30, 60, 100] };

function milestones(stage: number, hero: number, type: number): RowOf<'carrySwordAward'>[] {
  const grades = GRADES[type];
  return grades.map((grade, i) => ({
    id: stage * 100 + type * 10 + i + 1,
    stage,
    type,
    grade: grade + (stage - 1) * grades.at(-1)!,
    awards: [
      ...(i === grades.length - 1 ? [{ id: cardOf(hero), num: 1 }] : []),
      { id: type === BY_RECHARGE ? MEET_TICKET : TICKET, num: i + 1 },
      { id: type === BY_RECHARGE ? JADE : RELATION_JADE, num: 50 * (i + 1) },
      { id: STAR_SAND, num: 5 * (i + 1) },
    ],
  }));
}

export default sheet<RowOf<'carrySwordAward'>>(
  SWORDSMEN.flatMap((hero, i) => [BY_RECHARGE, BY_SUMMONS].flatMap((type) => milestones(i + 1, hero, type))),
  { stage: 'carrySword', awards: 'item' },
);
