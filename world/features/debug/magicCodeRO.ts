import type { Answers } from '@/core/mvc';
import type { FightResultAction } from '@/model/meta/fight/FightAction';
import { BadArgument, type Check, count, flag, int, text } from '../../game/args';
import { Counter } from '../../game/Counter';
import { globalInfoOf } from '../../game/globalInfo';
import type { States } from '../../game/Memory';
import type { Player } from '../../game/Player';
import { remote } from '../../game/remote';
import { magic } from '../../operator/magic';
import { needRow, row, rowsOf } from '../../sheets';
import { achieve } from '../achieve/achieves';
import { guidesDone } from '../feature/profileRO.guides';
import { storedFight, storedFights } from '../fight/fights';
import gearRO from '../gear/itemRO.gear';
import { renewQuests } from '../quests/dayQuests';
import { follow } from '../quests/quests';
import { experienceFor, gainExperience } from '../warrior/growth';
import { PROTAGONIST } from '../warrior/heroes';
import { gearOf, ownWarriors, pushWarrior, recruit, type Warrior, warriorOf } from '../warrior/warriors';
import { editedSide, fightOften, fightOnce, setUp, sideOf } from './debugFights';
import { jumpToPoint, jumpToQuest } from './storyJump';

const GLOBAL_INFO = 103;
const PROFILE_CHANGED = 1039;
const FOLLOWERS = 1043;
const [ONE_FIGHT, MANY_FIGHTS] = [1153, 1152] as const;
const DATA = 90001;

/** Every warrior; the highest star or level; a side of a fight that stays. */
const [ALL, HIGHEST, KEEP] = [-1, -1, -1];
/** Things that never pile up are made one by one. */
const MOST_PIECES = 100;
const MOST_FIGHTS = 100;
/** The server plays through every midnight on the way. */
const LONGEST_LEAP = 400 * 86_400_000;

/** Sets a star or a level of one warrior or of all; `steps` is the sheet's column of them. */
const upgrade = (answer: 90035 | 90036 | 90039, steps: number[], set: (warrior: Warrior, step: number) => void) =>
  magic(answer, [int, int], (player, warriorId, wanted) => {
    const step = wanted === HIGHEST ? Math.max(...steps) : wanted;
    if (!steps.includes(step)) player.refuse('沒有這個等級');
    for (const warrior of warriorId === ALL ? ownWarriors(player) : [warriorOf(player, warriorId)]) {
      set(warrior, step);
      pushWarrior(player, warrior.templateId);
    }
  });

const levelsOf = (sheet: 'warriorTalent' | 'warriorFoster') => rowsOf(sheet).map(({ level }) => level!);

function changeServer({ world }: Player, fields: Partial<ReturnType<typeof globalInfoOf>>) {
  Object.assign(globalInfoOf(world), fields);
  for (const player of world.online) {
    player.push(GLOBAL_INFO, fields);
    player.checkFeatures();
  }
}

/** A role as `exportUser` gives it. */
const exported: Check<States> = (value) => {
  try {
    const states = JSON.parse(value as string);
    const isArea = ([name, state]: [string, unknown]) => /^[a-z][a-z\d]*$/i.test(name) && Object(state) === state;
    if (Number.isSafeInteger(states.profile.level) && Object.entries(states).every(isArea)) return states;
  } catch {
    // Told below.
  }
  throw new BadArgument('not an exported role');
};

/** The role stays who it is, with all that the other one has. The client sees it after its next login. */
function takeOver({ profile: { id, sid, account, name }, states }: Player, other: States) {
  const copy = structuredClone(other);
  for (const area of Object.keys(states)) delete states[area];
  Object.assign(states, copy);
  Object.assign(states.profile, { id, sid, account, name });
}

/** The best piece of each kind of equipment. */
const bestEquipment = () => [...new Map(rowsOf('equip').map(({ type, id }) => [type, id!])).values()];

export default remote({
  methods: {
    // The role

    addItem: magic(90017, [int, count], (player, id, num) => {
      if (!row('item', id)) player.refuse('道具不存在');
      if (player.bag.isSingle(id) && num > MOST_PIECES) player.refuse(`這種道具一次最多${MOST_PIECES}件`);
      player.bag.give([{ id, num }]);
    }),

    resetCd: magic(90018, [int], (player, id) => {
      if (id && !row('cd', id)) player.refuse('沒有這種次數');
      for (const counter of id ? [player.counter(id)] : Counter.tries(player)) counter.reset();
      renewQuests(player);
    }),

    levelUpdate: magic(90020, [count], (player, level) => {
      const { maxLevel = 1 } = needRow('version', 1);
      const levels = level - player.profile.level;
      if (levels < 0 || level > maxLevel) player.refuse(`等級只能從${player.profile.level}升到${maxLevel}`);
      if (levels) gainExperience(player, PROTAGONIST, experienceFor(player, levels));
    }),

    openFeature: magic(DATA, [int], (player, id) => {
      player.openFeatures([row('feature', id)?.id ?? player.refuse('功能不存在')]);
    }),

    guideStatusChange: magic(90038, [flag], (player, finished) => {
      const guide = finished ? guidesDone() : {};
      player.profile.simpleData.guide = guide;
      player.push(PROFILE_CHANGED, { simpleData: { guide } });
    }),

    updateFcm: magic(90006, [int], (player, fcm) => player.changeProfile({ fcm })),

    finishAllAchieve: magic(90044, [], (player) => {
      for (const { needType, needNum = 1 } of rowsOf('achieveQuest')) achieve(player, needType!, needNum, true);
    }),

    exportUser: magic(90004, [], (player) => JSON.stringify(player.states)),
    importUser: magic(90003, [exported], takeOver),
    copyUser: magic(90005, [text], (player, account) => {
      const { world, server } = player;
      if (!world.hasRole(account, server)) player.refuse('這個帳號在本服沒有角色');
      takeOver(player, world.player(account, server).states);
    }),

    // The story

    majorQuests: magic(90021, [int], (player, id) => {
      const [reached, error] = jumpToQuest(player, id);
      return [id, reached, error] satisfies Answers[90021];
    }),

    pvePoint: magic(90022, [int], (player, id) => {
      jumpToPoint(player, id);
      return id;
    }),

    followUp: magic(1044, [int, flag], (player, value, follows) => {
      if (!row('pvePoint', value)?.assets) player.refuse('人物不存在');
      follow(player, FOLLOWERS, [{ value, weight: Number(follows) }], 0, 0);
      return player.profile.commonData.followList;
    }),

    // The warriors

    recuiteAllWarrior: magic(90034, [], (player) => {
      const owned = ownWarriors(player).map(({ templateId }) => templateId);
      for (const { id } of rowsOf('warrior')) if (!owned.includes(id!)) recruit(player, id!, false);
    }),

    upgradeWarriorStar: upgrade(
      90035,
      rowsOf('warriorStar').map(({ star }) => star!),
      ({ forms }, star) => {
        for (const [id, form] of Object.entries(forms)) {
          Object.assign(form, { star: Math.max(star, needRow('warriorForm', id).initStar ?? 1), starStep: 0 });
        }
      },
    ),
    upgradeWarriorTalent: upgrade(90036, levelsOf('warriorTalent'), (warrior, talentLevel) =>
      Object.assign(warrior, { talentLevel, talentExp: 0 }),
    ),
    upgradeWarriorFoster: upgrade(90039, levelsOf('warriorFoster'), (warrior, fosterLevel) =>
      Object.assign(warrior, { fosterLevel }),
    ),

    allWarriorEquip: magic(90043, [], (player) => {
      for (const { templateId } of ownWarriors(player)) {
        const worn = gearOf(player, templateId).map((item) => item.templateId);
        const missing = bestEquipment().flatMap((id) => (worn.includes(id) ? [] : { id, num: 1 }));
        const ids = player.bag.give(missing, true).map(({ id }) => id);
        if (ids.length) gearRO.methods!.equip(player, templateId, ids);
      }
    }),

    // The server

    timeChanged: magic(null, [int], (player, time) => {
      const leap = time - player.world.clock.now();
      if (leap <= 0 || leap > LONGEST_LEAP) player.refuse('時間只能往前，一次最多四百天');
      player.world.advance(leap);
    }),
    openTimeChanged: magic(90014, [count], (player, openTime) => changeServer(player, { openTime })),
    mergeTimeChanged: magic(90013, [int, int], (player, mergeTime, mergeCount) =>
      changeServer(player, { mergeTime, mergeCount }),
    ),
    versionUnlock: magic(90046, [flag], (player, versionUnLock) => changeServer(player, { versionUnLock })),

    // Fights

    /** 0 asks for the usual side: the player against the first enemy of the story. */
    makeDebugFightTeam: magic(1151, [int, int], (player, attackId, defendId) => {
      const first = rowsOf('pvePoint').find(({ order }) => order === 1)!;
      const make = (id: number, usual: number) => (id === KEEP ? null : sideOf(player, id || usual));
      return { attacker: make(attackId, player.profile.id), defender: make(defendId, first.id!) };
    }),

    debugFight: magic(null, [editedSide, editedSide, flag, count, text], (player, att, def, haveElf, times, bg) => {
      if (times > MOST_FIGHTS) player.refuse(`一次最多模擬${MOST_FIGHTS}場`);
      const data = setUp(player, [att, def], haveElf, bg);
      if (times === 1) player.push(ONE_FIGHT, fightOnce(player, data));
      else player.push(MANY_FIGHTS, fightOften(data, times));
    }),

    /** The stored fights, the newest first. */
    debugRecord: magic(90019, [], ({ world }) =>
      storedFights(world)
        .list.map(({ id, type, attacker, defender, actionList = [] }) => ({
          id,
          kind: row('fightType', type)?.name,
          attacker: attacker?.name,
          defender: defender?.name,
          won: (actionList.at(-1) as FightResultAction).score > 0,
        }))
        .reverse(),
    ),

    copyDebugRecord: magic(
      90033,
      [int],
      (player, id) => storedFight(player.world, id)?.id ?? player.refuse('戰報已失效'),
    ),
  },
});
