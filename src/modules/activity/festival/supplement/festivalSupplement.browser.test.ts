import { expect, it } from 'vitest';
import { FeatureId } from '@/conf/feature/FeatureId';
import { CounterId } from '@/conf/profile/CounterId';
import { Facade } from '@/core/mvc';
import { GameData } from '@/model/meta/GameData';
import { FavorCmd } from '@/modules/major/commands';
import { type Game, play } from '../../../../../test/play';
import { soon } from '../../../../../test/sluice';
import { FestivalCmd } from '../../commands';
import { ChoiceCell } from '../kitchen/ChoiceCell';
import { FestivalSupplementAddView } from './FestivalSupplementAddView';
import { FestivalSupplementView } from './FestivalSupplementView';

const [SHRIMP, CRAB, PERFECT_SHRIMP, CARP] = [220100023, 220100024, 220300035, 220300015];
const seasoning = (id: number) => 220200000 + id;
const held = (id: number) => GameData.itemData.getItemNum(id);

async function season(game: Game, ...ids: number[]): Promise<void> {
  const cells = game.all(ChoiceCell);
  for (const id of ids) {
    await game.tap(cells.find(({ choice }) => (choice.thing as { id: number }).id === seasoning(id))!);
  }
  await game.pass(100);
}

it('cooks a perfect dish by its recipe, whose photo then brings an award', async () => {
  const game = await play('player', { whole: true });
  FestivalCmd.start(501809);
  await game.rest();
  const [view] = game.all(FestivalSupplementView);
  expect(view.startBtn.disabled).toBe(true);
  await game.tap('E_FISH_CLICK');
  await game.rest();
  const [popup] = game.all(FestivalSupplementAddView);
  await game.tap('椒香爆竹蝦');
  await season(game, 4, 2);
  expect(popup.confirmBtn.disabled).toBe(true);
  await season(game, 6, 6, 6);
  expect([popup.confirmBtn.disabled, popup.seasoningNum]).toEqual([false, 4]);
  await game.tap('confirmBtn');
  await game.rest();
  const before = held(SHRIMP);
  for (let i = 0; i < 2; i++) view.startBtn.event('click');
  await soon(game, () => game.text.includes('完美椒香爆竹蝦'), 'the dish never came');
  expect([before - held(SHRIMP), held(PERFECT_SHRIMP)]).toEqual([1, 1]);
  await game.pass(2500);
  await game.tapAt(360, 1150);
  await game.rest();
  expect(GameData.featureData.getFeature(FeatureId.KITCHEN_ALBUM).displayTipNum).toBe(2);
  await game.tap('photoBtn');
  await game.rest();
  await game.tap('photo3');
  await soon(game, () => GameData.festivalData.kitchen.festivalSuppleActiveds.includes(3), 'it was never activated');
});

it('takes up the recipe again when its fish was caught anew', async () => {
  const game = await play('player', { whole: true });
  FestivalCmd.start(501809);
  await game.rest();
  const [view] = game.all(FestivalSupplementView);
  Facade.notify('SUPPLEMENT_CONFIRM_SELECT', { suppleId: 4, mainId: CRAB, selectIds: [1, 3, 6].map(seasoning) });
  expect(view.startBtn.disabled).toBe(true);
  await game.press('給物品 (id 數量)', `${CRAB} 1`);
  await soon(game, () => held(CRAB) === 1, 'there is no crab');
  await game.tap('E_FISH_CLICK');
  await game.rest();
  await game.tap('confirmBtn');
  await game.rest();
  expect(view.startBtn.disabled).toBe(false);
});

it('closes the ingredients when the event ends', async () => {
  const game = await play('player', { whole: true });
  FestivalCmd.start(501809);
  await game.rest();
  await game.tap('E_FISH_CLICK');
  await game.rest();
  expect(game.all(FestivalSupplementAddView)).toHaveLength(1);
  await game.press('結束活動', '6010');
  await game.rest();
  expect(game.all(FestivalSupplementAddView)).toEqual([]);
});

it('gives dishes to a partner, who returns a gift and answers', async () => {
  const game = await play('player', { whole: true });
  FavorCmd.start();
  await game.rest();
  await game.tap('friend12201');
  await game.rest();
  await game.tap('supplementBtn');
  await game.rest();
  await game.tap('sendBtn');
  await soon(game, () => held(CARP) === 1, 'nothing was given');
  expect(GameData.profile.getCd(CounterId.KITCHEN_GIFTS).getValue()).toBe(2);
  await game.pass(2500);
  await game.tapAt(360, 1200);
  await game.pass(900);
  const { bubbles } = GameData.festivalData.kitchen.suppleFavorMap[201];
  expect(bubbles.some((bubble) => game.text.includes(bubble))).toBe(true);
});
