import { GameConfig } from '@/conf/GameConfig';
import type { Notice } from '@/core/mvc';
import { CommonRuleView, TipsView } from '@/core/ui';
import { AssetsUtil } from '@/media/AssetsUtil';
import { GameData } from '@/model/meta/GameData';
import { GameUtil } from '@/model/meta/GameUtil';
import { type GradeRecord, InnGrowthService } from '@/model/service/common/inn/InnGrowthService';
import { DateUtil } from '@/utils/DateUtil';
import { GameResource } from '@/utils/GameResource';
import { SpeedUtil } from '@/utils/SpeedUtil';
import { AbstractPopupMediator } from '@/view';
import { InnGradeUpCmd, InnUpgradeStarCmd } from '../../../commands';
import type { InnInfoGradeStarView } from './InnInfoGradeStarView';

const RULE = 1102;
/** After a new star the way to the next one stays shut for a moment. */
const LOCK_MS = 2000;
const LOOK_MS = 300;

/** Shows each answer star by star. The inn itself follows when the last one shines. */
export class InnInfoGradeStarViewMediator extends AbstractPopupMediator<InnInfoGradeStarView> {
  /** The answer that is being shown. */
  private innVO: GradeRecord | null = null;
  private lockTime = 0;
  private readonly growth = this.getService(InnGrowthService);

  override onRegister(): void {
    const { view, growth } = this;
    super.onRegister();
    growth.isGradeShown = true;
    view.stepUpBtn.clickHandler = () => this.onUpgrade();
    view.starUpBtn.clickHandler = () => this.onUpStarUpgrade();
    view.ruleBtn.clickHandler = () => CommonRuleView.alert(RULE);
    const { inn } = GameData.innData;
    if (inn.getNextGradeTemplate()) AssetsUtil.preLoad([AssetsUtil.getInnUpgradeUrl(inn.grade + 1)]);
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('INN_GRADE_UPGRADE', this.onStarUpgrade);
    this.onNotify('INN_GRADE_UPGRADE_VIEW_CLOSE', () => this.finishUpdate());
  }

  /** What the server did with a cut-off request has come with the fresh data. */
  override onReconnected(): void {
    this.innVO = null;
    this.view.setData(GameData.innData.inn);
  }

  /** The animation ends with the view, so what it hadn't shown yet counts now. */
  override onRemove(): void {
    this.growth.isGradeShown = false;
    if (this.innVO) this.growth.setInnUpdate(this.innVO);
    this.innVO = null;
    super.onRemove();
  }

  private onUpgrade(): void {
    const { inn } = GameData.innData;
    const step = GameConfig.getInnStarStepTemplate(inn.grade + 1, inn.gradeStep + 1);
    if (this.innVO || !step) return;
    if (step.levelLimit > inn.level) {
      const text = '客棧達到{0}級才可啟動，當前{1}級';
      TipsView.showAlert(GameResource.fill(text, step.levelLimit, inn.level));
    } else if (GameUtil.checkItemConsumeList(step.consumes, false, true)) this.growth.upgradeInnStarState();
  }

  private onUpStarUpgrade(): void {
    const { inn } = GameData.innData;
    const next = inn.getNextGradeTemplate();
    if (this.innVO || this.lockTime > DateUtil.now() || !next) return;
    if (inn.level >= next.levelLimit) InnGradeUpCmd.start();
    else TipsView.showAlert(GameResource.fill('客棧達到{0}級可升星，當前{1}級', next.levelLimit, inn.level));
  }

  private onStarUpgrade({ data: record }: Notice<'INN_GRADE_UPGRADE'>): void {
    const isNewStar = record.grade !== GameData.innData.inn.grade;
    this.innVO = record;
    this.view.advanceTo(record, () => (isNewStar ? this.onNewStar() : this.finishUpdate()));
  }

  private onNewStar(): void {
    this.lockTime = DateUtil.now() + LOCK_MS;
    this.view.timerOnce(SpeedUtil.transformTime(LOOK_MS), this, this.showResult);
  }

  /** The inn has its star before the result tells of it; what follows from it waits until that has closed. */
  private showResult(): void {
    if (!this.innVO) return;
    GameData.innData.inn.setData(this.innVO);
    this.view.setData(this.innVO);
    InnUpgradeStarCmd.start();
  }

  private finishUpdate(): void {
    const { innVO, growth, view } = this;
    this.innVO = null;
    if (innVO) {
      growth.setInnUpdate(innVO);
      view.setData(innVO);
    }
    growth.checkGradeTip();
    const { inn } = GameData.innData;
    const next = inn.getNextGradeTemplate();
    const isWhole = !GameConfig.getInnStarStepTemplate(inn.grade + 1, inn.gradeStep + 1);
    if (next && isWhole && inn.level >= next.levelLimit) InnGradeUpCmd.start();
  }
}
