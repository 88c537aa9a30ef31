import { afterEach, expect, it, vi } from 'vitest';
import { ClientConfig } from '@/conf/ClientConfig';
import { Facade } from '@/core/mvc';
import { testGame } from '@/core/mvc/testing';
import { addLayouts } from '@/engine';
import { AccountService } from '@/model/service/common/account/AccountService';
import { GameApp } from '@/view';
import './screens';
import { LoginCmd } from '../commands';
import layout from './LoginView.layout';
import { LoginViewMediator } from './LoginViewMediator';

afterEach(() => void Object.assign(ClientConfig, { uid: '', pwd: '', extra: {} }));

it('signs in with a name, and with the code of whoever has invited the player', () => {
  addLayouts({ LoginView: layout });
  const game = testGame(AccountService);
  GameApp.open();
  const login = vi.spyOn(Facade.getService(AccountService), 'login').mockImplementation(() => {});
  new LoginCmd().run();
  const { view } = Facade.getMediator(LoginViewMediator)!;
  view.enterBtn.event('click');
  expect([login.mock.calls.length, game.shown('TipsView.showAlert').length, view.mouseEnabled]).toEqual([0, 1, true]);

  view.nameTxt.text = ' traveller ';
  view.pwdTxt.text = 'secret ';
  view.inviteTxt.text = 'A7';
  view.enterBtn.event('click');
  expect([login.mock.calls, ClientConfig.extra.inviteCode]).toEqual([[['traveller', 'secret ']], 'A7']);
  expect(view.mouseEnabled).toBe(false);
  Facade.notify('LOGIN_ERROR');
  expect(view.mouseEnabled).toBe(true);
});
