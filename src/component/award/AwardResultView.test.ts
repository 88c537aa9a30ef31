import { beforeEach, expect, it, vi } from 'vitest';
import { GameConfig } from '@/conf/GameConfig';
import { COPPER, JADE } from '@/conf/goods';
import { Facade } from '@/core/mvc';
import { AwardResultContext, AwardResultOrderView, AwardResultView as gateway } from '@/core/ui';
import { addLayouts, clock, Stage } from '@/engine';
import { FightRecord } from '@/model/meta/fight/FightRecord';
import { GameData } from '@/model/meta/GameData';
import { GameApp } from '@/view';
import { sheetsAsJson } from '../../../world/sheets';
import { installPopups } from '../popups';
import type { AwardResultView } from './AwardResultView';
import layout from './AwardResultView.layout';

const sheets = JSON.parse(sheetsAsJson());

const UNKNOWN = 1;

let ended: string[];
beforeEach(() => {
  Facade.reset();
  GameConfig.load(sheets);
  addLayouts({ AwardResultView: layout });
  GameApp.open();
  installPopups();
  ended = [];
  Facade.addNotify('CLOSE_AWARD_VIEW', ended, () => ended.push('CLOSE_AWARD_VIEW'));
});

const open = () => Facade.getMediators().map((mediator) => mediator.viewComponent as AwardResultView);
const shown = () => open()[0]!.awardList.array.map(({ id, num }) => [id, num]);
const close = () => {
  clock.advance(1000);
  Stage.root.event('escape');
};

it('merges equal awards, puts the best first and leaves out what cannot be shown', () => {
  const awardList = [
    { id: COPPER, num: 5 },
    { id: JADE, num: 1 },
    { id: COPPER, num: 2 },
    { id: UNKNOWN, num: 3 },
    { id: JADE, num: 0 },
  ];
  gateway.alert({ awardList });
  clock.advance(500);
  expect(shown()).toEqual([
    [JADE, 1],
    [COPPER, 7],
  ]);
  close();
  AwardResultOrderView.alert(awardList);
  clock.advance(500);
  expect(shown()).toEqual([
    [COPPER, 5],
    [JADE, 1],
    [COPPER, 2],
  ]);
});

it.each([
  ['a tap', close],
  ['the count-down', () => clock.advance(3200)],
  ['a fight', () => Facade.notify('SHOW_FIGHT', new FightRecord())],
])('runs what waits for its end once, then tells of it: closed by %s', (_, end) => {
  const yes = () => ended.push('yes');
  const context = Object.assign(new AwardResultContext([{ id: JADE, num: 1 }]), { yes, countDown: 3 });
  gateway.alert(context, yes);
  expect([open().length, ended]).toEqual([1, []]);
  end();
  clock.advance(4000);
  expect([open().length, ended]).toEqual([0, ['yes', 'CLOSE_AWARD_VIEW']]);
});

it('is closed by a tap as soon as it stands, whatever else is still under way', () => {
  GameData.uiStatus.lock('a smith at work');
  gateway.alert({ awardList: [{ id: JADE, num: 1 }] });
  close();
  expect(open().length).toBe(0);
  GameData.uiStatus.unlock('a smith at work');
});

it('lets the awards fly to the screen that has asked for them', () => {
  const proxy = { getFlyEndPosition: vi.fn(() => ({ x: 1, y: 1 })) };
  gateway.alert({ awardList: [{ id: JADE, num: 1 }], proxy, flyEnd: () => ended.push('landed') });
  close();
  expect(ended).toEqual(['CLOSE_AWARD_VIEW']);
  clock.advance(1000);
  expect([ended, proxy.getFlyEndPosition.mock.calls]).toEqual([['CLOSE_AWARD_VIEW', 'landed'], [[JADE]]]);
});

it('keeps nobody waiting when there is nothing to show', () => {
  gateway.alert({ awardList: [{ id: UNKNOWN, num: 1 }] }, () => ended.push('closed'));
  expect([open(), ended]).toEqual([[], ['closed', 'CLOSE_AWARD_VIEW']]);
});

it('is not closed by the tap that lay under it, and takes its callbacks with it at the logout', () => {
  gateway.alert({ awardList: [{ id: JADE, num: 1 }] }, () => ended.push('closed'));
  Stage.root.event('escape');
  expect(open()).toHaveLength(1);
  Facade.notify('LOGOUT');
  expect([open(), ended]).toEqual([[], []]);
});
