import { beforeEach, expect, it } from 'vitest';
import { JADE } from '@/conf/goods';
import { Facade, Service } from '@/core/mvc';
import { testGame } from '@/core/mvc/testing';
import { CdBuyCountView, AlertView as gateway } from '@/core/ui';
import { addLayouts, clock, LastTap, pointer, SEEN_AFTER, setSources } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import { Cd } from '@/model/meta/profile/Cd';
import { payQuestion } from '@/model/service/common/pay/payQuestion';
import { GameApp } from '@/view';
import numLayout from '../control/NumSelectView.layout';
import { installPopups } from '../popups';
import type { AlertView } from './AlertView';
import layout from './AlertView.layout';
import countLayout from './CdBuyCountView.layout';

class Shop extends Service {}

let price: number;
let paid: number[];
let shop: Shop;

beforeEach(() => {
  testGame(Shop);
  addLayouts({ AlertView: layout, CdBuyCountView: countLayout, NumSelectView: numLayout });
  GameApp.open();
  installPopups();
  shop = Facade.getService(Shop);
  GameData.itemData.checkItemIsEnough = () => true;
  price = 20;
  paid = [];
});

const open = () => Facade.getMediators().map(({ viewComponent }) => viewComponent as AlertView);
const texts = () => open().map(({ context }) => context.content.replace(/<.*?>/g, ''));

/** Taps yes on the topmost question. */
function agree(): void {
  clock.advance(500);
  open()
    .at(-1)!
    .yesBtn.event('click', { stopPropagation() {} });
}

function ask(): void {
  const pay = () => {
    paid.push(price);
    shop.rpcOnce('shopRO', 'buy', [paid.length]);
  };
  gateway.confirm(payQuestion({ price: () => ({ id: JADE, num: price }), text: '花費{0}？', pay }));
}

it('pays one after the other, and nothing that has not been named', () => {
  ask();
  agree();
  expect(paid).toEqual([20]);
  ask();
  agree();
  clock.advance(300);
  expect([paid, texts()]).toEqual([[20], []]);
  price = 40;
  shop.answered('buy');
  clock.advance(200);
  expect([paid, texts()]).toEqual([[20], ['花費40？']]);
  agree();
  expect(paid).toEqual([20, 40]);
});

it('pays nothing that has waited too long, or whose connection is gone', () => {
  for (const lose of [() => clock.advance(5200), () => void (Service.socket = null)]) {
    shop.rpcOnce('shopRO', 'buy', [1]);
    ask();
    agree();
    lose();
    shop.answered('buy');
    clock.advance(500);
    expect([paid, texts()]).toEqual([[], []]);
  }
});

it('waits once for a call that the server never answers', () => {
  shop.rpcOnce('shopRO', 'browse', [1]);
  clock.advance(15_100);
  // The next login.
  Service.dropAllCalls();
  shop.rpcOnce('shopRO', 'browse', [1]);
  ask();
  agree();
  expect(paid).toEqual([20]);
});

it('learns anew what has become of each payment without an answer', () => {
  for (let lost = 1; lost <= 2; lost++) {
    ask();
    agree();
    clock.advance(15_100);
    expect([paid.length, Service.isBehind()]).toEqual([lost, true]);
    Service.dropAllCalls();
    expect(Service.isBehind()).toBe(false);
  }
  for (let asked = 1; asked <= 2; asked++) {
    ask();
    agree();
    expect(paid.length).toBe(3);
  }
});

it('sells uses of a counter one after the other, too, and asks for as many again', () => {
  const cd = new Cd(2001);
  cd.getVipBuyCount = () => 9;
  cd.getPriceByBuyCount = (count) => count * price;
  const shown = () => (Facade.getMediators().at(-1)!.viewComponent as any).text.innerHTML.replace(/<.*?>/g, '');
  shop.rpcOnce('shopRO', 'buy', [1]);
  CdBuyCountView.buy(cd, (count: number) => paid.push(count * price));
  clock.advance(500);
  (open()[0] as any).counter.plusBtn.event('click');
  agree();
  price = 40;
  shop.answered('buy');
  clock.advance(200);
  expect([paid, shown()]).toEqual([[], '消耗80，購買2次']);
  agree();
  expect(paid).toEqual([80]);
  cd.getVipBuyCount = () => 0;
  CdBuyCountView.buy(cd, () => {});
  expect(shown()).toBe('(今日已達購買上限)');
});

it('is drawn anew while it is open', () => {
  ask();
  clock.advance(300);
  price = 10;
  clock.advance(100);
  expect(texts()).toEqual(['花費10？']);
  agree();
  expect(paid).toEqual([10]);
});

it('takes no tap for a yes that was meant for a lower price', () => {
  let now = 0;
  LastTap.seenAfter = SEEN_AFTER;
  setSources({ now: () => now });
  const tapAfter = (ms: number) => {
    for (let passed = 0; passed < ms; passed += 20) {
      now += 20;
      clock.advance(20);
    }
    pointer.pressedAt = now;
    open()[0]?.yesBtn.event('click', { stopPropagation() {} });
    return paid;
  };
  ask();
  tapAfter(0);
  price = 40;
  expect(tapAfter(100)).toEqual([]);
  expect(tapAfter(100)).toEqual([40]);
});
