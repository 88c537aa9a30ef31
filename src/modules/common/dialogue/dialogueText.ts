import { TextUtil } from '@/media/TextUtil';
import { GameData } from '@/model/meta/GameData';

/** A "#" inside a colour tag belongs to the tag. */
const SEPARATOR = /#(?![^<>]*>)/;
const MALE = 1;

export interface DialogueOption {
  text: string;
  /** What choosing it does: "accept", "cancel", "attack" … */
  type: string;
  value: string;
}

/**
 * Fills `{name}`, words that depend on the player's sex, and `{0}`, `{1}` … in a line. All in one pass: what has been put in
 * is never read again, whatever the player is called.
 */
export function replaceDialogue(text: string, values: readonly unknown[] = []): string {
  const { name, sex } = GameData.profile;
  return text.replace(/\{([^{}]*)\}/g, (group, content: string) => {
    const key = content.trim();
    if (/^\d+$/.test(key)) return Number(key) < values.length ? String(values[Number(key)]) : group;
    if (key === 'name') return TextUtil.escape(name);
    // The first field is for those who write the texts.
    return content.split(',')[sex === MALE ? 1 : 2] ?? '';
  });
}

/** Options as "text#type#value", with "&" between them. What is left out is blank. */
export const parseOptions = (text = ''): DialogueOption[] =>
  text
    .split('&')
    .filter(Boolean)
    .map((option) => {
      const [label = '', type = '', value = ''] = option.split(SEPARATOR);
      return { text: label, type, value };
    });

/** Words without a speaker come line by line. */
export const splitLines = (text: string): string[] => text.split(SEPARATOR);
