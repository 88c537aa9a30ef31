import { ListEntrance } from '@/component';
import type { Named } from '@/component/layout';
import { GameData } from '@/model/meta/GameData';
import { AbstractPopup } from '@/view';
import type layout from './ElfTreasureLevelResultView.layout';
import { ElfTreasureLevelResultViewItem } from './ElfTreasureLevelResultViewItem';

export interface ElfTreasureLevelResultView extends Named<typeof layout> {}

/** News that all quests which unlock advanced tracking are done. */
export class ElfTreasureLevelResultView extends AbstractPopup {
  override celebrates = true;

  /** One tap closes it, which is to be meant for it. */
  override get onlyTells(): boolean {
    return false;
  }

  override createChildren(): void {
    super.createChildren();
    const { questsList } = this;
    questsList.itemRender = ElfTreasureLevelResultViewItem;
    new ListEntrance(questsList, 'rise');
    questsList.array = GameData.questsData.getElfTreasureLevelQuestsList(GameData.profile.elfTreasureLevel);
    this.confirmBtn.on('click', this, this.onClose);
  }
}
