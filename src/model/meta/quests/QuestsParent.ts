import type { Flagable } from '@/model/meta/Flagable';
import type { Quests } from './Quests';

/** A line of quests as lists show it: a main quest, an entry of the story review, a dream, a treasure. */
export interface QuestsParent extends Flagable {
  /** The one under way now. */
  getQuests(): Quests | null;
  /** Together these two say which line it is. */
  getQuestsType(): number;
  getTemplateId(): number;
  getQuestsName(): string;
}
