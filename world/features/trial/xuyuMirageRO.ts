import { int, listOf } from '../../game/args';
import { sumGoods } from '../../game/goods';
import type { Player } from '../../game/Player';
import { remote, takes } from '../../game/remote';
import { played } from '../../game/today';
import { needRow } from '../../sheets';
import { ATTACKER } from '../fight/battle/Battle';
import { playFight } from '../fight/battle/simulateFight';
import { OFF_FIELD } from '../fight/fightLineup';
import { currentFight, openFight } from '../fight/fights';
import { progress } from '../quests/quests';
import { ownWarriors } from '../warrior/warriors';
import { MERCHANT, mirageEvents, mirageGoods, RECOVERY, REVIVAL } from './mirageEvents';
import { mirageRunOf } from './mirageRuns';
import { before, boxAwards, mirageOf, miragesOf, stageAwards } from './mirages';

const RUN = 3501;
const TARGET = 3502;
const PASSED = 3503;
const DOUBLE_BOUGHT = 3504;
const DOUBLE_POINT = 3505;
const DOUBLE_BOX = 3506;
const ALL_DOUBLES = 3507;
const ENERGY = 3508;
const BOX = 3509;
const STAGE_AWARDS = 3510;
const RESET = 3511;

const EVENTS = 3512;
const EVENT_LEFT = 3513;
const REVIVED = 3514;
const RECOVERED = 3515;

const FEATURE = 10050103;
const MIRAGE_FIGHT = 12;
const RESETS = 2041;
const SHOWN = 3;
const DOUBLE_PRICE = 1903;

/** Those that are left of the stage, after the one whose box still waits. The last one stays, beaten. */
function targetsOf(player: Player) {
  const { stage, passId, receivable } = mirageRunOf(player);
  const left = miragesOf(stage).filter(({ id }) => id > passId || (receivable && id === passId));
  return left.length ? left.slice(0, SHOWN) : miragesOf(stage).slice(-1);
}

function runRecord(player: Player) {
  const { awards, energy: _, event: __, ...run } = mirageRunOf(player);
  const showTarget = targetsOf(player).map(({ id }) => ({ templateId: id }));
  return { ...run, showTarget, receivedPointAward: awards, receivedLevel: 1 };
}

const energyOf = (player: Player) =>
  Object.entries(mirageRunOf(player).energy).map(([id, hp]) => ({ templateId: Number(id), hp }));

const wholeRun = (player: Player) => ({ hpVOList: energyOf(player), xuyuMiragetVO: runRecord(player) });

function pushRun(player: Player) {
  const { event } = mirageRunOf(player);
  player.push(RUN, wholeRun(player));
  player.push(EVENTS, event ? [{ id: event }] : []);
}

function nextMirage(player: Player) {
  const { stage, passId, receivable, event } = mirageRunOf(player);
  if (event) player.refuse('前方有人等候，請先回應');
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
  for (const _ of passed) progress(player, 'mirageFight');
  player.bag.give(awards);
  player.push(PASSED, { awards: sumGoods(awards), xuyuMiragetVO: runRecord(player) });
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

function buyDouble(player: Player) {
  const run = mirageRunOf(player);
  if (run.buyDoubleAward) player.refuse('已購買雙倍獎勵');
  if (run.passId <= before(run.stage)) player.refuse('當前無已通過關卡，暫不可購買');
  const [id, num] = needRow('constant', DOUBLE_PRICE).value!.split('_').map(Number);
  player.bag.take([{ id, num }]);
  run.buyDoubleAward = true;
  player.push(DOUBLE_BOUGHT);
}

/** What the passed grades and boxes of the stage still bring once more. */
function dueDoubles(player: Player) {
  const run = mirageRunOf(player);
  if (!run.buyDoubleAward) return { points: [], boxes: [] };
  const points = miragesOf(run.stage).filter(
    ({ id }) => id <= run.passId && !run.doublePointAwardReceived.includes(id),
  );
  const boxes = stageAwards.filter(
    ({ id, stage, point }) => stage === run.stage && point <= run.passId && !run.doubleStageAwardReceived.includes(id),
  );
  return { points, boxes };
}

function receiveDoublePoint(player: Player, id: number) {
  const due = dueDoubles(player).points.find((one) => one.id === id);
  if (!due) player.refuse('當前無可領取的雙倍獎勵');
  mirageRunOf(player).doublePointAwardReceived.push(id);
  player.bag.give(due.awards);
  player.push(DOUBLE_POINT, id);
}

function receiveDoubleBox(player: Player, id: number) {
  const due = dueDoubles(player).boxes.find((one) => one.id === id);
  if (!due) player.refuse('當前無可領取的雙倍獎勵');
  mirageRunOf(player).doubleStageAwardReceived.push(id);
  player.bag.give(due.award);
  player.push(DOUBLE_BOX, id);
}

function receiveAllDoubles(player: Player) {
  const { points, boxes } = dueDoubles(player);
  const awards = sumGoods([...points.flatMap((one) => one.awards), ...boxes.flatMap(({ award }) => award)]);
  if (!awards.length) player.refuse('當前無可領取的雙倍獎勵');
  const { doublePointAwardReceived, doubleStageAwardReceived } = mirageRunOf(player);
  doublePointAwardReceived.push(...points.map(({ id }) => id));
  doubleStageAwardReceived.push(...boxes.map(({ id }) => id));
  player.bag.give(awards);
  player.push(ALL_DOUBLES, { doublePointAwardReceived, doubleStageAwardReceived, awards });
}

const fallenOf = (player: Player) => energyOf(player).filter(({ hp }) => hp === 0);

/** A revival is only offered to who has lost somebody. */
function meet(player: Player, grade: number) {
  const event = mirageEvents.find((one) => one.grade === grade);
  if (!event || (event.type === REVIVAL && !fallenOf(player).length)) return;
  mirageRunOf(player).event = event.id;
  player.push(EVENTS, [{ id: event.id }]);
}

function currentEvent(player: Player) {
  return mirageEvents.find(({ id }) => id === mirageRunOf(player).event) ?? player.refuse('對方已經離開');
}

/** With 0 the player goes on. Otherwise it is what he buys of the merchant, or 1 for a recovery. */
function finishEvent(player: Player, choice: number) {
  const { id, type, shopIds, consume, awardParam } = currentEvent(player);
  const run = mirageRunOf(player);
  const good = type === MERCHANT && mirageGoods.find((one) => one.id === choice && shopIds.includes(one.id));
  if (choice === 0) player.push(EVENT_LEFT, { id, awardItem: null });
  else if (good) {
    player.bag.take([good.consume]);
    player.bag.give([good.awardItem]);
    player.push(EVENT_LEFT, { id, awardItem: good.awardItem });
  } else if (type === RECOVERY) {
    player.bag.take([consume]);
    for (const { templateId, hp } of energyOf(player)) {
      if (hp > 0) run.energy[templateId] = Math.min(1, hp + awardParam / 100);
    }
    player.push(RECOVERED);
  } else player.refuse('選擇無效');
  run.event = 0;
}

function revive(player: Player, ids: number[]) {
  const { type, consume } = currentEvent(player);
  const revived = fallenOf(player).filter(({ templateId }) => ids.includes(templateId));
  if (type !== REVIVAL || !revived.length) player.refuse('沒有需要恢復的夥伴');
  player.bag.take([consume]);
  const run = mirageRunOf(player);
  for (const { templateId } of revived) run.energy[templateId] = 1;
  run.event = 0;
  player.push(
    REVIVED,
    revived.map(({ templateId }) => templateId),
  );
}

/** After a whole stage the next one begins, once the player is strong enough for it. */
function reset(player: Player) {
  const run = mirageRunOf(player);
  if (run.receivable) player.refuse('請先領取關卡獎勵');
  const { points, boxes } = dueDoubles(player);
  if (points.length + boxes.length) player.refuse('請先領取雙倍獎勵');
  if (player.counter(RESETS).left <= 0) player.refuse('重置次數不足');
  player.counter(RESETS).spend();
  const next = mirageOf(run.passId + 1);
  if (next && next.stage > run.stage && next.level <= player.profile.level) run.stage = next.stage;
  run.passId = before(run.stage);
  run.awards = run.awards.filter((id) => stageAwards[id - 1].stage < run.stage);
  Object.assign(run, { event: 0, buyDoubleAward: false, doublePointAwardReceived: [], doubleStageAwardReceived: [] });
  const healed = energyOf(player).map(({ templateId }) => ({ templateId, hp: 1 }));
  run.energy = {};
  player.push(RESET, { hpVOList: healed, xuyuMiragetVO: runRecord(player) });
}

export default remote({
  today: [played(RESETS)],

  methods: {
    getXuyuMirageData: takes([], pushRun),
    attackTarget: takes([int], attack),
    allAttack: takes([], passAll),
    getNextTarget: takes([], (player) => {
      const { stage, passId } = mirageRunOf(player);
      const next = mirageOf(passId + SHOWN);
      player.push(TARGET, next?.stage === stage ? { templateId: next.id } : null);
    }),
    receiveTargetAward: takes([], openBox),
    receiveStageAward: takes([int], receiveStageAward),
    buyDoubleAward: takes([], buyDouble),
    allReceiveAward: takes([], receiveAllDoubles),
    receiveDoublePointAward: takes([int], receiveDoublePoint),
    receiveDoubleStageAward: takes([int], receiveDoubleBox),
    finishForceEvent: takes([int], finishEvent),
    reviveEvent: takes([listOf(int)], revive),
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
        meet(player, target.grade);
        return { reliableList: target.awards };
      },
      beaten: (player) => progress(player, 'mirageFight'),
    },
  },
  switches: {
    '幻境 (通關到第幾重)': (player, value) => {
      const run = mirageRunOf(player);
      const { id, stage } = mirageOf(Number(value)) ?? { id: 0, stage: 1 };
      Object.assign(run, { stage, receivable: false, event: 0 });
      pass(player, id);
      pushRun(player);
    },
    幻境寶箱: (player) => {
      mirageRunOf(player).receivable = true;
      pushRun(player);
    },
    幻境全滅: (player) => {
      const run = mirageRunOf(player);
      for (const { templateId } of ownWarriors(player)) run.energy[templateId] = 0;
      pushRun(player);
    },
    '幻境事件 (1 2 3)': (player, value) => {
      const run = mirageRunOf(player);
      run.event = mirageEvents.some(({ id }) => id === Number(value)) ? Number(value) : 0;
      if (run.event === REVIVAL) run.energy[ownWarriors(player)[0].templateId] = 0;
      pushRun(player);
    },
  },
});
