import { GameConfig } from '@/conf/GameConfig';
import { INN_COPPER } from '@/conf/inn/InnConstants';
import type { InnInfoTemplate } from '@/conf/inn/inn';
import { Flagable } from '@/model/meta/Flagable';
import { GameData } from '@/model/meta/GameData';

const SCENE = 2001;
/** What an inn without a grade is called. */
const PLAIN_NAME = '客棧';

/** The inn's own record: how far it has grown, what lies in its till, and how long hawking lasts. */
export class Inn extends Flagable {
  static readonly FLAG_CAN_UPGRADE = 1;

  level = 0;
  exp = 0;
  grade = 0;
  gradeStep = 0;
  /** Chooses where things stand in the scene. */
  skin = 0;
  /** Dish → its level. */
  recipeInfo: Record<number, number> = {};

  /** The copper that guests have left in the till. */
  currency = 0;
  /** What waited before it was last collected, and which kind of income that was. */
  lastInnMoneyCount = 0;
  receiveType = 0;

  /** The wait for the next guest counts from here. */
  guestRefreshTime = 0;
  /** The last shout and how long it lasts; when all that were shouted have worn off. */
  yaoheStartTime = 0;
  yaoheContinueTime = 0;
  yaoheFinishTime = 0;

  /** 0 until the server has told of the inn. */
  getScene(): number {
    return this.level > 0 ? SCENE : 0;
  }

  getTemplate(): InnInfoTemplate | null {
    return GameConfig.getInnInfoTemplate(this.level);
  }

  getGradeName(): string {
    return GameConfig.getInnGradeTemplate(this.grade)?.name ?? PLAIN_NAME;
  }

  /** All copper that waits to be collected: the till's, and what furniture has made. */
  getCurrentMaxCurreny(): number {
    const made = GameData.innData.furnitureList.map(({ award }) => (award?.id === INN_COPPER ? award.num : 0));
    return made.reduce((sum, num) => sum + num, this.currency);
  }

  getCurrencyLimit(): number {
    return Math.max(0, ...GameData.innData.furnitureList.map((one) => one.getLevelTemplate()?.currencyLimit ?? 0));
  }

  /** The till is half full, or more. */
  checkShowTip(): boolean {
    const waiting = this.getCurrentMaxCurreny();
    return waiting > 0 && waiting * 2 >= this.getCurrencyLimit();
  }
}
