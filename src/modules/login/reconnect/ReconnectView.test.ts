import { beforeEach, expect, it, vi } from 'vitest';
import { Facade, Service } from '@/core/mvc';
import { testGame } from '@/core/mvc/testing';
import { addLayouts, clock } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import { UIStatus } from '@/model/meta/UIStatus';
import { AccountService } from '@/model/service/common/account/AccountService';
import { GameApp } from '@/view';
import './screens';
import { ReconnectCmd } from '../commands';
import type { ReconnectView } from './ReconnectView';
import layout from './ReconnectView.layout';
import { ReconnectViewMediator } from './ReconnectViewMediator';

const isOpen = () => Facade.hasMediator(ReconnectViewMediator);
let view: ReconnectView;

beforeEach(() => {
  addLayouts({ ReconnectView: layout });
  testGame(AccountService);
  GameApp.open();
  Service.handshaken = false;
  GameData.tryReconnect = 9;
  new ReconnectCmd().run();
  view = Facade.getMediator(ReconnectViewMediator)!.view;
});

it('turns while the game tries, and asks the player after the tenth time', () => {
  const seen = [view.dialog.visible];
  const login = vi.spyOn(Facade.getService(AccountService), 'doReconnect').mockImplementation(() => {});
  GameData.tryReconnect = 10;
  clock.advance(40);
  seen.push(view.dialog.visible);
  view.reconnectBtn.event('click');
  clock.advance(40);
  seen.push(view.dialog.visible);
  expect(seen).toEqual([false, true, false]);
  expect([login.mock.calls.length, GameData.tryReconnect]).toEqual([1, 1]);
});

it('goes when the player’s data is back, and by nobody’s wish before', () => {
  view.onClose();
  Facade.removeMediatorByType(ReconnectViewMediator);
  Facade.notify('LOGIN_ERROR');
  Service.handshaken = true;
  clock.advance(40);
  expect([isOpen(), GameData.uiStatus.hasPopupFlag(UIStatus.POPUP_FLAG_RECONNECT)]).toEqual([true, true]);
  Facade.notify('DATA_INIT');
  expect([isOpen(), GameData.uiStatus.hasPopupFlag(UIStatus.POPUP_FLAG_RECONNECT)]).toEqual([false, false]);
});

it('does not stay when the player is back before it opens', () => {
  Facade.notify('DATA_INIT');
  Service.handshaken = true;
  new ReconnectCmd().run();
  expect(isOpen()).toBe(false);
});

it('gives way to the word that the account may not come back', () => {
  GameData.uiStatus.addPopupFlag(UIStatus.POPUP_FLAG_REFUSED);
  Facade.notify('LOGIN_ERROR');
  expect(isOpen()).toBe(false);
});
