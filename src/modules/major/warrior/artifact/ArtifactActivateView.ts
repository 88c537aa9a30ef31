import { AttrRows, attrLines, ItemViewWithNameV_104_96, ResultPopup } from '@/component';
import type { ArtifactSuitTemplate } from '@/conf/artifact/artifact';
import { GameConfig } from '@/conf/GameConfig';
import { Image } from '@/engine';
import { AssetsUtil } from '@/media/AssetsUtil';
import { GameResource } from '@/utils/GameResource';

const [WIDTH, HEIGHT] = [420, 360];

/** A suit has reached a step, which gives this. */
export class ArtifactActivateView extends ResultPopup {
  constructor(readonly suitTemplate: ArtifactSuitTemplate) {
    const { name, activateNum } = suitTemplate;
    super({ frame: 'card', title: GameResource.fill('{0}·集齊{1}件', name, activateNum) });
  }

  override createChildren(): void {
    super.createChildren();
    const picture = new Image(AssetsUtil.getArtifactUrl(this.suitTemplate.getArtifactAssets()));
    const rows = new AttrRows({ width: 480 });
    rows.setData(attrLines(this.suitTemplate));
    const { itemId } = this.suitTemplate;
    const gift = new ItemViewWithNameV_104_96();
    gift.dataSource = GameConfig.getItemTemplate(itemId);
    this.stack(picture.size(WIDTH, HEIGHT), rows, ...(itemId ? [gift] : []));
  }
}
