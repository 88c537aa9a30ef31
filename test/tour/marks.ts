import { SceneCamera } from '@/component/scene/SceneCamera';
import { Matrix, Rect, type Sprite, Stage } from '@/engine';
import type { DrawCmd } from '@/engine/display/DrawCmd';

/** What is fainter is on its way in or out. */
const FAINT = 0.25;
const EVERYWHERE = new Rect(-1e6, -1e6, 2e6, 2e6);

/** A sprite that shows, as it lies on the stage. */
export interface Placed {
  node: Sprite;
  matrix: Matrix;
  /** What lists and masks leave to be seen. */
  window: Rect;
  /** In a scene, where things wander over each other and out of sight. */
  isInScene: boolean;
}

/** One thing that is drawn. */
export interface Mark extends Placed {
  cmd: DrawCmd;
}

/** All sprites that show, from the back to the front. */
export function placed(node: Sprite = Stage.root, outer?: Placed, alpha = 1, all: Placed[] = []): Placed[] {
  alpha *= node.alpha;
  if (node.isMask || alpha < FAINT || !node.isSeen) return all;
  const matrix = new Matrix();
  matrix.combine(outer?.matrix ?? new Matrix(), node.localMatrix);
  let window = outer?.window ?? EVERYWHERE;
  if (node.clipRect) window = overlap(window, matrix.applyRect(node.clipRect, new Rect()));
  if (node.mask) {
    const around = node.mask.parent === node.parent && outer ? outer.matrix : matrix;
    window = overlap(window, around.applyRect(node.mask.getBounds(), new Rect()));
  }
  const own = { node, matrix, window, isInScene: !!outer?.isInScene || node instanceof SceneCamera };
  all.push(own);
  for (const child of node.children) placed(child, own, alpha, all);
  return all;
}

export const marksOf = (sprites: Placed[]): Mark[] =>
  sprites.flatMap((sprite) => sprite.node.ownGraphics?.cmds.map((cmd) => ({ ...sprite, cmd })) ?? []);

/** What is seen of a box of the sprite, on the stage. */
export const seenPart = ({ matrix, window }: Placed, box: Rect) => overlap(window, matrix.applyRect(box, new Rect()));

/** Without width or height where the two don't meet. */
export function overlap(a: Rect, b: Rect): Rect {
  const [x, y] = [Math.max(a.x, b.x), Math.max(a.y, b.y)];
  return new Rect(x, y, Math.max(0, Math.min(a.right, b.right) - x), Math.max(0, Math.min(a.bottom, b.bottom) - y));
}

export const areaOf = ({ width, height }: Rect) => width * height;

/** By how much a box reaches over the stage's edge. */
export const beyondStage = ({ x, y, right, bottom }: Rect) =>
  Math.max(-x, -y, right - Stage.width, bottom - Stage.height);

/** As in "MailViewItem/titleLabel": the nearest class of the game's own, and the node. */
export function pathOf(node: Sprite): string {
  let owner = node.parent;
  while (owner?.parent && /^(Sprite|View|Box|Image|List|Panel)$/.test(owner.constructor.name)) owner = owner.parent;
  return `${owner?.constructor.name}/${node.name || node.constructor.name}`;
}
