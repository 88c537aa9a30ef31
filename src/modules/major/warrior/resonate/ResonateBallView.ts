import { EffectView, ElementTypeTip, hover, showRedDot, TooltipBox } from '@/component';
import { skins, skinUrl } from '@/component/layout/skins';
import { TextureUtil } from '@/component/layout/TextureUtil';
import { onDark } from '@/component/layout/tokens';
import { Dispatcher, drawPicture, Ease, Image, Sprite, Tween } from '@/engine';
import { AssetsUtil } from '@/media/AssetsUtil';
import { ResonateState } from '@/model/meta/warrior/ResonateState';
import { GameResource } from '@/utils/GameResource';

const SIZE = 182;
const MIDDLE = SIZE / 2;
const PLATE = { y: 144, width: 124, height: 36 };
const PULSE_MS = 1600;
/** A tap opens the formation. Only so long a press asks for the element. */
const TOOLTIP_DELAY = 320;

/** The resonance of one element. It is alight while somebody stands in it. A tap raises "E_RESONATE_OPEN" with it. */
export class ResonateBallView extends TooltipBox {
  resonate: ResonateState | null = null;
  private angle = 0;
  private readonly ball = this.addChild(new Image());
  private readonly labelView = this.addChild(new Sprite());
  private lights: Sprite[] = [];

  constructor() {
    super();
    this.size(SIZE, SIZE).pivot(MIDDLE, MIDDLE);
    this.tooltipClass = ElementTypeTip;
    this.tooltipDelay = TOOLTIP_DELAY;
  }

  /** `angle`: where it stands on the ring, in degrees with the clock. */
  setData(resonate: ResonateState, angle = 0): void {
    this.resonate?.offUpdate(this, this.draw);
    this.resonate?.offFlagChange(this, this.draw);
    this.resonate = resonate;
    this.angle = angle;
    this.name = `resonate${resonate.type}`;
    this.tooltipData = resonate.type;
    this.ball.skin = AssetsUtil.getResonateUrl(`resonate_type_${resonate.type}.png`);
    resonate.onUpdate(this, this.draw);
    resonate.onFlagChange(this, this.draw);
    this.draw();
  }

  override onClick(): void {
    Dispatcher.dispatch(this, 'E_RESONATE_OPEN', this.resonate);
  }

  private draw(): void {
    const resonate = this.resonate!;
    const { graphics } = this.labelView;
    const isOpen = resonate.isOpen();
    const count = resonate.getOnFormationNumByType();
    const text = isOpen ? `${count}/5` : GameResource.fill('{0}級解鎖', resonate.openLevel);
    this.ball.gray = !isOpen;
    graphics.clear();
    TextureUtil.drawSkin(graphics, 'plate', MIDDLE - PLATE.width / 2, PLATE.y, PLATE.width, PLATE.height);
    graphics.fillText(text, MIDDLE, PLATE.y + PLATE.height / 2, {
      font: 'title',
      size: 22,
      color: isOpen ? onDark.number : onDark.soft,
      align: 'center',
      valign: 'middle',
    });
    if (!isOpen) drawPicture(graphics, skinUrl('lock'), 122, 104, skins.lock.width, skins.lock.height);
    showRedDot(this, isOpen && resonate.hasFlag(ResonateState.FLAG_WAITING), SIZE - 36, 36);
    this.light(isOpen && count > 0);
  }

  /** Lights that burn already go on undisturbed. */
  private light(isOn: boolean): void {
    if (isOn === this.lights.length > 0) return;
    for (const light of this.lights.splice(0)) light.destroy();
    if (!isOn) return;
    const line = this.addChildAt(EffectView.create(), 0).setData('resonate_light_line', true, true);
    const [glyph, circle] = [`effect_type_${this.resonate!.type}`, 'light_circle'].map((name) => {
      const image = new Image(AssetsUtil.getResonateUrl(`${name}.png`));
      image.anchorX = image.anchorY = 0.5;
      return this.addChildAt(image, this.getChildIndex(this.labelView));
    });
    this.lights = [line, glyph, circle].map((light) => light.pos(MIDDLE, MIDDLE));
    line.rotation = this.angle + 90;
    glyph.alpha = 0.7;
    hover(glyph, { x: 0, y: 0, alpha: 0.3, ms: PULSE_MS });
    spread(circle);
  }
}

function spread(circle: Sprite): void {
  circle.scale(1).alpha = 1;
  Tween.to(circle, { alpha: 0, scaleX: 1.2, scaleY: 1.2 }, PULSE_MS, Ease.sineInOut, () => spread(circle));
}
