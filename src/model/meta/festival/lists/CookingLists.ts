import { WareLists } from './WareLists';

/** The recipes, and the partners' favourite dishes. */
export abstract class CookingLists extends WareLists {
  festivalSuppleList: any[] = [];
}
