/*
 * Fills the result popup from an AirWarResultData and plays its opening. createChildren chooses
 * the pictures and words by victory or defeat and sets the bars running; startOpening then moves
 * the parts into place. What the buttons do isn't decided here but in the mediator.
 */
import type { Named } from '@/component/layout';
import { OWN_FIGURE } from '@/conf/look/look';
import { Ease, Tween } from '@/engine';
import { AssetsUtil } from '@/media/AssetsUtil';
import { GameResource } from '@/utils/GameResource';
import { SpeedUtil } from '@/utils/SpeedUtil';
import { AbstractFullPopup } from '@/view';
import type { AirWarResultData } from './AirWarResultData';
import type layout from './AirWarResultView.layout';

const [STAMP_MS, RISE_MS, FILL_MS] = [300, 300, 640];
const RISE = 60;

/**
 * Merges with the class below, which gives it the layout's vars as typed fields without declaring
 * each one.
 */
export interface AirWarResultView extends Named<typeof layout> {}

/** How a flight has ended, against all that the point had. */
export class AirWarResultView extends AbstractFullPopup {
  override modalAlpha = 0.82;
  override celebrates = true;
  /** A tap beside the buttons leaves the game. One that was begun in the flight doesn't. */
  override closeAnyWhere = true;

  constructor(readonly result: AirWarResultData) {
    super(true);
  }

  override createChildren(): void {
    super.createChildren();
    const { result, verdictImg } = this;
    const { win, enemyNum, bossNum } = result;
    const point = result.getPointTemplate();
    this.lightImg.visible = verdictImg.visible = win;
    this.discImg.skin = `ui/bg/fight_result_${win ? 'win_img' : 'lose'}.png`;
    this.heroImg.skin = win ? AssetsUtil.getWinnerBodyUrl(OWN_FIGURE) : AssetsUtil.getLoserBodyUrl(OWN_FIGURE);
    const order = GameResource.fill('第{0}關', GameResource.getCNDigits(point?.order ?? 1));
    this.stageLabel.text = `${point?.getChapterTemplate()?.name ?? ''}　${order}`;
    this.wordLabel.text = win ? '雲開霧散，一路無阻' : '墨浪未平，擦乾劍再來';
    this.tell('enemy', enemyNum, result.getEnemyCountNum());
    this.tell('boss', bossNum, result.getBossCountNum());
    // A lost point doesn't count as progress: at the third point of ten, a victory shows 3/10 and
    // a defeat 2/10.
    this.tell('point', (point?.order ?? 1) - (win ? 0 : 1), result.getPointCountNum());
    this.confirmBtn.visible = win && !!point?.next;
  }

  override onEscape(): boolean {
    this.onClose();
    return true;
  }

  /**
   * The verdict shrinks from three times its size while the paper rises by 60 pixels. The buttons
   * wait until the paper has arrived, and showHandler is called once they have faded in. After a
   * defeat the verdict's tween runs too, but the image is invisible.
   */
  protected override startOpening(): void {
    const { paperBox, buttonBox, verdictImg } = this;
    const [stamp, rise] = [STAMP_MS, RISE_MS].map(SpeedUtil.transformTime);
    Tween.from(verdictImg, { scaleX: 3, scaleY: 3, alpha: 0 }, stamp, Ease.backOut);
    Tween.from(paperBox, { y: paperBox.y + RISE, alpha: 0 }, rise, Ease.cubicOut);
    Tween.from(buttonBox, { alpha: 0 }, rise, Ease.linear, () => this.showHandler(), rise);
  }

  private tell(name: 'enemy' | 'boss' | 'point', value: number, of: number): void {
    this[`${name}Label`].text = `${value}/${of}`;
    // A bar takes a share from 0 to 1, so 45 of 60 fills it to 0.75. A point without any bosses
    // has a total of 0 and gets an empty bar instead of a division by zero.
    Tween.to(this[`${name}Bar`], { value: of ? value / of : 0 }, SpeedUtil.transformTime(FILL_MS), Ease.sineOut);
  }
}
