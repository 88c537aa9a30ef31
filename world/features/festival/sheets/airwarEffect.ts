/*
 * Lists the shots and skills of the air war, one row for each pair of type and level. The hero's
 * rows have levels 1 to 4 and the enemies' start at 101, so both sides can use the same types
 * without a clash. airwarEffectGroup picks the types, and the line-ups of the enemies add the
 * level.
 */
import { type RowOf, sheet } from '../../../game/sheet';

type Effect = RowOf<'airwarEffect'>;

/** Row, fan, two that wind round each other, seekers, aimed shots, beam and ring; then the two skills. */
const [ROW, FAN, TWINE, SEEK, AIM, BEAM, RING, FLASH, WAVES] = [1, 2, 3, 4, 5, 6, 7, 8, 9];

/**
 * Makes one row for each level. What a level sets replaces the common value, arrays as a whole:
 * TWINE has harm 2.4 at level 1, where nothing is set, and 3 at level 2.
 */
const weapon = (type: number, common: Effect, levels: Record<number, Effect>): Effect[] =>
  Object.entries(levels).map(([level, more]) => ({ type, level: Number(level), ...common, ...more }));

/**
 * Base of all enemy fire. Each pattern spreads it first and then overrides it: ROW and FAN keep
 * the speed of 4.2, while TWINE takes 3.8. The harm of 1 holds for all of them.
 */
const dark = { speed: 4.2, harm: 1, hurtEff: 'air_hit', attArea: [22] };

/**
 * A line-up gives one level for a whole group, so each type in the group needs a row at that
 * level: group 23 at 103 takes AIM 103 and BEAM 103. The hero's SEEK starts at level 2, so at
 * level 1 group 3 has a row for TWINE alone.
 */
export default sheet<Effect>(
  [
    // The hero's weapons, up to level 4.
    ...weapon(
      ROW,
      { att: 'air_sword', attGap: 170, speed: 0.9, harm: 2, hurtEff: 'air_hit', attArea: [20] },
      {
        1: { params: [2, 26] },
        2: { params: [3, 26] },
        3: { params: [4, 26] },
        4: { params: [5, 26], harm: 2.4 },
      },
    ),
    ...weapon(
      FAN,
      { att: 'air_talisman', attGap: 200, speed: 1, harm: 2.2, hurtEff: 'air_hit', attArea: [24] },
      {
        1: { params: [3, 5] },
        2: { params: [5, 5] },
        3: { params: [7, 5] },
        4: { params: [9, 5], harm: 2.4 },
      },
    ),
    ...weapon(
      TWINE,
      { att: 'air_pearl', attGap: 180, speed: 1, harm: 2.4, hurtEff: 'air_hit', attArea: [30], params: [2, 34, 320] },
      { 1: {}, 2: { harm: 3 }, 3: { harm: 3.6 }, 4: { harm: 4.4 } },
    ),
    ...weapon(
      SEEK,
      { att: 'air_feather', attGap: 720, speed: 1.5, harm: 3, hurtEff: 'air_hit', attArea: [24] },
      {
        2: { params: [2, 50, 120, 300, 1500] },
        3: { params: [3, 40, 180, 300, 1500] },
        4: { params: [4, 35, 240, 320, 1500] },
      },
    ),

    // What enemies fire.
    ...weapon(ROW, { ...dark, att: 'air_ember' }, { 101: { params: [1], attGap: 1900 } }),
    ...weapon(
      FAN,
      { ...dark, att: 'air_ember' },
      {
        101: { params: [3, 24], attGap: 2300 },
        102: { params: [5, 18], attGap: 1700 },
        103: { params: [7, 15], attGap: 1350 },
        // Even: whoever is right below it is safe.
        104: { params: [4, 28], attGap: 3000 },
        105: { params: [6, 28], attGap: 2300 },
      },
    ),
    ...weapon(TWINE, { ...dark, att: 'air_ember', speed: 3.8 }, { 101: { params: [2, 60, 340], attGap: 900 } }),
    ...weapon(
      SEEK,
      { ...dark, att: 'air_wisp', speed: 4.6 },
      { 101: { params: [1, 0, 0, 46, 2200], attGap: 3000 }, 103: { params: [3, 50, 500, 52, 2400], attGap: 2900 } },
    ),
    ...weapon(
      AIM,
      { ...dark, att: 'air_needle', speed: 3.3 },
      {
        101: { params: [1], attGap: 2700 },
        102: { params: [3, 14], attGap: 1500 },
        103: { params: [3, 20], attGap: 1250 },
      },
    ),
    ...weapon(
      BEAM,
      { ...dark, att: 'air_beam', speed: 1, scale: 2, attArea: [64, 1400] },
      { 101: { params: [1], attGap: 3400 }, 103: { params: [1], attGap: 3000 } },
    ),
    ...weapon(
      RING,
      { ...dark, att: 'air_ember', speed: 4.6 },
      {
        101: { params: [8, 45], attGap: 2900 },
        102: { params: [14, 26, 80], attGap: 2600 },
        103: { params: [12, 30], attGap: 2200 },
      },
    ),

    { type: FLASH, level: 1, params: [1], attGap: 100, skill: 'air_flash', scale: 2.5, harm: 36, hurtEff: 'air_hit' },
    {
      type: WAVES,
      level: 1,
      params: [2, 3, 450],
      attGap: 100,
      skill: 'air_wave',
      harm: 15,
      hurtEff: 'air_hit',
      attArea: [720, 170],
      speed: 1.1,
    },
  ],
  { att: 'effect', skill: 'effect', hurtEff: 'effect' },
  ['type', 'level'],
);
