import { MazePointType } from '@/conf/maze/MazePointTemplate';
import type { FightFormationRecord } from '@/model/meta/fight/FightFormation';
import { int } from '../../game/args';
import type { Player } from '../../game/Player';
import { remote, takes } from '../../game/remote';
import type { Goods } from '../../game/sheet';
import { needRow } from '../../sheets';
import { achieve } from '../achieve/achieves';
import { ATTACKER } from '../fight/battle/Battle';
import { playFight } from '../fight/battle/simulateFight';
import { armProtagonist, isAlly, OFF_FIELD, roomOn } from '../fight/fightLineup';
import { currentFight, enemiesOf, openFight } from '../fight/fights';
import { PROTAGONIST } from '../warrior/heroes';
import {
  DONE,
  findGoods,
  lifeOf,
  mazeRecord,
  mazesOf,
  NO_WAIVE,
  pointRecord,
  pointsIn,
  type Run,
  runOf,
  strengthOf,
  TURNED,
  targetRecords,
  visitOf,
  warriorRecords,
} from './runs';

const [POINT, FLAGS, TARGETS, PICKED, CHANGED] = [4504, 4509, 4523, 4525, 4532] as const;
const FIGHT = 11;
const { BOX, MONSTER, BOSS, BOSS_SWITCH } = MazePointType;
const [COPPER, JADE, PEARL, SALVE] = [10100011, 10100001, 34000023, 80100001];

/** What it leaves behind, and what the result of the fight tells of. Both are among the spoils at once. */
const dropsOf = (type: number): Goods[] => [
  { id: COPPER, num: type === BOSS ? 900 : 240 },
  { id: PEARL, num: type === BOSS ? 5 : 1 },
  { id: SALVE, num: 1 },
  ...(type === MONSTER ? [] : [{ id: JADE, num: 20 }]),
];
const spoilsOf = (type: number): Goods[] => [{ id: COPPER, num: type === BOSS ? 1600 : 400 }];

const pointIn = (run: Run, id: number) => pointsIn(run).find((point) => point.id === id);

/** The heroes come as the last fights have left them, and others stand in for the fallen. */
function prepare(player: Player, run: Run, attacker: FightFormationRecord) {
  const { warriorList: field = [], candidateList: others = [] } = attacker;
  for (const hero of [...field, ...others]) {
    hero.hp = Math.ceil(hero.maxHp! * lifeOf(run, hero.templateId));
    hero.fc = Math.round((hero.fc ?? 0) * strengthOf(run));
  }
  const { open, mayJoin } = roomOn(player, { type: FIGHT, point: 0 });
  const fallen = field.filter(({ hp, templateId }) => !hp && templateId !== PROTAGONIST);
  for (const hero of fallen) {
    field.splice(field.indexOf(hero), 1);
    others.push(Object.assign(hero, { pos: OFF_FIELD }));
  }
  const missing = field.some(({ hp }) => hp) ? fallen.length : fallen.length || 1;
  const cells = open.filter((cell) => field.every(({ pos }) => pos !== cell));
  const ready = others.filter((hero) => hero.hp && mayJoin(hero)).sort((a, b) => (b.fc ?? 0) - (a.fc ?? 0));
  for (const [i, hero] of ready.slice(0, Math.min(missing, cells.length)).entries()) {
    others.splice(others.indexOf(hero), 1);
    field.push(Object.assign(hero, { pos: cells[i] }));
  }
  armProtagonist(player, field);
}

function keepWounds(player: Player, run: Run) {
  const fight = currentFight(player)!;
  const standing = playFight(fight, true).of(ATTACKER);
  run.life ??= {};
  for (const hero of fight.data.attacker.warriorList ?? []) {
    const left = standing.find(({ id }) => id === hero.id);
    if (!isAlly(hero)) run.life[hero.templateId] = left ? left.hp / left.maxHp : 0;
  }
}

export default remote({
  methods: {
    attackMonster: takes([int], (player, id) => {
      const run = runOf(player);
      const { type = 0, name, warriors } = pointIn(run, id) ?? player.refuse('離得太遠了');
      const { flags } = visitOf(run);
      const isMonster = (type & (MONSTER | BOSS | BOSS_SWITCH)) !== 0 || (type === BOX && (flags[id] & TURNED) !== 0);
      if (!isMonster || flags[id] & DONE) player.refuse('對手已被擊敗');
      if (warriorRecords(player, run).every(({ hp }) => !hp)) player.refuse('夥伴已全部陣亡');
      const enemies = enemiesOf(FIGHT, warriors);
      openFight(player, FIGHT, id, { name, enemies, prepare: (attacker) => prepare(player, run, attacker) });
    }),

    /** They are among the spoils since the fight. */
    pickAward: takes([], (player) => player.push(PICKED, null)),
  },

  switches: {
    迷宮夥伴全員陣亡: (player) => {
      const run = runOf(player);
      run.life = Object.fromEntries(warriorRecords(player, run).map(({ templateId }) => [templateId, 0]));
      player.push(POINT, { warriorList: warriorRecords(player, run) });
    },
    迷宮夥伴全員受傷: (player) => {
      const run = runOf(player);
      run.life = Object.fromEntries(
        warriorRecords(player, run).map(({ templateId }, i) => [templateId, 0.3 + (i % 5) / 10]),
      );
      player.push(POINT, { warriorList: warriorRecords(player, run) });
    },
  },

  fights: {
    [FIGHT]: {
      keepsAwards: true,
      result(player, { defender }, won) {
        const { run } = mazesOf(player);
        const id = defender!.playerId!;
        const point = run && pointIn(run, id);
        if (!run || !point) return {};
        const { type = 0 } = point;
        keepWounds(player, run);
        if (type === BOSS && !(run.flags & NO_WAIVE)) {
          run.flags |= NO_WAIVE;
          player.push(FLAGS, { flags: run.flags });
          player.push(CHANGED, mazeRecord(player, run.templateId));
        }
        if (won) {
          const { flags } = visitOf(run);
          flags[id] = (flags[id] ?? 0) | DONE;
          // Its bridge or its obstacle has gone with it, whether the player still sees that or not.
          const gear = type === BOSS_SWITCH ? needRow('mazePoint', id).target : 0;
          if (gear) flags[gear] = DONE;
        }
        player.push(POINT, { pointVO: pointRecord(run, id), warriorList: warriorRecords(player, run) });
        player.push(TARGETS, targetRecords(run));
        if (!won) return { targetId: id };
        achieve(player, `mazeMonster${run.templateId}`);
        const [reliableList, extraAwardList] = [spoilsOf(type), dropsOf(type)];
        findGoods(player, [...reliableList, ...extraAwardList]);
        return { targetId: id, reliableList, extraAwardList };
      },
    },
  },
});
