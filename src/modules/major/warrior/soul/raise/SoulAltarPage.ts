import { FcView, hover, writeIn } from '@/component';
import { skinUrl } from '@/component/layout/skins';
import { quality } from '@/component/layout/tokens';
import { ClientConfig } from '@/conf/ClientConfig';
import { type Box, drawPicture, Ease, Tween, View } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import { SoulEquip } from '@/model/meta/gear/SoulEquip';
import type { Item } from '@/model/meta/item/Item';
import { SpeedUtil } from '@/utils/SpeedUtil';
import { SoulItemView } from '../SoulItemView';
import { BAG } from '../souls';

const CELL = 136;
/** Of the altar, on the tallest stage. */
const GROWTH = 0.32;
const GLOW = { size: 250, waitMs: 600, swellMs: 800, fadeMs: 2200 };

/** The base of both pages of the raise frame: the piece floats over an altar, in a pulsing glow. */
export abstract class SoulAltarPage extends View {
  declare altarBox: Box;
  declare glowView: View;
  declare itemBox: View;
  declare nameBox: Box;
  declare fcBox: Box;
  readonly soulEquip: SoulEquip;
  private readonly fcView = new FcView('center').enlarge(1.15);

  constructor(
    readonly equip: Item,
    layoutName: string,
  ) {
    super();
    this.createView(layoutName);
    const { template } = equip;
    const tint = quality[template.color - 1]?.line;
    this.soulEquip = equip.needInstance(SoulEquip);
    this.itemBox.addChild(new SoulItemView(CELL, CELL - 10)).pos(-CELL / 2, -CELL / 2).dataSource = equip;
    hover(this.itemBox, { x: 0, y: 6 });
    drawPicture(this.glowView.graphics, skinUrl('wareDisc'), -GLOW.size / 2, -GLOW.size / 2, GLOW.size, GLOW.size, {
      tint,
    });
    writeIn(this.nameBox, template.name, {
      font: 'title',
      size: 34,
      align: 'center',
      on: 'picture',
      color: template.getHexColor(),
    });
    this.fcBox.addChild(this.fcView).setValue(equip.getFc());
    this.soulEquip.onUpdate(this, this.onUpdate);
    GameData.itemData.getItemPack(BAG).onUpdate(this, this.onUpdate);
    this.effectStart();
  }

  layout(): void {
    this.altarBox.scale(1 + GROWTH * ClientConfig.heightShare).changeSize();
  }

  /** One answer changes bag and piece: the page is drawn once, before the next picture. */
  onUpdate(): void {
    this.callLater(this, this.redraw);
  }

  abstract draw(): void;

  private redraw(): void {
    this.fcView.setValue(this.equip.getFc(), true);
    this.draw();
  }

  private effectStart(): void {
    const { glowView } = this;
    const [wait, swell, fade] = [GLOW.waitMs, GLOW.swellMs, GLOW.fadeMs].map((ms) => SpeedUtil.transformTime(ms));
    const effectEnd = () =>
      Tween.to(glowView, { scaleX: 1.3, scaleY: 1.3, alpha: 0 }, fade, Ease.linear, () => this.effectStart());
    glowView.scale(1).alpha = 0;
    Tween.to(glowView, { scaleX: 1.04, scaleY: 1.04, alpha: 1 }, swell, Ease.linear, effectEnd, wait);
  }
}
