import { ListEntrance } from '@/component';
import type { Named } from '@/component/layout';
import type { ShareNode } from '@/model/meta/favor/ShareNode';
import { AbstractFullPopup } from '@/view';
import { DramaShareNodeRenderer } from './DramaShareNodeRenderer';
import type layout from './DramaShareNodeView.layout';

export interface DramaShareNodeView extends Named<typeof layout> {}

/** The story's pictures, the latest first. */
export class DramaShareNodeView extends AbstractFullPopup {
  override createChildren(): void {
    super.createChildren();
    this.itemList.itemRender = DramaShareNodeRenderer;
    new ListEntrance(this.itemList, 'wave');
  }

  setData(nodes: readonly ShareNode[]): void {
    this.itemList.array = [...nodes].sort((a, b) => b.getMajorQuest() - a.getMajorQuest());
    this.hintLabel.text = `已點亮圖鑑 ${nodes.filter(({ actived }) => actived).length}/${nodes.length}`;
  }
}
