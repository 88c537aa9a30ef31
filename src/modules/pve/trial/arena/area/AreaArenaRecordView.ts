import type { ArenaRecord } from '@/model/meta/trial/ArenaData';
import { ArenaRecordView } from '../ArenaRecordView';

/** The player's last fights against others from all servers. */
export class AreaArenaRecordView extends ArenaRecordView {
  constructor(private readonly list: readonly ArenaRecord[]) {
    super(true);
  }

  override createChildren(): void {
    super.createChildren();
    this.setData([...this.list].sort((a, b) => b.time - a.time));
  }
}
