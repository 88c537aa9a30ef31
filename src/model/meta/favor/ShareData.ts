import { GameConfig } from '@/conf/GameConfig';
import { Updater } from '@/model/meta/Updater';
import { ShareNode } from './ShareNode';

/** What can be shared, and the awards for it. */
export class ShareData extends Updater {
  private nodeMap: Record<number, ShareNode> = {};

  get nodeList(): ShareNode[] {
    return GameConfig.getSheetList('shareNode', 'id').map(({ id }) => (this.nodeMap[id] ??= new ShareNode(id)));
  }

  getShareNodeByType(type: number, target: number): ShareNode | null {
    const isMeant = (node: ShareNode) => node.getTemplate().type === type && node.getTemplate().target === target;
    return this.nodeList.find(isMeant) ?? null;
  }
}
