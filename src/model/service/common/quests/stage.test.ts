import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { Command, Facade } from '@/core/mvc';
import { GameApp, GuideView, installView } from '@/core/ui';
import { clock } from '@/engine';
import { FightRecord } from '@/model/meta/fight/FightRecord';
import { GameData } from '@/model/meta/GameData';
import { Quests } from '@/model/meta/quests/Quests';
import { FightService } from '@/model/service/pve/fight/FightService';
import { playGame } from '../../../../../world/playGame';
import { QuestsPathService } from './QuestsPathService';
import { QuestsService } from './QuestsService';
import { leaveScene, offer, takeLead, whenFree } from './stage';

const HUNT = 10000040;
const LOOK_MS = 400;

const { questsData } = GameData;
const app = { pveSceneExit: true, hasPopup: false, mainView: {} };
let walk: ReturnType<typeof vi.spyOn>;

beforeEach(async () => {
  vi.spyOn(console, 'info').mockImplementation(() => {});
  await playGame('player', QuestsService, FightService);
  app.hasPopup = false;
  installView(GameApp.getInstance(), app as never);
  const quests = Object.assign(new Quests(), { templateId: HUNT, status: Quests.STATUS_ACCEPTED });
  questsData.setPath('npc', 1, quests, null, []);
  walk = vi.spyOn(Facade.getService(QuestsPathService), 'pathQuests').mockImplementation(() => {});
});
afterEach(() => {
  installView(GameApp.getInstance(), null);
  installView(GuideView, null);
});

it('lets the player stand still while he looks at a screen, and go on once he is back', () => {
  expect([leaveScene(), questsData.pathQuests]).toEqual([true, null]);
  app.hasPopup = true;
  for (let i = 0; i < 20; i++) clock.advance(LOOK_MS);
  expect(walk).not.toHaveBeenCalled();
  app.hasPopup = false;
  for (let i = 0; i < 3; i++) clock.advance(LOOK_MS);
  expect(walk.mock.calls).toEqual([[HUNT]]);
});

it('sends nobody on who goes his own way when he is back', () => {
  leaveScene();
  takeLead();
  for (let i = 0; i < 20; i++) clock.advance(LOOK_MS);
  expect(walk).not.toHaveBeenCalled();
});

it('ends a way that serves no quest', () => {
  questsData.setPath('npc', 1, null, null);
  expect([leaveScene(), questsData.pathType]).toEqual([true, null]);
});

it('opens nothing while a fight is coming, which would show over it', () => {
  vi.spyOn(Facade.getService(FightService), 'isFightComing').mockReturnValue(true);
  expect([leaveScene(), questsData.pathQuests?.templateId]).toEqual([false, HUNT]);
});

it('leads nobody on behind a fight, though the scene is still open there', () => {
  const goOn = vi.fn();
  GameData.fightData.fight = new FightRecord();
  whenFree('story', goOn);
  clock.advance(LOOK_MS);
  expect(goOn).not.toHaveBeenCalled();
  GameData.fightData.fight = null;
  clock.advance(LOOK_MS);
  expect(goOn).toHaveBeenCalledOnce();
});

it.each([
  ['soon', false, 4000],
  ['much later, while a hand is about to point at something', true, 60_000],
])('makes an offer %s', (_, isDue, after) => {
  installView(GuideView, { isDue: () => isDue } as never);
  takeLead();
  const open = vi.fn();
  offer('pack', open);
  let waited = 0;
  for (; !open.mock.calls.length && waited < 100_000; waited += LOOK_MS) clock.advance(LOOK_MS);
  expect(Math.abs(waited - after)).toBeLessThan(2000);
});

it('keeps an offer for later when the player has opened something before it is here', () => {
  class PackCmd extends Command {}
  const opener = vi.spyOn(Command, 'opener').mockImplementation(() => {});
  takeLead();
  offer('pack', () => Command.offer(() => PackCmd.start()));
  while (!opener.mock.calls.length) clock.advance(LOOK_MS);
  const show = vi.fn();
  app.hasPopup = true;
  opener.mock.calls[0]![0].turn!(show);
  for (let i = 0; i < 20; i++) clock.advance(LOOK_MS);
  expect(show).not.toHaveBeenCalled();
  app.hasPopup = false;
  for (let i = 0; i < 100; i++) clock.advance(LOOK_MS);
  expect(show).toHaveBeenCalledOnce();
});
