/** What the sheets know about a picture: pictures of things follow their names. */

import type { Drawing } from '../art/draw';
import { at, circle, pick, random, wash } from '../art/draw';
import { featureMotif } from '../art/feature';
import { item } from '../art/item';
import { type Motif, motif } from '../art/object';
import { likeness, whole } from '../art/portrait';
import { type SkillKind, skill } from '../art/skill';
import { type Element, elements, gold, lacquer } from '../art/tokens';
import { row, sheets } from '../sheets';

/** The row whose column has the value, in sheets that are found by something else. */
export const rowWith = (sheet: string, column: string, value: string): Record<string, any> | undefined =>
  sheets.get(sheet)?.rows.find((r) => String(r[column]) === value);
export const nameOf = (sheet: string, id: string): string => row<any>(sheet, Number(id))?.name ?? '';

export function itemIcon(id: string, size: number): Drawing {
  const creature = row('elf', Number(id))?.assets ?? rowWith('gu', 'card', id)?.assetsId;
  if (creature) return whole(String(creature), size);
  const piece = rowWith('warriorForm', 'fragment', id);
  const form =
    piece ?? rowWith('warriorForm', 'card', id) ?? row('warriorForm', rowWith('warrior', 'card', id)?.initForm);
  if (form && Number(id)) return likeness(String(form.actualAssets), size, !!piece);
  const { name = '', icon = '' } = row('item', Number(id)) ?? {};
  return item(id, name, icon, size);
}

/** The feature that a foreshow tells of. */
export const foreshown = (name: string) => String(rowWith('featureForeshow', 'featureName', name)?.featureId ?? name);
export const motifOf = (id: string): Motif => featureMotif(id, nameOf('feature', id));
export const featureIcon = (id: string, size = 88): Drawing => ({
  width: size,
  height: size,
  body: at(size / 2, size / 2, motif(motifOf(id)), size / 76),
});

/** On lacquer: what calls the player differs from the buttons that are always there. */
export function onLacquer({ width, body }: Drawing, size: number): Drawing {
  const r = size / 2;
  const ground = circle(
    r,
    r,
    r - 2,
    wash([0, lacquer[500]], [1, lacquer[900]]),
    `stroke="${gold[300]}" stroke-width="3"`,
  );
  return { width: size, height: size, body: ground + at(size * 0.12, size * 0.12, body, (size / width) * 0.76) };
}

/** Characters that say what a skill does, the telling ones first. */
const telling = '斬焰霜雷護療毒縛劍刀風火冰血魂影破殺怒嘯舞針掌拳指箭陣盾靈咒醉夢蝕裂崩雨雪月日星';
export function skillIcon(icon: string, kind?: SkillKind, size = 80): Drawing {
  const found = rowWith('skill', 'icon', icon) ?? row<any>('skill', Number(icon)) ?? {};
  const name: string = found.name ?? '';
  const glyph = [...name].find((c) => telling.includes(c)) ?? name[0] ?? pick(random(`glyph${icon}`), [...telling]);
  const element: Element = elements[(found.element ?? 0) - 1] ?? pick(random(`element${icon}`), elements);
  const passive = found.passive || found.type === 2 || found.type === 21;
  const shown = kind ?? (found.heji ? 'team' : passive ? 'passive' : 'active');
  // The ground of a team skill reaches further than the others.
  const across = shown === 'team' ? 82 : 78;
  return {
    width: size,
    height: size,
    body: at(size / 2, size / 2, skill(glyph, element, shown), size / across),
  };
}

/** The quality of whoever has these looks; without a row each has one of his own. */
export function gradeOf(assets: string): number {
  const found = rowWith('warriorForm', 'actualAssets', assets) ?? rowWith('warrior', 'assets', assets);
  return found?.initColor ? found.initColor - 1 : 2 + Math.floor(random(`grade${assets}`)() * 5);
}
