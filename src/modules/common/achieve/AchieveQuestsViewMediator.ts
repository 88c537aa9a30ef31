import { AbstractFullTabPopupMediator } from '@/component';
import type { AchieveOpening } from '@/model/meta/achieve/AchieveData';
import type { TabContext } from '@/model/meta/TabContext';
import { AchieveCmd, type AchieveQuestsCmd } from '../commands';
import type { AchieveQuestsView } from './AchieveQuestsView';
import { headOf } from './heads';

declare module '@/core/mvc' {
  interface Notifications {
    /** The player looks at the quests: what plays by itself elsewhere ends. */
    ACHIEVE_QUESTS_VIEW_OPEN: undefined;
  }
}

export class AchieveQuestsViewMediator extends AbstractFullTabPopupMediator<AchieveQuestsView, AchieveQuestsCmd> {
  override hideRes = true;

  override onRegister(): void {
    super.onRegister();
    this.notify('ACHIEVE_QUESTS_VIEW_OPEN');
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('ACHIEVE_PATH', () => this.view.fromTip && this.removeMediator(this));
  }

  override onStartAgain({ feature, data }: TabContext<AchieveOpening>): void {
    const { view } = this;
    if (!view.tabFeatures.includes(feature)) return;
    view.setOpening({ ...data, fromTip: view.fromTip });
    view.currentFeature = feature;
    this.selectFeature();
  }

  override getUIUrl(featureId = 0): string {
    return headOf(featureId);
  }

  override createTabView(): void {
    super.createTabView();
    this.view.selectQuestsId = 0;
  }

  /** The way back leads to the hub. */
  override closeHandler(): void {
    super.closeHandler();
    AchieveCmd.start();
  }

  protected override get pageContext(): number {
    return this.view.selectQuestsId;
  }
}
