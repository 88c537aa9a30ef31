import { AwardCell } from '@/component';
import { templateOf } from '@/component/item/shown';
import { TextureUtil } from '@/component/layout/TextureUtil';
import { paper } from '@/component/layout/tokens';

const CLAN_EXP = 10200005;
const MARK = 34;

/** An award of the clan battle. What the clan itself gets bears a seal. */
export class ClanItemView_88_80 extends AwardCell {
  private readonly sealLayer = this.addLayer(56);

  override onItemUpdate(): void {
    super.onItemUpdate();
    const { graphics } = this.sealLayer;
    graphics.clear();
    if (templateOf(this.item)?.id !== CLAN_EXP) return;
    TextureUtil.drawSkin(graphics, 'sealMark', -8, -8, MARK, MARK);
    graphics.fillText('盟', MARK / 2 - 8, MARK / 2 - 8, {
      font: 'title',
      size: 19,
      color: paper[50],
      align: 'center',
      valign: 'middle',
    });
  }
}
