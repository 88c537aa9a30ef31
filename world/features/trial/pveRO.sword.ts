/*
 * Lets a player fight stages made of waves and claim an award for the waves won. An attack opens
 * the fight, the result handler stores the stage and its won waves in last, and the claim reads
 * last, clears it and pays. The attempt is spent at the claim, not at the attack. Only a claim for
 * a full set of waves moves passed forward, which unlocks the next stage of that kind.
 */
import { area } from '../../game/area';
import { int } from '../../game/args';
import type { Player } from '../../game/Player';
import { remote, takes } from '../../game/remote';
import { played } from '../../game/today';
import { needRow, rowsOf } from '../../sheets';
import { enemiesOf, openDecided, openFight } from '../fight/fights';
import { progress } from '../quests/quests';
import { type SwordStage, swordStages } from './swordStages';

const SWORD_TRAINING = 28;
const AWARDED = 2120;
const FEATURES = [1005010701, 1005010702];

const swordOf = area('sword', ({ practised }) => ({
  /** The last stage passed, by its kind. */
  passed: (practised ? { 2: 201 } : {}) as Record<number, number>,
  /** What the last fight has brought, until it is claimed. */
  last: null as { id: number; waves: number } | null,
}));

const stageOf = (player: Player, id: number) =>
  swordStages.find((stage) => stage.id === id) ?? player.refuse('關卡不存在');
const attemptsOf = (player: Player, { type }: SwordStage) => player.counter(needRow('swordTrainType', type).cd!);

/** Each wave is stronger than the one before, and more so in the later stages. */
function sidesOf({ id, waves }: SwordStage) {
  // Adding 100 per wave keeps the ids of different waves apart. The factor for fc grows with wave
  // and stage: in stage 203 the third wave has index 2 and gets 1 + 2 * 2 = 5, while in stage 201
  // it stays 1 throughout.
  const [enemies, ...later] = waves.map(({ point }, wave) =>
    enemiesOf(SWORD_TRAINING, needRow('pvePoint', point).warriors).map((one) => ({
      ...one,
      id: one.id! + 100 * wave,
      fc: one.fc! * (1 + wave * ((id % 100) - 1)),
    })),
  );
  // The stage id travels as teamId, and the result handler reads it back from there to know which
  // stage was fought.
  return { enemies, reserves: { teamId: id, waves: later } };
}

function attackSwordTrain(player: Player, id: number) {
  const stage = stageOf(player, id);
  const { type, level, waves } = stage;
  // With nothing passed in kind 1, this is 100 + 1 = 101. Earlier stages stay open, since only ids
  // above it are refused.
  const reached = (swordOf(player).passed[type] ?? type * 100) + 1;
  if (!player.hasFeature(FEATURES[type - 1]) || id > reached || level > player.profile.level)
    player.refuse('關卡尚未解鎖');
  if (attemptsOf(player, stage).left <= 0) player.refuse('次數不足');
  // An unclaimed result is lost once a new fight begins.
  swordOf(player).last = null;
  openFight(player, SWORD_TRAINING, waves[0].point, sidesOf(stage));
}

function receiveSwordTrainAward(player: Player, id: number) {
  const stage = stageOf(player, id);
  const state = swordOf(player);
  // A result from another stage counts as no win, so an award can be claimed only for the stage
  // last fought.
  const won = state.last?.id === id ? state.last.waves : 0;
  if (!won) player.refuse('當前沒有可領取的獎勵');
  state.last = null;
  attemptsOf(player, stage).spend();
  // Sums the awards of the won waves into one item, taking its id from the first wave. Wave awards
  // of 10, 20 and 30 with two waves won give 30.
  const num = stage.waves.slice(0, won).reduce((sum, { award }) => sum + award.num, 0);
  const awardItems = [{ id: stage.waves[0].award.id, num }];
  player.bag.give(awardItems);
  progress(player, 'swordTrain');
  // The maximum keeps progress from falling back when an earlier stage is repeated.
  if (won === stage.waves.length) state.passed[stage.type] = Math.max(id, state.passed[stage.type] ?? 0);
  player.push(AWARDED, { awardItems, templateId: id, passedPoint: state.passed[stage.type] ?? 0 });
}

export default remote({
  today: [played(...rowsOf('swordTrainType').map(({ cd }) => cd!))],

  methods: {
    attackSwordTrain: takes([int], attackSwordTrain),
    receiveSwordTrainAward: takes([int], receiveSwordTrainAward),
  },
  areas: (player) => ({ swordData: { passedDic: swordOf(player).passed } }),
  fights: {
    [SWORD_TRAINING]: {
      result(player, { defenderTeam }, _won, { winWave = 0 }) {
        swordOf(player).last = { id: defenderTeam?.teamId ?? 0, waves: winWave };
        return { reliableList: [] };
      },
    },
  },
  switches: {
    '練劍結果 (關卡 勝幾波)': (player, value) => {
      const [id = 102, winWave = 3] = value.split(/\D+/).filter(Boolean).map(Number);
      const stage = stageOf(player, id);
      const result = { score: winWave >= stage.waves.length ? 1 : 0, winWave };
      openDecided(player, SWORD_TRAINING, stage.waves[0].point, { ...sidesOf(stage), result });
      // Capped at the number of waves, because the claim compares for equality and a larger number
      // would never count as a full win.
      swordOf(player).last = { id, waves: Math.min(winWave, stage.waves.length) };
    },
  },
});
