import { AbstractFullTabPopupMediator } from '@/component';
import { type Callback, runCallback } from '@/engine';
import type { TabContext } from '@/model/meta/TabContext';
import type { VipCmd, VipOpening } from '../commands';
import { type VipView, wantedTab } from './VipView';

export class VipViewMediator extends AbstractFullTabPopupMediator<VipView, VipCmd> {
  /** The player recharges for something, and returns to it. */
  override readonly isFullPopup = false;
  override closeOtherPopup = false;

  /** Of everybody who has asked for the frame since it opened. */
  private readonly closeHandlers = new Set<Callback>();

  override onRegister(): void {
    this.keepHandler(this.command.context);
    super.onRegister();
  }

  override onRemove(): void {
    super.onRemove();
    for (const handler of this.closeHandlers) runCallback(handler);
    this.closeHandlers.clear();
  }

  override onStartAgain(context?: TabContext<VipOpening>): void {
    const tab = wantedTab(context);
    this.command.context = context;
    this.keepHandler(context);
    if (!this.view.tabFeatures.includes(tab)) return;
    // The page that shows opens anew for what is wanted on it.
    const isOnPage = !!context && (context.data?.innerFeatureId ?? context.feature.id) !== tab.id;
    if (tab === this.view.currentFeature && isOnPage) this.createTabView();
    else this.onFeatureSelected(tab);
  }

  private keepHandler(context?: TabContext<VipOpening>): void {
    if (context?.data?.closeHandler) this.closeHandlers.add(context.data.closeHandler);
  }
}
