import { afterEach, expect, it, vi } from 'vitest';
import { CounterId } from '@/conf/profile/CounterId';
import { GameData } from '@/model/meta/GameData';
import { type Game, play } from '../../../../test/play';
import { ShareCmd, ShareFirstCmd, ShareNodeCmd } from '../commands';
import { ShareNodeView } from './ShareNodeView';
import { ShareView } from './ShareView';

const LEVEL_TAB = '等級獎勵';
const boxesLeft = () => GameData.profile.getCd(CounterId.SHARES).getValue();

afterEach(() => void vi.unstubAllGlobals());

/** The phone's SDK, with a player who shares or gives up. */
function phone() {
  const sdk = { texts: [] as string[], gives: true };
  const share = (text: string, done: () => void, failed: (why: string) => void) => {
    sdk.texts.push(text);
    if (sdk.gives) done();
    else failed('分享已取消');
  };
  vi.stubGlobal('getSdk', () => ({ share }));
  return sdk;
}

async function tap(game: Game, ...names: string[]) {
  for (const name of names) {
    await game.tap(await game.waitFor(name));
    await game.rest();
  }
}

it('opens a box for each share from the main view, and none for one that was given up', async () => {
  const sdk = phone();
  const game = await play('player', { whole: true });
  await tap(game, 'feature5020');
  const { gives, left } = { gives: sdk.gives, left: boxesLeft() };
  sdk.gives = !gives;
  await tap(game, 'shareBtn');
  expect([sdk.texts.length, boxesLeft()]).toEqual([1, left]);
  sdk.gives = gives;
  await tap(game, 'shareBtn');
  expect([boxesLeft(), game.text.includes('獲得')]).toEqual([left - 1, true]);
  await game.press('結束活動', '3027');
  expect(game.all(ShareView)).toEqual([]);
});

it('invites, pays for who has joined, and tells of levels only to who was there before', async () => {
  const sdk = phone();
  let game = await play();
  await game.open(ShareCmd);
  await tap(game, 'feature502002', '邀請');
  expect([sdk.texts.length, game.text.includes(LEVEL_TAB)]).toEqual([1, true]);
  await game.press('好友加入');
  game.world.faults.aim('refuse', 'receiveAward');
  await tap(game, '領取', '領取');
  expect(GameData.profile.simpleData.shareAwardTotalReceivedMap).toEqual({ 1: 1 });

  game = await play('new');
  await game.press('主角升級', '5');
  await game.waitForText('新功能開啟');
  await game.tapAt(10, 10);
  await game.open(ShareCmd);
  await tap(game, 'feature502002');
  expect(game.text).not.toContain(LEVEL_TAB);
});

it('gives a new player his gift for the first share, and leads him on', async () => {
  phone();
  const game = await play('new');
  await game.press('主角升級', '5');
  await game.open(ShareFirstCmd);
  await tap(game, 'shareCb', 'buyBtn');
  expect([game.text.includes('分享好友後可領取獎勵'), GameData.profile.isFirstShare()]).toEqual([true, true]);
  await tap(game, 'shareCb', 'buyBtn');
  expect([GameData.profile.isFirstShare(), game.all(ShareView).length]).toEqual([false, 1]);
});

it('shows one moment after another until the player closes each, and pays it once', async () => {
  phone();
  const game = await play();
  const [first, second] = GameData.shareData.nodeList;
  await game.open(ShareNodeCmd, first);
  ShareNodeCmd.start(second);
  const shown = () => game.all(ShareNodeView).map(({ shareNode }) => shareNode);
  game.all(ShareNodeView)[0].onEscape();
  await game.tapAt(360, 1240);
  expect(shown()).toEqual([first]);
  await game.tap('shareBtn');
  await game.rest();
  expect(first.isReceived()).toBe(true);
  await game.tapAt(360, 1240);
  await game.rest();
  await tap(game, 'closeBtn');
  expect(shown()).toEqual([second]);
});
