/*
 * Joins the records with the dreamWake sheet into one list of nodes, which can be searched by
 * template id.
 */
import { GameConfig } from '@/conf/GameConfig';
import { LastingObjects } from '@/model/meta/LastingObjects';
import { Updater } from '@/model/meta/Updater';
import { DreamWakeNode } from './DreamWakeNode';

/** Moments of the story that places remember, in the order of the story. */
export class DreamWakeData extends Updater {
  nodeList: DreamWakeNode[] = [];

  readonly #nodes = new LastingObjects(DreamWakeNode);

  /**
   * Null for an unknown id, and for any id before the first setData.
   */
  getNode(templateId: number): DreamWakeNode | null {
    return this.nodeList.find((node) => node.templateId === templateId) ?? null;
  }

  /**
   * Puts a new array in place of the old one, so nobody should hold on to nodeList.
   */
  override setData(records: ({ templateId: number } & Partial<DreamWakeNode>)[]): void {
    this.nodeList = Object.values(this.#nodes.renewAll(GameConfig.getSheetList('dreamWake', 'id'), records));
  }
}
