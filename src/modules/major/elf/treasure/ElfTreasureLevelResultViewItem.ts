import { ListCell, writeIn } from '@/component';
import type { Named } from '@/component/layout';
import type { Quests } from '@/model/meta/quests/Quests';
import { GameResource } from '@/utils/GameResource';
import type layout from './ElfTreasureLevelResultViewItem.layout';
import { unlockText } from './unlockText';

export interface ElfTreasureLevelResultViewItem extends Named<typeof layout> {}

/** An unlock quest that is done. */
export class ElfTreasureLevelResultViewItem extends ListCell<Quests> {
  constructor() {
    super();
    this.createView('ElfTreasureLevelResultViewItem');
  }

  protected draw(quests: Quests): void {
    writeIn(this.textBox, GameResource.fill('{0}<#g>(1/1)<#n>', unlockText(quests)), { size: 24 });
  }
}
