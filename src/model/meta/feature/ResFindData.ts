import { GameConfig } from '@/conf/GameConfig';
import { LastingObjects } from '@/model/meta/LastingObjects';
import { Updater } from '@/model/meta/Updater';
import { ResFind } from './ResFind';

export type ResFindRecord = { templateId: number; findCount: number };

/** Resources of yesterday that can be bought back. */
export class ResFindData extends Updater {
  resFindMap: Record<number, ResFind> = {};

  readonly #entries = new LastingObjects(ResFind);

  getFindList(): ResFind[] {
    return Object.values(this.resFindMap);
  }

  /** The entries of the day; what was there before is over. */
  override setData(records: ResFindRecord[]): void {
    const known = records.filter(({ templateId }) => GameConfig.getResFindTemplate(templateId));
    this.resFindMap = this.#entries.renewAll(
      known.map(({ templateId }) => ({ id: templateId })),
      known,
    );
  }
}
