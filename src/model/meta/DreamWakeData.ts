import { GameConfig } from '@/conf/GameConfig';
import { DreamWakeNode } from './DreamWakeNode';
import { LastingObjects } from './LastingObjects';
import { Updater } from './Updater';

/** Moments of the story that places remember, in the order of the story. */
export class DreamWakeData extends Updater {
  nodeList: DreamWakeNode[] = [];

  readonly #nodes = new LastingObjects(DreamWakeNode);

  getNode(templateId: number): DreamWakeNode | null {
    return this.nodeList.find((node) => node.templateId === templateId) ?? null;
  }

  override setData(records: ({ templateId: number } & Partial<DreamWakeNode>)[]): void {
    this.nodeList = Object.values(this.#nodes.renewAll(GameConfig.getSheetList('dreamWake', 'id'), records));
  }
}
