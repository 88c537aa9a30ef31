// A main quest that nobody receives ends as soon as the player is back, whatever he has done since he reached its goal.
import { expect, it, vi } from 'vitest';
import { Facade } from '@/core/mvc';
import { GameData } from '@/model/meta/GameData';
import { FeatureService } from '@/model/service/common/feature/FeatureService';
import { QuestsPathService } from '@/model/service/common/quests/QuestsPathService';
import { takeLead } from '@/model/service/common/quests/stage';
import { jumpToQuest } from '../world/features/debug/storyJump';
import { type Game, play } from './play';
import { soon } from './sluice';

const DRESS = 10000130;
const CLERK = 10010004;
const PARTNERS = 1004;

const path = () => Facade.getService(QuestsPathService);
const isHandedIn = () => !!GameData.questsData.finished[DRESS];

/** He looks at his heroes, and what is new has been announced. */
async function prepare(): Promise<Game> {
  vi.spyOn(console, 'info').mockImplementation(() => {});
  const game = await play('new', { whole: true });
  game.player.profile.name = '信差';
  jumpToQuest(game.player, DRESS);
  await game.reconnect();
  const isNews = () => Facade.getMediators().some(({ constructor: kind }) => kind.name === 'FeatureOpenViewMediator');
  for (let quiet = 0; quiet < 5; quiet++) {
    await game.pass(1000);
    if (isNews()) quiet = 0;
    if (isNews()) await game.tapAt(360, 1240);
  }
  Facade.getService(FeatureService).openFeature(PARTNERS);
  await game.pass(1000);
  return game;
}

it.each<[string, (game: Game) => unknown]>([
  ['has asked to be led to another screen', () => path().goTo('dress')],
  ['has gone his own way', takeLead],
  ['has lost the line, and with it the news', (game) => game.reconnect()],
])('also when he %s', async (what, happens) => {
  const game = await prepare();
  if (what.includes('news')) game.world.faults.lose(3601);
  await game.press('達成任務', `${DRESS}`);
  await happens(game);
  await game.pass(1000);
  expect(isHandedIn()).toBe(false);
  await game.tap('場景');
  await soon(game, isHandedIn);
});

it('lets him arrive first when he is led to somebody', async () => {
  const game = await prepare();
  await game.press('達成任務', `${DRESS}`);
  path().goTo('npc', CLERK);
  await soon(game, () => game.text.includes('閒聊'));
  expect(isHandedIn()).toBe(false);
});
