/*
 * Tests the real-name form with its real mediator and layout, on a test game that records calls
 * and opened commands. Before each test the form is opened for an unverified account, with the
 * reload replaced so that it can be counted. The tests cover which input is sent, how each kind of
 * account is judged, and what a lost connection does to the form.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import { FeatureId } from '@/conf/feature/FeatureId';
import { GameConfig } from '@/conf/GameConfig';
import { Facade } from '@/core/mvc';
import { testGame } from '@/core/mvc/testing';
import { addLayouts, clock, Sprite } from '@/engine';
import { AgeClass } from '@/model/meta/account/Account';
import { GameData } from '@/model/meta/GameData';
import { UIStatus } from '@/model/meta/UIStatus';
import { ProfileService } from '@/model/service/common/profile/ProfileService';
import { SDKManager } from '@/platform/SDKManager';
import { GameApp } from '@/view';
import { sheetsAsJson } from '../../../../world/sheets';
import './screens';
import { FcmAuthCmd } from '../commands';
import type { FcmAuthView } from './FcmAuthView';
import layout from './FcmAuthView.layout';
import { FcmAuthViewMediator } from './FcmAuthViewMediator';

const sheets = JSON.parse(sheetsAsJson());

const ADULT = '11010119900307123X';

let game: ReturnType<typeof testGame>;
let view: FcmAuthView;
let reload: ReturnType<typeof vi.spyOn>;
const isOpen = () => Facade.hasMediator(FcmAuthViewMediator);

beforeEach(() => {
  // Comes first, so that the spies of the last test are gone before new ones are set.
  vi.restoreAllMocks();
  vi.spyOn(console, 'info').mockImplementation(() => {});
  reload = vi.spyOn(SDKManager, 'reload').mockImplementation(() => {});
  GameConfig.load(sheets);
  addLayouts({ FcmAuthView: layout });
  game = testGame(ProfileService);
  GameApp.open();
  // Set before the command runs, so that the form opens for somebody still to be verified.
  GameData.account.ageClass = AgeClass.UNKNOWN;
  new FcmAuthCmd().run();
  view = Facade.getMediator(FcmAuthViewMediator)!.view;
});

// The rows sit on the edges of the two patterns. Names of two and four characters pass, one and
// five don't; 15 digits pass, 14 and 16 don't; months 00 and 13 and days 00 and 32 fail. February
// 31 passes, because only the form of a date is checked and not the calendar.
it.each([
  ['顧小', ADULT, true],
  ['顧小滿滿', '11010119900307123x', true],
  ['顧', ADULT, false],
  ['顧小滿滿滿', ADULT, false],
  ['顧小a', ADULT, false],
  ['顧小滿', '110101900307123', true],
  ['顧小滿', '11010190030712', false],
  ['顧小滿', '1101019003071234', false],
  ['顧小滿', '010101199003071234', false],
  ['顧小滿', '110101199000071234', false],
  ['顧小滿', '110101199013071234', false],
  ['顧小滿', '110101199003001234', false],
  ['顧小滿', '110101199003321234', false],
  ['顧小滿', '110101199002311234', true],
  ['顧小滿', '110101170003071234', false],
  ['顧小滿', `${ADULT} `, false],
])('sends what can be a name and an identity number: %s, %s', (name, id, sent) => {
  view.authNameInput.text = name;
  view.authIdInput.text = id;
  view.authBtn.event('click');
  expect(game.calls).toEqual(sent ? [['profileRO', 'auth', name, id]] : []);
  // The button is held only when something was sent, and the input stays as typed in either case.
  expect([view.authNameInput.text, view.authIdInput.text, view.authBtn.disabled]).toEqual([name, id, sent]);
  game.answer(1011, null);
  expect(view.authBtn.disabled).toBe(false);
});

type Outcome = 'plays' | 'closes' | 'alerts' | 'reloads';
// The flags are, in order: whether the feature for minors is open, whether the time limit applies,
// and whether a main view already exists. The adult rows have both rules against them on purpose,
// since these count for minors only.
it.each<[who: string, age: AgeClass, feature: boolean, late: boolean, inPlay: boolean, outcome: Outcome]>([
  ['an adult', AgeClass.ADULT, false, true, false, 'plays'],
  ['an adult in play', AgeClass.ADULT, false, true, true, 'closes'],
  ['an unverified account', AgeClass.UNKNOWN, true, false, false, 'alerts'],
  ['a minor in the allowed hours', AgeClass.JUVENILE, true, false, false, 'plays'],
  ['a minor in play in the allowed hours', AgeClass.JUVENILE, true, false, true, 'closes'],
  ['a minor outside of them', AgeClass.JUVENILE, true, true, false, 'reloads'],
  ['a minor while none may play', AgeClass.JUVENILE, false, false, false, 'reloads'],
])('judges %s by the rules, whether he was verified or wants to leave', (_, age, feature, late, inPlay, outcome) => {
  GameData.featureData.getFeature(FeatureId.MINORS).open = feature;
  vi.spyOn(GameData.profile, 'isFcmTimeLimit').mockReturnValue(late);
  // Any main view counts as being in play; the form then just closes and doesn't start play a
  // second time.
  if (inPlay) GameApp.getInstance().mainView = new Sprite();
  GameData.account.ageClass = age;
  view.onClose();
  const plays = game.opened.some(([command]) => command === 'MainCmd');
  // In order: the form still registered, play started, alerts shown, reloads made.
  const seen = [isOpen(), plays, game.shown('AlertView.alert').length, reload.mock.calls.length];
  expect(seen).toEqual(
    {
      plays: [false, true, 0, 0],
      closes: [false, false, 0, 0],
      alerts: [true, false, 1, 0],
      reloads: [true, false, 0, 1],
    }[outcome],
  );
  // For an unverified account the form is only hidden behind the alert; its mediator stays, which
  // keeps play from starting.
  expect(view.visible).toBe(outcome !== 'alerts');
});

it('tells a minor who comes in when he may play, and not again after a loss', () => {
  GameData.featureData.getFeature(FeatureId.MINORS).open = true;
  vi.spyOn(GameData.profile, 'isFcmTimeLimit').mockReturnValue(false);
  game.answer(1012, AgeClass.JUVENILE);
  // Stands for the start after a loss; the one tip counted below must come from the answer before
  // it.
  Facade.getService(ProfileService).init(true);
  expect(game.opened.filter(([command]) => command === 'FcmTipCmd')).toHaveLength(1);
});

it('lets nobody into play by a reconnect, and stands until he is verified', () => {
  GameData.inited = GameData.reconnect = true;
  Facade.notify('SOCKET_CLOSE');
  game.answer(1009);
  clock.advance(1000);
  // The account is still unknown after the reconnect, so the form stays and nothing opens. Only
  // the adult answer below removes it and lets play begin.
  expect([isOpen(), game.opened]).toEqual([true, []]);
  game.answer(1012, AgeClass.ADULT);
  expect([isOpen(), game.opened.map(([command]) => command)]).toEqual([false, ['MainCmd', 'SurfaceCmd', 'NameCmd']]);
});

it('gives way to the servers beneath when the connection is lost', () => {
  GameData.uiStatus.addPopupFlag(UIStatus.POPUP_FLAG_SERVER);
  Facade.notify('SOCKET_CLOSE');
  // Removing the form must also clear its popup flag, or play would go on being held back with
  // nothing to be seen.
  expect([isOpen(), GameData.uiStatus.hasPopupFlag(UIStatus.POPUP_FLAG_FCM)]).toEqual([false, false]);
});
