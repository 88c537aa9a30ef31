import { GameConfig } from '@/conf/GameConfig';
import { INN_COPPER } from '@/conf/inn/InnConstants';
import type { GradeShare, InnGradeTemplate, InnInfoTemplate, InnStarStepTemplate } from '@/conf/inn/inn';
import type { ConsumeItem } from '@/conf/item/ConsumeItem';
import { PropertyConstants } from '@/conf/PropertyConstants';
import { Flagable } from '@/model/meta/Flagable';
import { GameData } from '@/model/meta/GameData';
import { InnRecipe } from './InnRecipe';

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
  /** The last stage of the draw that this day has completed. */
  drawStage = 0;

  /** The copper that guests have left in the till. */
  currency = 0;
  receiveType = 0;

  /** The wait for the next guest counts from here. */
  guestRefreshTime = 0;
  /** The last shout and how long it lasts; when all that were shouted have worn off. */
  yaoheStartTime = 0;
  yaoheContinueTime = 0;
  yaoheFinishTime = 0;

  readonly #recipes: Record<number, InnRecipe> = {};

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

  /** How many stars its grade shows. */
  getStar(): number {
    return this.grade + 1;
  }

  /** Null at the top. */
  getNextGradeTemplate(): InnGradeTemplate | null {
    return GameConfig.getInnGradeTemplate(this.grade + 1);
  }

  /** The steps to the next grade. */
  get gradeAttributeList(): InnStarStepTemplate[] {
    return GameConfig.getGroup('innStarStep', 'grade', this.grade + 1);
  }

  /** The index of the next step; the length of the list when all are taken. */
  getCurrSelectedStarPos(): number {
    return this.gradeStep;
  }

  getGradeStarConsumeList(): ConsumeItem[] {
    return this.getNextGradeTemplate()?.consumes ?? [];
  }

  /** What its grade and all below it add, in percent. */
  getGradeShare(key: GradeShare): number {
    return GameConfig.getInnGradeTemplate(this.grade)?.getTotalAdvance(key) ?? 0;
  }

  /** What its grade adds to each draw for jade. */
  getGradeCurrency(): number {
    return GameConfig.getInnGradeTemplate(this.grade)?.currency ?? 0;
  }

  /** What a grade and the steps after it add to each main attribute of all partners. */
  getWuWeiSumAdvance(grade: number, step: number): Record<string, number> {
    const base = GameConfig.getInnGradeTemplate(grade)?.wu ?? 0;
    const taken = GameConfig.getGroup('innStarStep', 'grade', grade + 1).filter((one) => one.step <= step);
    const sum = Object.fromEntries(PropertyConstants.WUWEI_PROP_LIST.map((key) => [key, base]));
    for (const one of taken) sum[one.getValueDesc()] += one.getValue();
    return sum;
  }

  get recipeList(): InnRecipe[] {
    return Object.keys(this.recipeInfo).map((type) => this.getInnRecipeByType(Number(type)));
  }

  /** The same object for ever. */
  getInnRecipeByType(type: number): InnRecipe {
    return (this.#recipes[type] ??= new InnRecipe(type));
  }

  /** All copper that waits to be collected: the till's, and what furniture has made. */
  getCurrentMaxCurrency(): number {
    const made = GameData.innData.furnitureList.map(({ award }) => (award?.id === INN_COPPER ? award.num : 0));
    return made.reduce((sum, num) => sum + num, this.currency);
  }

  getCurrencyLimit(): number {
    return Math.max(0, ...GameData.innData.furnitureList.map((one) => one.getLevelTemplate()?.currencyLimit ?? 0));
  }

  /** The till is half full, or more. */
  checkShowTip(): boolean {
    const waiting = this.getCurrentMaxCurrency();
    return waiting > 0 && waiting * 2 >= this.getCurrencyLimit();
  }
}
