import { Facade } from '@/core/mvc';
import type { AlertContext } from '@/core/ui';
import { AbstractHudMediator } from '@/view';

/** Numbers that the player reads. The addresses of pictures stay: a price in another currency is another question. */
const NUMBERS = /(<[^>]*>)|\d[\d.,]*[萬億]?/g;

/** What a question is about, whichever number it names: the screen that asks, its title and its text. */
export function topicOf({ title, content }: AlertContext): string {
  const screens = Facade.getMediators().filter((mediator) => !(mediator instanceof AbstractHudMediator));
  return [screens.at(-1)?.constructor.name, title, content.replace(NUMBERS, '$1')].join('\n');
}

const topics = new Set<string>();

/** Questions that the player has answered yes to until the next login. */
export const silenced = {
  has: (topic: string): boolean => topics.has(topic),
  add(topic: string): void {
    topics.add(topic);
    Facade.addNotify('LOGOUT', topics, () => topics.clear());
  },
};
