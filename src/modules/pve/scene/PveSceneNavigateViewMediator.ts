import { AbstractPopupMediator } from '@/view';
import type { PveSceneNavigateView } from './PveSceneNavigateView';
import type { SceneThumb } from './SceneThumb';

declare module '@/core/mvc' {
  interface Notifications {
    PVE_MAP_NAVIGATE: SceneThumb;
  }
}

export class PveSceneNavigateViewMediator extends AbstractPopupMediator<PveSceneNavigateView> {
  override onRegister(): void {
    super.onRegister();
    this.view.on('E_CLICK', this, this.onMapClick);
  }

  private onMapClick(): void {
    const { scene, contentView } = this.view;
    if (!scene?.role || scene.role.locked) return;
    // The scene reads from the picture where the player has tapped.
    this.notify('PVE_MAP_NAVIGATE', contentView);
    this.removeMediator(this);
  }
}
