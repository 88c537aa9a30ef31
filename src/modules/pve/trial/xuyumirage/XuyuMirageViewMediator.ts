import { CommonRuleView, TipsView } from '@/core/ui';
import { GameData } from '@/model/meta/GameData';
import { XuyuMirageService } from '@/model/service/pve/trial/XuyuMirageService';
import { RankTypeCmd } from '@/modules/common/commands';
import { AbstractFullPopupMediator } from '@/view';
import { XuyuMirageDoubleAwardCmd, XuyuMirageResetCmd } from '../../commands';
import type { GradeStop, XuyuMirageView } from './XuyuMirageView';

const RESETS = 2041;
const RULE = 1501;
const MIRAGE_RANK = 22;

export class XuyuMirageViewMediator extends AbstractFullPopupMediator<XuyuMirageView> {
  override closeWhenFullPopup = false;
  override hideWhenShowFight = true;

  override onRegister(): void {
    super.onRegister();
    const { view, mirage } = this;
    mirage.getXuyuMirageData();
    view.on('ATTACK_POINT', this, (id: number) => mirage.attackTarget(id));
    view.on('ALL_FIGHT', this, () => mirage.allAttack());
    view.on('OPEN_BOX', this, () => mirage.receiveTargetAward());
    view.on('E_CLICK', this, this.onAward);
    view.topBtn.on('click', this, () => RankTypeCmd.start(MIRAGE_RANK));
    view.doubleAwardBtn.on('click', this, () => XuyuMirageDoubleAwardCmd.start());
    view.resetBtn.on('click', this, this.onReset);
    view.ruleBtn.on('click', this, () => CommonRuleView.alert(RULE));
    view.layout();
    view.setData(GameData.xuyuMirageData);
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('XUYU_MIRAGE_FIGHT_WIN', this.onWin);
    this.onNotify('XUYU_MIRAGE_GET_NEW_TARGET', ({ data: target }) => this.view.drawRefreshTarget(target));
  }

  override onReconnected(): void {
    this.mirage.getXuyuMirageData();
  }

  private get mirage(): XuyuMirageService {
    return this.getService(XuyuMirageService);
  }

  /** The way goes on at once, unless the beaten have left a box. */
  private onWin(): void {
    const { view, mirage } = this;
    if (!GameData.xuyuMirageData.receivable) {
      mirage.getNextTarget();
      return;
    }
    view.draw();
    view.pointMap[1]?.refreshBox();
  }

  private onAward({ template }: GradeStop): void {
    if (GameData.xuyuMirageData.isAwardDue(template)) this.mirage.receiveStageAward(template.stage);
  }

  private onReset(): void {
    const { xuyuMirageData: data, profile } = GameData;
    if (data.getPointAwardCountUnreceived() > 0) TipsView.showAlert('請先領取進度獎勵');
    else if (data.receivable) TipsView.showAlert('請先領取關卡獎勵');
    else if (data.hasDoubleReceive()) TipsView.showAlert('請先領取雙倍獎勵');
    else if (profile.getCd(RESETS).getValue() <= 0) TipsView.showAlert('重置次數不足');
    else if (data.isSurvive() || data.canBuyDouble()) XuyuMirageResetCmd.start();
    else this.mirage.resetXuyuMirageData();
  }
}
