import type { TextInput } from '@/engine';
import { GameData } from '@/model/meta/GameData';

const drafts = new Map<string, string>();

/** What stood there unsent when the screen closed, whoever has closed it, stands there again. `nameOf` tells what it is for. */
export function keepDraft(field: TextInput, nameOf: () => string): void {
  const key = () => `${GameData.profile.id} ${nameOf()}`;
  field.text ||= drafts.get(key()) ?? '';
  field.on('undisplay', null, () => drafts.set(key(), field.text));
}
