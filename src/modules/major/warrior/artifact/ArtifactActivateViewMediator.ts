import type { ArtifactSuitTemplate } from '@/conf/artifact/artifact';
import { AbstractPopupMediator } from '@/view';
import type { ArtifactActivateView } from './ArtifactActivateView';

declare module '@/core/mvc' {
  interface Notifications {
    /** The player has seen what the step gives. */
    ARTIFACT_ACTIVATE_VIEW_CLOSE: ArtifactSuitTemplate;
  }
}

export class ArtifactActivateViewMediator extends AbstractPopupMediator<ArtifactActivateView> {
  override closeWhenPopup = false;
  override closeOtherPopup = false;

  override onRemove(): void {
    const { suitTemplate } = this.view;
    super.onRemove();
    this.notify('ARTIFACT_ACTIVATE_VIEW_CLOSE', suitTemplate);
  }
}
