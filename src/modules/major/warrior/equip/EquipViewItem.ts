import { EffectView, hover, ItemViewWithHole_104_96 } from '@/component';
import { Dispatcher, drawPicture, Sprite } from '@/engine';
import { WarriorEquip } from '@/model/meta/gear/WarriorEquip';
import { TextureUtil } from '@/utils/TextureUtil';

const WEAPON = 604;
/** Names the weapon of those who strike with magic. */
const MAGIC = 43;
const SHADE = 80;
const ARROW = { url: 'ui/custom/arrow_orange.png', size: 36, x: 76, y: 62 };
/** Five plain stars are followed by five red ones, and those by the awakened. */
const STARS = ['ui/custom/star_30.png', 'ui/custom/star_red_30.png', 'ui/custom/star_awaken_30.png'];
const STARS_OF_A_KIND = 5;

const DOTS =
  WarriorEquip.FLAG_BETTER |
  WarriorEquip.FLAG_STRENGTHEN |
  WarriorEquip.FLAG_FORGE |
  WarriorEquip.FLAG_BETTER_STONE |
  WarriorEquip.FLAG_STONE_UPGRADE;

/** One of a hero's six slots. A tap raises "EQUIP" with it. */
export class EquipViewItem extends ItemViewWithHole_104_96 {
  override showToolTip = false;
  override showNum = false;
  /** Bobs while the piece's materials are to be explored for. */
  readonly arrow = this.addLayer(60).addChild(new Sprite());
  private readonly flashLayer = this.addLayer(70);

  constructor() {
    super();
    drawPicture(this.arrow.graphics, ARROW.url, ARROW.x, ARROW.y, ARROW.size, ARROW.size);
    hover(this.arrow, { x: 0, y: 6, ms: 2000 });
  }

  get slot(): WarriorEquip {
    return this.dataSource as WarriorEquip;
  }

  override onClick(): void {
    Dispatcher.dispatch(this, 'EQUIP', this.slot);
  }

  /** A piece has just been put on. */
  flash(): void {
    const effect = this.flashLayer.addChild(EffectView.create());
    effect.setData('equip_succ', true, false, { scale: 0.7 }, null, () => effect.recover());
    effect.pos(this.cellSize / 2, this.cellSize / 2);
  }

  override drawCell(): void {
    super.drawCell();
    const { slot, cellSize } = this;
    if (slot.item) return;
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

  protected override redraw(): void {
    const { slot } = this;
    const isDue = slot.hasFlag(DOTS) || slot.haveStrengthenExplore();
    this.name = `equip${slot.category.id}`;
    this.hasRedPoint = isDue && !slot.warrior.noPosAndLevel();
    this.arrow.visible = !isDue && !!slot.item && slot.hasFlag(WarriorEquip.FLAG_EXPLORE);
    super.redraw();
  }
}
