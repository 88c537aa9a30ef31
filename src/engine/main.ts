import { clock, loader } from './index';
import { Screen } from './render/Screen';
import { listenToPage } from './stage/Page';
import { Stage } from './stage/Stage';

export * from './index';

/** A phone takes its keyboard away within this time. */
const KEYBOARD_GONE_MS = 1000;

/**
 * Shows the stage in an element of the page, out of the way of the phone's rims, and lets time pass. Null when the browser
 * can't draw it.
 */
export async function openStage(
  parent: HTMLElement,
  { safeTop = 0, safeBottom = 0 }: { safeTop?: number; safeBottom?: number } = {},
): Promise<Screen | null> {
  Object.assign(Stage, { safeTop, safeBottom });
  const screen = new Screen();
  try {
    await screen.open();
  } catch {
    return null;
  }
  const { canvas } = screen;
  canvas.style.position = 'absolute';
  // It moves up above a phone's keyboard, which may have made it shorter than the stage.
  parent.style.overflow = 'visible';
  parent.append(canvas);
  Stage.canvas = canvas;
  listenToPage(canvas);
  let width = 0;
  let height = 0;
  const refit = () => {
    const { clientWidth, clientHeight } = parent;
    // A keyboard that opens over the page must not squeeze the screens behind it.
    if (Stage.focus && clientWidth === width && clientHeight <= height) return;
    width = clientWidth;
    height = clientHeight;
    if (width && height) screen.fit(width, height);
  };
  new ResizeObserver(refit).observe(parent);
  refit();
  // The window itself may have become shorter meanwhile, and says so only once.
  Stage.root.on('written', null, () => clock.once(null, KEYBOARD_GONE_MS, null, refit));
  addEventListener('online', () => loader.tryAgain());
  clock.draw = () => screen.draw();
  clock.start();
  return screen;
}
