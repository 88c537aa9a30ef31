import { beforeEach, expect, it, onTestFinished, vi } from 'vitest';
import { GameConfig } from '@/conf/GameConfig';
import { Facade } from '@/core/mvc';
import { CdBuyCountView, CommonRuleView, LoadingView, MenuContext, MenuView, ProgressView } from '@/core/ui';
import { addLayouts, clock, Point, pointer, Sprite, setFaultSink } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import { Cd } from '@/model/meta/profile/Cd';
import { UIStatus } from '@/model/meta/UIStatus';
import { GameApp } from '@/view';
import numLayout from '../control/NumSelectView.layout';
import loadingLayout from '../loading/LoadingView.layout';
import progressLayout from '../message/ProgressView.layout';
import { installPopups } from '../popups';
import buyLayout from './CdBuyCountView.layout';
import ruleLayout from './CommonRuleView.layout';

beforeEach(() => {
  Facade.reset();
  addLayouts({
    CdBuyCountView: buyLayout,
    CommonRuleView: ruleLayout,
    NumSelectView: numLayout,
    LoadingView: loadingLayout,
    ProgressView: progressLayout,
  });
  GameApp.open();
  installPopups();
});

const top = (): any => Facade.getMediators().at(-1)?.viewComponent;
function tap(node: Sprite): void {
  const { x, y } = node.localToGlobal(new Point(node.width / 2, node.height / 2));
  pointer.down(x, y);
  pointer.up(x, y);
}

it('sells as many uses as VIP allows, and none when the player changes his mind', () => {
  const cd = new Cd(2001);
  cd.getVipBuyCount = () => 5;
  cd.getBuyCount = () => 2;
  const buy = vi.fn();
  const cancel = vi.fn();
  CdBuyCountView.buy(cd, buy, cancel);
  clock.advance(500);
  tap(top().counter.maxBtn);
  tap(top().yesBtn);
  expect([buy.mock.calls, cancel.mock.calls]).toEqual([[[3]], []]);

  CdBuyCountView.buy(cd, buy, cancel);
  clock.advance(500);
  top().onEscape();
  expect([buy.mock.calls.length, cancel.mock.calls.length, top()]).toEqual([1, 1, undefined]);
});

it('takes one choice of a menu, or none', () => {
  const chosen: string[] = [];
  const entries = ['世界', '仙盟'].map((name) => new MenuContext(name, (mine: number) => chosen.push(name + mine)));
  MenuView.open(entries, 7);
  clock.advance(50);
  tap(top().list.getCell(1));
  expect([chosen, top()]).toEqual([['仙盟7'], undefined]);
  MenuView.open(entries, 7);
  top().onEscape();
  MenuView.open([]);
  expect([chosen.length, top()]).toEqual([1, undefined]);
});

it('shows no empty rule', () => {
  const faults: unknown[] = [];
  const sink = setFaultSink((fault) => faults.push(fault));
  onTestFinished(() => {
    setFaultSink(sink);
  });
  GameConfig.load({ rule: [{ id: 7, content: '點到為止' }] });
  CommonRuleView.alert(8);
  expect([top(), faults]).toEqual([undefined, ['there is no rule 8']]);
  CommonRuleView.alert(7);
  expect(top().textPanel.getChildAt(0).innerHTML).toBe('點到為止');
});

it('ends work that takes time once, or not at all when the player does something else', () => {
  const done = vi.fn();
  ProgressView.show(1000, done);
  clock.advance(500);
  ProgressView.stop();
  clock.advance(1000);
  expect(done).not.toHaveBeenCalled();
  ProgressView.show(1000, done);
  clock.advance(1100);
  expect([done.mock.calls.length, GameApp.getInstance().surfaceLayer.numChildren]).toEqual([1, 0]);
  const scene = GameApp.getInstance().surfaceLayer.addChild(new Sprite());
  ProgressView.show(1000, done, scene);
  scene.destroy();
  expect(ProgressView.isShown()).toBe(false);
});

it('waits under what the player has to answer first', () => {
  const { loadingLayer } = GameApp.getInstance();
  const { uiStatus } = GameData;
  LoadingView.show(1, 4, '正在努力登入遊戲中...');
  const [view] = loadingLayer.children;
  uiStatus.addPopupFlag(UIStatus.POPUP_FLAG_FCM);
  clock.advance(50);
  expect(view!.visible).toBe(false);
  uiStatus.removePopupFlag(UIStatus.POPUP_FLAG_FCM);
  LoadingView.show(2, 4, '正在初始化角色數據...');
  expect([view!.visible, loadingLayer.numChildren]).toEqual([true, 1]);
  LoadingView.hide();
  expect(loadingLayer.numChildren).toBe(0);
});
