import { expect, it, onTestFinished, vi } from 'vitest';
import { awards } from '@/component/award/awards';
import { FeatureId } from '@/conf/feature/FeatureId';
import { GameConfig } from '@/conf/GameConfig';
import { Facade } from '@/core/mvc';
import { liveObjects, loader, Point, pointer, sound } from '@/engine';
import { AssetsUtil } from '@/media/AssetsUtil';
import { GameData } from '@/model/meta/GameData';
import { DialogueContext } from '@/model/meta/pve/DialogueContext';
import { UIStatus } from '@/model/meta/UIStatus';
import { QuestsStoryService } from '@/model/service/common/quests/QuestsStoryService';
import { DateUtil } from '@/utils/DateUtil';
import { type Game, play } from '../../../../test/play';
import { DramaViewMediator } from '../../pve/drama/DramaViewMediator';
import { DecorateChangeCmd, SettingCmd } from '../commands';
import type { AvatarBoxView } from './AvatarBoxView';
import { AvatarBoxViewMediator } from './AvatarBoxViewMediator';
import type { SettingView } from './SettingView';

const { profile, pveData, dramaData, uiStatus } = GameData;
const LETTER = 10000020;
const framePage = (): AvatarBoxView => Facade.getMediator(AvatarBoxViewMediator)!.view;
const isOpen = (command: typeof SettingCmd | typeof DecorateChangeCmd) =>
  Facade.getMediators().some((screen) => screen.command instanceof command);
const countOf = (game: Game, text: string) => game.text.split(text).length - 1;

async function freeHim(game: Game) {
  await game.open(SettingCmd);
  await game.tap('escapeBtn');
  await game.rest();
  await game.tap('確定');
  await game.until(() => !isOpen(SettingCmd), 'no scene has come');
  await game.rest(2000);
}

async function expectWalk(game: Game) {
  const role = pveData.currScene!.role!;
  const { x, y } = role;
  await game.tapAt(420, 640);
  await game.rest(1000);
  expect([role.x, role.y]).not.toEqual([x, y]);
}

it('shows a new name at once on the card, in the bar and over the role, and hides other players but not him', async () => {
  const game = await play('player', { whole: true });
  const other = await game.world.client('traveller');
  game.world.player('traveller', '1').profile.name = '路人甲';
  await other.call('pveRO', 'enter', pveData.currScene!.templateId);
  await game.open(SettingCmd);
  await game.tap('renameBtn');
  await game.rest();
  game.find('txtInput').text = '夜行客';
  await game.tap('renameBtn');
  await game.rest();
  expect([game.shows('txtInput'), game.text.includes('暱稱：夜行客')]).toEqual([false, true]);
  await game.tap('closeBtn');
  await game.rest();
  expect([countOf(game, '夜行客'), countOf(game, '路人甲')]).toEqual([2, 1]);

  await game.open(SettingCmd);
  await game.tap('hidePlayerChk');
  await game.tap('closeBtn');
  expect([countOf(game, '夜行客'), countOf(game, '路人甲')]).toEqual([2, 0]);
});

it('changes the volume while the knob is held, and not while its sound is off', async () => {
  const game = await play();
  const { soundHS } = await game.open<unknown, SettingView>(SettingCmd);
  const drag = (to: number) => {
    const { x, y } = soundHS.bar.localToGlobal(new Point(22, 22));
    pointer.down(x, y);
    pointer.move(to, y);
    const held = [sound.soundVolume, GameData.getLocalString('LOCAL_SOUND_VOLUME')];
    pointer.up(to, y);
    return held;
  };
  expect(drag(0)).toEqual([0, '0']);
  await game.tap('soundChk');
  expect([sound.soundMuted, drag(720)]).toEqual([true, [0, '0']]);
  await game.tap('soundChk');
  expect(drag(720)).toEqual([1, '1']);
});

it('keeps a wrong gift code for mending, and takes the next after a good one', async () => {
  const game = await play();
  await game.open(SettingCmd);
  await game.tap('exchangeBtn');
  await game.rest();
  const input = game.find('txtInput');
  input.text = 'used';
  await game.tap('okBtn');
  expect([input.text, game.text.includes('禮包碼已被使用')]).toEqual(['used', true]);
  input.text = 'jianghu666';
  await game.tap('okBtn');
  await game.rest(2000);
  expect([input.text, input.destroyed, isOpen(SettingCmd), awards.isShown()]).toEqual(['', false, true, true]);
});

it('counts a frame down to zero, and selects what was asked for on the first page only', async () => {
  const game = await play();
  await game.open(DecorateChangeCmd, { featureId: FeatureId.AVATAR_FRAMES, assets: 31900003 });
  const { expireTime } = framePage().getAvatarBox();
  const now = vi.spyOn(DateUtil, 'now');
  onTestFinished(() => now.mockRestore());
  for (const [left, text] of [
    [5000, '5秒'],
    [4000, '4秒'],
    [-3000, '0秒'],
  ] as const) {
    now.mockReturnValue(expireTime - left);
    game.wait(40);
    expect(game.text).toContain(`剩餘時間：${text}`);
  }
  await game.tap('頭像');
  await game.tap('頭像框');
  expect(framePage().getAvatarBox().templateId).toBe(profile.avatarBox);
});

it('unlocks a head under a banner, and wears it with the next tap', async () => {
  const game = await play();
  const banner = vi.spyOn(loader, 'load');
  onTestFinished(() => banner.mockRestore());
  await game.open(DecorateChangeCmd, { featureId: FeatureId.AVATARS, assets: 31910002 });
  await game.tap('啟動');
  expect(banner.mock.calls.map(([url]) => url)).toContain(AssetsUtil.getTextEffectUrl('active_succ'));
  await game.tap('使用');
  expect([profile.avatar, game.find('useBtn').label, game.text.includes('使用成功')]).toEqual([
    31910002,
    '使用中',
    true,
  ]);
});

it('hides the settings behind the decorations, and closes both when the player sets out for a frame', async () => {
  const game = await play('player', { whole: true });
  await game.open(SettingCmd);
  await game.tap('avatarBtn');
  await game.rest();
  expect(game.shows('musicChk')).toBe(false);
  await game.tap('closeBtn');
  await game.tap('avatarBtn');
  await game.rest();
  await game.tap('頭像框');
  framePage().onSelect(1005);
  await game.tap('pathBtn');
  await game.rest();
  expect([isOpen(SettingCmd), isOpen(DecorateChangeCmd)]).toEqual([true, true]);
  await game.tap('前往');
  expect([isOpen(SettingCmd), isOpen(DecorateChangeCmd)]).toEqual([false, false]);
});

it('builds only the frames that show, and leaves nothing behind after 50 visits', async () => {
  const game = await play();
  const frames = Array.from({ length: 60 }, (_, i) => GameData.avatarBoxData.getAvatarBox(1001 + (i % 8))!);
  const listed = vi.spyOn(GameData.avatarBoxData, 'getShowAvatarBoxList').mockImplementation(() => [...frames]);
  onTestFinished(() => listed.mockRestore());
  const visit = async () => {
    await game.open(DecorateChangeCmd, { featureId: FeatureId.AVATAR_FRAMES, assets: 0 });
    expect(framePage().itemList.cells.length).toBeLessThanOrEqual(16);
    await game.tap('closeBtn');
  };
  const left = () => {
    game.wait(61_000);
    const drawn = vi.spyOn(frames[0], 'getItemTemplate').mockClear();
    DateUtil.init(Date.now(), DateUtil.now() + 1000, game.world.clock.offset);
    game.wait(40);
    return { ...liveObjects(), redrawn: drawn.mock.calls.length };
  };
  await visit();
  const before = left();
  for (let times = 0; times < 50; times++) await visit();
  const after = left();
  expect(after).toMatchObject({ tweens: before.tweens, redrawn: 0 });
  // The game's services keep a few timers that come and go meanwhile; one left by each visit would make fifty.
  expect(after.timers).toBeLessThan(before.timers + 5);
  expect(after.pictures).toBeLessThanOrEqual(before.pictures);
});

it('frees the player from dialogues without their ends, also from one that waits', async () => {
  const game = await play('player', { whole: true });
  const ended = vi.fn();
  const [talk] = GameConfig.getSheetList('dialogue', 'id').filter(({ poem, prelude }) => !poem && !prelude);
  for (const _ of [1, 2]) Facade.getService(QuestsStoryService).startDialogue(DialogueContext.create([talk.id], ended));
  await game.until(() => uiStatus.hasPopupFlag(UIStatus.POPUP_FLAG_DIALOGUE));
  await freeHim(game);
  expect([pveData.currScene!.templateId, pveData.currScene!.role!.locked]).toEqual([1005, false]);
  expect([uiStatus.hasPopupFlag(UIStatus.POPUP_FLAG_DIALOGUE), ended.mock.calls]).toEqual([false, []]);
  await expectWalk(game);
});

it.each([
  ['to the hub', true, 1005, null],
  ['to its beginning when the hub is closed to him', false, 1001, LETTER],
])('frees the player from a drama: %s', async (_, isHubOpen, scene, drama) => {
  const game = await play('new', { whole: true });
  await game.tap('確定');
  const playing = () => Facade.getMediator(DramaViewMediator)?.view;
  const isTalking = () => dramaData.drama?.id === LETTER && uiStatus.hasPopupFlag(UIStatus.POPUP_FLAG_DIALOGUE);
  for (let taps = 0; taps < 100 && !isTalking(); taps++) {
    await game.tapAt(360, 1100);
    await game.rest();
  }
  expect(isTalking()).toBe(true);
  const stuck = playing()!;
  if (!isHubOpen) game.world.faults.refuse('場景未開放');
  await freeHim(game);
  expect([stuck.destroyed, pveData.currScene!.templateId, dramaData.drama?.id ?? null]).toEqual([true, scene, drama]);
  if (isHubOpen) await expectWalk(game);
});
