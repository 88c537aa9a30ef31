import { beforeEach, expect, it, onTestFinished, vi } from 'vitest';
import { GameConfig } from '@/conf/GameConfig';
import { Facade } from '@/core/mvc';
import { testGame } from '@/core/mvc/testing';
import { addLayouts, Sprite } from '@/engine';
import type { AvatarBox } from '@/model/meta/AvatarBox';
import { GameData } from '@/model/meta/GameData';
import { SettingService } from '@/model/service/common/SettingService';
import { GameUtil } from '@/utils/GameUtil';
import { GameApp } from '@/view';
import { sheetsAsJson } from '../../../../world/sheets';
import { AvatarBoxView } from './AvatarBoxView';
import boxLayout from './AvatarBoxView.layout';
import { RenameView } from './RenameView';
import renameLayout from './RenameView.layout';
import { RenameViewMediator } from './RenameViewMediator';

let game: ReturnType<typeof testGame>;
beforeEach(() => {
  game = testGame(SettingService);
  GameConfig.load(JSON.parse(sheetsAsJson()));
  GameApp.open();
  addLayouts({ AvatarBoxView: boxLayout, RenameView: renameLayout });
});

it.each<[string, Partial<AvatarBox>, number[], string[]]>([
  ['worn for good', { expired: false, expireTime: 0 }, [31900003, 31920003], ['使用']],
  ['never had', { expired: true }, [], ['獲取途徑']],
  ['never had, with a card', { expired: true }, [31900003], ['啟動']],
  ['running, with a card', { expired: false, expireTime: 9e12 }, [31900003], ['使用', '增加時間']],
  ['running, with both', { expired: false, expireTime: 9e12 }, [31900003, 31920003], ['使用', '永久啟動']],
])('offers what can be done with a frame: %s', (_, state, items, buttons) => {
  vi.spyOn(GameUtil, 'checkItem').mockImplementation((id) => items.includes(id));
  onTestFinished(() => void vi.restoreAllMocks());
  GameData.avatarBoxData.getAvatarBox(1003)!.setData(state);
  GameData.profile.avatarBox = 1001;
  const view = new Sprite().addChild(new AvatarBoxView(1003));
  view.setAvatarBoxData(GameData.avatarBoxData);
  const { useBtn, pathBtn, activeBtn, addTimeBtn } = view;
  const shown = [useBtn, pathBtn, activeBtn, addTimeBtn].filter(({ visible }) => visible);
  expect(shown.map(({ label }) => label)).toEqual(buttons);
});

it('refuses a new name in this order, and sends a good one once', () => {
  Object.assign(GameData.profile, { name: '阿衡', level: 20 });
  GameData.profile.simpleData.renamed = false;
  const view = GameApp.getInstance().popupLayer.addChild(new RenameView());
  Facade.registerMediator(new RenameViewMediator(view));
  const ask = (name: string) => {
    view.txtInput.text = name;
    view.renameBtn.event('click');
  };
  for (const name of ['  ', '阿衡', '名字太長的江湖人😀', '夜行客']) ask(name);
  expect(game.shown('TipsView.showAlert').map(([text]) => text)).toEqual([
    '角色名稱不能為空！',
    '角色名稱沒有改變',
    '角色名稱太長（最多6個中文字符寬度）！',
  ]);
  expect([game.calls, view.renameBtn.disabled]).toEqual([[['settingRO', 'rename', '夜行客']], true]);
});
