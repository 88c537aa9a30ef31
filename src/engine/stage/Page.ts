import { phoneTime, stopwatch } from '../time/sources';
import { pointer } from './pointer';
import { Stage } from './Stage';

/** Pixels that a wheel scrolls when it counts in lines. */
const LINE = 40;

/** How long ago (ms) it happened: a busy game hears late of it. */
const ageOf = (e: Event) => Math.max(0, stopwatch() - e.timeStamp);

/** Brings the page's pointer and keys to the stage, and keeps the page's own gestures from the player. */
export function listenToPage(canvas: HTMLCanvasElement): void {
  const { style } = canvas;
  style.touchAction = 'none';
  style.userSelect = style.webkitUserSelect = 'none';
  style.setProperty('-webkit-touch-callout', 'none');
  style.setProperty('-webkit-tap-highlight-color', 'transparent');
  // Beside the canvas, too, a finger must neither zoom the page nor pull it down to load it anew.
  const page = document.documentElement.style;
  page.touchAction = page.overscrollBehavior = 'none';

  /** The finger that counts; others are ignored until it has left. */
  let finger = -1;
  const at = (e: MouseEvent): [number, number] => {
    const box = canvas.getBoundingClientRect();
    return [(e.clientX - box.left) / Stage.scale, (e.clientY - box.top) / Stage.scale];
  };

  canvas.addEventListener('pointerdown', (e) => {
    if (finger >= 0 || e.button) return;
    finger = e.pointerId;
    Stage.isDesktop = pointer.hovers = e.pointerType === 'mouse';
    pointer.down(...at(e), phoneTime() - ageOf(e));
  });
  // The browser would end the writing at the press, and the page above its keyboard would drop before the release.
  canvas.addEventListener('mousedown', (e) => Stage.focus && e.preventDefault());
  // The window hears of a finger that has slipped off the canvas.
  addEventListener('pointermove', (e) => {
    if (finger >= 0 ? e.pointerId === finger : e.pointerType === 'mouse' && e.target === canvas) pointer.move(...at(e));
  });
  addEventListener('pointerup', (e) => {
    if (e.pointerId !== finger) return;
    finger = -1;
    pointer.up(...at(e), ageOf(e));
  });
  const cancel = () => {
    finger = -1;
    pointer.cancel();
  };
  addEventListener('pointercancel', (e) => e.pointerId === finger && cancel());
  addEventListener('blur', () => {
    cancel();
    Stage.root.event('blur');
  });
  canvas.addEventListener('pointerleave', () => pointer.leave());

  canvas.addEventListener(
    'wheel',
    (e) => {
      e.preventDefault();
      pointer.wheel(...at(e), e.deltaMode ? e.deltaY * LINE : e.deltaY);
    },
    { passive: false },
  );
  for (const type of ['touchstart', 'touchmove', 'contextmenu', 'selectstart', 'dragstart', 'gesturestart'])
    canvas.addEventListener(type, (e) => e.preventDefault(), { passive: false });
  document.addEventListener('gesturestart', (e) => e.preventDefault());

  addEventListener('keydown', (e) => {
    if (e.key === 'Escape') Stage.root.event('escape');
  });
  Stage.isDesktop = pointer.hovers = matchMedia('(hover: hover) and (pointer: fine)').matches;
}
