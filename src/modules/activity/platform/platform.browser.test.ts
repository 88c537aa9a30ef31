import { afterEach, expect, it, vi } from 'vitest';
import { ClientConfig } from '@/conf/ClientConfig';
import { Facade } from '@/core/mvc';
import { GameData } from '@/model/meta/GameData';
import { play } from '../../../../test/play';
import { Console } from '../../../../world/http/Console';
import { platforms } from '../../../../world/shell/platforms';

const ENTRIES = [5025, 5026, 5027, 5028, 31013];
const { loginType } = ClientConfig;

afterEach(() => {
  ClientConfig.loginType = loginType;
  vi.unstubAllGlobals();
  // Unstubbing undoes only what `vi.stubGlobal` has set, so these names are deleted as well and no
  // platform can be taken for present in the next test.
  for (const name of ['tt', 'wx', 'my']) Reflect.deleteProperty(globalThis, name);
});

/** The game on a platform's stand-in. `answer` chooses on the page that the platform shows. */
async function playOn(edition: string, whole = false) {
  const game = await play('player', { whole });
  const lines: string[] = [];
  let choices: { label: string; run(): void }[] = [];
  const platform = platforms[edition]?.({
    log: (line) => lines.push(line),
    ask: (_, offered) => {
      choices = offered;
    },
    // Coming back to the game is announced only when what happens outside of it is done.
    leave: (meanwhile) => void meanwhile().then(() => Facade.notify('ON_SHOW')),
    press: (group, name) => new Console(game.world).press(group, name, ''),
  });
  for (const [name, offered] of Object.entries(platform?.globals(window) ?? {})) {
    // The connection must remain the one that the test's game already uses.
    if (name !== 'WebSocket') vi.stubGlobal(name, offered);
  }
  ClientConfig.loginType = edition;
  // Comes after the login type and the globals, so that the game starts its new session on the
  // chosen platform.
  await game.reconnect();
  const answer = async (label: string) => {
    // An unknown label, or one that isn't on offer now, makes the test fail here.
    choices.find((choice) => choice.label === label)!.run();
    await game.rest();
    await game.rest();
  };
  return { game, answer, lines, actions: platform?.actions };
}

it.each([
  ['kvt_android', []],
  ['zk_ali', [5025]],
  ['zk_tt', [5026]],
  ['zk_qg', [5027]],
  ['zk_wx', [5028, 31013]],
])('shows on %s the entries %j, each with a dot', async (edition, own) => {
  await playOn(edition);
  const shown = ENTRIES.map((id) => GameData.featureData.getFeature(id)).filter(({ display }) => display);
  // The lists are compared in the order of `ENTRIES`: for 'zk_wx' the result is [[5028, 1],
  // [31013, 1]].
  expect(shown.map(({ id, displayTipNum }) => [id, displayTipNum])).toEqual(own.map((id) => [id, 1]));
});

it('leads to the side bar from the main view, and pays whoever comes back by it', async () => {
  const { game, answer } = await playOn('zk_tt', true);
  await game.tap('feature5026');
  await game.tap(await game.waitFor('receiveBtn'));
  await answer('點擊遊戲');
  await game.tap('領取');
  // Once the gift is received, its entry goes away too.
  expect([GameData.giftData.isDySideBarReceived(), GameData.featureData.getFeature(5026).display]).toEqual([
    true,
    false,
  ]);
});

it("sends the player to the platform's page, and pays once the game is on the home page", async () => {
  const { game, answer, lines } = await playOn('zk_ali', true);
  // Values for this test alone, which must turn up again in the address below. There the page's
  // address is encoded together with its own query, so '?' and '=' become '%3F' and '%3D'.
  Object.assign(ClientConfig, { miniProgramId: '7', addHomeUrl: 'https://platform.invalid/add' });
  await game.tap(await game.waitFor('feature5025'));
  await game.tap(await game.waitFor('receiveBtn'));
  await game.tap(await game.waitFor('picture'));
  expect(lines.at(-1)).toContain(
    '?appId=7&url=https%3A%2F%2Fplatform.invalid%2Fadd%3FcaprMode%3Dsync&chInfo=gamesetlattice&sms=YES&appClearTop=false',
  );
  await answer('添加');
  await game.tap('closeBtn');
  await game.tap('領取');
  expect([game.player.profile.simpleData.alipayAddHome, game.shows('receiveBtn')]).toEqual([3, false]);
});

it("counts a visit to the club, and shows the platform's button only while its screen is open", async () => {
  const { game, answer } = await playOn('zk_wx', true);
  // Looks in the document, because the platform's button lies outside of the game's own display.
  const hasButton = () => [...document.querySelectorAll('button')].some(({ textContent }) => textContent === '圈');
  await game.tap(await game.waitFor('feature31013'));
  await game.waitFor('enterBtn');
  expect([hasButton(), game.text]).toEqual([true, expect.stringContaining('為3篇貼文按讚')]);
  await game.tap('enterBtn');
  await answer('回到遊戲');
  await game.tap('領取');
  await game.pass(3000);
  expect(GameData.questsData.gameClubQuestsList.filter((quests) => quests.isFinished())).toHaveLength(1);
  // Going elsewhere closes the popup, and its mediator hides the button as it is removed.
  Facade.notify('NAVIGATE_CLICK', 1001);
  expect(hasButton()).toBe(false);
});

it.each([
  ['zk_qg', 'feature5027'],
  ['zk_wx', 'feature5028'],
])('gives the gift for collecting the game on %s, and then takes its entry away', async (edition, entry) => {
  const { game } = await playOn(edition, true);
  await game.tap(await game.waitFor(entry));
  await game.tap(await game.waitFor('領取'));
  await game.pass(3000);
  // 'feature' has seven letters, so 'feature5027' gives 5027.
  expect(GameData.featureData.getFeature(Number(entry.slice(7))).display).toBe(false);
});

it('saves a payment code only with the permission for the album', async () => {
  const { game, answer, lines } = await playOn('wm_wx');
  await game.press('出示可保存的付款碼');
  await game.tap(await game.waitFor('okBtn'));
  // The player refuses, agrees to be asked again and refuses once more; nothing may be saved by
  // then.
  for (const label of ['拒絕', '確定', '拒絕']) await answer(label);
  expect([game.text, lines]).toEqual([expect.stringContaining('獲取許可權失敗'), []]);
  await game.tap('okBtn');
  for (const label of ['確定', '允許']) await answer(label);
  // Permission alone saves nothing. It takes this further tap, and exactly one file is written in
  // the end.
  await game.tap('okBtn');
  expect(game.text).toContain('保存二維碼成功！');
  expect(lines).toEqual([expect.stringMatching(/user\/payImage\d+\.png/)]);
});

it('keeps a code to scan until the platform says that it is paid', async () => {
  const { game, actions } = await playOn('wm_wx');
  await game.press('出示待查詢的付款碼');
  await game.waitFor('code');
  // A tap beside the popup, which must not close a code that is still to be paid.
  await game.tapAt(360, 1200);
  await game.pass(5000);
  expect(game.shows('code')).toBe(true);
  actions!.掃碼付款();
  await game.pass(3000);
  expect([game.shows('code'), GameData.profile.activityData.totalRecharge]).toEqual([false, 30]);
});
