import { beforeEach, expect, it, vi } from 'vitest';
import { GameConfig } from '@/conf/GameConfig';
import { Facade } from '@/core/mvc';
import { testGame } from '@/core/mvc/testing';
import { addLayouts, clock } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import { UIStatus } from '@/model/meta/UIStatus';
import { NetService } from '@/model/service/common/account/NetService';
import { ProfileService } from '@/model/service/common/profile/ProfileService';
import { QuestsService } from '@/model/service/common/quests/QuestsService';
import { QuestsStoryService } from '@/model/service/common/quests/QuestsStoryService';
import { GameApp } from '@/view';
import { sheetsAsJson } from '../../../../world/sheets';
import './screens';
import { NameCmd } from '../commands';
import type { NameView } from './NameView';
import layout from './NameView.layout';
import { NameViewMediator } from './NameViewMediator';

const sheets = JSON.parse(sheetsAsJson());

const LOGIN = 7;
const HERO = 101;

let game: ReturnType<typeof testGame>;
let view: NameView;
let goOn: ReturnType<typeof vi.spyOn>;

const isOpen = () => Facade.hasMediator(NameViewMediator);
const isHeld = () => GameData.uiStatus.hasPopupFlag(UIStatus.POPUP_FLAG_NAMING);
function create(name: string) {
  view.nameInput.text = name;
  view.okBtn.event('click');
}

beforeEach(() => {
  vi.spyOn(console, 'info').mockImplementation(() => {});
  GameConfig.load(sheets);
  addLayouts({ NameView: layout });
  game = testGame(ProfileService, QuestsService);
  GameApp.open();
  GameData.loginResult = { id: LOGIN };
  GameData.profile.setData({ sex: 2, templateId: HERO });
  goOn = vi.spyOn(Facade.getService(QuestsStoryService), 'checkQuestsAndDrama').mockImplementation(() => {});
  GameData.uiStatus.addPopupFlag(UIStatus.POPUP_FLAG_NAMING);
  new NameCmd().run();
  view = Facade.getMediator(NameViewMediator)!.view;
});

it.each([
  ['沈知微沈知微', '沈知微沈知微', true],
  ['沈知微沈知微沈', '沈知微沈知微', false],
  ['abcdefghijkl', 'abcdefghijkl', true],
  ['abcdefghijklm', 'abcdefghijkl', false],
  ['沈知微沈知abc', '沈知微沈知ab', false],
  ['abcde沈知微沈', 'abcde沈知微', false],
  ['沈知微沈知🏮', '沈知微沈知', false],
  ['\u0080bcdefghijkl', '\u0080bcdefghijkl', true],
  ['', '', false],
])('takes six wide characters at most: "%s"', (name, left, sent) => {
  create(name);
  expect([view.nameInput.text, game.calls.slice(1)]).toEqual([
    left,
    sent ? [['profileRO', 'create', LOGIN, name, HERO]] : [],
  ]);
  expect(game.shown('TipsView.showAlert').length).toBe(sent ? 0 : 1);
});

it('logs in again when the server says nothing to a name', () => {
  const leave = vi.spyOn(Facade.getService(NetService), 'disconnect').mockImplementation(() => {});
  create('秤如晦');
  Facade.notify('REQUEST_REFUSED', { object: 'profileRO', method: 'create', text: '名字已被使用' });
  clock.advance(20_000);
  expect(leave).not.toHaveBeenCalled();
  create('秤如晦');
  clock.advance(20_000);
  expect(leave).toHaveBeenCalledTimes(1);
});

it('proposes a name at once, and the story goes on with the accepted one', () => {
  expect(game.calls).toEqual([['profileRO', 'randomName', 2]]);
  const propose = (written: string, name: string) => {
    view.nameInput.text = written;
    game.answer(1013, name);
    return view.nameInput.text;
  };
  // Whoever has begun to write keeps that, unless he asks for another.
  expect([propose('我', '秤聽濤'), propose('', '秤如晦')]).toEqual(['我', '秤如晦']);
  view.onClose();
  Facade.notify('NAVIGATE_CLICK', 1001);
  Facade.notify('SCENE_CLEAN', [null, true, false]);
  expect([isOpen(), isHeld()]).toEqual([true, true]);

  // The keyboard's 完成, twice.
  for (let i = 0; i < 2; i++) view.nameInput.event('enter');
  expect(game.calls.filter(([, method]) => method === 'create')).toHaveLength(1);
  game.answer(996, { name: '秤如晦' });
  expect([isOpen(), isHeld(), goOn.mock.calls.length, GameData.profile.name]).toEqual([false, false, 1, '秤如晦']);
});

it.each([
  ['the name is taken', () => game.answer(1014, null)],
  [
    'the connection is lost',
    () => Facade.notify('REQUEST_REFUSED', { object: 'profileRO', method: 'create', text: '' }),
  ],
  ['no answer comes', () => clock.advance(15_000)],
])('lets the player try again when %s', (_, fail) => {
  create('秤伯');
  expect(view.okBtn.disabled).toBe(true);
  fail();
  expect([view.okBtn.disabled, view.nameInput.text, isOpen()]).toEqual([false, '秤伯', true]);
});

it('has done its work when the name was taken right before the connection was lost', () => {
  Facade.notify('RECONNECTED');
  expect(isOpen()).toBe(true);
  GameData.profile.name = '秤如晦';
  Facade.notify('RECONNECTED');
  expect([isOpen(), goOn.mock.calls.length]).toEqual([false, 1]);
});

it('ends with the login, and no story begins then', () => {
  Facade.notify('LOGOUT');
  expect([isOpen(), isHeld(), goOn.mock.calls.length]).toEqual([false, false, 0]);
});
