import { type CellView, CLAIM_TOOLTIP_DELAY, ItemView } from '@/component';
import { skinUrl } from '@/component/layout/skins';
import { TextureUtil } from '@/component/layout/TextureUtil';
import { onDark } from '@/component/layout/tokens';
import { Dispatcher, Image, type PointerEvt, Sprite } from '@/engine';
import { follow } from '@/model/meta/Updater';
import type { Choice } from './Choice';

const SIZE = 88;
const STRIP = 24;
const MINUS = 30;

/** Something to choose. A tap raises the first event with its choice, one on the corner the second: that takes it back. */
export class ChoiceCell<Thing> extends Sprite {
  private readonly strip = new Sprite();
  private readonly minus = new Image(skinUrl('minus'));

  constructor(
    readonly choice: Choice<Thing>,
    private readonly icon: CellView<unknown>,
    [add, cancel]: [add: string, cancel: string],
  ) {
    super();
    const { strip, minus } = this;
    this.size(SIZE, SIZE);
    // A tap chooses; what it is tells a longer press.
    icon.tooltipDelay = CLAIM_TOOLTIP_DELAY;
    minus.size(MINUS, MINUS).pos(SIZE - MINUS + 6, -6);
    minus.mouseEnabled = true;
    strip.mouseEnabled = false;
    this.addChildren(icon, strip, minus);
    this.on('click', this, () => Dispatcher.dispatch(this, add, choice));
    minus.on('click', this, (e: PointerEvt) => {
      e.stopPropagation();
      Dispatcher.dispatch(this, cancel, choice);
    });
    follow(this, choice, this.draw);
    this.draw();
  }

  private draw(): void {
    const { choice, icon, strip, minus } = this;
    const { graphics } = strip;
    graphics.clear();
    // The strip tells how many are chosen, in place of how many there are.
    if (icon instanceof ItemView) {
      icon.showNum = !choice.num;
      icon.drawName();
    }
    minus.visible = choice.num > 0;
    if (!choice.num) return;
    TextureUtil.drawSkin(graphics, 'cellTag', 4, SIZE - STRIP - 4, SIZE - 8, STRIP);
    const style = { font: 'body', size: 20, color: onDark.text, align: 'center', valign: 'middle' } as const;
    graphics.fillText(String(choice.num), SIZE / 2, SIZE - STRIP / 2 - 4, style);
  }
}
