/*
 * Shows one firecracker of the row and lays marks over it: a cover with a plus when the player
 * holds none, and a picked mark on the chosen one. A new item and an update of the beast's record
 * both end in the same drawing step. A tap changes nothing here: it only sends the id, and the
 * mark moves once the record has been updated.
 */
import { ItemView } from '@/component';
import { skinUrl } from '@/component/layout/skins';
import { TextureUtil } from '@/component/layout/TextureUtil';
import { Dispatcher, drawPicture, type PointerEvt } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import { Item } from '@/model/meta/item/Item';
import { follow } from '@/model/meta/Updater';

const [SIZE, CONTENT, PLUS] = [118, 104, 44];
const TOOLTIP_DELAY = 320;

/** A kind of firecracker. A tap raises "BANGER_SELECT" with its id, also while the player has none. */
export class FestivalMonsterItemView extends ItemView {
  private readonly marks = this.addLayer(60);
  private drawn = '';

  constructor() {
    super(SIZE, CONTENT);
    this.tooltipDelay = TOOLTIP_DELAY;
    follow(this, GameData.festivalData.beast, this.drawMarks);
  }

  /**
   * 0 stands for a cell without a firecracker, which gets no marks.
   */
  get bangerId(): number {
    return this.dataSource instanceof Item ? this.dataSource.templateId : 0;
  }

  override onClick(_e: PointerEvt): void {
    Dispatcher.dispatch(this, 'BANGER_SELECT', this.bangerId);
  }

  protected override redraw(): void {
    super.redraw();
    this.name = `banger${this.bangerId}`;
    this.drawMarks();
  }

  /**
   * The key joins id, held and chosen, so a chosen one that has run out gives "36207001falsetrue";
   * an equal key leaves the graphics as they are. The cover starts at (118 - 104) / 2 = 7 and the
   * plus at (118 - 44) / 2 = 37.
   */
  private drawMarks(): void {
    const { bangerId: id } = this;
    const { graphics } = this.marks;
    const isHeld = GameData.itemData.getItemNum(id) > 0;
    const isChosen = GameData.festivalData.beast.monsterSelectAtt === id;
    const state = `${id}${isHeld}${isChosen}`;
    if (state === this.drawn) return;
    this.drawn = state;
    const inset = (SIZE - CONTENT) / 2;
    graphics.clear();
    if (id && !isHeld) {
      drawPicture(graphics, skinUrl('cellCover'), inset, inset, CONTENT, CONTENT);
      TextureUtil.drawSkin(graphics, 'plus', (SIZE - PLUS) / 2, (SIZE - PLUS) / 2, PLUS, PLUS);
    }
    if (id && isChosen) TextureUtil.drawSkin(graphics, 'cellPicked', inset, inset, CONTENT, CONTENT);
  }
}
