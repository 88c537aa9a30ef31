import { expect, it } from 'vitest';
import { FeatureId } from '@/conf/feature/FeatureId';
import { type Ctor, Facade, type Mediator } from '@/core/mvc';
import { GameData } from '@/model/meta/GameData';
import { FightService } from '@/model/service/pve/fight/FightService';
import { play } from '../../../../test/play';
import { openScript } from '../../../../world/features/fight/fights';
import { ItemPathViewMediator } from '../../common/itempath/ItemPathViewMediator';
import { FestivalView } from './FestivalView';
import { FestivalFortuneResultViewMediator } from './luck/DrawResultViewMediator';

/** A Wednesday in the server's time zone. */
const at = (hour: number, minute: number) => Date.UTC(2027, 0, 6, hour - 8, minute);

it.each<[string, number, number, string[], Ctor<Mediator>]>([
  ['the result of a draw', FeatureId.FESTIVAL_FORTUNE, at(21, 59), ['joinBtn'], FestivalFortuneResultViewMediator],
  ['where more snowballs come from', 501808, at(12, 0), ['continueBox', 'useBtn'], ItemPathViewMediator],
])('tells %s after the fight that lies over the page', async (_, feature, now, taps, popup) => {
  const game = await play('player', { whole: true, now, runs: false });
  await game.tapInTurn('feature5018');
  const [{ tabList }] = game.all(FestivalView);
  tabList.scrollTo(tabList.array.findIndex(({ id }: { id: number }) => id === feature));
  await game.tapInTurn(`feature${feature}`);
  for (const name of taps) await game.tap(name);
  game.world.step(() => openScript(game.player, 'hand', 3));
  await game.until(() => GameData.fightData.fight);
  game.world.advance(120_000);
  await game.pass(28_000);
  expect(Facade.hasMediator(popup)).toBe(false);
  Facade.getService(FightService).playEnd(GameData.fightData.fight!);
  await game.until(() => !GameData.fightData.fight);
  await game.pass(28_000);
  expect(Facade.hasMediator(popup)).toBe(true);
});
