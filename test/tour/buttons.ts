import { RankStrip } from '@/component';
import { Button, Point, Rect, type Sprite, Stage } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import { GameApp } from '@/view';
import { listens } from '../rough/targets';
import { areaOf, beyondStage, overlap, type Placed, pathOf, seenPart } from './marks';

/** A button's picture has an empty rim, which may lie beyond the stage. */
const RIM = 12;
/** Where a finger tries, as shares of the width and of the height. */
const TRIES = [0.5, 0.25, 0.75];

/** Buttons that show and are not greyed out, but lie off the stage or take no tap. */
export function deadButtons(sprites: Placed[]): string[] {
  return sprites.flatMap((sprite) => {
    const { node } = sprite;
    if (sprite.isInScene || !(node instanceof Button) || !isOffered(node)) return [];
    const whole = sprite.matrix.applyRect(node.getOwnBounds(), new Rect());
    const box = seenPart(sprite, node.getOwnBounds());
    // The greater part has scrolled out of its list.
    if (!areaOf(box) || areaOf(box) < areaOf(whole) * 0.6) return [];
    if (beyondStage(box) > RIM) return `${pathOf(node)} lies off the stage`;
    const { x, y, width, height } = overlap(box, new Rect(0, 0, Stage.width, Stage.height));
    const hits = TRIES.flatMap((u) => TRIES.map((v) => Stage.root.findHit(x + width * u, y + height * v)));
    if (hits.some((hit) => hit && (node.contains(hit) || isVeil(hit, node, sprites)))) return [];
    return `${pathOf(node)} takes no tap: ${hits[0] ? `${pathOf(hits[0])} gets it` : 'nothing does'}`;
  });
}

/**
 * What a finger would miss, since the way into the chat lies on its middle, and a rank at the stage's edge, of which it would hide
 * a line. Few samples have that button, so its place counts.
 */
export function underChatButton(sprites: Placed[]): string[] {
  const { topChatFlag, chatFlag } = GameData.uiStatus;
  // The ticker of the scene leads there, too.
  if (!topChatFlag.visible || chatFlag.visible) return [];
  const app = GameApp.getInstance();
  const { chatPlace, topChatBtn } = app;
  const layers = app.children.slice(0, app.getChildIndex(app.topLayer)).reverse();
  // It would take the taps itself.
  if (topChatBtn) topChatBtn.mouseEnabled = false;
  const found = sprites.flatMap((sprite) => {
    const { node } = sprite;
    const text = `${pathOf(node)} lies under the way into the chat: set hideTopChat`;
    if (node instanceof RankStrip) {
      const strip = seenPart(sprite, new Rect(0, 0, node.width, node.height));
      return areaOf(overlap(strip, chatPlace)) ? [text] : [];
    }
    if (sprite.isInScene || !listens(node)) return [];
    const { x, y, width, height } = seenPart(sprite, node.getOwnBounds());
    const middle = new Point(x + width / 2, y + height / 2);
    if (!width || !height || !chatPlace.contains(middle.x, middle.y)) return [];
    let hit: Sprite | null = null;
    for (const layer of layers) hit ??= layer.findHit(middle.x, middle.y);
    while (hit && !listens(hit)) hit = hit.parent;
    return hit === node ? [text] : [];
  });
  if (topChatBtn) topChatBtn.mouseEnabled = true;
  return found;
}

/** One that was switched off by itself is a picture. */
function isOffered(button: Sprite): boolean {
  for (let node: Sprite | null = button; node; node = node.parent) if (node.disabled) return false;
  return button.mouseEnabled;
}

/** Another screen may lie over a button. The bars of the main view may not: they are always there. */
function isVeil(hit: Sprite, button: Sprite, sprites: Placed[]): boolean {
  const orderOf = (sprite: Sprite) => sprites.findIndex(({ node }) => node === sprite);
  const screen = screenOf(hit);
  if (screen === screenOf(button) || screen === GameApp.getInstance().mainView) return false;
  // What is too faint to count as showing is not among the sprites, but keeps taps off all the same.
  return orderOf(screen) < 0 || orderOf(screen) > orderOf(button);
}

/** What lies directly in a layer, or in the place of the scene. */
function screenOf(node: Sprite): Sprite {
  const app = GameApp.getInstance();
  const isLayer = (sprite: Sprite) => sprite === app || (sprite.parent === app && !app.isScene(sprite));
  while (node.parent && !isLayer(node.parent)) node = node.parent;
  return node;
}
