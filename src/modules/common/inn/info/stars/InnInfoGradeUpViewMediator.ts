/*
 * Turns a tap on the upgrade button into a request for the inn's next grade. The tap passes only
 * if a next grade exists and its price check succeeds; the inn's level is looked at last. The
 * popup goes on INN_GRADE_UPGRADE, not on the tap, so a refused tap leaves it open.
 */
import { TipsView } from '@/core/ui';
import { GameData } from '@/model/meta/GameData';
import { GameUtil } from '@/model/meta/GameUtil';
import { InnGrowthService } from '@/model/service/common/inn/InnGrowthService';
import { GameResource } from '@/utils/GameResource';
import { AbstractPopupMediator } from '@/view';
import type { InnInfoGradeUpView } from './InnInfoGradeUpView';

export class InnInfoGradeUpViewMediator extends AbstractPopupMediator<InnInfoGradeUpView> {
  override closeOtherPopup = false;

  override onRegister(): void {
    super.onRegister();
    this.view.upGradeBtn.clickHandler = () => this.onUpGrade();
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('INN_GRADE_UPGRADE', () => this.removeMediator(this));
  }

  private onUpGrade(): void {
    const { inn } = GameData.innData;
    const next = inn.getNextGradeTemplate();
    if (!next || !GameUtil.checkItemConsumeList(next.consumes, false, true)) return;
    // Reaching the limit is enough: with a levelLimit of 20, level 20 goes to the service, while
    // 19 gets the alert with both numbers.
    if (inn.level >= next.levelLimit) this.getService(InnGrowthService).upGradeInnGradeStar();
    else TipsView.showAlert(GameResource.fill('客棧達到{0}級可升星，當前{1}級', next.levelLimit, inn.level));
  }
}
