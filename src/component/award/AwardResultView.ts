import { turnForever } from '@/component/decoration/motions';
import { Sparkles } from '@/component/decoration/Sparkles';
import type { Named } from '@/component/layout';
import { motion, onPaper } from '@/component/layout/tokens';
import { RESULT_SCENE } from '@/conf/addresses';
import type { AwardItem } from '@/conf/item/AwardItem';
import type { AwardResult } from '@/core/ui';
import { Ease, Handler, loader, Point, type PointerEvt, Tween } from '@/engine';
import { SoundUtil } from '@/media/SoundUtil';
import { TextUtil } from '@/media/TextUtil';
import { GameData } from '@/model/meta/GameData';
import { SpeedUtil } from '@/utils/SpeedUtil';
import { AbstractPopup, OPENING } from '@/view';
import { dialogText } from '../dialog/dialogText';
import { CloseCountDown } from '../result/CloseCountDown';
import { Rays } from '../result/Rays';
import { CHIME } from '../result/ResultPopup';
import type layout from './AwardResultView.layout';
import { AwardResultViewItem, enterAwards } from './AwardResultViewItem';

const TOP = 56;
const BOTTOM = 52;
const TEXT_WIDTH = 560;
const CELL = 88;
const COLUMNS = 5;
/** More of them scroll, which the half line at the end shows. */
const MAX_LINES = 4.5;
const TURN_MS = 20_000;
const RAYS = 720;
const FADE_MS = 400;
const LIGHTS = { x: 130, y: -190, width: 460, height: 180, number: 14 };

export interface AwardResultView extends Named<typeof layout> {}

/** What the player has just got, before the sun. */
export class AwardResultView extends AbstractPopup {
  override celebrates = true;

  readonly countDown = new CloseCountDown('beside');

  constructor(
    readonly result: AwardResult,
    private readonly awards: AwardItem[],
  ) {
    super(true);
  }

  override createChildren(): void {
    super.createChildren();
    const { awardList, awards, result } = this;
    const textHeight = result.content ? this.writeContent(result.content) : 0;
    awardList.itemRender = AwardResultViewItem;
    enterAwards(awardList);
    const columns = Math.min(COLUMNS, awards.length);
    const lines = Math.ceil(awards.length / COLUMNS);
    awardList.repeatX = columns;
    awardList.size(
      columns * awardList.cellWidth - awardList.spaceX,
      Math.min(MAX_LINES, lines) * awardList.cellHeight - awardList.spaceY,
    );
    awardList.pos((this.width - awardList.width) / 2, TOP + textHeight);
    this.height = awardList.y + awardList.height + BOTTOM;
    this.shareBtn.visible = !!result.showShare;
    this.addRays();
    this.addChild(Sparkles.lighten(LIGHTS, { ...LIGHTS, seed: 1 }));
    Object.assign(this.addChild(this.countDown), { centerX: 0, bottom: -58 });
    this.on('click', this, this.onTap);
  }

  override showHandler(): void {
    super.showHandler();
    this.awardList.array = this.awards;
  }

  /** What is seen of the awards, with where it lies on the stage. */
  get shownAwards(): { id: number; place: Point }[] {
    return this.awardList.cells.map((cell) => ({
      id: cell.dataSource.id,
      place: cell.localToGlobal(new Point(CELL / 2, CELL / 2)),
    }));
  }

  /** There is no other button: the back key closes it. */
  override onEscape(): boolean {
    this.onClose();
    return true;
  }

  /** The player reads what he has got, and goes on. */
  protected override get needsPictures(): boolean {
    return false;
  }

  protected override startOpening(): void {
    GameData.uiStatus.lock(OPENING, this);
    SoundUtil.playTemplate(this.result.sound ?? CHIME);
    const ms = SpeedUtil.transformTime(motion.unroll);
    // It hides the sun, which rises behind it.
    this.showTween = Tween.from(this.bg, { scaleX: 0.4 }, ms, Ease.cubicOut, () => this.showHandler());
    Tween.from(this.disc, { y: 120 }, ms * 2, Ease.backOut);
    Tween.from(this.halo, { alpha: 0 }, ms * 2);
    Tween.from(this.raysView, { scaleX: 0, scaleY: 0, alpha: 0 }, ms * 3, Ease.cubicOut);
    Tween.from(this.titleLabel, { alpha: 0 }, ms, Ease.sineOut, null, ms);
    turnForever(this.halo, TURN_MS);
  }

  /** It doesn't wait for them, so they may come late: then they grow bright, and don't flash up. */
  private addRays(): void {
    const rays = this.raysView.addChild(new Rays(RAYS));
    const url = RESULT_SCENE.rays;
    if (loader.getRes(url)) return;
    loader.load(
      url,
      Handler.create(rays, () => Tween.from(rays, { alpha: 0 }, FADE_MS)),
    );
  }

  /** Anywhere but on the awards themselves, which tell what they are. */
  private onTap(e: PointerEvt): void {
    if (!this.awardList.contains(e.target) && !this.shareBtn.contains(e.target)) this.onClose(e);
  }

  /** Gives the height that it takes. */
  private writeContent(content: string): number {
    const text = this.addChild(TextUtil.createHtmlDivElement(24, true, onPaper.text, 'center'));
    text.style.width = TEXT_WIDTH;
    text.style.leading = 8;
    text.innerHTML = dialogText(content);
    text.pos((this.width - TEXT_WIDTH) / 2, TOP - 14);
    return text.contextHeight + 12;
  }
}
