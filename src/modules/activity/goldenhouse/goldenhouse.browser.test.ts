import { expect, it } from 'vitest';
import { Facade } from '@/core/mvc';
import { AwardResultView } from '@/core/ui';
import type { Sprite } from '@/engine';
import { GoldenHouseData } from '@/model/meta/activity/GoldenHouseData';
import { GameData } from '@/model/meta/GameData';
import { GoldenHouseService } from '@/model/service/activity/draw/GoldenHouseService';
import { play } from '../../../../test/play';
import { GoldenHouseGiftView } from './GoldenHouseGiftView';
import { GoldenHouseSelectView } from './GoldenHouseSelectView';
import { GoldenHouseView } from './GoldenHouseView';
import { GoldenHouseViewItem } from './GoldenHouseViewItem';

const data = GameData.goldenHouseData;

it('asks for a big award first, draws once a tap, and shows what it has brought also to who leaves', async () => {
  const game = await play('player', { whole: true });
  await game.tapInTurn('feature31012', 'oneBtn');
  await game.waitForText('請選擇大獎');
  await game.tap(game.all(GoldenHouseViewItem).find(({ isBig }) => isBig)!);
  await game.waitFor('affirmBtn');
  const [{ grid }] = game.all(GoldenHouseSelectView);
  await game.tap(grid.findCell(({ key }) => key === 2)!);
  await game.tap('affirmBtn');
  await game.until(() => data.selectBigAwardId > 0, 'nothing was chosen');
  await game.press('黃金屋下次抽中 (第幾格)', '1');
  await game.tap('oneBtn');
  await game.tap('oneBtn');
  await game.pass(800);
  expect([data.lotteryCount, AwardResultView.isShown()]).toEqual([13, false]);
  await game.tap('backBtn');
  await game.until(() => AwardResultView.isShown(), 'no awards came');
  await game.pass(2000);
  await game.tapAt(360, 60);
  await game.tapInTurn('feature31012', 'shopBtn', 'backBtn', 'backBtn');
  await game.waitFor('feature31012');
});

it('shows at once what another player wins from the same pool', async () => {
  const game = await play('player', { whole: true });
  await game.tapInTurn('feature31012');
  const mate = await game.world.client('mate');
  const { profile, bag } = game.world.player('mate', '1');
  bag.give([{ id: GoldenHouseData.TICKET, num: 1 }]);
  await mate.call('goldenHouseRO', 'selectBigAwardId', data.bigAwardList[0].id);
  await game.press('黃金屋下次抽中 (第幾格)', '9');
  await mate.call('goldenHouseRO', 'lottery', 1);
  await game.waitForText(`${profile.name}抽到20020靈玉`);
  // News of an own draw may come when that has long been shown.
  const own = { profileId: GameData.profile.id, profileName: GameData.profile.name, awardCount: 777 };
  game.player.push(44100, { recordList: [own] });
  await game.waitForText(`${own.profileName}抽到777靈玉`);
});

it('shows the awards at once without the animation, and closes with its activity', async () => {
  const game = await play('player', { whole: true });
  Facade.getService(GoldenHouseService).selectBigAwardId(data.bigAwardList[0].id);
  await game.tapInTurn('feature31012', 'skipAni');
  await game.tap('tenBtn');
  await game.pass(300);
  expect([data.lotteryCount, AwardResultView.isShown()]).toEqual([22, true]);
  await game.pass(2000);
  await game.tapAt(360, 60);
  const open = () => [GoldenHouseView, GoldenHouseGiftView].map((view) => game.all<Sprite>(view).length);
  await game.tapInTurn('shopBtn');
  await game.rest();
  expect(open()).toEqual([1, 1]);
  await game.press('結束活動', 'a1009');
  await game.rest();
  expect([open(), game.shows('feature31012')]).toEqual([[0, 0], false]);
});
