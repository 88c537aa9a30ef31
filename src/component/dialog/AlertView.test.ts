/*
 * Opens questions through the gateway, ends them in different ways and checks which answers came
 * and which views are still open. `ask` collects the answers and gives the newest view, `ways`
 * holds the endings, and `open` reads the mediators afresh with each call. Time passes by
 * advancing the clock, so the opening delay and the count-down are part of each test's order of
 * steps.
 */
import { beforeEach, expect, it, onTestFinished } from 'vitest';
import { Facade } from '@/core/mvc';
import { AlertContext, AlertView as gateway } from '@/core/ui';
import { addLayouts, clock, type Sprite, Stage, setFaultSink } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import { UIStatus } from '@/model/meta/UIStatus';
import { GameApp } from '@/view';
import { installPopups } from '../popups';
import type { AlertView } from './AlertView';
import layout from './AlertView.layout';

beforeEach(() => {
  Facade.reset();
  addLayouts({ AlertView: layout });
  GameApp.open();
  installPopups();
});

const open = () => Facade.getMediators().map((mediator) => mediator.viewComponent as AlertView);
const tap = (node: Sprite) => node.event('click', { stopPropagation() {} });

function ask(settings: Partial<AlertContext> = {}, entry: 'confirm' | 'alert' = 'confirm') {
  const answers: unknown[][] = [];
  const context = new AlertContext('是否繼續？', (...values: unknown[]) => answers.push(['yes', ...values]));
  context.cancelHandler = (...values: unknown[]) => answers.push(['cancel', ...values]);
  // The settings are copied last, so a test can also replace a handler, as the one with the
  // failing answer does.
  gateway[entry](Object.assign(context, settings));
  // Long enough for the question to take answers; a tap right after opening would be ignored.
  clock.advance(500);
  return { answers, view: open().at(-1)! };
}

/** Each way to end a question. The dark beside it hands its taps to the question. */
const ways: Record<string, (view: AlertView) => void> = {
  yes: (view) => tap(view.yesBtn),
  cancel: (view) => tap(view.cancelBtn),
  'close button': (view) => tap(view.closeBtn),
  beside: (view) => {
    // The press has the view's parent as its target, so it counts as one beside the paper.
    const press: any = { target: view.parent, stageX: 1, stageY: 1, stopPropagation() {} };
    view.onPopupMouseDown(press);
    view.onPopupClick(press);
  },
  'back key': () => Stage.root.event('escape'),
  'count-down': () => clock.advance(3100),
};
/**
 * Leaves out yes and cancel: what remains are the four ways that close a question without choosing
 * a button.
 */
const closing = Object.keys(ways).slice(2);

it.each<[string, Partial<AlertContext>, string[], string[]]>([
  ['yes', {}, ['yes'], ['yes']],
  ['cancel', {}, ['cancel'], ['cancel']],
  ['closing means no', {}, closing, ['cancel']],
  ['closing means nothing', { closeRunCancel: false }, closing, []],
  ['closing means yes', { closeYes: true }, closing, ['yes']],
  ['closing means yes, whatever it would run else', { closeYes: true, closeRunCancel: false }, closing, ['yes']],
])('answers once: %s', (_, settings, endings, expected) => {
  for (const ending of endings) {
    const { answers, view } = ask({ countDown: 3, ...settings });
    ways[ending]!(view);
    // The same ending comes twice, and then the count-down of 3 seconds runs out as well; still no
    // second answer may arrive.
    ways[ending]!(view);
    clock.advance(4000);
    expect([ending, answers.flat(), open().length]).toEqual([ending, expected, 0]);
  }
});

it('goes the only way on when its time has run out', () => {
  let gone = 0;
  gateway.alert(
    Object.assign(
      AlertContext.onlyWay('活動已經結束！', () => gone++),
      { countDown: 3 },
    ),
  );
  clock.advance(4000);
  expect([gone, open()]).toEqual([1, []]);
});

it('shows one button for news, or when only yes is wanted, and no way out where there is none', () => {
  expect(ask({}, 'alert').view.cancelBtn.visible).toBe(false);
  expect(ask({ onlyShowYes: true }).view.cancelBtn.visible).toBe(false);
  // The view must survive both tries and give no answer, not even a cancel.
  const { view, answers } = ask({ closable: false, closeAnyWhere: false });
  ways.beside!(view);
  ways['back key']!(view);
  expect([view.closeBtn.visible, view.destroyed, answers]).toEqual([false, false, []]);
});

it('takes no answer before the question can be read, and one as soon as it can', () => {
  const context = new AlertContext('是否購買？');
  gateway.confirm(context);
  clock.advance(100);
  tap(open()[0]!.yesBtn);
  expect(open()).toHaveLength(1);
  // The tap at 100 ms left the question open; at 160 ms the same tap counts.
  clock.advance(60);
  tap(open()[0]!.yesBtn);
  expect(open()).toEqual([]);
});

it('hands the state of the box over last when the asking screen remembers it', () => {
  const { answers, view } = ask({ check: true });
  view.checkBox.selected = true;
  tap(view.yesBtn);
  expect(answers).toEqual([['yes', true]]);
  // With `check` the asking screen gets the state as an argument and the dialogue keeps nothing,
  // so the next question opens as usual.
  expect(ask({ check: true }).view.destroyed).toBe(false);
});

it('keeps a yes until the next login: for the same question, whatever it costs, but in no other currency', () => {
  // Two prices of one item differ just in the number inside the font tag; another item changes the
  // picture's address too.
  const price = (count: number, item: number): Partial<AlertContext> => ({
    title: '購買',
    content: `花費<img src="ui/item/small_item_${item}.png" width="30"><font color="#147514">${count}</font>？`,
    checkText: '本次登入期間不再提示',
  });
  const { view, answers } = ask(price(20, 10100001));
  view.checkBox.selected = true;
  tap(view.yesBtn);
  expect(answers).toEqual([['yes']]);

  // The kept yes answers at once for 3500 as it did for 20, and no view opens.
  expect([ask(price(3500, 10100001)).answers, open().length]).toEqual([[['yes']], 0]);
  // The tap needs a view, so it also shows that the question in the other currency did open.
  tap(ask(price(20, 10100011)).view.cancelBtn);
  Facade.notify('LOGOUT');
  // After the logout the first question is asked again: no answer yet, one view open.
  expect([ask(price(20, 10100001)).answers, open().length]).toEqual([[], 1]);
});

it('does not remember a box that was ticked before a no', () => {
  const question = { checkText: '本次登入期間不再提示', content: '是否刪除？' };
  const { view } = ask(question);
  view.checkBox.selected = true;
  tap(view.cancelBtn);
  ask(question);
  expect(open()).toHaveLength(1);
});

it('stacks the same question once when it is a single one, and again when it was answered', () => {
  ask({ singleton: true });
  ask({ singleton: true });
  expect(open()).toHaveLength(1);
  // Without `singleton` the same question may lie on top of itself.
  ask();
  expect(open()).toHaveLength(2);
  for (const view of open()) tap(view.yesBtn);
  // Both were answered, so the single one finds none like it open and may come again.
  ask({ singleton: true });
  expect(open()).toHaveLength(1);
});

it('goes with the login, unless it tells why the player was logged out', () => {
  const { answers } = ask();
  // Set between the two questions: the one opened before it goes with the logout, the one opened
  // after it stays until its yes, which also takes the flag away.
  GameData.uiStatus.addPopupFlag(UIStatus.POPUP_FLAG_REFUSED);
  const { view } = ask();
  Facade.notify('LOGOUT');
  expect([open(), answers]).toEqual([[view], []]);
  tap(view.yesBtn);
  expect(GameData.uiStatus.hasPopupFlag(UIStatus.POPUP_FLAG_REFUSED)).toBe(false);
});

it('goes unanswered as soon as nobody needs the answer', () => {
  let isOver = false;
  const until = () => isOver;
  // The answers are those of the first question, the view is that of the second. The second is
  // tapped, the first has to go by itself within 50 ms.
  const [{ answers }, { view }] = [ask({ until }), ask({ until })];
  expect(open()).toHaveLength(2);
  isOver = true;
  tap(view.yesBtn);
  clock.advance(50);
  expect([open(), answers]).toEqual([[], []]);
});

it('closes also when its answer fails', () => {
  const faults: string[] = [];
  const sink = setFaultSink((_, place) => faults.push(place));
  onTestFinished(() => {
    setFaultSink(sink);
  });
  const broken = () => {
    throw new Error('broken');
  };
  tap(ask({ yesHandler: broken }).view.yesBtn);
  // The error reaches the fault sink under this name instead of the tap, and the question is gone
  // all the same.
  expect([open(), faults]).toEqual([[], ['answer of a popup']]);
});
