import { TipsView } from '@/core/ui';
import { Ease, loader, type Texture, Tween } from '@/engine';
import { AssetsUtil } from '@/media/AssetsUtil';
import { SpeedUtil } from '@/utils/SpeedUtil';
import { AbstractPopup, GameApp } from '@/view';

const STAY_MS = 1000;
const FADE_MS = 300;

/** The whole scene is known: says that the map has it now. */
export class PveClearanceView extends AbstractPopup {
  override closeAnyWhere = false;
  /** The scene that it speaks of stays in sight. */
  override modalAlpha = 0.25;
  override celebrates = true;

  constructor() {
    super(false);
    // The banner unrolls to both sides of this point, also when the stage changes meanwhile.
    this.size(0, 0);
  }

  override showHandler(): void {
    super.showHandler();
    const urls = [AssetsUtil.getUIBgUrl('pve_clearance_bg'), AssetsUtil.getImageText('pve_clearance_title')];
    for (const url of urls) AssetsUtil.commonPool.putItem(url, this);
    loader.load(urls, ([bg, text]: Texture[]) => !this.destroyed && this.start(bg, text));
  }

  private start(bg: Texture, text: Texture): void {
    const style = {
      bg,
      text,
      textStr: '場景地形已記錄至小地圖中',
      fontSize: 22,
      fontColor: '#b4d1e7',
      offsetY: 10,
      stayDuration: STAY_MS,
      complete: () => this.hide(),
    };
    TipsView.showScrollTextEffect(this.width / 2, this.height / 2, style, this);
  }

  private hide(): void {
    if (this.destroyed) return;
    this.event('E_PVE_RESULT_SHOW_FLY');
    GameApp.getInstance().checkCoverLayer(this);
    Tween.to(this, { alpha: 0 }, SpeedUtil.transformTime(FADE_MS), Ease.sineInOut, () => this.onClose());
  }
}
