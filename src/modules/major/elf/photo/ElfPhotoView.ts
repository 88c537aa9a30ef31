import { ListEntrance } from '@/component';
import type { Named } from '@/component/layout';
import { GameConfig } from '@/conf/GameConfig';
import { GameData } from '@/model/meta/GameData';
import { AbstractFullPopup } from '@/view';
import type layout from './ElfPhotoView.layout';
import { ElfPhotoViewItem } from './ElfPhotoViewItem';

/** Further cards are simply there. */
const ENTERING = 12;

export interface ElfPhotoView extends Named<typeof layout> {}

/** The album: a card for each kind of spirit, the best first. */
export class ElfPhotoView extends AbstractFullPopup {
  private readonly kinds = GameConfig.getSheetList('elf', 'id')
    .filter(({ photo }) => photo)
    .sort((a, b) => b.color - a.color);

  override createChildren(): void {
    super.createChildren();
    this.listView.itemRender = ElfPhotoViewItem;
    new ListEntrance(this.listView, 'slide', { limit: ENTERING });
    this.listView.array = this.kinds;
    GameData.elfData.onUpdate(this, this.updateRecord);
    this.updateRecord();
    this.callLater(this, this.checkPanelY);
  }

  /** The card of a kind, if it shows. */
  cardOf(templateId: number): ElfPhotoViewItem | null {
    const card = this.listView.getCell(this.kinds.findIndex(({ id }) => id === templateId));
    return card instanceof ElfPhotoViewItem ? card : null;
  }

  /** An entry has changed. */
  updateRecord(): void {
    const { kinds, progressBar } = this;
    const count = kinds.filter(({ id }) => GameData.elfData.isPhotoActivated(id)).length;
    for (const { id } of kinds) this.cardOf(id)?.redraw();
    progressBar.value = count / Math.max(1, kinds.length);
    progressBar.label = `${count}/${kinds.length}`;
  }

  /** Brings the next card that waits for a tap into view. */
  checkPanelY(): void {
    const index = this.kinds.findIndex(({ id }) => GameData.elfData.isPhotoActivate(id));
    if (index >= 0) this.listView.scrollTo(index);
  }
}
