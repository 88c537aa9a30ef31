import { skins, skinUrl } from '@/component/layout/skins';
import { TextureUtil } from '@/component/layout/TextureUtil';
import { gold, onDark } from '@/component/layout/tokens';
import { Dispatcher, drawPicture, Sprite, stamp } from '@/engine';
import type { Feature } from '@/model/meta/feature/Feature';
import { GameData } from '@/model/meta/GameData';
import { drawFeatureIcon, drawFeatureTab, drawFloatingName } from './drawFeature';
import { FeatureBubble } from './FeatureBubble';

/** On the navigation bar, or as a round button that floats over the scene. */
export type FeatureButtonLook = 'bar' | 'round';

const WIDTH = 88;
const MIDDLE = WIDTH / 2;
/** Names of neighbours must not run into one another. */
const NAME_ROOM = WIDTH - 12;

/**
 * A button of the main screen that leads to a feature, with its red dot. Raises "OPEN_FEATURE" with the feature, also when
 * that is closed: then the player reads what opens it.
 */
export class FeatureButton extends Sprite {
  static readonly WIDTH = WIDTH;
  static readonly HEIGHT = 92;

  private bubble: FeatureBubble | null = null;

  constructor(
    readonly feature: Feature,
    private readonly look: FeatureButtonLook,
  ) {
    super();
    this.name = `feature${feature.id}`;
    this.size(WIDTH, FeatureButton.HEIGHT);
    this.on('mousedown', null, () => stamp(this));
    this.on('click', this, this.onTap);
    feature.onUpdate(this, this.refresh);
    if (look === 'bar') GameData.featureData.onUpdate(this, this.refresh);
    this.refresh();
  }

  /** Draws anew before the next picture, however often the feature has changed until then. */
  refresh(): void {
    this.callLater(this, this.draw);
  }

  protected onTap(): void {
    Dispatcher.dispatch(this, 'OPEN_FEATURE', this.feature);
  }

  private draw(): void {
    const { feature } = this;
    this.graphics.clear();
    if (this.look === 'round') this.drawRound();
    else drawFeatureTab(this, feature, GameData.featureData.selectedNavigate === feature.id, feature.displayTipNum > 0);
  }

  private drawRound(): void {
    const { graphics, feature } = this;
    const { width, height } = skins.featureRound;
    drawPicture(graphics, skinUrl('featureRound'), MIDDLE - width / 2, 38 - height / 2);
    drawFeatureIcon(this, feature, MIDDLE, 36, 62);
    const name = feature.getTemplate()?.name ?? '';
    drawFloatingName(graphics, name, MIDDLE, 77, NAME_ROOM, feature.open ? onDark.text : gold[300]);
    if (feature.displayTipNum > 0) TextureUtil.drawTipAlert(graphics, MIDDLE + 27, 13);
    this.drawBubble();
  }

  /** The button comes to the front, so that its bubble lies over its neighbours. */
  private drawBubble(): void {
    const text = this.feature.open ? this.feature.bubbleInfo?.content : '';
    if (!text) {
      this.bubble?.destroy();
      this.bubble = null;
      return;
    }
    this.bubble ??= this.addChild(new FeatureBubble(4, 36));
    this.bubble.say(text);
    this.parent?.addChild(this);
  }
}
