/*
 * Plays the tournament through the running game: each test starts a game of its own, taps its way
 * by texts and names, and then checks the screen or the shared data. The account 'mate' starts
 * without an enrolment, while 'player' already has partners. Some tests fire events directly
 * instead of tapping, to get two actions in before an answer can arrive.
 */
import { expect, it, vi } from 'vitest';
import { Facade } from '@/core/mvc';
import { GameData } from '@/model/meta/GameData';
import { DragonService } from '@/model/service/activity/tournament/DragonService';
import { FightView } from '@/modules/fight/core/FightView';
import { type Game, play } from '../../../../../test/play';
import { DragonFormationCmd } from '../../commands';
import { PartnerActivationView } from '../partner/PartnerActivationView';
import { PartnerFormationView } from '../partner/PartnerFormationView';
import { PartnerPageView } from '../partner/PartnerPageView';

const { dragonData: data } = GameData;

let game: Game;

it('leads from the map of the trials through the enrolment to a partner of the player’s own choice', async () => {
  game = await play('mate', { whole: true, runs: false });
  await game.tapInTurn('試煉', '跨服', '潛龍會', '招募');
  await game.waitForText('請先報名');
  // The first of the two equal labels is on the hub, the second on the formation's own button,
  // which reads so until he is enrolled.
  await game.tapInTurn('報名', '報名', '前往佈陣');
  const [formation] = game.all(PartnerFormationView);
  // The three first partners are placed already, without a tap on any of them.
  expect(formation.getWarriorMap()).toEqual({ 211: 0, 214: 1, 216: 4 });
  await game.tapInTurn('backBtn', '招募', 'partner212');
  await game.waitForText('夥伴預覽');
  await game.tapInTurn('pathBtn', '確定');
  expect(data.recruitedList.map(({ templateId }) => templateId)).toContain(212);
});

it('enrols who taps twice, and asks for no empty formation afterwards', async () => {
  game = await play('mate', { whole: true, runs: false });
  const formation = await game.open<undefined, PartnerFormationView>(DragonFormationCmd);
  // Spied on only after the screen has opened, so the list below holds the calls of the two clicks
  // and none from the opening.
  const rpc = vi.spyOn(Facade.getService(DragonService), 'rpc');
  // Both clicks come in one go, with no wait between them. The second finds the enrolment still
  // being asked for and saves nothing, hence one changeFormation and one apply instead of two.
  for (let i = 0; i < 2; i++) formation.startBtn.event('click');
  expect(rpc.mock.calls.map(([, method]) => method)).toEqual(['changeFormation', 'apply']);
  await game.until(() => formation.startBtn.label === '保存', 'he was never enrolled');
});

it('enrols on a line that breaks, and keeps what is edited on the next one', async () => {
  game = await play('mate', { whole: true, runs: false });
  const formation = await game.open<undefined, PartnerFormationView>(DragonFormationCmd);
  // The line breaks on the enrolment itself, so the screen can learn of it only after the
  // reconnection.
  game.world.faults.aim('cutAfter', 'apply');
  await game.tap('startBtn');
  await game.reconnect();
  expect([formation.startBtn.label, formation.getWarriorMap()]).toEqual(['保存', { 211: 0, 214: 1, 216: 4 }]);
  // Takes 214 out without saving. The second reconnection must not bring him back: the enrolment
  // is as the screen shows it and the list is not empty, so checkEnrolment leaves the edit alone.
  formation.event('FORMATION_POS', data.getWarrior(214));
  await game.reconnect();
  expect(formation.getWarriorMap()).toEqual({ 211: 0, 216: 4 });
});

it('raises a partner, shows what that activates, and nothing of it to who looks at another one by then', async () => {
  game = await play('player', { whole: true, runs: false });
  await game.tapInTurn('試煉', '跨服', '潛龍會', '強化');
  const [page] = game.all(PartnerPageView);
  const [first, second] = data.recruitedList;
  await game.tap(page.upBtn);
  await game.until(() => game.all(PartnerActivationView).length > 0, 'no activation showed');
  // Long enough for the activation to go away by itself, which the zero below expects.
  await game.rest(1600);
  expect([first.level, game.all(PartnerActivationView).length]).toEqual([40, 0]);

  await game.tapInTurn('feature210010102');
  const [stars] = game.all(PartnerPageView);
  // The page turns to the second partner before the answer for the first has come. Waiting for
  // star 6 then proves that the raise went through, so a missing activation is no sign of a failed
  // one.
  stars.upBtn.event('click');
  stars.setWarriorData(second);
  await game.until(() => first.getStar() === 6, 'he was not raised');
  expect(game.all(PartnerActivationView).length).toBe(0);
});

it('opens the skills of the equipment’s chains from the partner who has one to choose', async () => {
  game = await play('player', { whole: true, runs: false });
  await game.tapInTurn(
    '試煉',
    '跨服',
    '潛龍會',
    '強化',
    'feature210010104',
    'partner214',
    'chainBtn',
    '技能',
    'chainSkill4012',
    '選擇技能',
  );
  // Checks the data and not only the screen: the first chain of 214 must really hold skill 4012.
  expect(data.getWarrior(214)!.gear.chainList[0].selectSkillId).toBe(4012);
  await game.waitForText('使用中');
});

it('matches an opponent, fights him with the lent partners, and comes back to the hub with another score', async () => {
  game = await play('player', { whole: true, runs: false });
  await game.tapInTurn('試煉', '跨服', '潛龍會', '匹配對手');
  await game.waitForText('秒後開始比賽');
  await game.tapInTurn('countBox', '開始戰鬥', '繼續挑戰');
  await game.tap(FightView.instance!.controls.quickEndBtn!);
  await game.rest(3000);
  await game.tapInTurn('確定');
  const { score } = data.myInfo;
  expect(score).not.toBe(130);
  // Wiping the score here makes the last check mean something: the text can show the old score
  // only if the reconnection has brought it back.
  data.myInfo = { score: 0, rank: 0 };
  await game.reconnect();
  await game.waitForText(`積分：${score}`);
});
