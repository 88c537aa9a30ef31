import { EffectView } from '@/component';
import { TextureUtil } from '@/component/layout/TextureUtil';
import { onDark } from '@/component/layout/tokens';
import { ClientConfig } from '@/conf/ClientConfig';
import { GameConfig } from '@/conf/GameConfig';
import { drawPicture, Ease, Sprite, Tween } from '@/engine';
import { GameResource } from '@/utils/GameResource';
import { SpeedUtil } from '@/utils/SpeedUtil';
import { yaoheTimeText } from './yaohe/yaoheTimeText';

const [FULL, CRIER] = ['inn_yaohe_full', 'inn_yaohe_big'];
const VEIL = { url: 'ui/bg/yaohe_full_bg.png', height: 766 };
const GONG_DOWN = 50;
const CRIERS = { inset: 96, y: 640, scale: 0.9 };
/** The added time slides in under the gong. */
const TIP = { width: 380, height: 58, y: 690, way: 200, ms: 500 };
const FADE_MS = 240;

/** The great gong and two criers over the top of the room, with the time that a shout has added. */
export class InnYaoHeEffect extends Sprite {
  private readonly effBg = this.addChild(new Sprite());
  private readonly criers = [1, -1].map((side) =>
    this.addChild(EffectView.create().scale(side * CRIERS.scale, CRIERS.scale)),
  );
  private readonly yaoHeEff = EffectView.create();
  private readonly yaoheTimeTip = this.addChild(new Sprite());

  constructor() {
    super();
    this.mouseEnabled = false;
    drawPicture(this.effBg.graphics, VEIL.url, 0, 0, ClientConfig.width, VEIL.height);
    this.criers.forEach((crier, i) => {
      crier.setData(CRIER, true, true).pos(i ? ClientConfig.width - CRIERS.inset : CRIERS.inset, CRIERS.y);
    });
  }

  /** Begins anew if it is playing. */
  play(addedMs: number): void {
    const { oy = 0, scale = 1 } = GameConfig.getEffectTemplate(FULL) ?? {};
    const middle = ClientConfig.width / 2;
    this.addChild(this.yaoHeEff).pos(middle, oy * scale + GONG_DOWN);
    this.yaoHeEff.setData(FULL, true, false, { scale }, null, () => this.fadeTo(0));
    this.alpha = 0;
    this.fadeTo(1);

    const { yaoheTimeTip: tip } = this;
    const text = GameResource.fill('吆喝時長+{0}', yaoheTimeText(addedMs));
    tip.graphics.clear();
    TextureUtil.drawSkin(tip.graphics, 'toast', -TIP.width / 2, -TIP.height / 2, TIP.width, TIP.height);
    tip.graphics.fillText(text, 0, 0, {
      font: 'title',
      size: 30,
      color: onDark.number,
      align: 'center',
      valign: 'middle',
    });
    Tween.clearAll(tip.pos(middle - TIP.way, TIP.y));
    Tween.to(tip, { x: middle }, SpeedUtil.transformTime(TIP.ms), Ease.sineInOut);
  }

  override destroy(destroyChildren?: boolean): void {
    // Once it has played out, it is nobody's child.
    this.yaoHeEff.recover();
    super.destroy(destroyChildren);
  }

  private fadeTo(alpha: number): void {
    this.visible = true;
    Tween.clearAll(this);
    Tween.to(this, { alpha }, SpeedUtil.transformTime(FADE_MS), Ease.sineInOut, () => (this.visible = alpha > 0));
  }
}
