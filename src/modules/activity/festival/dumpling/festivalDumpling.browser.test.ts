import { expect, it } from 'vitest';
import { ActivityId } from '@/conf/activity/ActivityId';
import { GameData } from '@/model/meta/GameData';
import { play } from '../../../../../test/play';
import { enterScene, sceneOf, soon, talk, tapFigure } from '../../../../../test/sluice';
import { FestivalCmd } from '../../commands';
import { FestivalDumplingView } from './FestivalDumplingView';

const [MARKET, LAMP_SELLER] = [1004, 10040001];
const [SKINS, SEAFOOD, CABBAGE] = [34000015, 23010002, 23010001];
const held = (id: number) => GameData.itemData.getItemNum(id);

it('makes one dumpling after the other, and learns their recipes', async () => {
  const game = await play('player', { whole: true });
  FestivalCmd.start(501812);
  await game.rest();
  const [view] = game.all(FestivalDumplingView);
  const [skins, before] = [held(SKINS), held(SEAFOOD)];
  await game.tap('E_DUMPLING_CLICK');
  await game.rest();
  await game.tap('白菜餃子');
  await game.tap('confirmBtn');
  await game.rest();
  expect(view.chosen.map(({ id }) => id)).toEqual([101, 201, 301]);
  for (const [meatId, vegeId] of [
    [102, 202],
    [102, 202],
  ]) {
    view.choice = { fastId: 0, meatId, vegeId, cookType: 301 };
    view.refreshSelect();
    for (let i = 0; i < 2; i++) view.startBtn.event('click');
    await soon(game, () => game.text.includes('三鮮餃子'), 'the dumplings never came');
    await game.pass(2500);
    await game.tapAt(360, 1150);
    await game.rest();
  }
  expect([skins - held(SKINS), held(SEAFOOD) - before]).toEqual([20, 2]);
  expect(GameData.festivalData.dumplings.dumplingMap[SEAFOOD].activated).toBe(true);
});

it('gives a guest of the market his dumpling', async () => {
  const game = await play('player', { whole: true });
  await enterScene(game, MARKET);
  const before = held(CABBAGE);
  const guest = GameData.festivalData.dumplings.dumplingDialogueMap[LAMP_SELLER];
  // He has come today.
  guest.day = GameData.activityData.getActivity(ActivityId.FESTIVAL_DUMPLINGS)!.getPassDay();
  sceneOf(game).standParty({ x: 520, y: 1000 });
  await tapFigure(game, LAMP_SELLER);
  await game.tap(await game.waitFor('贈送餃子'));
  await game.rest();
  await game.tap('白菜餃子');
  await game.tap('okBtn');
  await talk(game);
  await soon(game, () => guest.received, 'he never got it');
  expect(before - held(CABBAGE)).toBe(1);
});

it('leads from the food box to the market, also in the market', async () => {
  const game = await play('player', { whole: true });
  for (let i = 0; i < 2; i++) {
    await game.rest();
    FestivalCmd.start(501812);
    await game.tapInTurn('bagBtn', 'sendBtn');
    await soon(game, () => GameData.pveData.currScene?.templateId === MARKET, 'he never came');
    await soon(game, () => !game.app.hasPopup, 'the hall hides the market');
  }
});
