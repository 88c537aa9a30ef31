import { Facade, type Mediator } from '@/core/mvc';
import { Point, type Sprite, Stage, type Texture } from '@/engine';
import { shown, textOf } from '../play';
import type { Luck } from './Luck';

/** A ground or a scene: its middle says nothing about where it is free. */
const LARGE = 200_000;
const TRIES = 4;

/** Something that listens to the pointer, and a point at which a finger reaches it. */
export interface Target {
  /** As in "MailView/attachBtn": the screen, and the node's name or class. Rows of a list share theirs. */
  name: string;
  /** The name, and from the second of its kind on a number: "MailView/MailViewItem#2". */
  id: string;
  node: Sprite;
  screen: Mediator | undefined;
  at: Point;
}

export const listens = (node: Sprite) =>
  node.hasListener('click') || node.hasListener('mousedown') || node.hasListener('mouseup');

export const isSwitchedOff = (node?: Sprite | null): boolean => !!node && (node.disabled || isSwitchedOff(node.parent));

export const screenNames = () => Facade.getMediators().map(({ constructor: cls }) => cls.name.replace(/Mediator$/, ''));

export const shownTexts = () => shown(Stage.root).map(textOf).filter(Boolean);

const screenOf = (node: Sprite) => Facade.getMediators().findLast(({ viewComponent: view }) => view?.contains?.(node));

export function nameOf(node: Sprite, screen = screenOf(node)): string {
  return `${(screen?.viewComponent ?? node.parent)?.constructor.name}/${node.name || node.constructor.name}`;
}

/** Who is the first to hear of a tap there. */
export function listenerAt({ x, y }: Point): Sprite | null {
  let hit = Stage.root.findHit(x, y);
  while (hit && !listens(hit)) hit = hit.parent;
  return hit;
}

/** Where a finger reaches the node itself, and no listener within it or above it. */
export function reach(node: Sprite, luck: Luck): Point | null {
  const { x, y, width, height } = node.getOwnBounds();
  const isLarge = !width || width * height > LARGE;
  for (let i = 0; i < TRIES; i++) {
    const [u, v] = i || isLarge ? [luck.next(), luck.next()] : [0.5, 0.5];
    const at =
      isLarge && i % 2 === 0
        ? new Point(u * Stage.width, v * Stage.height)
        : node.localToGlobal(new Point(x + width * u, y + height * v));
    if (!(at.x >= 0 && at.y >= 0 && at.x < Stage.width && at.y < Stage.height)) continue;
    if (listenerAt(at) === node) return at;
  }
  return null;
}

/** All that can be tapped now. No screen is known here: it is what listens and lies on top. */
export function findTargets(luck: Luck): Target[] {
  const counts = new Map<string, number>();
  return shown(Stage.root).flatMap((node) => {
    const at = node !== Stage.root && listens(node) && reach(node, luck);
    if (!at) return [];
    const screen = screenOf(node);
    const name = nameOf(node, screen);
    const count = (counts.get(name) ?? 0) + 1;
    counts.set(name, count);
    return { name, id: count > 1 ? `${name}#${count}` : name, node, screen, at };
  });
}

/** What the cell of a list stands for. Once the list is sorted anew, the same cell may show another thing. */
export function subjectOf(node?: Sprite | null): unknown {
  const data = node?.dataSource as { id?: unknown; templateId?: unknown } | null | undefined;
  return data ? (data.templateId ?? data.id ?? null) : node ? subjectOf(node.parent) : null;
}

/** The texts and pictures that a player sees of a node and beside it. A clock that runs tells nothing. */
export function lookOf(node?: Sprite): string {
  const cmds = node ? shown(node.parent ?? node).flatMap((one) => one.ownGraphics?.cmds ?? []) : [];
  const seen = cmds as readonly { text?: { text?: string }; texture?: Texture }[];
  return seen.map(({ text, texture }) => text?.text?.replace(/\d+(:\d+)+/g, '') ?? texture?.url).join('|');
}
