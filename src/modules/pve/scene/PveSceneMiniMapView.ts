import type { Named } from '@/component/layout';
import { View } from '@/engine';
import type { PveScene } from '@/model/meta/PveScene';
import type layout from './PveSceneMiniMapView.layout';

export interface PveSceneMiniMapView extends Named<typeof layout> {}

/** The corner with the map: where the player is, and the ways to the larger maps. */
export class PveSceneMiniMapView extends View {
  scene: PveScene | null = null;

  constructor() {
    super();
    this.createView('PveSceneMiniMapView');
  }

  setPveScene(scene: PveScene | null): void {
    this.scene = scene;
  }
}
