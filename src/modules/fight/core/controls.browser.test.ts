/*
 * Plays a fight by hand in the browser and checks its buttons against what the fight then holds.
 * Before each test a fresh game is opened and brought to the point where a skill can be chosen,
 * and the tests share it through game and view. Taps go through the view, while the choices are
 * read from the world's own fight, so a tap counts only once it has arrived there. Refusals are
 * counted on a spy over the message stack.
 */
import { beforeEach, describe, expect, it, onTestFinished, vi } from 'vitest';
import { MessageStack } from '@/component/message/MessageStack';
import { ConstantTemplate } from '@/conf/ConstantTemplate';
import { FightTypeTemplate } from '@/conf/fight/FightTypeTemplate';
import { GameConfig } from '@/conf/GameConfig';
import { FightOp } from '@/model/meta/fight/FightAction';
import { GameData } from '@/model/meta/GameData';
import { showChoice } from '../../../../test/fight';
import { type Game, play } from '../../../../test/play';
import { currentFight } from '../../../../world/features/fight/fights';
import { FightOperate } from './FightOperate';
import { OPERATOR_TEAM } from './FightSkills';
import type { FightView } from './FightView';

const [POISON, TEAM_STRIKE, CONFUSED, PARTNER] = [6003, 6101, 202, 221];
const AUTO_FIGHT_POINT = 3201;

let game: Game;
let view: FightView;

async function begin() {
  // Assigned to the shared variable, so calling begin again in a test makes all helpers look at
  // the new fight.
  view = await showChoice(game, 'hand', 3);
  // A busy machine may need longer than a player has.
  view.record.getPauseShowTime = () => 600_000;
}

const choices = () => currentFight(game.player)!.choices;
const skillButton = (id: number) =>
  [...view.skills.majorSkillList, ...view.skills.teamSkillList].find(({ dataSource }) => dataSource?.skillId === id)!;

/**
 * Waits for the next pause, because only then can another skill be chosen.
 */
async function choose(id: number) {
  await game.tap(skillButton(id));
  await game.until(() => view.record.isPaused());
  await game.rest(100);
}

beforeEach(async () => {
  game = await play();
  await begin();
  // The spy sits on the prototype and outlives a test; clearing it after the start leaves only
  // messages caused by the test itself, which the exactly-once checks need.
  vi.spyOn(MessageStack.prototype, 'say').mockClear();
});

describe('by hand', () => {
  it('lets a skill rest, calls for the team skill when it is ready, and takes it', async () => {
    const [team] = view.skills.operatorInfoView.operateList;
    expect(team.hasFlag(FightOperate.FLAG_ACTIVE)).toBe(false);
    await choose(POISON);
    expect(game.text).toContain('1回合');
    // Tapped while it rests: the choices below still hold it only once.
    await game.tap(skillButton(POISON));
    expect(choices()).toEqual([POISON]);

    expect(team.flags).toBe(FightOperate.FLAG_ACTIVE);
    await game.tap(view.skills.operatorInfoView.getChildAt(0));
    // Being selected replaces the active flag, it is not added to it.
    expect([view.skills.operatorType, team.flags]).toEqual([OPERATOR_TEAM, FightOperate.FLAG_SELECTED]);
    await game.tap(skillButton(TEAM_STRIKE));
    expect(choices()).toEqual([POISON, TEAM_STRIKE]);
  });

  it.each([
    [
      '主角被控制，不可釋放此技能',
      () => view.record.course.take({ op: FightOp.BUFF_ADD, warriorId: 101, buff: { buffId: CONFUSED } }),
    ],
    [
      '合擊技對應夥伴已陣亡，不可釋放此技能',
      () => Object.assign(view.record.course.getWarriorById(PARTNER)!, { hp: 0 }),
    ],
  ])('says "%s"', async (reason, block) => {
    // The obstacle is put in while the fight waits for a choice, and the short rest lets the view
    // take it in before the tap.
    block();
    await game.rest(100);
    await game.tap(skillButton(TEAM_STRIKE));
    expect(MessageStack.prototype.say).toHaveBeenCalledExactlyOnceWith(reason);
    expect(choices()).toEqual([]);
  });
});

it('remembers speed and auto fight for the next fight', async () => {
  Object.assign(GameData.profile, { level: 15, vip: 0 });
  const speeds: number[] = [];
  for (let i = 0; i < 3; i++) {
    await game.tap(view.controls.speedUpBtn!);
    speeds.push(view.record.fightSpeed);
  }
  // Each tap switches between 1 and 2. Three taps end on 2, which differs from the starting speed,
  // so the next fight can show that it was remembered; two would end on 1 and prove nothing.
  expect(speeds).toEqual([2, 1, 2]);
  await begin();
  expect([view.record.fightSpeed, view.record.autoFight]).toEqual([2, false]);

  await game.tap(view.controls.autoFightBtn!);
  expect(choices()[0]).toBe(0);
  expect(GameData.getLocalBoolean(`${GameData.profile.id}LOCAL_FIGHT_AUTO`)).toBe(true);
});

// The last two numbers are the level and privilege that open skipping. A 0 drops that condition
// from the message: 20 and 1 name both, 20 and 0 only the level, 0 and 1 only the privilege. The
// speed message does not use them.
it.each<[string, 'speedUpBtn' | 'quickEndBtn', number[]]>([
  ['達到15級或特權2級開放戰鬥加速', 'speedUpBtn', [20, 1]],
  ['達到20級或特權1級可跳過', 'quickEndBtn', [20, 1]],
  ['達到20級可跳過', 'quickEndBtn', [20, 0]],
  ['達到特權1級可跳過', 'quickEndBtn', [0, 1]],
])('refuses a beginner with "%s"', async (refusal, button, [quickEndLevel, quickEndVip]) => {
  Object.assign(GameData.profile, { level: 3, vip: 0 });
  // A copy, so that the limits of this test do not stay in the template that other fights use.
  const type = Object.assign(new FightTypeTemplate(), view.record.getFightTypeTemplate(), {
    quickEndLevel,
    quickEndVip,
  });
  view.record.getFightTypeTemplate = () => type;
  await game.tap(view.controls[button]!);
  expect(MessageStack.prototype.say).toHaveBeenCalledExactlyOnceWith(refusal);
  expect(view.record).toMatchObject({ fightSpeed: 1, quickEnd: false });
});

it('asks before the fight is given up', async () => {
  await game.tap(view.controls.giveUpBtn!);
  await game.until(() => game.text.includes('確定要放棄本次戰鬥嗎？'));
  await game.rest();
  await game.tap('確定');
  expect([view.destroyed, currentFight(game.player)]).toEqual([true, null]);
});

it('refuses to fight by itself until the point that opens it is passed, and names that point', async () => {
  const point = GameConfig.getPvePointTemplate(ConstantTemplate.getIntValue(AUTO_FIGHT_POINT))!;
  // Every other point counts as passed, so this one alone can be the reason for the refusal.
  const isPassed = vi.spyOn(GameData.pveData, 'isPointPass').mockImplementation((id) => id !== point.id);
  onTestFinished(() => isPassed.mockRestore());
  await game.tap(view.controls.autoFightBtn!);
  expect(MessageStack.prototype.say).toHaveBeenCalledExactlyOnceWith(`通關主線據點：${point.name}後 開放自動戰鬥`);
  expect([view.record.autoFight, choices()]).toEqual([false, []]);
});
