/*
 * Describes each group of enemies that flies in together: who, how many, how they move, what they
 * fire and what they drop. Small helpers each return a part of a row, and lineup merges the parts
 * over the common values; boss builds its row alone. airwarPoint then strings the line-ups
 * together by id. A new line-up needs one movement part, while fire and drops may be left out.
 */
import { type RowOf, sheet } from '../../../game/sheet';

type Lineup = RowOf<'airwarEnemyLineup'>;

/**
 * Ids in airwarEnemy; the two must be changed together.
 */
const [MOTH, LANTERN, CROW, KITE, EYE, CLOUD, ROC] = [1, 2, 3, 4, 5, 11, 12];
/** What they fire, as `airwarEffectGroup` has it. */
const [ROW, FAN, TWINE, SEEK, AIM, RING, AIM_RING, FAN_SEEK, AIM_BEAM] = [11, 12, 13, 14, 15, 17, 21, 22, 23];
/**
 * With RIGHT_END, 12 percent beyond the edges of the stage, so that enemies enter and leave out of
 * sight.
 */
const LEFT_END = -12;
const RIGHT_END = 112;

/** `rowGap` in px. */
const columns = (count: number, rowGap = 130): Lineup => ({ moveType: 1, moveParam: [count, rowGap] });
/** Places in percent of the stage; `gap` in px. */
const line = (x: number, y: number, toX: number, toY: number, gap = 110): Lineup => ({
  moveType: 2,
  moveParam: [x, y, toX, toY, gap],
});
/**
 * Starts at -6, above the top edge. It shares its moveType with across, which starts at a side
 * instead.
 */
const wave = (x: number, swing: number, gap = 100): Lineup => ({ moveType: 3, moveParam: [x, -6, swing, 1, 1, gap] });
/** From the left or the right end to the other, so high. */
const across = (y: number, swing: number, fromRight = false, gap = 110): Lineup => ({
  moveType: 3,
  moveParam: [fromRight ? RIGHT_END : LEFT_END, y, swing, fromRight ? -1 : 1, 0, gap],
});
/**
 * A single phase from 100 on, so common enemies keep one pattern, whereas a boss can list several.
 * The level must exist in airwarEffect for each type of the group.
 */
const fires = (attEffGroup: number, effLevel: number, attDelay = 900): Lineup => ({
  attEff: [{ hp: 100, attEffGroup, effLevel }],
  attDelay,
});

/** Groups of what one of them drops. */
const [WEAPON, FANS, ANY, HELP] = [1, 2, 3, 5];
/**
 * A line-up without this part has no awardGroup, as 102 shows.
 */
const drops = (awardGroup: number): Lineup => ({ awardGroup });

const common = { gap: 4600, speed: 6.4, score: 10 };
/**
 * Parts are merged from left to right, so a later one wins over an earlier one and over the common
 * values. Each enemy scores its hit points: 102 has 7 of both. The common `gap` is not that of
 * line or wave, which goes into moveParam.
 */
const lineup = (id: number, enemy: number, num: number, hp: number, ...parts: Lineup[]): Lineup =>
  Object.assign({ id, enemy, num, hp, ...common, score: hp }, ...parts);

/**
 * Takes nothing from the common values: a boss comes alone, is slower, and scores twice its hit
 * points, 1320 for 660. It flies from above the stage to the middle. Phases go from 100 downwards
 * by the hit points left: 109 begins with FAN at level 104 and goes on to 105 at 50.
 */
const boss = (
  id: number,
  enemy: number,
  hp: number,
  ...phases: [hp: number, group: number, level: number][]
): Lineup => ({
  id,
  enemy,
  hp,
  num: 1,
  boss: true,
  gap: 6000,
  speed: 4.6,
  score: hp * 2,
  moveType: 2,
  moveParam: [50, -6, 50, 50, 0],
  attEff: phases.map(([left, attEffGroup, effLevel]) => ({ hp: left, attEffGroup, effLevel })),
});

/** In hundreds by point. The last of each is its boss. */
export default sheet<Lineup>(
  [
    lineup(101, MOTH, 6, 7, columns(3), drops(WEAPON)),
    lineup(102, MOTH, 6, 7, wave(50, 220)),
    lineup(103, LANTERN, 5, 12, line(LEFT_END, 8, RIGHT_END, 60), fires(ROW, 101), drops(WEAPON)),
    lineup(104, LANTERN, 5, 12, line(RIGHT_END, 8, LEFT_END, 60), fires(ROW, 101)),
    lineup(105, CROW, 4, 20, columns(4), fires(ROW, 101), drops(HELP)),
    lineup(106, MOTH, 12, 7, columns(6, 160), drops(WEAPON)),
    boss(109, CLOUD, 660, [100, FAN, 104], [50, FAN, 105]),

    lineup(201, CROW, 6, 14, wave(30, 150), fires(ROW, 101), drops(WEAPON)),
    lineup(202, CROW, 6, 14, wave(70, 150), fires(AIM, 101)),
    lineup(203, KITE, 5, 20, across(20, 70), fires(FAN, 101), drops(ANY)),
    lineup(204, KITE, 5, 20, across(34, 70, true), fires(FAN, 101), drops(HELP)),
    lineup(205, LANTERN, 8, 16, columns(4, 180), fires(ROW, 101), drops(ANY)),
    lineup(206, EYE, 3, 44, columns(3), fires(RING, 101), drops(ANY)),
    boss(209, ROC, 780, [100, FAN, 102], [60, AIM, 102], [25, TWINE, 101]),

    lineup(301, MOTH, 12, 10, columns(4, 120), fires(AIM, 101, 2200), drops(WEAPON)),
    lineup(302, KITE, 6, 24, line(LEFT_END, 6, RIGHT_END, 70), fires(FAN, 101), drops(ANY)),
    lineup(303, KITE, 6, 24, line(RIGHT_END, 6, LEFT_END, 70), fires(FAN, 101)),
    lineup(304, EYE, 4, 52, columns(4), fires(RING, 101), drops(ANY)),
    lineup(305, CROW, 8, 20, wave(50, 240), fires(AIM, 101), drops(HELP)),
    lineup(306, LANTERN, 6, 30, across(26, 60), fires(SEEK, 101), drops(ANY)),
    boss(309, CLOUD, 700, [100, RING, 102], [66, SEEK, 103], [33, RING, 103]),

    lineup(401, CROW, 8, 22, columns(4, 150), fires(AIM, 101), drops(FANS)),
    lineup(402, EYE, 4, 50, across(18, 50), fires(FAN, 101), drops(ANY)),
    lineup(403, MOTH, 14, 12, wave(50, 260, 80), fires(ROW, 101), drops(ANY)),
    lineup(404, KITE, 6, 34, line(RIGHT_END, 10, LEFT_END, 50), fires(AIM, 101), drops(HELP)),
    lineup(405, LANTERN, 6, 36, columns(3, 200), fires(RING, 101), drops(ANY)),
    boss(409, ROC, 900, [100, AIM, 102], [50, FAN, 102]),

    lineup(501, KITE, 8, 30, columns(4, 170), fires(FAN, 101), drops(FANS)),
    lineup(502, CROW, 8, 26, wave(26, 130), fires(AIM, 101), drops(ANY)),
    lineup(503, CROW, 8, 26, wave(74, 130), fires(AIM, 101), drops(ANY)),
    lineup(504, EYE, 5, 60, columns(5), fires(RING, 101), drops(HELP)),
    lineup(505, LANTERN, 8, 36, across(24, 80, true), fires(SEEK, 101), drops(ANY)),
    boss(509, CLOUD, 860, [100, FAN_SEEK, 103], [60, RING, 102], [30, AIM_BEAM, 101]),

    lineup(601, CROW, 10, 30, columns(5, 150), fires(AIM, 101), drops(FANS)),
    lineup(602, EYE, 4, 70, across(16, 40), fires(RING, 101), drops(ANY)),
    lineup(603, EYE, 4, 70, across(32, 40, true), fires(RING, 101), drops(ANY)),
    lineup(604, KITE, 8, 40, line(LEFT_END, 4, RIGHT_END, 64), fires(FAN, 102), drops(HELP)),
    lineup(605, LANTERN, 9, 40, columns(3, 170), fires(SEEK, 101), drops(ANY)),
    lineup(606, MOTH, 16, 16, wave(50, 270, 70), fires(AIM, 101), drops(ANY)),
    boss(609, ROC, 860, [100, FAN, 102], [70, AIM_BEAM, 103], [35, AIM_RING, 103]),
  ],
  { enemy: 'airwarEnemy', awardGroup: 'airwarAwardGroup' },
);
