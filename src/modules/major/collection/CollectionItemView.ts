import { ListCell, StarView } from '@/component';
import { qualityIndex } from '@/component/growth/qualityIndex';
import type { Named } from '@/component/layout';
import { type SkinName, skinUrl } from '@/component/layout/skins';
import { onDark } from '@/component/layout/tokens';
import { ColorTemplate } from '@/conf/item/ColorTemplate';
import { AssetsUtil } from '@/media/AssetsUtil';
import type { CollectionItem } from '@/model/meta/devil/CollectionItem';
import { GameResource } from '@/utils/GameResource';
import type layout from './CollectionItemView.layout';

const STAR_SCALE = 0.72;
const STARS_Y = 196;

export interface CollectionItemView extends Named<typeof layout> {}

/** An antique on a card of its quality. One that the player lacks is grey, and tells how many fragments he has. */
export class CollectionItemView extends ListCell<CollectionItem> {
  protected readonly starView = new StarView();

  /** `raisedBy`: the card as it will be with so many more stars. */
  constructor(private readonly raisedBy = 0) {
    super();
    this.createView('CollectionItemView');
    this.addChild(this.starView).scale(STAR_SCALE).y = STARS_Y;
    this.starView.gray = 'ui/custom/star_30_gray_2.png';
  }

  protected draw(antique: CollectionItem): void {
    const { active, star, templateId } = antique;
    const { name, color } = antique.getTemplate();
    const { photoView, frameView, nameLabel, starView } = this;
    photoView.skin = AssetsUtil.getCollectionPhoto(templateId);
    photoView.gray = !active;
    frameView.skin = skinUrl(active ? (`cardFrame${qualityIndex(color)}` as SkinName) : 'cardFrameOff');
    nameLabel.text = name;
    nameLabel.color = active ? ColorTemplate.getHexColor(color) : onDark.soft;
    const { activeNum } = antique.getCollectTemplate();
    const held = antique.getFragmentNum();
    this.barView.visible = !active;
    this.barView.value = antique.isHeld() ? 1 : Math.min(1, held / activeNum);
    this.barView.label = antique.isHeld() ? '已尋得' : `${GameResource.getLongNumber(held)}/${activeNum}`;
    starView.visible = active;
    Object.assign(starView, { star: star + this.raisedBy, total: antique.getTopStar(), centerX: 0 }).show();
  }
}
