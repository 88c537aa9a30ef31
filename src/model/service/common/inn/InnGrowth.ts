import { ConstantTemplate } from '@/conf/ConstantTemplate';
import { JADE } from '@/conf/goods';
import { COPPER_DRAW, INN_COPPER, InnFeature, JADE_DRAW, YAOHE_COUNTER } from '@/conf/inn/InnConstants';
import type { RecipesTemplate } from '@/conf/inn/inn';
import type { Answers } from '@/core/mvc';
import { AlertContext, AlertVipPrivilegeView, type Goods, TipsView } from '@/core/ui';
import { GameData } from '@/model/meta/GameData';
import type { Inn } from '@/model/meta/inn/Inn';
import type { Cd } from '@/model/meta/profile/Cd';
import { FormulaUtil } from '@/utils/FormulaUtil';
import { GameResource } from '@/utils/GameResource';
import { GameUtil } from '@/utils/GameUtil';
import { InnFurniture } from './InnFurniture';
import { INN_RO } from './InnRoom';

/** The most paid copper draws of a day, and by how much all after the first one cost more. */
const [MOST_COPPER_DRAWS, PRICE_RISE] = [2811, 2812];

/** The inn's stars, as an answer brings them. */
export type GradeRecord = Pick<Inn, 'grade' | 'gradeStep'>;

/** What a draw has brought. Free ones don't count towards the day's stages. */
export interface InnDraw {
  awards: Goods[];
  drawStage?: number;
}

declare module '@/core/mvc' {
  interface Answers {
    4311: { type: number; level: number };
    4313: Partial<GradeRecord>;
    4340: InnDraw; // paid in jade
    4345: InnDraw; // paid in copper
  }
  interface Notifications {
    /** The type of the dish. */
    INN_RECIPE_UPGRADE_SUCC: number;
    INN_GRADE_UPGRADE: GradeRecord;
    INN_DRAW: Goods[];
  }
}

/** Dishes, the inn's stars, and the lucky draw. */
export abstract class InnGrowth extends InnFurniture {
  /** A screen shows step by step how the stars change, and applies each answer itself, with `setInnUpdate`. */
  isGradeShown = false;

  override onRegister() {
    super.onRegister();
    this.onRpc(4311, this.setRecipeUpgrade);
    this.onRpc(4313, this.setGradeUpgrade);
    this.onRpc(4340, this.setInnDrawAward);
    this.onRpc(4345, this.setInnDrawAwardNotDiamond);
  }

  upgradeRecipe({ type }: RecipesTemplate): void {
    this.rpcOnce(INN_RO, 'upgradeRecipe', [type]);
  }

  checkRecipeTip(): void {
    GameUtil.addCallLater(this, this.doCheckRecipeTip);
  }

  private setRecipeUpgrade({ type, level }: Answers[4311]) {
    this.answered('upgradeRecipe', type);
    const { inn } = GameData.innData;
    inn.recipeInfo = { ...inn.recipeInfo, [type]: level };
    inn.getInnRecipeByType(type).update();
    this.notify('INN_RECIPE_UPGRADE_SUCC', type);
    this.checkRecipeTip();
  }

  private doCheckRecipeTip() {
    const { innData, featureData } = GameData;
    if (!featureData.isFeatureOpen(InnFeature.RECIPE_UPGRADE)) return;
    const ripe = innData.inn.recipeList.filter((recipe) => recipe.canUpgrade());
    featureData.getFeature(InnFeature.RECIPES).setTipNum(ripe.length);
  }

  /** Takes the next step to the next grade. */
  upgradeInnStarState(): void {
    this.rpcOnce(INN_RO, 'upgradeInnStarState');
  }

  /** Rises to the next grade. */
  upGradeInnGradeStar(): void {
    this.rpcOnce(INN_RO, 'upGradeInnGradeStar');
  }

  setInnUpdate(record: GradeRecord): void {
    const { inn } = GameData.innData;
    inn.setData(record);
    inn.update();
    this.checkYaoheInterval();
    this.checkGradeTip();
  }

  /** The more stars the inn has, the sooner free shouts come back. */
  protected checkYaoheInterval(): void {
    const { innData, profile } = GameData;
    profile.getCd(YAOHE_COUNTER).sooner = innData.inn.getGradeShare('yaoheCdReduce');
  }

  checkGradeTip(): void {
    GameUtil.addCallLater(this, this.doCheckGradeTip);
  }

  private setGradeUpgrade({ grade = 0, gradeStep = 0 }: Answers[4313]) {
    const record = { grade, gradeStep };
    this.answered('upgradeInnStarState');
    this.answered('upGradeInnGradeStar');
    this.notify('INN_GRADE_UPGRADE', record);
    if (!this.isGradeShown) this.setInnUpdate(record);
  }

  private doCheckGradeTip() {
    const { innData, featureData } = GameData;
    if (!featureData.isFeatureOpen(InnFeature.STARS)) return;
    const { inn } = innData;
    const next = inn.gradeAttributeList[inn.getCurrSelectedStarPos()] ?? inn.getNextGradeTemplate();
    const isDue = !!next && next.levelLimit <= inn.level && GameUtil.checkItemConsumeList(next.consumes);
    featureData.getFeature(InnFeature.STARS).setTipNum(Number(isDue));
  }

  /** Draws once: free of charge, or for what the counter's further draws cost. */
  innDraw(counter: number): void {
    const cd = GameData.profile.getCd(counter);
    if (cd.getValue() <= 0) {
      if (this.getDrawsLeft(counter) <= 0) {
        if (counter === JADE_DRAW) alertDrawLimit(cd);
        else TipsView.showAlert('今日次數已達上限');
        return;
      }
      if (!GameUtil.checkItemConsume(this.getDrawPrice(counter), true, true)) return;
    }
    this.rpcOnce(INN_RO, 'innDraw', [counter]);
  }

  /** Draws that this day still sells. */
  getDrawsLeft(counter: number): number {
    const cd = GameData.profile.getCd(counter);
    const most = counter === JADE_DRAW ? cd.getVipBuyCount() : ConstantTemplate.getIntValue(MOST_COPPER_DRAWS);
    return most - cd.getBuyCount();
  }

  /** What the next one costs when no free one is left. */
  getDrawPrice(counter: number): Goods {
    const bought = GameData.profile.getCd(counter).getBuyCount();
    if (counter === JADE_DRAW) return { id: JADE, num: FormulaUtil.evalInnDrawGold(bought) };
    const { drawConsume = 0 } = GameData.innData.inn.getTemplate() ?? {};
    const rise = bought ? ConstantTemplate.getNumberValue(PRICE_RISE) : 1;
    return { id: INN_COPPER, num: Math.floor(drawConsume * rise) };
  }

  checkInnDrawTip(): void {
    GameUtil.addCallLater(this, this.doCheckInnDrawTip);
  }

  private setInnDrawAward(draw: Answers[4340]) {
    this.onDrawn(JADE_DRAW, draw);
  }

  private setInnDrawAwardNotDiamond(draw: Answers[4345]) {
    this.onDrawn(COPPER_DRAW, draw);
  }

  private onDrawn(counter: number, { awards, drawStage = 0 }: InnDraw) {
    this.answered('innDraw', counter);
    GameData.innData.inn.setData({ drawStage });
    this.notify('INN_DRAW', awards);
  }

  private doCheckInnDrawTip() {
    const free = [JADE_DRAW, COPPER_DRAW].reduce((sum, id) => sum + GameData.profile.getCd(id).getValue(), 0);
    GameData.featureData.getFeature(InnFeature.DRAW).setTipNum(free);
  }
}

/** No more draws for jade today, and the VIP level that has more. */
function alertDrawLimit(cd: Cd): void {
  const vip = GameUtil.shTextOn() ? null : cd.getVipLimitTemplate();
  if (!vip) {
    TipsView.showAlert('今日次數已達上限');
    return;
  }
  const centred = (text: string, contentFontSize: number) =>
    Object.assign(new AlertContext(text, null, null, 'center'), { contentFontSize });
  const hint = '啟動<rt:path,vipPower>{0}</rt>招財次數<#o>+{1}<#n>';
  const more = vip.getVipBuyCount(cd) - cd.getVipBuyCount();
  AlertVipPrivilegeView.alert(
    centred('<#c>(今日招財次數已用盡)<#n>', 26),
    centred(GameResource.getResource(hint, vip.name, more), 22),
  );
}
