import { EffectView, showRedDot } from '@/component';
import { Dispatcher, stamp } from '@/engine';
import { CollectionItem } from '@/model/meta/devil/CollectionItem';
import { CollectionItemView } from '../CollectionItemView';

const { FLAG_ACTIVE, FLAG_STAR } = CollectionItem;
/** The middle of the picture, where experience flies from. */
export const HEART = { x: 79, y: 88 };
/** The glow around precious antiques, by quality. */
const HALOS: Record<number, string> = { 4: 'purple', 5: 'orange', 6: 'red', 7: 'gold', 8: 'colour' };
/** It glows so much around a grey one. */
const FAINT = 0.35;
/** The glow is made for the edge of an item's cell of this size. Here it goes along that of the card. */
const CELL = 104;

/** An antique in the list. A tap raises "E_CLICK" with it. */
export class CollectionInfoViewItem extends CollectionItemView {
  private effectView: EffectView | null = null;
  private effectKey = '';

  constructor() {
    super();
    this.on('mousedown', this, () => stamp(this));
    this.on('click', this, () => Dispatcher.dispatch(this, 'E_CLICK', this.dataSource));
  }

  protected override draw(antique: CollectionItem): void {
    super.draw(antique);
    this.name = `antique${antique.templateId}`;
    showRedDot(this, antique.hasFlag(FLAG_ACTIVE | FLAG_STAR), this.width - 8, 8);
    this.drawEffect(antique);
  }

  private drawEffect(antique: CollectionItem): void {
    const { halo, color } = antique.getTemplate();
    const key = halo && HALOS[color] ? `${HALOS[color]}_item_effect` : '';
    if (key !== this.effectKey) {
      this.effectKey = key;
      this.effectView?.recover();
      this.effectView = key ? this.addChild(EffectView.create()).setData(key, true, true) : null;
      const { width, height } = this;
      this.effectView?.scale(width / CELL, height / CELL).pos(width / 2, height / 2);
    }
    if (this.effectView) this.effectView.alpha = antique.active ? 1 : FAINT;
  }
}
