import { skins, skinUrl } from '@/component/layout/skins';
import { gold, ink, lacquer, onDark, seal } from '@/component/layout/tokens';
import { Dispatcher, drawPicture, measureTextWidth, Sprite, stamp } from '@/engine';
import type { Feature } from '@/model/meta/Feature';
import { GameData } from '@/model/meta/GameData';
import { AssetsUtil } from '@/utils/AssetsUtil';
import { TextureUtil } from '@/utils/TextureUtil';

/** On the navigation bar, or as a round button that floats over the scene. */
export type FeatureButtonLook = 'bar' | 'round';

const WIDTH = 88;
const MIDDLE = WIDTH / 2;
const LABEL_SIZE = 21;
const SMALLEST_LABEL = 18;
/** How much of a closed feature is seen. */
const CLOSED = 0.5;

/**
 * A button of the main screen that leads to a feature, with its red dot. Raises "OPEN_FEATURE" with the feature, also when
 * that is closed: then the player reads what opens it.
 */
export class FeatureButton extends Sprite {
  static readonly WIDTH = WIDTH;
  static readonly HEIGHT = 92;

  constructor(
    readonly feature: Feature,
    private readonly look: FeatureButtonLook,
  ) {
    super();
    this.name = `feature${feature.id}`;
    this.size(WIDTH, FeatureButton.HEIGHT);
    this.on('mousedown', null, () => stamp(this));
    this.on('click', null, () => Dispatcher.dispatch(this, 'OPEN_FEATURE', feature));
    feature.onUpdate(this, this.refresh);
    if (look === 'bar') GameData.featureData.onUpdate(this, this.refresh);
    this.refresh();
  }

  /** Draws anew before the next picture, however often the feature has changed until then. */
  refresh(): void {
    this.callLater(this, this.draw);
  }

  override destroy(destroyChildren?: boolean): void {
    this.feature.offUpdate(this, this.refresh);
    GameData.featureData.offUpdate(this, this.refresh);
    super.destroy(destroyChildren);
  }

  private draw(): void {
    this.graphics.clear();
    if (this.look === 'bar') this.drawOnBar();
    else this.drawRound();
  }

  private drawOnBar(): void {
    const { graphics, feature } = this;
    const selected = GameData.featureData.selectedNavigate === feature.id;
    if (selected) {
      const { width, height, bleed } = skins.featureTabOn;
      drawPicture(graphics, skinUrl('featureTabOn'), -bleed[3], -14 - bleed[0], width, height);
    }
    this.drawIcon(selected ? 26 : 32, selected ? 70 : 60);
    if (selected) this.drawName(73, seal[700], null);
    else this.drawName(73, '#EBD9AE', lacquer[900]);
    if (feature.displayTipNum > 0) TextureUtil.drawTipAlert(graphics, 76, selected ? -2 : 8);
  }

  private drawRound(): void {
    const { graphics, feature } = this;
    const { width, height } = skins.featureRound;
    drawPicture(graphics, skinUrl('featureRound'), MIDDLE - width / 2, 38 - height / 2);
    this.drawIcon(36, 62);
    this.drawName(77, feature.open ? onDark.text : gold[300], ink[900]);
    if (feature.displayTipNum > 0) TextureUtil.drawTipAlert(graphics, MIDDLE + 27, 13);
  }

  private drawIcon(y: number, size: number): void {
    const { graphics, feature } = this;
    const url = AssetsUtil.getFeatureIconUrl(feature.getTemplate()?.icon || feature.id);
    AssetsUtil.featurePool.putItem(url, this);
    const opt = { alpha: feature.open ? 1 : CLOSED };
    drawPicture(graphics, url, MIDDLE - size / 2, y - size / 2, size, size, opt);
    if (!feature.open)
      drawPicture(graphics, skinUrl('lock'), MIDDLE + 8, y, skins.lock.width * 0.8, skins.lock.height * 0.8);
  }

  private drawName(y: number, color: string, stroke: string | null): void {
    const name = this.feature.getTemplate()?.name ?? '';
    const size = measureTextWidth(name, LABEL_SIZE, 'title') > WIDTH ? SMALLEST_LABEL : LABEL_SIZE;
    const rim = stroke ? { stroke, strokeWidth: 3 } : {};
    this.graphics.fillText(name, MIDDLE, y, { font: 'title', size, color, align: 'center', valign: 'middle', ...rim });
  }
}
