import { FeatureId } from '@/conf/feature/FeatureId';
import type { EquipExploreTemplate } from '@/conf/gear/EquipExploreTemplate';
import { TipsView } from '@/core/ui';
import { clock } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import { WarriorInfoContext } from '@/model/meta/warrior/WarriorInfoContext';
import { ExploreService } from '@/model/service/common/gear/ExploreService';
import { ProfileService } from '@/model/service/common/profile/ProfileService';
import { WarriorService } from '@/model/service/common/warrior/WarriorService';
import { AbstractPopupMediator } from '@/view';
import { EquipExploreResultBuyCmd, WarriorInfoCmd } from '../../../commands';
import { COMPLETE_GUIDE, type EquipExploreResultView } from './EquipExploreResultView';
import { costOf } from './stamina';

/** The tap that skips must not also repeat. */
const AFTER_SKIP_MS = 200;

declare module '@/core/mvc' {
  interface Notifications {
    EQUIP_EXPLORE_RESULT_CLOSE: EquipExploreTemplate;
  }
}

export class EquipExploreResultViewMediator extends AbstractPopupMediator<EquipExploreResultView> {
  override hideWhenShowVip = true;

  private readonly record = GameData.itemData.equipExplore;
  private lastEndTime = Number.NEGATIVE_INFINITY;

  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    view.addBtn.on('click', this, () => EquipExploreResultBuyCmd.start());
    view.exploreBtn.on('click', this, this.repeat);
    view.completeBtn.on('click', this, this.complete);
    view.on('E_FINISH', this, this.onFinish);
    this.askForResult();
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('EQUIP_EXPLORE_RESULT', ({ data }) => this.view.showAward(data));
    this.onNotify('REQUEST_REFUSED', ({ data }) => {
      if (data.method === 'equipExplore') this.record.showResult = false;
    });
  }

  /** An answer that came later than the screen would wait for it. */
  override onStartAgain(): void {
    this.askForResult();
  }

  override closeHandler(): void {
    this.notify('EQUIP_EXPLORE_RESULT_CLOSE', this.view.exploreTemplate);
    super.closeHandler();
  }

  override onRemove(): void {
    this.record.showResult = false;
    this.notify('EQUIP_EXPLORE_RESULT_CHANGE');
    super.onRemove();
  }

  /** The service keeps the first answer until the screen listens. */
  private askForResult(): void {
    this.notify('EQUIP_EXPLORE_RESULT_CHANGE');
  }

  private onFinish(): void {
    this.record.showResult = false;
    this.view.refreshShowCd();
    this.getService(WarriorService).checkShowLevelUpgrade();
  }

  private repeat(): void {
    const { view, record } = this;
    if (clock.now <= this.lastEndTime + AFTER_SKIP_MS) return;
    if (!view.isFinish) TipsView.showAlert('正在掃蕩中');
    else if (view.showCd.getValue() < costOf(view.count)) EquipExploreResultBuyCmd.start();
    else {
      record.showResult = true;
      this.getService(ExploreService).equipExplore(
        view.count,
        record.templateId,
        record.targetTemplateId,
        record.needNum,
      );
    }
  }

  private complete(): void {
    const { view } = this;
    const slot = this.record.selectEquip;
    if (!view.isFinish) {
      view.end = true;
      this.lastEndTime = clock.now;
      return;
    }
    if (!slot || !view.isReached) {
      this.closeHandler();
      return;
    }
    this.getService(ProfileService).finishGuide(COMPLETE_GUIDE);
    const context = new WarriorInfoContext(slot.warrior, GameData.featureData.getFeature(FeatureId.WARRIOR_EQUIPMENT));
    context.type = slot.item ? WarriorInfoContext.FORGE : WarriorInfoContext.POINT;
    context.equip = slot;
    WarriorInfoCmd.start(context);
    this.notify('EQUIP_EXPLORE_CLOSE');
    this.removeMediator(this);
  }
}
