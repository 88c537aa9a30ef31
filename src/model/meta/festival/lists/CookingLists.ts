import type { SupplementPhoto } from '../SupplementPhoto';
import { WareLists } from './WareLists';

/** What a partner says to dishes, and the perfect ones that he has had. */
export interface SupplementFavor {
  /** The hero. */
  id: number;
  bubbles: string[];
  activateIds: number[];
}

/** The recipes, and what the partners say. */
export abstract class CookingLists extends WareLists {
  festivalSuppleList: SupplementPhoto[] = [];
  festivalSuppleMap: Record<number, SupplementPhoto> = {};
  suppleFavorList: SupplementFavor[] = [];
  suppleFavorMap: Record<number, SupplementFavor> = {};
}
