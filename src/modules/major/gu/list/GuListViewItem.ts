/*
 * Draws one gu as a card in the list and keeps it up to date through the gu's flag changes. The
 * list sets dataSource, whose setter moves the listener from the old gu to the new one; draw then
 * derives frame, colours, stars and red dot from whether the gu is activated or ready to be.
 */
import { ListCell, StarView, showRedDot } from '@/component';
import { qualityIndex } from '@/component/growth/qualityIndex';
import type { Named } from '@/component/layout';
import { type SkinName, skinUrl } from '@/component/layout/skins';
import { onDark } from '@/component/layout/tokens';
import { ColorTemplate } from '@/conf/item/ColorTemplate';
import { Dispatcher, stamp } from '@/engine';
import { AssetsUtil } from '@/media/AssetsUtil';
import { Gu } from '@/model/meta/gu/Gu';
import type layout from './GuListViewItem.layout';

const STARS = { scale: 0.8, y: 250 };

export interface GuListViewItem extends Named<typeof layout> {}

/** A gu on a card of its quality. A tap raises "E_GU_CLICK" with it. */
export class GuListViewItem extends ListCell<Gu> {
  private readonly starView = new StarView();

  constructor() {
    super();
    this.createView('GuListViewItem');
    this.addChild(this.starView).scale(STARS.scale).y = STARS.y;
    Object.assign(this.starView, { gray: 'ui/custom/star_30_gray_2.png', centerX: 0 });
    this.on('mousedown', this, () => stamp(this));
    // The gu is read at the tap, not when the cell is made, so a cell that has been given another
    // gu raises the right one.
    this.on('click', this, () => Dispatcher.dispatch(this, 'E_GU_CLICK', this.gu));
  }

  get gu(): Gu | null {
    return this.dataSource;
  }

  /**
   * Overriding the setter alone would hide the inherited getter, and reading dataSource would give
   * undefined.
   */
  override get dataSource(): Gu | null {
    return super.dataSource;
  }

  override set dataSource(gu: Gu | null) {
    // Must come before the assignment, as this.gu reads dataSource and would already be the new
    // gu. Otherwise the old gu would go on redrawing this cell.
    this.gu?.offFlagChange(this, this.redraw);
    super.dataSource = gu;
    gu?.onFlagChange(this, this.redraw);
  }

  protected draw(gu: Gu): void {
    const { templateId, activated, star } = gu;
    const { name, color } = gu.getTemplate();
    const isReady = gu.hasFlag(Gu.FLAG_ACTIVE);
    // A gu that can be activated already has its colours; only one that is neither activated nor
    // ready is gray, with the frame "cardFrameOff".
    const isKnown = activated || isReady;
    this.name = `gu${templateId}`;
    this.photoView.skin = AssetsUtil.getGuPhoto(templateId);
    this.photoView.gray = !isKnown;
    this.frameView.skin = skinUrl(isKnown ? (`cardFrame${qualityIndex(color)}` as SkinName) : 'cardFrameOff');
    this.readyView.visible = this.pays = isReady;
    this.nameLabel.text = name;
    this.nameLabel.color = isKnown ? ColorTemplate.getHexColor(color) : onDark.soft;
    Object.assign(this.starView, { star, total: gu.getTopStar(), visible: activated }).show();
    showRedDot(this, isReady || gu.hasFlag(Gu.FLAG_STAR | Gu.FLAG_WASH | Gu.FLAG_TALENT), this.width - 8, 8);
  }
}
