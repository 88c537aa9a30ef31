import { Stamp, showRedDot, writeIn } from '@/component';
import type { Named } from '@/component/layout';
import { ElfTreasureData } from '@/model/meta/elf/ElfTreasureData';
import { GameData } from '@/model/meta/GameData';
import { GameResource } from '@/utils/GameResource';
import { AbstractPopup } from '@/view';
import type layout from './ElfTreasureLevelView.layout';
import { ElfTreasureLevelViewItem } from './ElfTreasureLevelViewItem';

export interface ElfTreasureLevelView extends Named<typeof layout> {}

/** The quests that unlock advanced tracking. */
export class ElfTreasureLevelView extends AbstractPopup {
  private readonly stamp = new Stamp();

  override createChildren(): void {
    super.createChildren();
    this.questsList.itemRender = ElfTreasureLevelViewItem;
    this.stampBox.addChild(this.stamp);
    this.draw();
  }

  /** Once it is reached, the quests that have led there stay in the list. */
  draw(): void {
    const { elfData, elfTreasureData, questsData, profile } = GameData;
    const { upgradeBtn } = this;
    const isReached = elfTreasureData.isAdvanced();
    const isMet = elfData.isTreasureLevelMet();
    const level = Math.min(profile.elfTreasureLevel, ElfTreasureData.ADVANCED - 1);
    const progress = GameResource.fill(
      '完成上述任務可升級<{2}>{0}/{1}<#n>',
      elfData.getCurrTreasureLevelFinishCount(),
      elfData.getCurrTreasureLevelCount(),
      isMet ? '#g' : '#r',
    );
    this.questsList.array = questsData.getElfTreasureLevelQuestsList(level);
    writeIn(this.progressBox, isReached ? '' : progress, { align: 'center' });
    this.stamp.show(isReached ? '已達成' : '');
    upgradeBtn.visible = !isReached;
    upgradeBtn.disabled = !isMet;
    showRedDot(upgradeBtn, isMet);
  }
}
