import { RoleView, writeIn } from '@/component';
import { TextureUtil } from '@/component/layout/TextureUtil';
import type { ClanGuardTemplate } from '@/conf/clan/clan';
import { ColorTemplate } from '@/conf/item/ColorTemplate';
import { TipsView } from '@/core/ui';
import { Sprite } from '@/engine';
import { RoleData } from '@/model/meta/look/RoleData';
import { drawStarLine } from '../drawGuard';

const [SCALE, DIR] = [1.35, 5];
/** Of its body, above its feet. */
const MIDDLE = 90;
/** Below its feet. */
const PLATE = { y: 28, width: 244, height: 80 };

/** A beast on its bed, alive as in the garden, with a plate before it. */
export class GuardStandView extends Sprite {
  private readonly figure = this.addChild(new RoleView());
  private readonly plate = this.addChild(new Sprite());
  private readonly nameBox = this.plate.addChild(new Sprite());
  private readonly noteBox = this.plate.addChild(new Sprite());

  constructor() {
    super();
    const { figure, plate, nameBox, noteBox } = this;
    const { width, height } = PLATE;
    figure.showName = false;
    plate.pos(-width / 2, PLATE.y);
    TextureUtil.drawSkin(plate.graphics, 'plate', 0, 0, width, height);
    nameBox.pos(12, 6).size(width - 24, 36);
    noteBox.pos(12, 40).size(width - 24, 32);
  }

  /** Below its name stands a text, or so many stars. */
  setData(kind: ClanGuardTemplate | null, note: string | number): void {
    const { figure, nameBox, noteBox } = this;
    const color = kind ? ColorTemplate.getHexColor(kind.color) : undefined;
    writeIn(nameBox, kind?.name ?? '虛位以待', { on: 'dark', align: 'center', font: 'title', size: 24, color });
    writeIn(noteBox, typeof note === 'string' ? note : '', { on: 'dark', align: 'center', size: 20 });
    if (typeof note === 'number') drawStarLine(noteBox.graphics, noteBox.width / 2, 0, note);
    figure.visible = !!kind;
    if (!kind || figure.roleData?.bodyAssets === kind.assets) return;
    figure.setData(Object.assign(new RoleData(), { bodyAssets: kind.assets, dir: DIR, scale: SCALE }), true);
  }

  /** Plays an effect over it. */
  play(effect: string): void {
    TipsView.showEffect(effect, this, 0, -MIDDLE);
  }
}
