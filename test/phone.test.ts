import type { Page } from 'playwright-core';
import { afterAll, beforeAll, expect, it, vi } from 'vitest';
import { openBuiltGame, PATIENCE, until } from '../tools/builtGame';

vi.setConfig({ testTimeout: 3 * PATIENCE, hookTimeout: PATIENCE });

const WIDTH = 390;
const HEIGHT = 844;
const KEYBOARD = 336;

let built: Awaited<ReturnType<typeof openBuiltGame>>;
beforeAll(async () => {
  built = await openBuiltGame();
});
afterAll(() => built.close());

/** Where to tap on the field that lies on top; null while there is none, or something covers it. */
const FIELD = `(() => {
  const { Point, Stage, TextInput } = zemEngine;
  const shown = (node) => (node.visible ? [node, ...node.children.flatMap(shown)] : []);
  const field = shown(Stage.root).filter((node) => node instanceof TextInput && node.editable).pop();
  const middle = field?.localToGlobal(new Point(field.width / 2, field.height / 2));
  if (!field?.contains(Stage.root.findHit(middle.x, middle.y))) return null;
  const { left, top } = Stage.canvas.getBoundingClientRect();
  return { x: left + middle.x * Stage.scale, y: top + middle.y * Stage.scale };
})()`;

/** What stands in the middle of the line that is written, and at the lower edge of what the player sees. */
const seen = (bottom: number) => `(() => {
  const { left, right, top, bottom } = document.activeElement.getBoundingClientRect();
  const at = (x, y) => document.elementFromPoint(x, y)?.tagName;
  return [top >= 0 && bottom < ${bottom} && at((left + right) / 2, (top + bottom) / 2), at(2, ${bottom - 2})];
})()`;

const keyboards: Record<string, (page: Page, height: number) => Promise<unknown>> = {
  'makes the web view shorter': (page, height) => page.setViewportSize({ width: WIDTH, height }),
  'lies over the web view': (page, height) =>
    page.evaluate((value) => {
      Object.defineProperty(visualViewport, 'height', { value, configurable: true });
      visualViewport!.dispatchEvent(new Event('resize'));
    }, height),
};

it.each([
  ['the chat', 'player', `zemShared['modules/common/commands'].ChatCmd.start()`],
  ['his name', 'new', ''],
])('shows the player what he writes above the keyboard: %s', async (_, account, open) => {
  const { page, game } = await built.logIn(account, { viewport: { width: WIDTH, height: HEIGHT }, hasTouch: true });
  if (open) await game.evaluate(open);
  for (const [kind, show] of Object.entries(keyboards)) {
    await until(game, FIELD);
    await game.waitForTimeout(1000);
    const place = await game.evaluate<{ x: number; y: number }>(FIELD);
    await page.touchscreen.tap(place.x, place.y);
    await until(game, `document.activeElement.matches('input')`);
    await show(page, HEIGHT - KEYBOARD);
    await vi.waitFor(async () =>
      expect(await game.evaluate(seen(HEIGHT - KEYBOARD)), kind).toEqual(['INPUT', 'CANVAS']),
    );
    await game.evaluate(`zemEngine.Stage.focus.focus = false`);
    await show(page, HEIGHT);
    await vi.waitFor(async () =>
      expect(await game.evaluate(`zemEngine.Stage.canvas.getBoundingClientRect().top`)).toBeCloseTo(0, 0),
    );
  }
});

it('gives the game all of an upright tablet, and brings the console once there is room beside it', async () => {
  const page = await built.freshPage({ viewport: { width: 834, height: 1194 } });
  await page.goto(built.url);
  const phone = page.locator('#phone');
  expect(await phone.boundingBox()).toEqual({ x: 0, y: 0, width: 834, height: 1194 });
  await page.setViewportSize({ width: 1024, height: 1366 });
  await page.getByText('重新打開遊戲').waitFor();
  expect((await phone.boundingBox())!.x).toBeGreaterThan(0);
});

it.each([
  ['whose browser is too old', 'delete window.ResizeObserver'],
  ['without a card to draw with', 'HTMLCanvasElement.prototype.getContext = () => null'],
])('tells a player that he needs another phone: one %s', async (_, lack) => {
  const page = await built.freshPage();
  await page.addInitScript(lack);
  await page.goto(built.url);
  const read = `(() => {
    let seen = document.elementFromPoint(100, 200);
    while (seen?.contentDocument) seen = seen.contentDocument.elementFromPoint(100, 200);
    return [seen?.textContent, document.getElementById('splash').hidden];
  })()`;
  await vi.waitFor(async () =>
    expect(await page.evaluate(read)).toEqual([expect.stringContaining('請更新系統或瀏覽器後再試'), true]),
  );
});
