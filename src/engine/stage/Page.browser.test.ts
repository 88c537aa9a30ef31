import { afterAll, beforeAll, beforeEach, expect, it } from 'vitest';
import { type PointerEvt, Sprite, Stage } from '..';
import { listenToPage } from './Page';

const canvas = document.createElement('canvas');
let heard: string[];

beforeAll(() => {
  canvas.style.cssText = 'position:absolute;left:100px;top:50px;width:360px;height:640px';
  document.body.append(canvas);
  Stage.scale = 0.5;
  listenToPage(canvas);
  const button = Stage.root.addChild(new Sprite().size(200, 100));
  for (const type of ['mousedown', 'mousemove', 'mouseup', 'click', 'mousewheel'])
    button.on(type, null, (e: PointerEvt) => heard.push(`${type} ${e.stageX} ${e.stageY}`));
});

beforeEach(() => {
  heard = [];
});

afterAll(() => {
  Stage.scale = 1;
  canvas.remove();
});

function point(target: EventTarget, type: string, pointerId: number, clientX: number, clientY: number): void {
  target.dispatchEvent(new PointerEvent(type, { pointerId, clientX, clientY, pointerType: 'touch', bubbles: true }));
}

it('brings the first finger to the stage, in its own measure, and no other', () => {
  point(canvas, 'pointerdown', 7, 110, 60);
  point(canvas, 'pointerdown', 8, 120, 60);
  point(window, 'pointermove', 8, 130, 60);
  point(window, 'pointermove', 7, 112, 60);
  point(window, 'pointerup', 8, 130, 60);
  point(window, 'pointerup', 7, 112, 60);
  expect(heard).toEqual(['mousedown 20 20', 'mousemove 24 20', 'mouseup 24 20', 'click 24 20']);
  expect(Stage.isDesktop).toBe(false);
});

it('taps nothing when the phone takes the finger away', () => {
  point(canvas, 'pointerdown', 7, 110, 60);
  point(window, 'pointercancel', 7, 110, 60);
  expect(heard).toEqual(['mousedown 20 20']);
});

it('keeps the gestures of the page from the player', () => {
  const prevented = ['touchstart', 'touchmove', 'contextmenu', 'selectstart', 'gesturestart', 'wheel'].filter(
    (type) => {
      const event =
        type === 'wheel'
          ? new WheelEvent(type, { deltaY: 1, cancelable: true })
          : new Event(type, { cancelable: true });
      return !canvas.dispatchEvent(event);
    },
  );
  expect(prevented).toHaveLength(6);
});
