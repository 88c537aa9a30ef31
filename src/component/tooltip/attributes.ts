import { PropertyConstants } from '@/conf/PropertyConstants';
import { WarriorFormTemplate } from '@/conf/warrior/WarriorFormTemplate';
import { WarriorTemplate } from '@/conf/warrior/WarriorTemplate';
import { Warrior } from '@/model/meta/warrior/Warrior';
import type { WarriorSource } from '../warrior/shownWarrior';

const MAIN = [
  ['wu', 'getTotalLevelWu'],
  ['ling', 'getTotalLevelLing'],
  ['su', 'getTotalLevelSu'],
  ['fang', 'getTotalLevelFang'],
  ['yun', 'getTotalLevelYun'],
] as const;

/** The attributes with which somebody fights; of a template the main ones that he begins with. One tagged line each. */
export function attributeLines(source: WarriorSource): string[] {
  if (source instanceof WarriorTemplate) return attributeLines(source.getInitFormTemplate());
  if (source instanceof WarriorFormTemplate) {
    const first = Object.fromEntries(MAIN.map(([key, method]) => [key, source[method](1)]));
    return PropertyConstants.getValueDescList(first, PropertyConstants.WUWEI_PROP_LIST, 0, ' ');
  }
  const holder = source instanceof Warrior ? source.getForm() : source;
  if (!holder) return [];
  const attributes = PropertyConstants.pick(holder, PropertyConstants.DEFAULT_PROP_LIST);
  return PropertyConstants.getValueDescList(attributes, Object.keys(attributes), 0, ' ');
}
