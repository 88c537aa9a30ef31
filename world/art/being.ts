/** What the name of a figure says it is. Sheets are made from this, so it reads none. */

import { type Form, formOf, forms } from './demon';
import { namedGu } from './gus';
import { heroHeight } from './hero';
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

/** Of demons, up to their horns. */
const demonHeights: Record<Form, number> = { brute: 190, serpent: 200, weaver: 170, wraith: 208 };
/** Of a spirit, and of a gu that has a name, up to its ears or feelers. All other things are smaller. */
const [CREATURE, THING] = [170, 120];

function heightOf({ kind, id, form }: Being): number {
  if (kind === 'hero') return heroHeight(id);
  if (kind === 'demon') return demonHeights[form];
  const usual = kind === 'spirit' || id in namedGu ? CREATURE : THING;
  return landmarks[id]?.height ?? guardianHeights[id] ?? usual;
}

/** What the client has to know of a figure: its body in units above the ground, and its actions in frames. */
export function measure(name: string) {
  const being = beingNamed(name);
  const { kind } = being;
  const height = heightOf(being);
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
