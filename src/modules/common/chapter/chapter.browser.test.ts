import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { FeatureId } from '@/conf/feature/FeatureId';
import { COPPER, JADE } from '@/conf/goods';
import { Facade } from '@/core/mvc';
import { pointer } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import { FeatureService } from '@/model/service/common/feature/FeatureService';
import { ShareNodeCmd } from '@/modules/major/commands';
import { SDKManager } from '@/platform/SDKManager';
import { type Game, play } from '../../../../test/play';
import { ChapterInfoAwardItem } from './ChapterInfoAwardItem';
import { ChapterInfoEnterView } from './ChapterInfoEnterView';
import { ChapterInfoView } from './ChapterInfoView';
import { DreamWakeTimeRender } from './DreamWakeTimeRender';

const MOMENTS = 10010403;
const MILLER = 10080002;

let game: Game;
beforeEach(async () => {
  game = await play('player', { whole: true });
  await game.pass(2000);
});
afterEach(() => void vi.restoreAllMocks());

const centre = () => game.all(ChapterInfoView)[0].carousel.current?.id;

async function tap(...names: string[]) {
  for (const name of names) {
    await game.tap(await game.waitFor(name));
    await game.pass(800);
  }
}

async function swipe(way: number) {
  pointer.down(360, 600);
  pointer.move(360 + way, 600);
  pointer.up(360 + way, 600);
  await game.pass(400);
}

async function openTab(id: number) {
  Facade.getService(FeatureService).openFeature(id);
  await game.waitFor('ruleBtn');
}

it('pays for a chapter once it was read, and reads on where the player stopped', async () => {
  await tap('章節');
  await swipe(-60);
  expect([centre(), game.text.includes('後續章節未解鎖')]).toEqual([4, true]);
  await swipe(60);
  await tap('chapter3');
  expect([game.text.includes('磨盤在響（1/3）'), game.shows('lastBtn')]).toEqual([true, false]);
  await tap('nextBtn', 'nextBtn');
  expect([game.text.includes('紙殼完好'), game.shows('nextBtn')]).toEqual([true, false]);
  await tap('backBtn', 'chapter3');
  expect(game.text).toContain('空殼燈（3/3）');

  await tap('backBtn', '章節獎勵');
  const rows = () => game.all(ChapterInfoAwardItem).sort((a, b) => a.y - b.y);
  const order = () => rows().map((row) => `${row.dataSource?.id} ${row.data?.state}`);
  expect(order().slice(0, 3)).toEqual(['2 due', '3 due', '4 unreached']);
  const jade = game.player.bag.count(JADE);
  await game.tap(rows()[1].button);
  expect([order().slice(0, 2), game.player.bag.count(JADE) - jade]).toEqual([['2 due', '4 unreached'], 140]);
  await tap('closeBtn');
  expect([centre(), GameData.profile.simpleData.chapterInfoReads]).toEqual([3, [1, 2, 3]]);
  await tap('backBtn');
  expect(game.all(ChapterInfoEnterView)).toEqual([]);
});

it('leads a picture to sharing where the edition shares, and else pays for it at once', async () => {
  const share = vi.spyOn(ShareNodeCmd, 'start').mockImplementation(() => {});
  const isShareOpen = vi.spyOn(SDKManager, 'isShareOpen').mockReturnValue(true);
  const jade = game.player.bag.count(JADE);
  await openTab(FeatureId.SHARED_PICTURES);
  await tap('風往岸上');
  expect(game.text).toContain('尚未達成此圖鑑');
  await tap('渡口初遇');
  expect([share.mock.calls.length, game.player.bag.count(JADE) - jade]).toEqual([1, 0]);
  isShareOpen.mockReturnValue(false);
  await tap('渡口初遇');
  expect([share.mock.calls.length, game.player.bag.count(JADE) - jade]).toEqual([1, 20]);
});

it('pays for a remembered moment through a refusal and a lost answer, and then walks to its place', async () => {
  const copper = game.player.bag.count(COPPER);
  await openTab(MOMENTS);
  game.world.faults.aim('refuse', 'receiveDreamWake');
  await tap('領取');
  game.world.faults.aim('loseAnswer', 'receiveDreamWake');
  await tap('領取');
  await game.reconnect();
  expect(game.player.bag.count(COPPER) - copper).toBe(300);
  await game.tap(game.all(DreamWakeTimeRender).find(({ nameLabel }) => nameLabel.text === '磨盤停了')!.button);
  expect([game.all(ChapterInfoEnterView), GameData.questsData.pathTarget]).toEqual([[], MILLER]);
});
