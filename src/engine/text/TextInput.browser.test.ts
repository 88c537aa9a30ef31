/*
 * Tests the input together with the real field that it lays over the canvas while the player
 * writes. Each test starts with a fresh input on the stage and gathers its events in `heard`,
 * where "input" also carries the text at that moment. Keys go through the browser where possible;
 * input methods and the phone's keyboard are imitated with events made by hand.
 */
import { afterEach, beforeEach, expect, it } from 'vitest';
import { userEvent } from 'vitest/browser';
import { Sprite } from '../display/Sprite';
import { LastTap, SEEN_AFTER } from '../stage/LastTap';
import { listenToPage } from '../stage/Page';
import { Stage } from '../stage/Stage';
import { clock } from '../time/Clock';
import { TextInput } from './TextInput';

let input: TextInput;
let heard: string[];
let host: HTMLElement;

const field = () => host.querySelector('input,textarea') as HTMLInputElement | null;

beforeEach(() => {
  host = document.createElement('div');
  host.style.cssText = 'position:absolute;left:10px;top:20px;width:360px;height:640px';
  Stage.canvas = document.createElement('canvas');
  host.append(Stage.canvas);
  document.body.append(host);
  // One stage unit is half a pixel of the page, so stage positions are halved and then moved by
  // the host's 10 and 20.
  Stage.scale = 0.5;
  input = new TextInput();
  input.size(300, 40).pos(100, 200);
  input.fontSize = 24;
  input.valign = 'middle';
  heard = [];
  for (const type of ['blur', 'input', 'enter']) {
    input.on(type, null, () => heard.push(type === 'input' ? `input ${input.text}` : type));
  }
  // Must come before any focus: an input that isn't on the stage ignores it.
  Stage.root.addChild(input);
});

afterEach(() => {
  input.destroy();
  host.remove();
  Stage.canvas = null;
  Stage.scale = 1;
});

it('lays a field of the page over itself, which takes what is written', async () => {
  input.event('click');
  const box = field()!.getBoundingClientRect();
  // Left 10 + 100 * 0.5 = 60, width 300 * 0.5 = 150.
  expect([box.left, box.width]).toEqual([60, 150]);
  // The middle lies at 20 + (200 + 20) * 0.5 = 130. The precision of -0.5 allows about 1.6 pixels
  // of difference.
  expect(box.top + box.height / 2).toBeCloseTo(130, -0.5);
  await userEvent.keyboard('ab{Enter}');
  expect(heard).toEqual(['input a', 'input ab', 'enter']);
  input.x += 100;
  // The field follows the input once a frame, not at the moment it moves.
  clock.advance(20);
  expect(field()!.getBoundingClientRect().left).toBe(110);
  // The press only arranges for the writing to end; the release ends it.
  Stage.root.event('mousedown', { target: Stage.root });
  Stage.root.event('mouseup');
  expect([field(), heard.at(-1), Stage.focus]).toEqual([null, 'blur', null]);
});

it('leaves an input method alone until its characters are settled', () => {
  input.focus = true;
  const element = field()!;
  element.value = 'wo';
  element.dispatchEvent(new InputEvent('input', { isComposing: true }));
  element.dispatchEvent(new KeyboardEvent('keydown', { key: 'Enter', isComposing: true }));
  expect(heard).toEqual([]);
  element.value = '我';
  // The end of the composition alone has to hand over the text, as no further "input" event comes.
  element.dispatchEvent(new CompositionEvent('compositionend'));
  expect(heard).toEqual(['input 我']);
});

it('takes no more and nothing else than it may', async () => {
  input.type = 'number';
  input.maxChars = 3;
  input.focus = true;
  // Without `restrict`, a number takes digits only: 1234 is left, of which three fit.
  await userEvent.keyboard('1a2-34');
  expect(input.text).toBe('123');
  input.text = '7';
  expect(field()!.value).toBe('7');
  // The field gets its type and length when it opens, so it has to close before they change.
  input.focus = false;
  input.type = 'text';
  // The backslash and the bracket stand for themselves here, though both have a meaning in a
  // regular expression.
  input.restrict = '^<\\]';
  input.maxChars = 0;
  input.focus = true;
  await userEvent.keyboard('a<b\\c]]d');
  expect(input.text).toBe('7abcd');
});

it('moves the page up as far as the keyboard covers it, and back', () => {
  const view = window.visualViewport!;
  const full = view.height;
  const show = (height: number) => {
    // An own property hides the browser's height until it is deleted at the end.
    Object.defineProperty(view, 'height', { value: height, configurable: true });
    view.dispatchEvent(new Event('resize'));
    return field()?.getBoundingClientRect().bottom;
  };
  input.focus = true;
  const bottom = show(full)!;
  expect(show(bottom - 50)).toBeLessThan(bottom - 50);
  // A lower keyboard still covers the field's original place, so the page has to stay raised.
  expect(show(bottom - 20)).toBeLessThan(bottom - 20);
  expect(show(full)).toBe(bottom);
  show(bottom - 50);
  input.focus = false;
  expect(host.getBoundingClientRect().top).toBe(20);
  Reflect.deleteProperty(view, 'height');
});

it('keeps the page above the keyboard until a tap has hit what lies there, and then taps nothing else', () => {
  LastTap.seenAfter = SEEN_AFTER;
  const canvas = Stage.canvas!;
  canvas.style.cssText = 'position:absolute;left:0;top:0;width:360px;height:640px';
  listenToPage(canvas);
  for (const [name, y] of [
    ['send', 990],
    ['above', 400],
  ] as const) {
    const button = input.parent!.addChild(new Sprite().size(120, 500)).pos(400, y);
    button.on('click', null, () => heard.push(`${name} ${input.text}`));
  }
  input.y = 1000;
  input.focus = true;
  // Set without an event, so the text is taken over only when the writing ends.
  field()!.value = '好';
  const view = window.visualViewport!;
  Object.defineProperty(view, 'height', { value: 300, configurable: true });
  view.dispatchEvent(new Event('resize'));
  const { top } = canvas.getBoundingClientRect();
  // Across, (240 - 10) / 0.5 = 460 hits both buttons' columns; down, 510 / 0.5 = 1020 hits "send"
  // while the page is raised. Once it has dropped, the same spot lies on "above": with a `top` of
  // -150, at (360 - 20) / 0.5 = 680.
  const at = { clientX: 240, clientY: top + 510, pointerId: 1, pointerType: 'touch', bubbles: true };
  for (let taps = 0; taps < 2; taps++) {
    canvas.dispatchEvent(new PointerEvent('pointerdown', at));
    canvas.dispatchEvent(new PointerEvent('pointerup', at));
  }
  Reflect.deleteProperty(view, 'height');
  expect(top).toBeLessThan(-100);
  // The text is taken over before the click, so "send" already sees it. The second tap adds
  // nothing.
  expect(heard).toEqual(['input 好', 'blur', 'send 好']);
});

it('ends writing when it leaves the stage, and keeps the text', async () => {
  input.focus = true;
  await userEvent.keyboard('ab');
  input.removeSelf();
  expect([field(), input.focus, input.text, heard.at(-1)]).toEqual([null, false, 'ab', 'blur']);
});
