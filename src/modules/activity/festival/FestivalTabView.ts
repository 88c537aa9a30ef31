import { FeatureWith_128 } from '@/component/feature/tabs';
import { TextureUtil } from '@/component/layout/TextureUtil';
import { drawPicture } from '@/engine';
import { AssetsUtil } from '@/media/AssetsUtil';
import { GameData } from '@/model/meta/GameData';

const SELECTED = 1;
const DOT_INSET = 26;
const DOT_TOP = 24;

/** A lantern for each event, lit while its page shows. The festival that is on has its own. */
export class FestivalTabView extends FeatureWith_128 {
  constructor() {
    super(128, 128);
  }

  protected override draw(): void {
    const { graphics, width, height, feature } = this;
    graphics.clear();
    if (!feature) return;
    const isOn = feature.hasFlag(SELECTED);
    const urls = [isOn, !isOn].map((on) =>
      AssetsUtil.getFeatureTabUrl(on ? 'on' : 'off', feature.id, GameData.globalInfo.festivalLinkage),
    );
    for (const url of urls) AssetsUtil.featurePool.putItem(url, this);
    drawPicture(graphics, urls[0], 0, 0, width, height);
    // The other one is needed at the next tap.
    AssetsUtil.preLoad(urls[1], null, AssetsUtil.featurePool);
    if (this.isShowTip()) TextureUtil.drawTipAlert(graphics, width - DOT_INSET, DOT_TOP);
  }
}
