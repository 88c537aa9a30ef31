/*
 * Raises the gu mother's soul level by level, with experience from paid training and from
 * answering her needs. Experience fills a bar first and then the balls of the level; when all are
 * full, an upgrade moves to the next level and empties them. Progress is kept on the record from
 * motherOf, and the sheet row of the level being trained sets the limits. The finished level gives
 * every hero attributes, so an upgrade pushes the warriors again.
 */
import { chance } from '@/engine/time/sources';
import { area } from '../../game/area';
import { int } from '../../game/args';
import type { Player } from '../../game/Player';
import { remote, takes } from '../../game/remote';
import { played } from '../../game/today';
import { row } from '../../sheets';
import { asAttack, pushWarriors } from '../warrior/warriors';
import { motherOf } from './mothers';

const TRAINED = 1550;
const CARED = 1551;
const TRAINED_WELL = 1552;
const RISEN = 1553;
const NEED = 1554;

const CARES = 2175;
/**
 * Half an hour in milliseconds, counted from the last answered need.
 */
const CARE_PAUSE = 1_800_000;
const NEEDS = 3;
const EXP = 20;
const RIGHT_EXP = 60;
const WRONG_EXP = 20;
const CRITICAL = 0.12;
const LAST_LEVEL = 3;

const luckOf = area('guSoulLuck', () => ({ isCritical: false }));

/** The level that is trained. */
const nextOf = (player: Player) => {
  const { guMuSoulStage, guMuSoulLevel } = motherOf(player);
  // Without such a row the soul is at its highest level; callers take undefined to mean that.
  return row('guMuSoulStage', guMuSoulStage, guMuSoulLevel + 1);
};

/** What the finished levels give every hero. */
function bonusOf(player: Player) {
  const { guMuSoulStage: stage, guMuSoulLevel: level } = motherOf(player);
  // Level 0 means that a stage has just begun, so the last row of the stage before still counts.
  // Stage 2, level 0 reads stage 1, level 3. Only one row is read, so it has to hold running
  // totals. If no row is found, the bonus is zero.
  const done = level ? row('guMuSoulStage', stage, level) : row('guMuSoulStage', stage - 1, LAST_LEVEL);
  const { totalAtt = 0, totalPhyDef = 0, totalMagDef = 0, totalHp = 0 } = done ?? {};
  return { att: totalAtt, phyDef: totalPhyDef, magDef: totalMagDef, hp: totalHp };
}

const openBalls = (player: Player) => {
  const { guMuBallExp } = motherOf(player);
  // Gives the indexes of balls below their limit, a missing entry counting as 0. Limits 100, 100,
  // 100 with 100, 40 stored give 1 and 2.
  return (nextOf(player)?.ballExp ?? []).flatMap((most, i) => ((guMuBallExp[i] ?? 0) < most ? i : []));
};

/**
 * Also true at the highest level, where there is no limit, so callers that care must ask nextOf
 * too.
 */
const isBarFull = (player: Player) => motherOf(player).guMuSoulExp >= (nextOf(player)?.exp ?? 0);

/** Tells the ball that has taken it; −1 for the bar. */
function gain(player: Player, exp: number): number {
  const mother = motherOf(player);
  const next = nextOf(player);
  if (!next) return -1;
  if (!isBarFull(player)) {
    // What goes over the limit is lost and does not pass to a ball: 190 of 200 plus 60 stops at
    // 200.
    mother.guMuSoulExp = Math.min(next.exp!, mother.guMuSoulExp + exp);
    return -1;
  }
  const open = openBalls(player);
  // With no ball open the draw finds nothing and −1 comes back, the same answer as for the bar,
  // and the experience is dropped.
  const ball = open[Math.floor(chance() * open.length)] ?? -1;
  if (ball >= 0) mother.guMuBallExp[ball] = Math.min(next.ballExp![ball], (mother.guMuBallExp[ball] ?? 0) + exp);
  return ball;
}

export default remote({
  today: [played(CARES)],

  methods: {
    guMuSoulTrain: takes([], (player) => {
      const mother = motherOf(player);
      const next = nextOf(player) ?? player.refuse('已滿級');
      // Checked before payment, so that nobody pays for experience that has nowhere to go.
      if (isBarFull(player) && !openBalls(player).length) player.refuse('化靈已圓滿，請先突破');
      player.bag.take([next.trainConsume!]);
      const luck = luckOf(player);
      // A critical doubles or triples the 20 points, giving 40 or 60. The ordered one is used up
      // by the next training.
      const crRate = luck.isCritical || chance() < CRITICAL ? 2 + Math.floor(chance() * 2) : 1;
      luck.isCritical = false;
      mother.guMuSoulTrainConsumes++;
      const exp = EXP * crRate;
      const ballIndex = gain(player, exp);
      const answer = { exp, crRate, guMuSoulConsumes: mother.guMuSoulTrainConsumes, ballIndex };
      player.push(crRate > 1 ? TRAINED_WELL : TRAINED, answer);
    }),

    guMuSoulFinishEvent: takes([int], (player, selectId) => {
      const mother = motherOf(player);
      if (!mother.guMuSoulCurrEvent || !row('guMuSoulEvent', selectId)) player.refuse('蠱母暫時不需要照料');
      player.counter(CARES).spend();
      // Must be compared before the need is cleared below. A wrong answer also ends the need and
      // uses up a care, but earns 20 instead of 60.
      const exp = selectId === mother.guMuSoulCurrEvent ? RIGHT_EXP : WRONG_EXP;
      mother.guMuSoulCurrEvent = 0;
      mother.lastGuMuSoulEventTime = player.world.clock.now();
      player.push(CARED, { exp, lastTime: mother.lastGuMuSoulEventTime, selectId, ballIndex: gain(player, exp) });
    }),

    guMuSoulUpgrade: takes([], (player) => {
      const mother = motherOf(player);
      if (!nextOf(player) || !isBarFull(player) || openBalls(player).length) player.refuse('尚未達到突破條件');
      mother.guMuSoulLevel++;
      // Level 3 turns into level 0 of the next stage only where that stage exists; in the last
      // stage it stays at 3, and nextOf then finds nothing.
      if (mother.guMuSoulLevel === LAST_LEVEL && row('guMuSoulStage', mother.guMuSoulStage + 1, 1)) {
        mother.guMuSoulStage++;
        mother.guMuSoulLevel = 0;
      }
      mother.guMuSoulExp = 0;
      // Read after the level has moved, so that the balls match the new row in number.
      mother.guMuBallExp = (nextOf(player)?.ballExp ?? []).map(() => 0);
      const { guMuSoulLevel: level, guMuSoulStage: stage, guMuSoulTrainConsumes } = mother;
      player.push(RISEN, { exp: 0, level, stage, guMuSoulConsumes: guMuSoulTrainConsumes });
      pushWarriors(player);
    }),

    guMuSoulRefreshEvent: takes([], (player) => {
      const mother = motherOf(player);
      const isDue = player.world.clock.now() >= mother.lastGuMuSoulEventTime + CARE_PAUSE;
      // A need still waiting is sent again unchanged, and 0 is sent when none is due. A draw of
      // 0.5 gives 1 + 1 = need 2.
      if (!mother.guMuSoulCurrEvent && isDue && player.counter(CARES).left > 0) {
        mother.guMuSoulCurrEvent = 1 + Math.floor(chance() * NEEDS);
      }
      player.push(NEED, mother.guMuSoulCurrEvent);
    }),
  },

  attributes(add, player, _warrior, formId) {
    add(asAttack(formId, bonusOf(player)));
  },

  switches: {
    蠱母需要照料(player) {
      const mother = motherOf(player);
      // Steps through the needs in a circle: 0 to 1, 1 to 2, 2 to 3, 3 back to 1.
      mother.guMuSoulCurrEvent = (mother.guMuSoulCurrEvent % NEEDS) + 1;
      player.push(NEED, mother.guMuSoulCurrEvent);
    },
    填滿蠱母化靈(player) {
      const mother = motherOf(player);
      const next = nextOf(player) ?? player.refuse('已滿級');
      const exp = next.exp! - mother.guMuSoulExp;
      mother.guMuSoulExp = next.exp!;
      const answer = { crRate: 1, guMuSoulConsumes: mother.guMuSoulTrainConsumes };
      // Reports the fill as ordinary trainings, one for the bar and one per ball that lacked
      // something, without raising the count of trainings.
      if (exp > 0) player.push(TRAINED, { ...answer, exp, ballIndex: -1 });
      next.ballExp?.forEach((most, ballIndex) => {
        const missing = most - (mother.guMuBallExp[ballIndex] ?? 0);
        mother.guMuBallExp[ballIndex] = most;
        if (missing > 0) player.push(TRAINED, { ...answer, exp: missing, ballIndex });
      });
    },
    下次化靈暴擊: (player) => void (luckOf(player).isCritical = true),
  },
});
