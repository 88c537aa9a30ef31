import { TextureUtil } from '@/component/layout/TextureUtil';
import { drawPicture } from '@/engine';
import type { WarriorEquip } from '@/model/meta/gear/WarriorEquip';
import { ItemViewWithHole_104_96 } from './captioned';

const WEAPON = 604;
/** Names the weapon of those who strike with magic. */
const MAGIC = 43;
const SHADE = 80;
/** Five plain stars are followed by five red ones, and those by the awakened. */
const STARS = ['ui/custom/star_30.png', 'ui/custom/star_red_30.png', 'ui/custom/star_awaken_30.png'];
const STARS_OF_A_KIND = 5;

/** A slot of equipment: the worn piece, or the shade of what belongs there. It has no tooltip. */
export class EquipItemView extends ItemViewWithHole_104_96 {
  override showToolTip = false;
  override showNum = false;

  get slot(): WarriorEquip {
    return this.dataSource as WarriorEquip;
  }

  override drawCell(): void {
    super.drawCell();
    const { slot, cellSize } = this;
    if (!slot || slot.item) return;
    const { id } = slot.category;
    const key = id === WEAPON && slot.warrior.getFormTemplate().isMagWarrior() ? `${id}_${MAGIC}` : id;
    const margin = (cellSize - SHADE) / 2;
    TextureUtil.drawSkin(this.cellView.graphics, 'cell0', 0, 0, cellSize, cellSize);
    drawPicture(this.cellView.graphics, `ui/equip/icon_equip_${key}.png`, margin, margin, SHADE, SHADE);
  }

  override drawStar(count: number): void {
    const kind = Math.min(STARS.length - 1, Math.floor((count - 1) / STARS_OF_A_KIND));
    if (count) this.drawStars(count - kind * STARS_OF_A_KIND, STARS[kind]);
  }
}
