import { showRedDot } from '@/component';
import type { Named } from '@/component/layout';
import type { MazeData } from '@/model/meta/maze/MazeData';
import { AbstractFullPopup } from '@/view';
import type layout from './MazeFeatureListView.layout';
import { MazeFeatureView } from './MazeFeatureView';

export interface MazeFeatureListView extends Named<typeof layout> {}

/** The map of all mazes: islands over a sea of clouds. A tap on one raises "POINT_CLICK" with its figure's data. */
export class MazeFeatureListView extends AbstractFullPopup {
  drawRedTip(show = true): void {
    showRedDot(this.shopBtn, show);
  }

  setData(mazeData: MazeData | null): void {
    for (const figure of [...this.mazeBox.children]) figure.destroy();
    for (const maze of mazeData?.mazeList ?? []) this.mazeBox.addChild(new MazeFeatureView(maze));
  }

  override onEscape(): boolean {
    this.onClose();
    return true;
  }
}
