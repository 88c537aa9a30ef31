/*
 * Drives whole dialogues through talks.start, from the first tap to the callback that marks their
 * end. Each test loads the same small dialogues, and begin() hands out helpers that start a talk,
 * tap the view or choose an answer. Time moves only through pass(), which the typing, the waiting
 * and the countdowns depend on. Ends are gathered in a list, so a missing, doubled or misplaced
 * end shows up in its content or order.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import { GameConfig } from '@/conf/GameConfig';
import { Facade } from '@/core/mvc';
import { testGame } from '@/core/mvc/testing';
import { clock, Graphics, Stage } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import { DialogueContext } from '@/model/meta/pve/DialogueContext';
import { UIStatus } from '@/model/meta/UIStatus';
import { QuestsService } from '@/model/service/common/quests/QuestsService';
import { DialogueCmd } from '@/modules/common/commands';
import { GameApp } from '@/view';
import { DialogueContentView } from './DialogueContentView';
import { DialogueView } from './DialogueView';
import { parseOptions, replaceDialogue, splitLines } from './dialogueText';
import { talks } from './talks';
import type { WordsView } from './WordsView';

const says = (left: string, leftActions?: string) => ({ leftName: '秤伯', leftAssets: 110108, left, leftActions });

beforeEach(() => {
  // Only Date is faked. The engine has its own clock, which pass() moves by the same steps. The
  // function returned below gives real time back after each test.
  vi.useFakeTimers({ toFake: ['Date'] });
  GameConfig.load({
    dialogue: [
      {
        id: 1,
        detailList: [
          { ...says('船不開。燈三夜沒有亮了。'), right: '我不坐船，我只是送信。' },
          says('那就等，等到燈亮為止。'),
        ],
      },
      { id: 2, dialogueType: 6, detailList: [says('選', '是#accept#7&否#cancel#'), says('好')] },
      { id: 3, prelude: true, detailList: [{ left: '燈#滅了' }] },
      { id: 5, prelude: true, detailList: [{ left: '{name}來了#燈滅了' }] },
      { id: 4, countdown: true, detailList: [says('選', '先問燈#jump#lamp&再想想#jump#think')] },
    ],
  });
  // The name carries a placeholder and a colour tag on purpose: neither may take effect once it is
  // put into a line. GameData outlives a single test, so name, sex and map are set anew each time.
  Object.assign(GameData.profile, { name: '阿{0}<#r>', sex: 2 });
  GameData.profile.commonData.dialogueActionMap = {};
  return () => vi.useRealTimers();
});

/** Lets both clocks run. */
function pass(ms: number) {
  // Runs in whole steps of 100 ms, so a length that is no multiple is rounded up: pass(250) takes
  // three steps and moves 300 ms.
  for (let left = ms; left > 0; left -= 100) {
    vi.advanceTimersByTime(100);
    clock.advance(100);
  }
}

function begin() {
  const game = testGame(QuestsService);
  GameApp.open();
  const ended: string[] = [];
  // The context is returned after the talk has started, so a test can still set delay or left on
  // it. The name goes into ended when the end callback runs.
  const talk = (id: number, name = `${id}`) => {
    const command = new DialogueCmd();
    command.context = DialogueContext.create([id], () => ended.push(name));
    talks.start(command);
    return command.context;
  };
  // Takes the first mediator registered. The cast is unchecked: while a prelude is open, this is a
  // WordsView, and tap or choose do not fit it.
  const view = () => Facade.getMediators().map((mediator) => mediator.viewComponent)[0] as DialogueView;
  const tap = () => view().event('click');
  const choose = (index: number) => view().talkView.actionRenderers[index].event('click');
  return { game, ended, talk, view, tap, choose };
}

// The third case shows the single pass: {0} becomes the text "{1}", which is not filled again, and
// the real {1} stays because only one value is given. In the second, sex 2 picks the field at
// index 2.
it.each([
  ['{name}，你來了。', [], '阿{0}&lt;#r&gt;，你來了。'],
  ['{小友,小哥,姑娘}，請。', [], '姑娘，請。'],
  ['{0}對{1}', ['{1}'], '{1}對{1}'],
  ['{ name }', [], '阿{0}&lt;#r&gt;'],
])('fills %s', (text, values, expected) => expect(replaceDialogue(text, values)).toBe(expected));

it('cuts options and lines at marks that belong to no colour', () => {
  expect(parseOptions('<#g>好<#n>#accept#7&不#cancel&走')).toEqual([
    { text: '<#g>好<#n>', type: 'accept', value: '7' },
    { text: '不', type: 'cancel', value: '' },
    { text: '走', type: '', value: '' },
  ]);
  expect(splitLines('燈<#r>滅<#n>#了')).toEqual(['燈<#r>滅<#n>', '了']);
});

it('finishes the line with the first tap and goes on with the second', () => {
  const { talk, tap, view, ended } = begin();
  talk(1);
  // A tap straight after the opening must not finish the line, which is still typing afterwards.
  tap();
  expect(view().talkView.typing).toBeTruthy();
  pass(300);
  // Dialogue 1 starts on the left, side 0. The two rounds lead to the right side and then to the
  // left of the second detail, whose last two taps below end the talk.
  for (const side of [1, 0]) {
    tap();
    pass(300);
    expect(view().talkView.typing).toBeNull();
    tap();
    expect(view().side).toBe(side);
    pass(300);
  }
  tap();
  pass(300);
  tap();
  expect(ended).toEqual(['1']);
  expect(GameData.uiStatus.hasPopupFlag(UIStatus.POPUP_FLAG_DIALOGUE)).toBe(false);
});

it.each([3_600_000, -3_600_000])(
  'goes on by itself, but not past a line during which the phone’s time leaps by %i',
  (ms) => {
    const { talk, view } = begin();
    talk(1).delay = 5;
    pass(7500);
    expect(view().side).toBe(1);
    pass(1500);
    // A wait measured by this time alone would be over at once after a leap of an hour ahead, and
    // would last an hour longer after a leap back, so both signs are run.
    vi.setSystemTime(Date.now() + ms);
    pass(1000);
    expect([view().side, view().detailIndex]).toEqual([1, 0]);
    pass(5000);
    expect([view().side, view().detailIndex]).toEqual([0, 1]);
  },
);

it('waits for an answer, remembers it, and asks nothing of the server when the player leaves', () => {
  const { talk, choose, tap, view, ended, game } = begin();
  const context = talk(2);
  pass(1000);
  tap();
  expect(view().talkView.actionRenderers.map(({ showNewTip }) => showNewTip)).toEqual([true, true]);
  choose(0);
  // The first option, "是#accept#7", is split into type and value for params, while actionMap keeps
  // its index 0 under the dialogue's id 2.
  expect([context.params, context.actionMap]).toEqual([{ type: 'accept', value: '7' }, { 2: 0 }]);
  expect(view().detailIndex).toBe(1);
  // Removal without a logout or an escape still brings the end.
  Facade.removeMediator(Facade.getMediators()[0]);
  expect(ended).toEqual(['2']);

  talk(2).left = () => ended.push('left');
  pass(1000);
  expect(view().talkView.actionRenderers.map(({ showNewTip }) => showNewTip)).toEqual([false, true]);
  choose(1);
  // Cancelling runs left in place of the end, so no second "2" is added.
  expect(ended).toEqual(['2', 'left']);
  expect(game.calls).toEqual([]);
  expect(game.notices.map(([name]) => name)).toContain('PVE_SCENE_ROLE_UNLOCK');
});

it('chooses the first answer after ten seconds, once', () => {
  const { talk, ended } = begin();
  const context = talk(4);
  pass(13_000);
  // One "4" in the list shows that the countdown does not choose again in the time that remains.
  expect([context.dramaJumpTag, ended]).toEqual(['lamp', ['4']]);
});

it('cuts a prelude into its own lines, whatever the player is called', () => {
  const { talk } = begin();
  // The "#" in the name would make three lines if the text were filled before it is cut. Cut
  // first, it gives two.
  GameData.profile.name = '甲#乙';
  talk(5);
  pass(1000);
  const lines = (Facade.getMediators()[0].viewComponent as WordsView).lineViewList;
  expect(lines.length).toBe(2);
  Facade.notify('LOGOUT');
});

it('lets talks wait for each other, preludes among them, and drops them with the login', () => {
  const { talk, ended, game, view } = begin();
  talk(3, 'words');
  // Neither context has a layer of its own, so this one waits until the prelude is removed and
  // talks.next() starts it.
  talk(1, 'talk');
  expect(GameData.uiStatus.hasPopupFlag(UIStatus.POPUP_FLAG_PRELUDE)).toBe(true);
  pass(12_000);
  expect(ended).toEqual(['words']);
  expect(game.calls).toContainEqual(['questsRO', 'finishDialogue', [3]]);
  expect(view()).toBeInstanceOf(DialogueView);
  talk(2, 'late');
  // Breaks off the open talk and empties the queue, so neither "talk" nor "late" reaches the list
  // of ends.
  Facade.notify('LOGOUT');
  pass(1000);
  expect([ended, Facade.getMediators(), Stage.focus]).toEqual([['words'], [], null]);
});

it.each([1, 2, 5])('stands %i answers right above the paper, and within the shortest stage', (count) => {
  const { talk, view } = begin();
  talk(1);
  const { talkView } = view();
  talkView.setData('選', Array(count).fill('好#jump#on').join('&'), 0, 1);
  talkView.speedUp();
  const last = talkView.actionRenderers[count - 1];
  // The paper's top lies at -HEIGHT, and y grows downwards, so this is the space between the last
  // answer's lower edge and the paper. Below zero they would overlap.
  const gap = -DialogueContentView.HEIGHT - last.y - last.height;
  expect(gap).toBeGreaterThan(0);
  expect(gap).toBeLessThan(last.height);
  expect(talkView.y + talkView.actionRenderers[0].y).toBeGreaterThan(-1280);
});

it('writes the seconds of a waiting line only when they change', () => {
  const { talk } = begin();
  talk(1).delay = 5;
  pass(2000);
  const fillText = vi.spyOn(Graphics.prototype, 'fillText');
  pass(2000);
  const texts = fillText.mock.calls.map(([text]) => text);
  // Restored before the expectation, so that a failure does not leave the shared prototype spied
  // on. The texts are copied first, as restoring can drop the recorded calls.
  fillText.mockRestore();
  expect(texts.filter((text) => text.includes('秒後'))).toEqual(['03秒後繼續', '02秒後繼續']);
});
