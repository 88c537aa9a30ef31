/*
 * Fills the card's nodes with the look's title and moves the popup's body in. `enter` hands back
 * the rising tween; at its end the light and the title's echo start, and then the caller's `done`
 * runs without waiting for them.
 */
import type { Named } from '@/component/layout';
import { gold } from '@/component/layout/tokens';
import { ClientConfig } from '@/conf/ClientConfig';
import { Ease, type Sprite, Tween } from '@/engine';
import { SpeedUtil } from '@/utils/SpeedUtil';
import { dressTitle } from '../control/dress';
import { TitleSweep } from '../decoration/TitleSweep';
import { Rays } from './Rays';
import type layout from './ResultCardFrame.layout';
import { ResultFrame } from './ResultFrame';

const RISE_MS = 480;
const FLASH_MS = 200;
const ECHO_MS = 800;
const RAYS = 900;
/** What is left of the flash. */
const AFTERGLOW = 0.35;

export interface ResultCardFrame extends Named<typeof layout> {}

/** A card that rises from the foot of the stage. When it stands, light flashes behind it and its title echoes. */
export class ResultCardFrame extends ResultFrame {
  override createChildren(): void {
    this.createView('ResultCardFrame');
    dressTitle(this, this.look.title);
    this.titleEff.text = this.look.title;
    this.lightImg.addChild(new Rays(RAYS, gold[100]));
    TitleSweep.over(this.titleLabel);
  }

  enter(body: Sprite, done: () => void): Tween {
    // From the middle of the stage this puts the card's lower edge at the foot: a stage of 1280
    // and a card of 400 give 440. The height must have been fitted before.
    const way = (ClientConfig.height - this.height) / 2;
    return Tween.from(body, { y: body.y + way, alpha: 0.1 }, SpeedUtil.transformTime(RISE_MS), Ease.backOut, () => {
      this.flash();
      done();
    });
  }

  private flash(): void {
    const { lightImg, titleEff } = this;
    const [flash, echo] = [FLASH_MS, ECHO_MS].map(SpeedUtil.transformTime);
    Tween.to(lightImg, { alpha: 1 }, flash);
    // Delayed by the length of the first tween, so that the light dims only after it is full.
    Tween.to(lightImg, { alpha: AFTERGLOW }, flash, Ease.sineInOut, null, flash);
    titleEff.alpha = 1;
    Tween.to(titleEff, { scaleX: 2, scaleY: 2, alpha: 0 }, echo, Ease.cubicOut);
  }
}
