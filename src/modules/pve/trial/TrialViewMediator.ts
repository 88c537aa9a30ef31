import type { ButtonTabData } from '@/component';
import type { Mediator, Notice } from '@/core/mvc';
import { Feature } from '@/model/meta/feature/Feature';
import { GameData } from '@/model/meta/GameData';
import { AbstractFullPopupMediator } from '@/view';
import { screenTable } from '@/view/screenTable';
import type { TrialView } from './TrialView';

const TRIALS = 1005;

/** It stays under all that is opened from it, until the player chooses another entry of the navigation bar. */
export class TrialViewMediator extends AbstractFullPopupMediator<TrialView> {
  override closeWhenFullPopup = false;
  override hideNavigator = false;
  override hideHead = false;
  override showSceneWhenClose = true;

  private page: Mediator | null = null;

  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    const { featureData } = GameData;
    view.refreshTab(featureData.getFeature(TRIALS).openChildren);
    view.on('TAB_SELECTED', this, this.onTabSelected);
    this.showPage();
    // A quest may lead here from screens that hide the navigation bar, which is the only way on.
    this.notify('NAVIGATE_CLICK', TRIALS);
    featureData.setSelectedNavigate(TRIALS);
  }

  /** A quest may lead away from here, too. */
  override onRemove(): void {
    GameData.featureData.leaveNavigate(TRIALS);
    super.onRemove();
  }

  override onNavigateClick({ data }: Notice<'NAVIGATE_CLICK'>): void {
    if (data !== TRIALS) this.removeMediator(this);
  }

  override onReconnected(): void {
    GameData.featureData.setSelectedNavigate(TRIALS);
  }

  /** The taps on a page's own tabs come by here, too. */
  private onTabSelected({ data }: ButtonTabData): void {
    if (!(data instanceof Feature)) return;
    this.view.currentFeature = data;
    this.showPage();
  }

  private showPage(): void {
    const { tabData, currentFeature, infoView } = this.view;
    tabData.selectByData(currentFeature);
    if (this.page) this.removeMediator(this.page);
    this.page = screenTable.pages.get(currentFeature.id)?.(undefined, currentFeature) ?? null;
    if (!this.page) return;
    infoView.addChild(this.page.viewComponent);
    this.registerMediator(this.page);
  }
}
