import { area } from '../../game/area';
import { int } from '../../game/args';
import type { Player } from '../../game/Player';
import { remote, takes } from '../../game/remote';
import type { Goods } from '../../game/sheet';
import { ATTACKER } from '../fight/battle/Battle';
import { playFight } from '../fight/battle/simulateFight';
import { OFF_FIELD } from '../fight/fightLineup';
import { currentFight, openFight } from '../fight/fights';
import { ownWarriors } from '../warrior/warriors';
import { before, boxAwards, mirageOf, miragesOf, stageAwards } from './mirages';

const RUN = 3501;
const TARGET = 3502;
const PASSED = 3503;
const ENERGY = 3508;
const BOX = 3509;
const STAGE_AWARDS = 3510;
const RESET = 3511;

const FEATURE = 10050103;
const MIRAGE_FIGHT = 12;
const RESETS = 2041;
const SHOWN = 3;

const mirageRunOf = area('xuyuMirage', ({ practised }) => ({
  stage: 1,
  passId: practised ? 3 : 0,
  farthestPointId: practised ? 3 : 0,
  /** The box of the last grade waits. */
  receivable: false,
  awards: [] as number[],
  /** What is left of the heroes' energy, by their ids. Who isn't in it has all of it. */
  energy: {} as Record<number, number>,
}));

/** Those that are left of the stage. The last one stays, beaten. */
function targetsOf(player: Player) {
  const { stage, passId } = mirageRunOf(player);
  const left = miragesOf(stage).filter(({ id }) => id > passId);
  return left.length ? left.slice(0, SHOWN) : miragesOf(stage).slice(-1);
}

function runRecord(player: Player) {
  const { awards, energy: _, ...run } = mirageRunOf(player);
  const showTarget = targetsOf(player).map(({ id }) => ({ templateId: id }));
  return { ...run, showTarget, receivedPointAward: awards, receivedLevel: 1 };
}

const energyOf = (player: Player) =>
  Object.entries(mirageRunOf(player).energy).map(([id, hp]) => ({ templateId: Number(id), hp }));

const wholeRun = (player: Player) => ({ hpVOList: energyOf(player), xuyuMiragetVO: runRecord(player) });

function nextMirage(player: Player) {
  const { stage, passId, receivable } = mirageRunOf(player);
  if (!player.hasFeature(FEATURE)) player.refuse('功能尚未開放');
  if (receivable) player.refuse('請先領取關卡獎勵');
  const next = mirageOf(passId + 1);
  return next?.stage === stage ? next : player.refuse('已通關，請重置關卡');
}

function attack(player: Player, id: number) {
  const next = nextMirage(player);
  if (next.id !== id) player.refuse('只能挑戰當前關卡');
  const { energy } = mirageRunOf(player);
  openFight(player, MIRAGE_FIGHT, id, {
    name: next.guard.name,
    prepare(attacker) {
      const isUp = ({ templateId }: { templateId: number }) => energy[templateId] !== 0;
      const { warriorList = [], candidateList = [] } = attacker;
      const field = warriorList.filter(isUp);
      const others = candidateList.filter(isUp);
      const [substitute] = others;
      if (!field.length && !substitute) player.refuse('全部夥伴精力耗盡，請重置關卡');
      if (!field.length) field.push({ ...others.shift()!, pos: warriorList[0].pos });
      for (const hero of [...field, ...others]) {
        hero.hp = Math.max(1, Math.round((hero.maxHp ?? 0) * (energy[hero.templateId] ?? 1)));
      }
      for (const hero of others) hero.pos = OFF_FIELD;
      Object.assign(attacker, { warriorList: field, candidateList: others });
    },
  });
}

function pass(player: Player, id: number) {
  const run = mirageRunOf(player);
  run.passId = id;
  run.farthestPointId = Math.max(run.farthestPointId, id);
}

/** Up to the farthest grade that the player has ever passed, within the stage. */
function passAll(player: Player) {
  nextMirage(player);
  const { stage, passId, farthestPointId } = mirageRunOf(player);
  const passed = miragesOf(stage).filter(({ id }) => id > passId && id <= farthestPointId);
  if (!passed.length) player.refuse('當前無可一鍵完成的關卡');
  const awards = passed.flatMap((one) => [...one.awards, ...(one.manualReceive ? boxAwards(one.id) : [])]);
  pass(player, passed.at(-1)!.id);
  player.bag.give(awards);
  player.push(PASSED, { awards: sum(awards), xuyuMiragetVO: runRecord(player) });
}

function sum(awards: Goods[]): Goods[] {
  const total = new Map<number, number>();
  for (const { id, num } of awards) total.set(id, (total.get(id) ?? 0) + num);
  return [...total].map(([id, num]) => ({ id, num }));
}

function openBox(player: Player) {
  const run = mirageRunOf(player);
  if (!run.receivable) player.refuse('當前沒有可領取的獎勵');
  run.receivable = false;
  const awards = boxAwards(run.passId);
  player.bag.give(awards);
  player.push(BOX, awards);
}

function receiveStageAward(player: Player, stage: number) {
  const { awards, passId } = mirageRunOf(player);
  const due = stageAwards.filter((one) => one.stage === stage && one.point <= passId && !awards.includes(one.id));
  if (!due.length) player.refuse('當前沒有可領取的獎勵');
  for (const { id, award } of due) {
    awards.push(id);
    player.bag.give(award);
  }
  player.push(STAGE_AWARDS, { ids: due.map(({ id }) => id), receivedPointAward: awards, receivedLevel: 1 });
}

/** After a whole stage the next one begins, once the player is strong enough for it. */
function reset(player: Player) {
  const run = mirageRunOf(player);
  if (run.receivable) player.refuse('請先領取關卡獎勵');
  if (player.counter(RESETS).left <= 0) player.refuse('重置次數不足');
  player.counter(RESETS).spend();
  const next = mirageOf(run.passId + 1);
  if (next && next.stage > run.stage && next.level <= player.profile.level) run.stage = next.stage;
  run.passId = before(run.stage);
  run.awards = run.awards.filter((id) => stageAwards[id - 1].stage < run.stage);
  const healed = energyOf(player).map(({ templateId }) => ({ templateId, hp: 1 }));
  run.energy = {};
  player.push(RESET, { hpVOList: healed, xuyuMiragetVO: runRecord(player) });
}

export default remote({
  methods: {
    getXuyuMirageData: takes([], (player) => player.push(RUN, wholeRun(player))),
    attackTarget: takes([int], attack),
    allAttack: takes([], passAll),
    getNextTarget: takes([], (player) => {
      const { stage, passId } = mirageRunOf(player);
      const next = mirageOf(passId + SHOWN);
      player.push(TARGET, next?.stage === stage ? { templateId: next.id } : null);
    }),
    receiveTargetAward: takes([], openBox),
    receiveStageAward: takes([int], receiveStageAward),
    resetXuyuMirage: takes([], reset),
  },
  areas: (player) => ({ xuyuMirageData: runRecord(player) }),
  fights: {
    [MIRAGE_FIGHT]: {
      point: (id) => mirageOf(id)?.guard.point ?? id,
      result(player, { attacker, defender }, won) {
        const target = mirageOf(defender!.playerId!);
        const run = mirageRunOf(player);
        const fight = currentFight(player);
        // The console also opens this kind against other grades than the next.
        if (!fight || target?.id !== run.passId + 1) return {};
        const standing = playFight(fight, true).of(ATTACKER);
        for (const { id, templateId } of attacker!.warriorList ?? []) {
          const hero = standing.find((one) => one.id === id);
          run.energy[templateId] = hero ? hero.hp / hero.maxHp : 0;
        }
        player.push(ENERGY, energyOf(player));
        if (!won) return {};
        pass(player, target.id);
        run.receivable = target.manualReceive;
        return { reliableList: target.awards };
      },
    },
  },
  switches: {
    '幻境 (通關到第幾重)': (player, value) => {
      const run = mirageRunOf(player);
      const { id, stage } = mirageOf(Number(value)) ?? { id: 0, stage: 1 };
      Object.assign(run, { stage, receivable: false });
      pass(player, id);
      player.push(RUN, wholeRun(player));
    },
    幻境全滅: (player) => {
      const run = mirageRunOf(player);
      for (const { templateId } of ownWarriors(player)) run.energy[templateId] = 0;
      player.push(RUN, wholeRun(player));
    },
  },
});
