import { AbstractFullTabPopupMediator } from '@/component';
import { FeatureId } from '@/conf/feature/FeatureId';
import type { Mediator } from '@/core/mvc';
import { GuideView, TipsView } from '@/core/ui';
import type { Feature } from '@/model/meta/feature/Feature';
import type { Warrior } from '@/model/meta/warrior/Warrior';
import { WarriorInfoContext } from '@/model/meta/warrior/WarriorInfoContext';
import { FeatureService } from '@/model/service/common/feature/FeatureService';
import type { WarriorInfoCmd } from '../commands';
import { NOT_OPEN } from './features';
import type { WarriorInfoView } from './WarriorInfoView';

export class WarriorInfoViewMediator extends AbstractFullTabPopupMediator<WarriorInfoView, WarriorInfoCmd> {
  override closeWhenFullPopup = false;
  override hideRes = true;
  override hideTopChat = true;

  /** What the frame was opened for. Only the first page hears of it. */
  private request = this.command.context;

  override onRegister(): void {
    const { view } = this;
    const wanted = view.currentFeature;
    const lacksPage = wanted && !this.hasPage(wanted);
    if (lacksPage) view.currentFeature = null;
    view.on('SWITCH_WARRIOR', this, this.onSwitchWarrior);
    super.onRegister();
    if (lacksPage) this.onFeatureSelected(wanted);
  }

  override onStartAgain(context?: WarriorInfoContext): void {
    const { view } = this;
    if (!context) return;
    const { warrior, feature } = context;
    const lacksPage = feature && !this.hasPage(feature);
    this.request = context;
    view.warrior = warrior;
    if (!lacksPage) view.currentFeature = feature;
    view.updateFeatureList();
    this.selectFeature();
    if (lacksPage) this.onFeatureSelected(feature);
  }

  override onFeatureSelected(feature: Feature): void {
    if (this.hasPage(feature)) super.onFeatureSelected(feature);
    else if (feature.id === FeatureId.WARRIOR_DEVIL_STONES) {
      this.getService(FeatureService).openFeature(FeatureId.DEVIL_STONE_EQUIP, this.view.warrior.gear.getDevilStone(1));
    } else TipsView.showAlert(NOT_OPEN);
  }

  protected override get pageContext(): WarriorInfoContext {
    const { warrior, currentFeature } = this.view;
    return this.request ?? new WarriorInfoContext(warrior, currentFeature);
  }

  protected override createPage(feature: Feature): Mediator | null {
    const page = super.createPage(feature);
    this.request = undefined;
    return page;
  }

  private onSwitchWarrior(warrior: Warrior): void {
    this.request = undefined;
    this.view.warrior = warrior;
    this.view.updateFeatureList();
    GuideView.check();
  }
}
