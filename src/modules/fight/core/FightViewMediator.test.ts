import { afterEach, beforeEach, expect, it, onTestFinished, vi } from 'vitest';
import { Command, Facade, Service } from '@/core/mvc';
import { clock, Dispatcher, runCallback } from '@/engine';
import { FightOp } from '@/model/meta/fight/FightAction';
import type { FightRecord } from '@/model/meta/fight/FightRecord';
import { DialogueContext } from '@/model/meta/pve/DialogueContext';
import { FightService } from '@/model/service/pve/fight/FightService';
import { fightScripts } from '../../../../world/features/fight/battle/scripts';
import { currentFight, openScript } from '../../../../world/features/fight/fights';
import { playGame } from '../../../../world/playGame';
import { FightCmd } from '../commands';
import { FightView } from './FightView';
import { FightViewMediator } from './FightViewMediator';

let game: Awaited<ReturnType<typeof playGame>>;
let screen: FightViewMediator | null = null;

beforeEach(async () => {
  vi.spyOn(console, 'info').mockImplementation(() => {});
  game = await playGame('player', FightService);
  vi.spyOn(Command, 'opener').mockImplementation((command) => {
    if (!(command instanceof FightCmd)) return;
    screen = new FightViewMediator(new FightView(command.context), command);
    Facade.registerMediator(screen);
  });
});
afterEach(() => {
  if (screen) Facade.removeMediator(screen);
  screen = null;
  Facade.reset();
});

/** Plays up to the protagonist's turn. */
async function begin(): Promise<{ view: FightView; record: FightRecord }> {
  game.world.step(() => openScript(game.player, 'hand', 3));
  await game.settle();
  const { view } = screen!;
  for (let frame = 0; frame < 3000 && !view.record.isPaused(); frame++) view.timeline.update();
  expect(view.record.isPaused()).toBe(true);
  return { view, record: view.record };
}

const choices = () => currentFight(game.player)!.choices;

it('sends one choice for a skill that is tapped twice, and goes on with the answer', async () => {
  const { view, record } = await begin();
  const held = record.actionList.length;
  const [skill] = record.attacker.getMajorWarrior()!.normalSkillList;
  for (let tap = 0; tap < 2; tap++) Dispatcher.dispatch(view, 'SKILL_CLICK', skill);
  await game.settle();
  expect(choices()).toEqual([skill!.skillId]);
  expect(record.actionList.length).toBeGreaterThan(held);
});

it('lets the server choose, and asks once, when the player does not', async () => {
  const { view, record } = await begin();
  record.majorWaitStartTime -= record.getPauseShowTime();
  for (let frame = 0; frame < 10; frame++) view.timeline.update();
  await game.settle();
  expect(choices()).toEqual([0]);
});

it.each<[string, (view: FightView) => void]>([
  ['a skip', (view) => Dispatcher.dispatch(view, 'E_QUICK_END')],
  [
    'a choice',
    (view) => Dispatcher.dispatch(view, 'SKILL_CLICK', view.record.attacker.getMajorWarrior()!.normalSkillList[0]),
  ],
])('gets what was lost on a standing line: the answer to %s', async (_, act) => {
  const { view, record } = await begin();
  const held = record.actionList.length;
  game.world.faults.aim('loseAnswer', 'quickEnd');
  game.world.faults.aim('loseAnswer', 'useSkill');
  act(view);
  await game.settle();
  expect(record.actionList.length).toBe(held);
  for (let second = 0; second < 8 && record.actionList.length === held; second++) {
    clock.advance(1000);
    game.world.advance(1000);
    await game.settle();
  }
  expect(record.actionList.length).toBeGreaterThan(held);
  // Nobody wants to see what he has skipped.
  expect(record.quickEndMode).toBe(record.skipAsked);
});

it('plays once what follows a choice, though it was only late when it seemed to be lost', async () => {
  const { view, record } = await begin();
  const held = record.actionList.length;
  Dispatcher.dispatch(view, 'SKILL_CLICK', record.attacker.getMajorWarrior()!.normalSkillList[0]);
  for (let i = 0; i < 2; i++) Dispatcher.dispatch(view, 'E_OVERDUE');
  await game.settle();
  const { actions, sent } = currentFight(game.player)!;
  expect(sent).toBeGreaterThan(held);
  expect(record.actionList).toEqual(actions.slice(0, sent));
});

it('plays it once also when the line stalls again before that answer', async () => {
  const { view, record } = await begin();
  const { receive } = Service;
  const late: Parameters<typeof receive>[] = [];
  Service.receive = (...message) => late.push(message) > 0;
  onTestFinished(() => {
    Service.receive = receive;
  });
  Dispatcher.dispatch(view, 'SKILL_CLICK', record.attacker.getMajorWarrior()!.normalSkillList[0]);
  for (let i = 0; i < 2; i++) {
    Dispatcher.dispatch(view, 'E_OVERDUE');
    await game.settle();
    receive(...late.shift()!);
  }
  for (const message of late) receive(...message);
  const { actions, sent } = currentFight(game.player)!;
  expect(record.actionList).toEqual(actions.slice(0, sent));
});

it('ends a decided fight of which it holds more than the server has sent', async () => {
  const { view, record } = await begin();
  game.world.faults.aim('loseAnswer', 'quickEnd');
  Dispatcher.dispatch(view, 'E_QUICK_END');
  await game.settle();
  record.actionList.push(...Array(1000).fill({ op: FightOp.ROUND, round: 1 }));
  Dispatcher.dispatch(view, 'E_OVERDUE');
  await game.settle();
  expect(record.receiveResult).toBe(true);
});

it('goes on when the player turns away from those who talk', async () => {
  const { record } = await begin();
  record.talking = true;
  Facade.notify('DIALOGUE_LEFT', new DialogueContext());
  expect(record.talking).toBe(false);
});

it('lets a later wave begin that waits for nobody', async () => {
  const { record } = await begin();
  const rpc = vi.spyOn(screen!, 'rpc').mockImplementation(() => {});
  Facade.notify('FIGHT_PAUSE', record);
  record.actionList.push({ op: FightOp.WAVE, wave: record.course.wave + 1 });
  Facade.notify('FIGHT_PAUSE', record);
  expect(rpc.mock.calls).toEqual([['fightRO', 'startFight', [record.data.id]]]);
});

it('plays the rest unseen as soon as the server has ended a fight early', async () => {
  const { view, record } = await begin();
  Dispatcher.dispatch(view, 'E_QUICK_END');
  expect(record.quickEndMode).toBe(false);
  await game.settle();
  expect(record).toMatchObject({ quickEndMode: true, receiveResult: true });
  view.timeline.quickEnd();
  expect(record.actionIndex).toBe(record.actionList.length);
});

it('asks for the result of a fight that has ended early, when the last actions come without it', async () => {
  const { record } = await begin();
  const rpc = vi.spyOn(screen!, 'rpc').mockImplementation(() => {});
  Service.receive(1106, record.data.id);
  Service.receive(1101, { fightId: record.data.id, actionList: [{ op: FightOp.ROUND, round: 9 }], finish: true });
  clock.advance(100);
  expect(rpc.mock.calls).toEqual([['fightRO', 'checkFightResult', [record.data.id]]]);
});

it.each(Object.keys(fightScripts))('gets the whole of the fight "%s" from the server', async (name) => {
  game.world.step(() => openScript(game.player, name, 1));
  await game.settle();
  screen!.onQuickEnd();
  await game.settle();
  expect(screen!.record.getResultAction()).not.toBeNull();
});

it('shows the result of a decided fight that the player gives up while it still plays', async () => {
  game.world.step(() => openScript(game.player, 'tower', 1));
  await game.settle();
  const { record } = screen!;
  screen!.onGiveUpAlert();
  const [[question]] = game.shown('AlertView.confirm');
  runCallback(question.yesHandler);
  expect(game.calls.map(([, method]) => method)).not.toContain('giveUp');
  expect([record.actionIndex, question.until()]).toEqual([record.actionList.length, true]);
});

it('closes with the fight that is given up, and asks no more whether to do so', async () => {
  const { view } = await begin();
  screen!.onGiveUpAlert();
  const [[question]] = game.shown('AlertView.confirm');
  expect(question.until()).toBe(false);
  runCallback(question.yesHandler);
  await game.settle();
  expect([view.destroyed, FightView.instance, question.until()]).toEqual([true, null, true]);
});
