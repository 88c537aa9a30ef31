import { gold, ink } from '@/component/layout/tokens';
import { Sprite } from '@/engine';
import { TextureUtil } from '@/utils/TextureUtil';
import { FightView } from '../FightView';

/** On the lowest stage it lies on the sign of the painted gate, and covers it. */
const PLATE = { y: 130, width: 340, height: 48 };

const AREA_BATTLE = 16;

/** A game in the finals of a tournament: both sides with their power, and which game of which round it is. */
export class FinalsFightView extends FightView {
  private readonly gameView = this.infoLayer.addChild(new Sprite());

  override layout(): void {
    super.layout();
    const { graphics } = this.gameView;
    const { gameTitle } = this.record;
    graphics.clear();
    if (!gameTitle) return;
    TextureUtil.drawSkin(graphics, 'plate', (this.width - PLATE.width) / 2, PLATE.y, PLATE.width, PLATE.height);
    graphics.fillText(gameTitle, this.width / 2, PLATE.y + PLATE.height / 2, {
      font: 'title',
      size: 26,
      color: gold[100],
      stroke: ink[900],
      align: 'center',
      valign: 'middle',
    });
  }

  /** Nobody chooses anything: the server has fought it. */
  override checkMajorSelectView(): void {}

  override checkMorale(): void {
    this.moralePanel.visible = false;
  }

  /** In the area battle whatever its kind says. */
  override checkSpeedUpEnable(): boolean {
    return this.record.type === AREA_BATTLE || super.checkSpeedUpEnable();
  }

  /** Whoever looks on may leave at any time. */
  override checkGiveUpEnable(): boolean {
    return true;
  }

  protected override get marksFirst(): boolean {
    return true;
  }

  protected override get showsPower(): boolean {
    return true;
  }
}
