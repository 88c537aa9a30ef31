import { afterEach, expect, it, vi } from 'vitest';
import { ClientConfig } from '@/conf/ClientConfig';
import { FeatureId } from '@/conf/feature/FeatureId';
import { GameConfig } from '@/conf/GameConfig';
import { Facade } from '@/core/mvc';
import { testGame } from '@/core/mvc/testing';
import { sound } from '@/engine';
import { SoundUtil } from '@/media/SoundUtil';
import { GameData } from '@/model/meta/GameData';
import { Profile } from '@/model/meta/profile/Profile';
import { UIStatus } from '@/model/meta/UIStatus';
import { ItemService } from '@/model/service/common/item/ItemService';
import { MazeService } from '@/model/service/pve/maze/MazeService';
import { PveService } from '@/model/service/pve/pve/PveService';
import { SDKManager } from '@/platform/SDKManager';
import { playGameIn } from '../../../../../world/playGame';
import { SettingService } from './SettingService';

const CARD = 31800001;

afterEach(() => void vi.restoreAllMocks());

async function begin(account = 'player') {
  const game = await playGameIn({ terse: true }, account, SettingService, ItemService);
  // Only what a test gives lies in the bag.
  const isLook = (id: number) => id > 31900000 && id < 32000000;
  game.player.bag.takeItems(game.player.bag.items.filter(({ templateId }) => isLook(templateId)));
  await game.settle();
  return { game, setting: Facade.getService(SettingService), boxes: GameData.avatarBoxData, profile: GameData.profile };
}

it('renames the role for a card, and keeps the name when there is none', async () => {
  const { game, setting, profile } = await begin();
  game.player.bag.give([{ id: CARD, num: 1 }]);
  const cards = game.player.bag.count(CARD);
  setting.rename('夜行客');
  await game.settle();
  expect([profile.name, profile.simpleData.renamed, game.player.bag.count(CARD)]).toEqual(['夜行客', true, cards - 1]);
  game.player.bag.take([{ id: CARD, num: cards - 1 }].filter(({ num }) => num));
  setting.rename('別的名字');
  await game.settle();
  expect(profile.name).toBe('夜行客');
  expect(game.notices.map(([name]) => name)).toContain('REQUEST_REFUSED');
});

it('unlocks a frame with the card at hand, wears one that runs, and asks nothing for one that has run out', async () => {
  const { game, setting, boxes } = await begin();
  game.player.bag.give([{ id: 31900004, num: 1 }]);
  await game.settle();
  const sent = async (id: number) => {
    game.calls.length = 0;
    setting.useAvatarBox(boxes.getAvatarBox(id)!);
    await game.settle();
    return game.calls.filter(([remote]) => remote === 'settingRO').map(([, ...call]) => call);
  };
  expect(await sent(1004)).toEqual([['enableAvatarBox', 31900004]]);
  expect(await sent(1002)).toEqual([['useAvatarBox', 1002]]);
  expect(await sent(1005)).toEqual([]);
  await game.settle();
  expect([boxes.getAvatarBox(1004)!.expired, GameData.profile.avatarBox]).toEqual([false, 1002]);
});

it('shows a dot for a card, but not when the frame is owned for good', async () => {
  const { game, setting } = await begin();
  const dot = () => {
    setting.doCheckAvatarBox();
    return GameData.featureData.getFeature(FeatureId.AVATAR_FRAMES).displayTipNum;
  };
  game.player.bag.give([{ id: 31900002, num: 1 }]);
  await game.settle();
  expect(dot()).toBe(0);
  game.player.bag.give([{ id: 31900003, num: 1 }]);
  await game.settle();
  expect(dot()).toBe(1);
});

it('keeps the free rename used over a login, and leaves it to the player when the operator renames him', async () => {
  const { game, setting, profile } = await begin();
  game.player.changeProfile({ level: 20 });
  const cards = game.player.bag.count(CARD);
  await game.press('settingRO', '換名字（客服）', '無名');
  expect([profile.name, profile.simpleData.renamed]).toEqual(['無名', false]);
  expect(game.notices.map(([name]) => name)).not.toContain('SETTING_RENAME_SUCC');
  setting.rename('夜行客');
  await game.settle();
  await game.logInAnew();
  expect([profile.name, profile.simpleData.renamed, game.player.bag.count(CARD)]).toEqual(['夜行客', true, cards]);
});

it.each([
  ['kvt_android', 'createProfile'],
  ['zk_wx', 'changeName'],
  ['wm_wx', null],
])('tells the SDK of %s of a new name by %s', (loginType, report) => {
  const game = testGame(SettingService);
  const spies = (['createProfile', 'changeName'] as const).map((name) => [name, vi.spyOn(SDKManager, name)] as const);
  ClientConfig.loginType = loginType;
  game.answer(4101, '夜行客');
  expect(spies.flatMap(([name, spy]) => spy.mock.calls.map(() => name))).toEqual(report ? [report] : []);
});

it('spends one card for two taps, and wears the default frame when the time of another is over', async () => {
  const { game, setting, boxes, profile } = await begin();
  game.player.bag.give([{ id: 31900003, num: 2 }]);
  setting.activeAvatarBox(31900003);
  setting.activeAvatarBox(31900003);
  setting.useAvatarBox(boxes.getAvatarBox(1003)!);
  await game.settle();
  expect([game.player.bag.count(31900003), profile.avatarBox]).toEqual([1, 1003]);
  // The world's time runs on meanwhile, and its timer began a moment after the box.
  game.world.advance(boxes.getAvatarBox(1003)!.expireTime + 1000 - game.world.clock.now());
  await game.settle();
  expect([boxes.getAvatarBox(1003)!.expired, profile.avatarBox]).toEqual([true, 1001]);
});

it('skips records of unknown heads and frames, and takes the rest', async () => {
  const { game, boxes, profile } = await begin();
  game.answer(4104, [{ templateId: 9999 }, { templateId: 1008, expired: false }]);
  game.answer(4102, { templateId: 9999, expired: false });
  game.answer(4107, { templateId: 9999, expired: false });
  expect([boxes.getAvatarBox(1008)!.expired, profile.avatarBox, profile.avatar]).toEqual([false, 1001, 31910001]);
});

it('keeps switches and volumes over a login, a volume of 0 too, and a new start knows them before it', async () => {
  const { game, setting, profile } = await begin();
  setting.setSettingFlag(Profile.SETTING_SOUND, false);
  setting.setSettingFlag(Profile.SETTING_HIDE_PLAYERS, true);
  SoundUtil.setMusicVolume(0);
  await game.settle();
  await game.logInAnew();
  const kept = [true, false, 0];
  expect([profile.settingFlags, sound.soundMuted, sound.musicMuted, sound.musicVolume]).toEqual([5, ...kept]);
  Object.assign(sound, { soundMuted: false, musicVolume: 1 });
  SoundUtil.recall();
  expect([sound.soundMuted, sound.musicMuted, sound.musicVolume]).toEqual(kept);
});

it.each([
  ['from a scene to the village', 1001, false, null, [1005]],
  ['from the village to the other hub', 1005, false, null, [1008]],
  ['out of the maze first', 1001, true, null, ['maze', 1005]],
  ['to his last scene when the client knows the hub to be closed', 1005, true, 'client', ['maze', 1005]],
  ['to his last scene when the server refuses the hub', 1001, true, 'server', ['maze', 1005, 1001]],
])('frees the player %s', async (_, from, isInMaze, refuser, steps) => {
  const { game, setting, profile } = await begin();
  const { pveData, dramaData, questsData } = GameData;
  Facade.getService(PveService).enter(from, 0, 0, true);
  await game.settle();
  profile.sceneType = isInMaze ? 3 : 1;
  Object.assign(questsData, { dialogue: {}, showGear: true });
  dramaData.drama = {} as never;
  game.calls.length = 0;
  vi.spyOn(Facade.getService(MazeService), 'escapeMaze').mockImplementation(
    () => void game.calls.push(['', '', 'maze']),
  );
  if (refuser === 'client') vi.spyOn(pveData, 'isScenePass').mockReturnValue(false);
  if (refuser === 'server') game.world.faults.refuse('場景未開放');
  setting.escape();
  await game.settle();
  await game.settle();
  expect(game.calls.filter(([, method]) => !method || method === 'enter').map(([, , step]) => step)).toEqual(steps);
  expect([pveData.currScene?.templateId, dramaData.drama, questsData.dialogue, questsData.showGear]).toEqual([
    steps.at(-1),
    null,
    null,
    false,
  ]);
});

it.each([
  ["the scene's music again and again", 0, 0, [[102, true]]],
  ["the inn's music once", UIStatus.SCENE_FLAG_INN, 0, [[102, false]]],
  ["a maze's music once", UIStatus.SCENE_FLAG_MAZE, 104, [[104, false]]],
  ['nothing in a maze without music', UIStatus.SCENE_FLAG_MAZE, 0, []],
])('plays %s', async (_, place, mazeSound, played) => {
  const { setting } = await begin();
  GameData.pveData.currScene = GameData.pveData.getScene(1005);
  GameData.uiStatus.addSceneFlag(place);
  vi.spyOn(GameConfig, 'getMazeLevelTemplate').mockReturnValue({ sound: mazeSound } as never);
  const play = vi.spyOn(SoundUtil, 'playMusic').mockReturnValue(null as never);
  setting.playDefaultMusic();
  const expected = played.map(([id, loops]) => [GameConfig.getSoundTemplate(id as number)!.url, loops]);
  expect(play.mock.calls.map(([url, loops]) => [url, loops])).toEqual(expected);
});
