/** What the name of a figure says it is. Sheets are made from this, so it reads none. */

import { type Form, formOf, forms } from './demon';
import { lookOf } from './look';
import { oldReeds } from './places/plants';
import { ferryLamp, skyIron } from './places/things';
import { actions } from './pose';

/** "bare" is a hero with empty hands, "held_snow" only a weapon, "lit_snow" the same with a shine. */
type Kind = 'hero' | 'bare' | 'held' | 'lit' | 'demon' | 'gu' | 'spirit' | 'thing';
export interface Being {
  kind: Kind;
  id: string;
  form: Form;
}

/** "demon_7" has the form that belongs to 7, "serpent_7" is a serpent. A name that tells nothing is a hero's. */
export function beingNamed(name: string): Being {
  const [, word, id] = /^([a-z]+)_(.+)$/.exec(name) ?? ['', 'hero', name];
  if (forms.includes(word as Form)) return { kind: 'demon', id, form: word as Form };
  const kind = (['bare', 'held', 'lit', 'demon', 'gu', 'spirit', 'thing'] as const).find((k) => k === word) ?? 'hero';
  return { kind, id, form: formOf(id) };
}

/** Things that belong to a place of the story; all others look as they do in the bag. */
export const landmarks: Record<string, { height: number; draw(): string }> = {
  darkLamp: { height: 230, draw: () => ferryLamp(false) },
  litLamp: { height: 230, draw: () => ferryLamp(true) },
  oldReeds: { height: 130, draw: oldReeds },
  iron: { height: 110, draw: () => skyIron(false) },
  skyIron: { height: 160, draw: () => skyIron(true) },
};

/** The beasts that guard clans, up to their horns and feathers. */
const guardianHeights: Record<string, number> = { baize: 168, qilin: 180, tortoise: 154, vermilion: 184, pixiu: 176 };

/** What the client has to know of a figure: its body in units above the ground, and its actions in frames. */
export function measure(name: string) {
  const { kind, id, form } = beingNamed(name);
  const height =
    kind === 'hero'
      ? Math.round(200 * (lookOf(id).size ?? 1))
      : kind === 'demon'
        ? form === 'weaver'
          ? 150
          : 190
        : (landmarks[id]?.height ?? guardianHeights[id] ?? 120);
  const action = ({ total, speed, key = 0 }: { total: number; speed: number; key?: number }) => {
    return { key, total, speed, nameX: 0, nameY: -height - 14 };
  };
  return {
    rf: kind === 'demon' ? 70 : 50,
    ry: -height,
    rh: height,
    singleDir: kind === 'thing',
    actionMap: Object.fromEntries(Object.entries(actions).map(([word, steps]) => [word, action(steps)])),
  };
}
