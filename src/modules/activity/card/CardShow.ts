/*
 * Builds a floating card in its constructor; after that its note can change and effects can be
 * played over it. The picture, the note and the sparkles sit in one inner sprite that hovers,
 * while rays and butterflies stay outside it.
 */
import { EffectView, hover, Rays, Sparkles, writeIn } from '@/component';
import { paper } from '@/component/layout/tokens';
import { TipsView } from '@/core/ui';
import { drawPicture, Sprite } from '@/engine';
import { AssetsUtil } from '@/media/AssetsUtil';

const SIZE = { width: 440, height: 276 };

/** A card as it floats over its page, in rays and among butterflies. Its middle is its own point. */
export class CardShow extends Sprite {
  /** What is written on the card moves with it. */
  private readonly face = new Sprite();
  /**
   * Measured from the card's middle: the picture reaches from -220 to 220 and from -138 to 138, so
   * this box lies at its lower left.
   */
  private readonly noteBox = new Sprite().size(250, 36).pos(-180, 66);

  constructor(picture: 'card_month' | 'card_privilege') {
    super();
    const { face } = this;
    const { width, height } = SIZE;
    this.addChildren(new Rays(720), face);
    drawPicture(face.graphics, AssetsUtil.getGiftUrl(picture), -width / 2, -height / 2, width, height);
    face.addChildren(this.noteBox, Sparkles.lighten({ x: -width / 2, y: -height / 2, width, height, number: 12 }));
    face.addChild(EffectView.create().setData('card_light', true, true)).pos(90, -26);
    hover(face, { x: 0, y: 8, ms: 4800 });
    for (const side of [-1, 1]) {
      const butterfly = this.addChild(EffectView.create().setData('small_butterfly', true, true));
      // Side -1 puts one at (-226, -110) with a horizontal scale of 0.7, side 1 the other at (226,
      // 110) with -0.7, so they mirror each other.
      butterfly.pos(side * 226, side * 110).scale(-side * 0.7, 0.7);
      hover(butterfly, { x: 14, y: 18, ms: 6000, phase: side / 4 });
    }
  }

  setNote(text: string): void {
    writeIn(this.noteBox, text, { on: 'picture', font: 'title', size: 26, color: paper[50] });
  }

  /**
   * The effects hang on this sprite and not on the face, so they don't hover with the card.
   */
  celebrate(words: 'active_succ' | 'upgrade_succ'): void {
    TipsView.showEffect('card_light_bg', this, 0, 0);
    TipsView.showTextTweenEffect(words, { parent: this, x: 0, y: 0 });
  }
}
