import { RecordRow } from '@/component';
import { Button } from '@/engine';
import type { ClanBattleRecord } from '@/model/meta/clan/ClanBattleRecord';

export const BUTTON = { width: 56, height: 56 };

/** A fight that can be watched again: `watch` carries its number. */
export abstract class ClanBattleRecordRow extends RecordRow<ClanBattleRecord, ClanBattleRecord, 'watch'> {
  readonly recordBtn = Object.assign(new Button(), { skin: 'clan/battle/watch.png', ...BUTTON });

  constructor(width: number, height: number) {
    super();
    this.size(width, height);
    this.addChild(this.recordBtn).on('click', this, () => this.raise('watch'));
  }

  protected describe(record: ClanBattleRecord): ClanBattleRecord {
    return record;
  }

  protected override payloadOf({ id }: ClanBattleRecord): number {
    return id;
  }
}
