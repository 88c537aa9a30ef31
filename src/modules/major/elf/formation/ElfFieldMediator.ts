import type { Sprite } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import { ElfService } from '@/model/service/common/elf/ElfService';
import { ElfReplaceCmd } from '@/modules/major/commands';
import { AbstractPopupMediator } from '@/view';
import type { ElfField } from './ElfField';
import type { ElfMove } from './ElfPositionView';

/** A figure that was dropped stands where it stood again when the server hasn't answered by then. */
const RETURN_MS = 1000;

/** Drives a screen with the field: a tap on a position offers other spirits, and a drop on one moves the spirit there. */
export abstract class ElfFieldMediator<V extends Sprite & { field: ElfField }> extends AbstractPopupMediator<V> {
  override onRegister(): void {
    super.onRegister();
    this.view.on('TO_PATH', this, this.onPosition);
    this.view.on('ELF_MOVE', this, this.onDrop);
  }

  override listNotify(): void {
    super.listNotify();
    for (const name of ['ELF_CHANGE_POS', 'REQUEST_REFUSED', 'DATA_INIT'] as const) {
      this.onNotify(name, () => this.view.field.showAll());
    }
  }

  private onPosition(pos: number): void {
    const position = GameData.elfData.positionMap[pos];
    if (position.activate) ElfReplaceCmd.start(position);
  }

  private onDrop({ point, positionRole }: ElfMove): void {
    const { field } = this.view;
    const { elfItem } = positionRole.position;
    const inField = field.globalToLocal(point, true);
    const target = field.posViewList.find((view) => view !== positionRole && view.inGrid(inField));
    if (target && elfItem) {
      this.view.timerOnce(RETURN_MS, field, field.showAll);
      this.getService(ElfService).changeElfPos(elfItem.id, target.position.pos);
    } else positionRole.changeVisible(true);
  }
}
