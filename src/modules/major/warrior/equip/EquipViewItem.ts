import { EffectView, EquipItemView, hover } from '@/component';
import { Dispatcher, drawPicture, Sprite } from '@/engine';
import { WarriorEquip } from '@/model/meta/gear/WarriorEquip';

const ARROW = { url: 'ui/custom/arrow_orange.png', size: 36, x: 76, y: 62 };

const DOTS =
  WarriorEquip.FLAG_BETTER |
  WarriorEquip.FLAG_STRENGTHEN |
  WarriorEquip.FLAG_FORGE |
  WarriorEquip.FLAG_BETTER_STONE |
  WarriorEquip.FLAG_STONE_UPGRADE;

/** One of a hero's six slots. A tap raises "EQUIP" with it. */
export class EquipViewItem extends EquipItemView {
  /** Bobs while the piece's materials are to be explored for. */
  readonly arrow = this.addLayer(60).addChild(new Sprite());
  private readonly flashLayer = this.addLayer(70);

  constructor() {
    super();
    drawPicture(this.arrow.graphics, ARROW.url, ARROW.x, ARROW.y, ARROW.size, ARROW.size);
    hover(this.arrow, { x: 0, y: 6, ms: 2000 });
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

  protected override redraw(): void {
    const { slot } = this;
    const isDue = slot.hasFlag(DOTS) || slot.haveStrengthenExplore();
    this.name = `equip${slot.category.id}`;
    this.hasRedPoint = isDue && !slot.warrior.noPosAndLevel();
    this.arrow.visible = !isDue && !!slot.item && slot.hasFlag(WarriorEquip.FLAG_EXPLORE);
    super.redraw();
  }
}
