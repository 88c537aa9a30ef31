import type { Named } from '@/component/layout';
import { Dispatcher, Ease, Point, Tween } from '@/engine';
import { AssetsUtil } from '@/media/AssetsUtil';
import type { OpenTreasureFragment } from '@/model/meta/activity/OpenTreasureFragment';
import { AbstractPopup } from '@/view';
import type layout from './OpenTreasureFragmentView.layout';
import { CELL } from './OpenTreasureViewItem';

/** The rays turn by a degree each 25 ms, then the piece flies. None of this follows the game's rate. */
const TURN = { degrees: 31, ms: 31 * 25 };
const FLIGHT_MS = 600;
const FADE_MS = 500;

export interface OpenTreasureFragmentView extends Named<typeof layout> {}

/** Shows a piece of the treasure map that was just won, and lets it fly to its place. */
export class OpenTreasureFragmentView extends AbstractPopup {
  override closeAnyWhere = false;

  /** `place`: the upper left corner of its cell, on the stage. */
  constructor(
    private readonly fragment: OpenTreasureFragment,
    private readonly place: Point,
  ) {
    super();
  }

  override createChildren(): void {
    super.createChildren();
    this.fragmentImg.skin = AssetsUtil.getOpenTreasureFragment(this.fragment.pos);
  }

  override showHandler(): void {
    super.showHandler();
    this.callLater(this, this.turn);
  }

  /** It wouldn't be seen to fly. */
  protected override get needsPictures(): boolean {
    return true;
  }

  private turn(): void {
    Tween.from(this.fragmentImg, { scaleX: 0.3, scaleY: 0.3, alpha: 0 }, TURN.ms / 2, Ease.backOut);
    Tween.to(this.bg, { rotation: TURN.degrees }, TURN.ms, Ease.linear, () => this.fly());
  }

  private fly(): void {
    const { bg, captionLabel, fragmentImg, place } = this;
    captionLabel.visible = false;
    const { x, y } = this.globalToLocal(new Point(place.x + CELL / 2, place.y + CELL / 2));
    const scale = CELL / fragmentImg.width;
    Tween.to(bg, { alpha: 0 }, FLIGHT_MS, Ease.linear);
    Tween.to(fragmentImg, { x, y, scaleX: scale, scaleY: scale }, FLIGHT_MS, Ease.linear, () => this.land());
  }

  private land(): void {
    const { fragment } = this;
    fragment.showFragment = true;
    fragment.update();
    Tween.to(this, { alpha: 0 }, FADE_MS, Ease.linear);
    Dispatcher.dispatch(this, 'END_EFFECT');
  }
}
