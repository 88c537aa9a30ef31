import { CookingLists } from './CookingLists';

/** The lucky number, and the fortune draw. */
export abstract class LuckLists extends CookingLists {
  luckyAwardList: any[] = [];
}
