import { GameConfig } from '@/conf/GameConfig';
import { AwardStrip } from '../../claim/AwardStrip';
import { ItemInfoView } from './ItemInfoView';

const MARGIN = 18;

/** A pack with what is in it, or the fragments of one. */
export class ItemGiftInfoView extends ItemInfoView {
  /** Where an award is chosen, the count is chosen with it. */
  protected override get asksCount(): boolean {
    return super.asksCount && !this.item.getTemplate().isFreeGift();
  }

  protected override fillContent(): boolean {
    const { contentWell, contentBox } = this;
    const template = this.item.getTemplate();
    const { awards } = template.isGiftFragment() ? GameConfig.getItemTemplate(template.forgeResult)! : template;
    const strip = contentWell.addChild(new AwardStrip(88, 'center'));
    strip.pos(MARGIN, MARGIN).width = contentBox.width - 2 * MARGIN;
    strip.setAwards(awards);
    if (template.isFreeGift()) this.contentLabel.text = '任選其一';
    return awards.length > 0;
  }
}
