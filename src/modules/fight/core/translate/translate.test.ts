import { afterEach, beforeAll, beforeEach, expect, it, onTestFinished, vi } from 'vitest';
import { ClientConfig } from '@/conf/ClientConfig';
import { FightLayout } from '@/conf/FightLayout';
import { GameConfig } from '@/conf/GameConfig';
import { EffectTemplate } from '@/conf/look/EffectTemplate';
import { type FightAction, FightOp } from '@/model/meta/fight/FightAction';
import { FightRecord } from '@/model/meta/fight/FightRecord';
import { GameData } from '@/model/meta/GameData';
import { FightService } from '@/model/service/pve/fight/FightService';
import { scriptedFight } from '../../../../../world/features/fight/battle/scripts';
import { playGame } from '../../../../../world/playGame';
import { actorId } from '../clones';
import { FightView } from '../FightView';

/** On the cells 0 and 4 of our side, and on 0 and 8 of theirs. */
const [HERO, FRIEND, FOE, FAR] = [101, 223, 22_220, 22_298];
const NOBODY = 999;
const BLOW = 1001;

let view: FightView;

beforeAll(async () => (await playGame('player', FightService)).stop);
beforeEach(() => {
  vi.spyOn(console, 'info').mockImplementation(() => {});
  const record = new FightRecord();
  record.setData(scriptedFight('arts', GameData.profile.id));
  record.replay = true;
  view = new FightView(record);
  view.timeline.lineUp();
  run(25);
});
afterEach(() => {
  view.destroy();
  vi.restoreAllMocks();
});

function run(frames: number, ...actions: FightAction[]) {
  view.record.actionList.push(...actions);
  for (let i = 0; i < frames; i++) view.timeline.update();
}

const move = (warriorId: number, targetId: number, more = {}) => ({
  op: FightOp.MOVE,
  warriorId,
  targetId,
  skillId: BLOW,
  ...more,
});
const blow = (more = {}) => ({ op: FightOp.ATTACK, warriorId: HERO, skillId: BLOW, targetIdList: [FOE], ...more });
const back = { op: FightOp.MOVE_BACK, warriorId: HERO, targetId: FOE };
const newcomer = { id: 50, templateId: 221, type: 2, pos: 1, hp: 10 };
const placeOf = (id: number) => [view.field.fighters[id].x, view.field.fighters[id].y];
const home = () => Object.values(FightLayout.getPosition(0, 8));

it.each<[string, FightAction, held: number]>([
  ['a run from front to front', move(HERO, FOE), 5],
  ['a run to the back row', move(FRIEND, FAR), 7],
  ['the run of a clone', move(HERO, FOE, { cloneId: 3 }), 7],
  ['a run to nobody', move(HERO, NOBODY), 0],
  ['the way back', back, 6],
  ['a step before a friend', { op: FightOp.GUARD_MOVE, warriorId: FRIEND, targetId: HERO }, 8],
  ['news of a fighter', { op: FightOp.WARRIOR, warrior: { id: HERO, pos: 0 } }, 0],
  ['a change of his cell', { op: FightOp.WARRIOR, warrior: { id: HERO, pos: 1 } }, 8],
  ['a word of morale', { op: FightOp.MORALE, warriorId: HERO, delta: 1, effect: 1 }, 8],
  ['one that goes on', { op: FightOp.MORALE, warriorId: HERO, delta: 1, effect: 2 }, 0],
  [
    'a reflected buff',
    { op: FightOp.BUFF_ADD, warriorId: HERO, buff: { buffId: 209 }, fantan: true, fantanId: FOE },
    16,
  ],
  ['an unknown buff', { op: 6, warriorId: HERO, buff: { buffId: NOBODY } }, 0],
  ['a team skill', { op: FightOp.TEAM_SKILL, warriorIdList: [HERO, FRIEND], skillId: 6101 }, 37],
  ['its end', { op: FightOp.TEAM_SKILL_END, warriorIdList: [HERO, FRIEND] }, 31],
  ['a summon', { op: FightOp.SUMMON, warrior: newcomer, formationId: 1 }, 24],
  ['a change of form', { op: FightOp.TRANSFORM, warrior: newcomer, parentId: FOE, formationId: 2 }, 52],
  ['a talk', { op: FightOp.TALK, talkList: [{ talk: '喂', delay: 5 }, { talk: '嗯' }] }, 13],
])('holds the next action after %s', (_, action, held) => {
  const start = view.timeline.regTime;
  view.timeline.translateOne(action);
  expect(view.timeline.regTime - start).toBe(held);
});

it('runs back from where he has struck, also when all of it is told at once', () => {
  run(12, { op: FightOp.SERIES, actionList: [move(HERO, FOE), blow(), back] });
  const [there] = placeOf(HERO);
  run(4);
  const [x] = placeOf(HERO);
  expect(Math.abs(x - there)).toBeLessThan(Math.abs(x - home()[0]));
  run(10);
  expect(placeOf(HERO)).toEqual(home());
});

it('strikes from his new cell when the group that lets him strike has moved him there', () => {
  const moved = { op: FightOp.WARRIOR, warrior: { id: HERO, pos: 1 } };
  run(60, {
    op: FightOp.SERIES,
    actionList: [moved, { op: FightOp.BATCH, actionList: [move(HERO, FOE)] }, blow(), back],
  });
  expect(placeOf(HERO)).toEqual(Object.values(FightLayout.getPosition(1, 8)));
});

it.each<[string, number, ...FightAction[]]>([
  [
    'has been summoned and has fallen in one group',
    newcomer.id,
    {
      op: FightOp.SERIES,
      actionList: [
        { op: FightOp.SUMMON, warrior: newcomer, formationId: 2 },
        { op: FightOp.DEAD, warriorId: newcomer.id },
      ],
    },
  ],
  ['was swallowed', FOE, { op: FightOp.SWALLOW, skillId: 6009, warrior: FAR, target: FOE }],
  ['was swallowed by somebody unseen', FOE, { op: FightOp.SWALLOW, skillId: 6009, warrior: NOBODY, target: FOE }],
])('leaves no figure of who %s', (_, id, ...actions) => {
  run(80, ...actions);
  expect([view.field.fighters[id], view.record.course.getWarriorById(id)]).toEqual([undefined, null]);
});

it('lets everything of a group happen when it is skipped in its middle', () => {
  const { warrior } = view.field.fighters[HERO];
  const wound = (delta: number) => ({ op: FightOp.HP, warriorId: HERO, delta });
  const { hp } = warrior!;
  run(3, {
    op: FightOp.SERIES,
    actionList: [wound(-1), { op: FightOp.BATCH, offset: [0, 9], actionList: [wound(-10), wound(-100)] }, wound(-1000)],
  });
  expect(warrior!.hp).toBe(hp - 1);
  view.record.quickEndMode = true;
  view.timeline.quickEnd();
  expect(warrior!.hp).toBe(hp - 1111);
});

it('shows a spirit that joins, but counts it among nobody who has to be beaten', () => {
  const { attacker } = view.record;
  const { length } = attacker.warriorList;
  const elf = { id: 7009, templateId: 110_100_001, type: 5, pos: 1, profileId: attacker.playerId };
  run(20, { op: FightOp.WARRIOR, warrior: elf });
  expect([view.field.fighters[elf.id].alpha, attacker.warriorList.length]).toEqual([1, length]);
  run(20, { op: FightOp.ELF_EXIT, warriorId: elf.id });
  expect(view.field.fighters[elf.id]).toBeUndefined();
});

it('lets a clone run and strike in his place, and fade afterwards', () => {
  const id = actorId(HERO, 2);
  run(10, move(HERO, FOE, { cloneId: 2 }), blow({ cloneId: 2 }));
  const clone = view.field.fighters[id];
  expect([clone.visible, clone.warrior!.action, clone.hpView?.visible]).toEqual([true, 'attack', false]);
  expect(placeOf(id)).not.toEqual(home());
  expect([placeOf(HERO), view.field.fighters[HERO].warrior!.action]).toEqual([home(), 'prepare']);
  run(30, back);
  expect([clone.destroyed, view.field.fighters[id], view.record.attacker.warriorList.length]).toEqual([
    true,
    undefined,
    5,
  ]);
});

it('counts a fighter once who comes after he was put into the formation', () => {
  const { attacker } = view.record;
  const { id } = newcomer;
  attacker.setData({ ...attacker, warriorList: [...attacker.warriorList, newcomer] });
  run(20, { op: FightOp.WARRIOR, warrior: { ...newcomer, hp: 12 } });
  expect(attacker.warriorList.filter((warrior) => warrior.id === id)).toEqual([view.field.fighters[id].warrior]);
  expect(view.field.fighters[id].warrior!.hp).toBe(12);
});

it('puts a fighter on cell 0 whose whole record names no cell', () => {
  const { pos, ...record } = newcomer;
  run(20, { op: FightOp.WARRIOR, warrior: { ...newcomer, pos: 4 } });
  run(20, { op: FightOp.WARRIOR, warrior: { id: record.id, hp: 5 } });
  expect(view.field.fighters[record.id].warrior).toMatchObject({ pos: 4, hp: 5 });
  run(20, { op: FightOp.WARRIOR, warrior: record });
  expect(view.field.fighters[record.id].warrior!.pos).toBe(0);
});

it('gives a raised fighter his bars again', () => {
  const { hpView, warrior } = view.field.fighters[FRIEND];
  run(
    40,
    { op: FightOp.HP, warriorId: FRIEND, delta: -warrior!.hp },
    { op: FightOp.DEAD, warriorId: FRIEND, stay: true },
  );
  expect([view.field.fighters[FRIEND].visible, hpView!.visible]).toEqual([false, false]);
  run(60, { op: FightOp.REVIVE, warriorId: FRIEND, hp: 7 });
  expect([view.field.fighters[FRIEND].visible, hpView!.visible, warrior!.hp]).toEqual([true, true, 7]);
});

it('lands a blow on the second frame of a clip that names none', () => {
  const clip = Object.freeze(Object.assign(new EffectTemplate(), { key: 0, speed: 20 }));
  vi.spyOn(GameConfig, 'getEffectTemplate').mockReturnValue(clip);
  const start = view.timeline.regTime;
  view.timeline.translateOne(blow());
  expect(view.timeline.regTime - start).toBe(40);
});

it('keeps a giant large when another buff leaves him', () => {
  const { bodyView } = view.field.fighters[HERO];
  const usual = bodyView.scaleY;
  const add = (buffId: number) => ({ op: FightOp.BUFF_ADD, warriorId: HERO, buff: { buffId } });
  run(30, add(231), add(101), { op: FightOp.BUFF_REMOVE, warriorId: HERO, buffId: 101 });
  expect(bodyView.scaleY).toBeCloseTo(usual * 1.25);
  run(2, { op: FightOp.WARRIOR, warrior: { id: HERO, hp: 5 } });
  expect(bodyView.scaleY).toBeCloseTo(usual * 1.25);
  run(2, { op: FightOp.BUFF_REMOVE, warriorId: HERO, buffId: 231 });
  expect(bodyView.scaleY).toBe(usual);
});

it.each<[string, boolean, FightAction]>([
  ['his buff goes in a skip', true, { op: FightOp.BUFF_REMOVE, warriorId: HERO, buffId: 231 }],
  ['the next wave begins', false, { op: FightOp.WAVE, wave: 2 }],
])('makes a giant small when %s', (_, isSkipped, action) => {
  const { bodyView } = view.field.fighters[HERO];
  const usual = bodyView.scaleY;
  run(30, { op: FightOp.BUFF_ADD, warriorId: HERO, buff: { buffId: 231 } });
  expect(bodyView.scaleY).toBeGreaterThan(usual);
  run(0, action);
  view.record.quickEndMode = isSkipped;
  if (isSkipped) view.timeline.quickEnd();
  else run(2);
  expect(bodyView.scaleY).toBe(usual);
});

it('counts a wound once when news of the fighter follow it in a skip', () => {
  view.record.actionList.push(
    { op: FightOp.HP, warriorId: HERO, delta: -2000 },
    { op: FightOp.WARRIOR, warrior: { id: HERO, hp: 10_000 } },
  );
  view.record.quickEndMode = true;
  view.timeline.quickEnd();
  expect(view.field.fighters[HERO].warrior!.hp).toBe(10_000);
});

it('shows a fighter as he has come again when a skip passes over his leaving', () => {
  const comes = {
    op: FightOp.WARRIOR,
    warrior: { ...newcomer, id: HERO, profileId: view.record.attacker.playerId, hp: 77 },
  };
  view.record.actionList.push({ op: FightOp.DISAPPEAR, warriorId: HERO }, comes);
  view.record.quickEndMode = true;
  view.timeline.quickEnd();
  expect(view.field.fighters[HERO].warrior!.hp).toBe(77);
});

it('clears a side that has fallen before the next wave, also in a skip', () => {
  const { defender } = view.record;
  const falls = defender.warriorList.map(({ id, hp }) => ({ op: FightOp.HP, warriorId: id, delta: -hp }));
  view.record.actionList.push(...falls, { op: FightOp.WAVE, wave: 2 });
  view.record.quickEndMode = true;
  view.timeline.quickEnd();
  expect(defender.warriorList).toEqual([]);
});

it('takes all buffs off before the next wave', () => {
  const { warrior } = view.field.fighters[HERO];
  run(30, { op: FightOp.BUFF_ADD, warriorId: HERO, buff: { buffId: 209 } });
  expect(warrior!.buffList).toEqual([209]);
  run(2, { op: FightOp.WAVE, wave: 2 });
  expect(warrior!.buffList).toEqual([]);
});

it('shows the friends of those who run out after a team skill before they have gone', () => {
  const skill = { warriorIdList: [HERO], targetIdList: [FOE] };
  run(37, { op: FightOp.TEAM_SKILL, skillId: 6101, ...skill });
  expect(view.field.fighters[FRIEND].visible).toBe(false);
  run(14, { op: FightOp.TEAM_SKILL_END, ...skill });
  expect([view.field.fighters[HERO].alpha > 0, view.field.fighters[FRIEND].visible]).toEqual([true, true]);
});

it('takes what floats over a fighter along when the stage grows', () => {
  const { height } = ClientConfig;
  onTestFinished(() => void (ClientConfig.height = height));
  view.layout();
  run(3, { op: FightOp.MORALE, warriorId: HERO, delta: 1, effect: 1 });
  const { field } = view;
  const places = () => [field.fighters[HERO].y, field.words.children[0].y];
  const [hero, word] = places();
  ClientConfig.height = height + 300;
  view.layout();
  const way = places()[0] - hero;
  expect([way > 0, places()[1]]).toEqual([true, word + way]);
});

it('darkens the whole stage for a team skill, also when it grows meanwhile', () => {
  run(20, { op: FightOp.TEAM_SKILL, warriorIdList: [HERO, FRIEND], targetIdList: [FOE], skillId: 6101 });
  const { y, height } = view.field.darkness.getOwnBounds();
  expect(y + height).toBeGreaterThan(ClientConfig.designHeightMax);
});

it('leaves the field light and everybody on his cell when a team skill is skipped', () => {
  run(20, { op: FightOp.TEAM_SKILL, warriorIdList: [HERO, FRIEND], targetIdList: [FOE], skillId: 6101 });
  expect([view.field.darkness.visible, view.field.fighters[FAR].visible]).toEqual([true, false]);
  view.record.quickEndMode = true;
  view.timeline.quickEnd();
  expect([view.field.darkness.visible, view.field.fighters[FAR].visible, placeOf(HERO)]).toEqual([false, true, home()]);
});
