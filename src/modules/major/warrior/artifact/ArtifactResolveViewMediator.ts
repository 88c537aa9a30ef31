import { TipsView } from '@/core/ui';
import { ArtifactService } from '@/model/service/common/artifact/ArtifactService';
import { AbstractPopupMediator } from '@/view';
import type { ArtifactResolveView } from './ArtifactResolveView';

export class ArtifactResolveViewMediator extends AbstractPopupMediator<ArtifactResolveView> {
  override onRegister(): void {
    super.onRegister();
    this.view.layout();
    this.view.resolveBtn.on('click', this, this.onResolve);
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('ARTIFACT_RESOLVE_SUCC', () => this.view.setResolve());
  }

  private onResolve(): void {
    const artifacts = this.view.resolveItemList;
    if (artifacts.length) this.getService(ArtifactService).resolve(artifacts.map(({ id }) => id));
    else TipsView.showAlert('沒有可分解的仙器');
  }
}
