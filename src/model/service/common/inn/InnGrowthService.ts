/*
 * Asks the server for better dishes and more stars, and brings its answers into the shared inn
 * data. A request changes nothing by itself: the handlers registered in onRegister mark it as
 * answered, update the inn and notify the screens. Afterwards the red-dot counts are worked out
 * anew through CallLater rather than on the spot. For stars, a screen that sets isGradeShown takes
 * over the updating.
 */
import { InnFeature } from '@/conf/inn/InnConstants';
import type { RecipesTemplate } from '@/conf/inn/inn';
import { type Answers, Service } from '@/core/mvc';
import { GameData } from '@/model/meta/GameData';
import { GameUtil } from '@/model/meta/GameUtil';
import type { Inn } from '@/model/meta/inn/Inn';
import { CallLater } from '@/utils/CallLater';
import { InnHawkingService } from './InnHawkingService';
import { INN_RO } from './room';

/** The inn's stars, as an answer brings them. */
export type GradeRecord = Pick<Inn, 'grade' | 'gradeStep'>;

declare module '@/core/mvc' {
  interface Answers {
    4311: { type: number; level: number };
    4313: Partial<GradeRecord>;
  }
  interface Notifications {
    /** The type of the dish. */
    INN_RECIPE_UPGRADE_SUCC: number;
    INN_GRADE_UPGRADE: GradeRecord;
  }
}

/** How the inn gets better: its dishes and its stars. */
export class InnGrowthService extends Service {
  /** A screen shows step by step how the stars change, and applies each answer itself, with `setInnUpdate`. */
  isGradeShown = false;

  override onRegister() {
    super.onRegister();
    this.onRpc(4311, this.setRecipeUpgrade);
    this.onRpc(4313, this.setGradeUpgrade);
  }

  upgradeRecipe({ type }: RecipesTemplate): void {
    this.rpcStep(INN_RO, 'upgradeRecipe', [type]);
  }

  checkRecipeTip(): void {
    CallLater.add(this, this.doCheckRecipeTip);
  }

  private setRecipeUpgrade({ type, level }: Answers[4311]) {
    this.answered('upgradeRecipe', type);
    const { inn } = GameData.innData;
    // A new object replaces the old one, with the other dishes kept as they were.
    inn.recipeInfo = { ...inn.recipeInfo, [type]: level };
    inn.getInnRecipeByType(type).update();
    this.notify('INN_RECIPE_UPGRADE_SUCC', type);
    this.checkRecipeTip();
  }

  private doCheckRecipeTip() {
    const { innData, featureData } = GameData;
    // While the feature is closed the count stays as it was; it isn't set to 0.
    if (!featureData.isFeatureOpen(InnFeature.RECIPE_UPGRADE)) return;
    const ripe = innData.inn.recipeList.filter((recipe) => recipe.canUpgrade());
    featureData.getFeature(InnFeature.RECIPES).setTipNum(ripe.length);
  }

  /** Takes the next step to the next grade. */
  upgradeInnStarState(): void {
    this.rpcStep(INN_RO, 'upgradeInnStarState');
  }

  /** Rises to the next grade. */
  upGradeInnGradeStar(): void {
    this.rpcStep(INN_RO, 'upGradeInnGradeStar');
  }

  setInnUpdate(record: GradeRecord): void {
    const { inn } = GameData.innData;
    inn.change(record);
    // The interval of the free shouts depends on the stars, so it has to follow the change of the
    // inn.
    this.getService(InnHawkingService).checkYaoheInterval();
    this.checkGradeTip();
  }

  checkGradeTip(): void {
    CallLater.add(this, this.doCheckGradeTip);
  }

  /**
   * Fields left out of the answer count as 0: { grade: 2 } means grade 2 with no step lit.
   */
  private setGradeUpgrade({ grade = 0, gradeStep = 0 }: Answers[4313]) {
    const record = { grade, gradeStep };
    // Both requests share answer 4313, which doesn't tell them apart, so both are released.
    this.answered('upgradeInnStarState');
    this.answered('upGradeInnGradeStar');
    this.notify('INN_GRADE_UPGRADE', record);
    if (!this.isGradeShown) this.setInnUpdate(record);
  }

  private doCheckGradeTip() {
    const { innData, featureData } = GameData;
    if (!featureData.isFeatureOpen(InnFeature.STARS)) return;
    const { inn } = innData;
    // The star at the current position comes first; past the end of the list, the next grade
    // itself is what can be reached. With neither, the count becomes 0.
    const next = inn.gradeAttributeList[inn.getCurrSelectedStarPos()] ?? inn.getNextGradeTemplate();
    const isDue = !!next && next.levelLimit <= inn.level && GameUtil.checkItemConsumeList(next.consumes);
    featureData.getFeature(InnFeature.STARS).setTipNum(Number(isDue));
  }
}
