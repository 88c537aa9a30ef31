import { AbstractFullTabPopupMediator } from '@/component';
import type { Notice } from '@/core/mvc';
import { ItemInfoView } from '@/core/ui';
import type { ArtifactContext } from '@/model/meta/artifact/ArtifactContext';
import type { ArtifactChildCmd } from '../../commands';
import type { ArtifactChildView } from './ArtifactChildView';

declare module '@/core/mvc' {
  interface Notifications {
    /** The tab that the open screen is to show, and with what. */
    ARTIFACT_OPEN_FEATURE: ArtifactContext;
  }
}

export class ArtifactChildViewMediator extends AbstractFullTabPopupMediator<ArtifactChildView, ArtifactChildCmd> {
  override closeWhenPopup = false;

  override listNotify(): void {
    super.listNotify();
    this.onNotify('ARTIFACT_OPEN_FEATURE', this.openFeature);
  }

  override onStartAgain(context: ArtifactContext): void {
    this.notify('ARTIFACT_OPEN_FEATURE', context);
  }

  protected override get pageContext(): ArtifactContext {
    return this.view.handbookContext;
  }

  private openFeature({ data }: Notice<'ARTIFACT_OPEN_FEATURE'>): void {
    const { view } = this;
    const { feature } = data.tabContext;
    ItemInfoView.instance?.destroy();
    view.handbookContext = data;
    if (!feature || !view.tabFeatures.includes(feature)) return;
    if (feature === view.currentFeature) this.createTabView();
    else this.onFeatureSelected(feature);
  }
}
