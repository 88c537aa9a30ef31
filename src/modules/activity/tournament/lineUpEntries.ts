import type { Sprite } from '@/engine';

const STEP = 96;
const GAP = 22;
/** The way back stands left of them. */
const LEFTMOST = 114;

/** Puts the entries that show side by side, in the middle of a bar of that width. */
export function lineUpEntries(box: Sprite, width: number): void {
  const shown = box.children.filter(({ visible }) => visible);
  for (const [i, button] of shown.entries()) button.x = i * STEP;
  box.width = shown.length * STEP - GAP;
  box.x = Math.max(LEFTMOST, Math.round((width - box.width) / 2));
}
