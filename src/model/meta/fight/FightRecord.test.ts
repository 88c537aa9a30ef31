import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { GameConfig } from '@/conf/GameConfig';
import { DateUtil } from '@/utils/DateUtil';
import { type FightAction, FightOp } from './FightAction';
import { type FightInit, FightRecord } from './FightRecord';
import { FightWarrior } from './FightWarrior';

const HERO = 1;
const PARTNER = 2;
const STRIKE = 101;
const TOGETHER = 201;

beforeEach(() => {
  GameConfig.load({
    warrior: [
      { id: HERO, initForm: 10, major: true },
      { id: PARTNER, initForm: 20 },
    ],
    warriorForm: [
      { id: 10, name: '少俠', actualAssets: 110101, elementType: 3 },
      { id: 20, name: '青竹', actualAssets: 110102 },
    ],
    pveWarrior: [{ id: HERO, name: '山賊', unit: 5 }],
    pveUnit: [{ id: 5, assets: 410101, elementType: 2 }],
    skill: [
      { id: STRIKE, moraleCost: 2 },
      { id: TOGETHER, heji: true },
    ],
    buff: [{ id: 2021, type: 202 }],
  });
});

afterEach(() => void vi.restoreAllMocks());

const fight = (): FightInit => ({
  id: 7,
  type: 14,
  attacker: {
    id: 1,
    qi: 20,
    warriorList: [
      {
        id: 11,
        templateId: HERO,
        pos: 4,
        hp: 100,
        morale: 1,
        skillList: [{ skillId: STRIKE }, { skillId: TOGETHER, partnerList: [HERO, PARTNER] }],
      },
      { id: 12, templateId: PARTNER, pos: 1, hp: 80, buffList: [5] },
    ],
  },
  defender: {
    id: 2,
    warriorList: [{ id: 21, templateId: HERO, type: FightWarrior.TYPE_PVE, pos: 0, hp: 50 }],
  },
});

function open(data = fight()): FightRecord {
  const record = new FightRecord();
  record.setData(data);
  return record;
}

it('plays on copies, so that a review begins with full line-ups', () => {
  const record = open();
  const [hero, partner] = record.attacker.warriorList;
  hero.hp = 0;
  partner.buffList.push(9);
  record.attacker.warriorList.splice(0, 1);
  record.attacker.qi = 90;
  record.addActions([{ op: FightOp.ROUND, round: 1 }]);

  expect(record.data).toEqual({ ...fight(), actionList: [{ op: FightOp.ROUND, round: 1 }] });
  record.addActions([{ op: FightOp.ROUND, round: 2 }]);
  expect(record.actionList).toHaveLength(2);

  const review = new FightRecord();
  review.setData(record.data, true);
  expect(review.attacker).toMatchObject({ qi: 20, hp: 180, totalHp: 180 });
});

it('begins where the server has nothing in a list', () => {
  const data = fight();
  Object.assign(data.attacker!, { candidateList: null, elfList: null });
  const record = open(data);
  record.addActions([Object.assign<FightAction, object>({ op: FightOp.ROUND, round: 1 }, { actionList: null })]);
  expect([record.attacker.warriorList.length, record.actionList.length]).toEqual([2, 1]);
});

it('reads a number that the server leaves out as 0', () => {
  const record = open();
  const hero = record.attacker.getMajorWarrior()!;
  const rest = (cd?: number) => hero.setData({ templateId: HERO, skillList: [{ skillId: STRIKE, cd }] });
  rest(2);
  expect(hero.skillList[0].cd).toBe(2);
  rest();
  expect(hero.skillList[0].cd).toBe(0);
  record.attacker.fc = 900;
  record.attacker.setData({ id: 1, warriorList: [{ id: 11, templateId: HERO }] });
  expect(record.attacker.fc).toBe(0);
  expect(hero).toMatchObject({ pos: 0, hp: 0, morale: 0, maxHp: 100 });
  record.addActions([Object.assign<FightAction, object>({ op: FightOp.RESULT }, { fightId: 7 })]);
  expect([record.isWin(), record.isLost()]).toEqual([false, true]);
});

it('reads from the sheets who fights, and knows a hero from a robber with the same number', () => {
  const { attacker, defender } = open();
  expect(attacker.getMajorWarrior()).toMatchObject({ id: 11, name: '少俠', bodyAssets: 110101, formId: 10, side: 8 });
  expect(defender.getMajorWarrior()).toBeNull();
  expect(defender.getWarriorByRowCol(0, 0)).toMatchObject({ name: '山賊', bodyAssets: 410101, elementType: 2 });
});

it('keeps the objects of fighters who stay when the server changes the side', () => {
  const { attacker } = open();
  const [hero, partner] = attacker.warriorList;
  const [first, second] = fight().attacker!.warriorList!;
  attacker.setData({ id: 1, warriorList: [{ ...second, pos: 8 }], candidateList: [{ ...first, pos: -1 }] });
  expect(attacker.warriorList[0]).toBe(partner);
  expect(attacker.candidateList[0]).toBe(hero);
  expect([partner.row, partner.col, attacker.totalHp]).toEqual([2, 2, 80]);
});

it('offers a skill for its morale, and a team skill for full qi while all partners stand', () => {
  const record = open();
  const hero = record.attacker.getMajorWarrior()!;
  const [strike, together] = hero.skillList;
  record.initHejiSkillList();
  expect([strike.isActive(), together.isActive(), record.checkHejiSkill()]).toEqual([false, false, true]);

  hero.morale = 2;
  record.attacker.qi = 100;
  expect([strike.isActive(), hero.getHejiSkillActive()]).toEqual([true, true]);

  hero.buffList.push(213);
  expect([strike.isActive(), strike.majorControlled()]).toEqual([false, 213]);
  hero.buffList = [2021];
  expect(strike.majorControlled()).toBe(202);
  hero.buffList = [];
  record.attacker.warriorList.pop();
  expect([together.isAllAlive(), together.isActive()]).toEqual([false, false]);
});

it('waits 15 s for the player, then for the server, and for the answer to what was chosen', () => {
  let now = 1_000_000;
  vi.spyOn(DateUtil, 'now').mockImplementation(() => now);
  const record = open();
  const state = () => [record.isPaused(), record.isPausedEnd()];
  const wait = { op: FightOp.MAJOR_WAIT, warriorId: 11 };
  record.addActions([{ op: FightOp.WRAPPED, action: { op: FightOp.BATCH, actionList: [wait] } }]);
  record.actionIndex = 1;
  expect(state()).toEqual([false, false]);

  record.majorWaitStartTime = now;
  expect(state()).toEqual([true, false]);
  record.lastChoiceTime = now;
  expect(state()).toEqual([false, false]);
  now += 3000;
  expect(state()).toEqual([true, false]);
  now += 12000;
  expect(state()).toEqual([false, true]);
  record.lastRequestTime = now;
  expect(state()).toEqual([false, false]);

  record.addActions([{ op: FightOp.ROUND, round: 2 }]);
  expect(state()).toEqual([false, false]);
});
