/** Figures and effects frame by frame, as the client plays them. */
import { type Atlas, atlas } from './atlas';
import { at, type Drawing } from './draw';
import { effectOf } from './effect';
import { beingOf, draw } from './figure';
import type { Frames } from './machinery';
import { type ActionName, actions } from './pose';

/** What the frame keeps free around the feet, wide enough for a spear. */
const frames: Partial<Record<ActionName, { left: number; right: number; top: number; bottom: number }>> = {
  attack: { left: 190, right: 232, top: 270, bottom: 26 },
  dead: { left: 110, right: 190, top: 220, bottom: 20 },
  skill: { left: 150, right: 170, top: 330, bottom: 12 },
  win: { left: 110, right: 90, top: 330, bottom: 12 },
  run: { left: 150, right: 110, top: 240, bottom: 14 },
};
const usual = { left: 112, right: 170, top: 240, bottom: 14 };

/** Actions of single figures that look like one which everybody can do. */
const actionOf = (name: string): ActionName => {
  if (name in actions) return name as ActionName;
  if (/attack|hit/.test(name)) return 'attack';
  return name === 'miss' ? 'hurt' : 'skill';
};

/** One action as a clip. Its origin is the ground point. */
export function figureClip(path: string, name: string, word: string): Atlas {
  const action = actionOf(word);
  const { total, loop } = actions[action] as { total: number; loop?: boolean };
  const { left, right, top, bottom } = frames[action] ?? usual;
  const being = beingOf(name);
  const frame = (i: number): Drawing => {
    const moment = i / (loop ? total : total - 1);
    const body = at(left, top, draw(being, { action, moment }));
    return { width: left + right, height: top + bottom, body };
  };
  const all = Object.fromEntries(Array.from({ length: total }, (_, i) => [String(i), frame(i)]));
  return atlas(path, all, { trim: true, origin: [left, top] });
}

const SIZE = 256;
export function effectClip(key: string, effect = effectOf(key)): Atlas {
  const { draw, total, loop: endless, width = SIZE, height = SIZE, origin = [width / 2, height / 2], scale } = effect;
  const frame = (i: number): Drawing => {
    const body = at(...origin, draw(i / (endless ? total : total - 1), key));
    return { width, height, body };
  };
  const frames = Object.fromEntries(Array.from({ length: total }, (_, i) => [String(i), frame(i)]));
  return atlas(key, frames, { trim: true, origin, scale });
}

/** The clips of a feature's machines, by their names. */
export const machineClips =
  (framesOf: (name: string, action: string) => Frames | null) =>
  (name: string, action: string, direction: string): Atlas | null => {
    const clip = framesOf(name, action);
    return clip && atlas(`${action}_${direction}`, clip.frames, { trim: true, origin: clip.origin });
  };
