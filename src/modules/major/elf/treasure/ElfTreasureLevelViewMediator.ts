import { ElfTreasureService, LEVEL_SEEN } from '@/model/service/common/elf/ElfTreasureService';
import { QuestsPathService } from '@/model/service/common/quests/QuestsPathService';
import { QuestsService } from '@/model/service/common/quests/QuestsService';
import { AbstractPopupMediator } from '@/view';
import type { ElfTreasureLevelView } from './ElfTreasureLevelView';

export class ElfTreasureLevelViewMediator extends AbstractPopupMediator<ElfTreasureLevelView> {
  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    const elves = this.getService(ElfTreasureService);
    view.upgradeBtn.on('click', this, () => elves.updateElfTreasureLevel());
    view.on('E_HAND', this, (templateId: number) => this.getService(QuestsService).hand(templateId));
    view.on('E_PATH', this, this.onPath);
    this.endReminder(LEVEL_SEEN, () => elves.checkQuestsElfTreasureTip());
    elves.checkElfTreasureQuests();
  }

  override listNotify(): void {
    super.listNotify();
    for (const name of ['ELF_TREASURE_LEVEL_QUESTS_UPDATE', 'ELF_TREASURE_LEVEL_UPDATE', 'DATA_INIT'] as const) {
      this.onNotify(name, () => this.view.draw());
    }
  }

  private onPath(templateId: number): void {
    this.closeHandler();
    this.getService(QuestsPathService).pathQuests(templateId);
  }
}
