import { FeatureId } from '@/conf/feature/FeatureId';
import type { ElfPosition } from '@/model/meta/elf/ElfPosition';
import { GameData } from '@/model/meta/GameData';
import { ElfService } from '@/model/service/common/elf/ElfService';
import { FeatureService } from '@/model/service/common/feature/FeatureService';
import { ElfReplaceCmd } from '@/modules/major/commands';
import { AbstractPopupMediator } from '@/view';
import type { ElfChangePositionView } from './ElfChangePositionView';

/** Lies over the formation of a fight. */
export class ElfChangePositionViewMediator extends AbstractPopupMediator<ElfChangePositionView> {
  override closeOtherPopup = false;
  /** The rows that move up when the server has answered, by their index. */
  private readonly pending = new Set<number>();

  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    for (const [i, button] of view.upButtons.entries()) button.on('click', this, () => this.moveUp(i + 1));
    view.readBtn.on('click', this, this.onRead);
    view.on('ELF_POSITION', this, (position: ElfPosition) => ElfReplaceCmd.start(position));
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('ELF_CHANGE_POS', this.playSwap);
    this.onNotify('REQUEST_REFUSED', ({ data }) => data.method === 'changeElfPos' && this.dropSwap());
    this.onNotify('DATA_INIT', () => this.pending.clear());
  }

  override onRemove(): void {
    GameData.elfData.formationOpen = false;
    super.onRemove();
  }

  private moveUp(index: number): void {
    const [upper, lower] = GameData.elfData.positionList.slice(index - 1);
    if (!lower.activate) return;
    const service = this.getService(ElfService);
    this.pending.add(index);
    if (lower.elfItem) service.changeElfPos(lower.elfItem.id, upper.pos);
    else if (upper.elfItem) service.changeElfPos(upper.elfItem.id, lower.pos);
    else this.playSwap();
  }

  private playSwap(): void {
    const row = this.dropSwap();
    if (row) this.view.swap(row);
  }

  private dropSwap(): number | undefined {
    const [first] = this.pending;
    this.pending.delete(first);
    return first;
  }

  private onRead(): void {
    GameData.elfData.selectElfItem = null;
    this.getService(FeatureService).openFeature(FeatureId.ELF_UPGRADE);
  }
}
