import { ListProxy } from '@/component';
import { AwardResultViewItem_104_96, enterAwards } from '@/component/award/AwardResultViewItem';
import type { Named } from '@/component/layout';
import { fontSize, onDark } from '@/component/layout/tokens';
import { ClientConfig } from '@/conf/ClientConfig';
import { AwardItem } from '@/conf/item/AwardItem';
import { Ease, type PointerEvt, Rect, Tween } from '@/engine';
import { AssetsUtil } from '@/media/AssetsUtil';
import { GameData } from '@/model/meta/GameData';
import { SpeedUtil } from '@/utils/SpeedUtil';
import { leaderOf } from '../resultPictures';
import { FightResultView } from './FightResultView';
import { FightResultViewWarriorItem } from './FightResultViewWarriorItem';
import type layout from './FightResultWinView.layout';
import { fitRow } from './fitRow';

const OPENING = 'popup_show_tween';
/** Room of the awards and of the details, which the screen does without where there are none. */
const COMMON_AWARD_VIEW_HEIGHT = 230;
const COMMON_INFO_VIEW_HEIGHT = 200;

/** What the board has for the awards, and around everything on it. */
const BOARD_AWARDS = 208;
const BOARD_RIM = 34;

const OPEN_MS = 400;
const GROUND_DELAY = 100;
const TIME_TITLE_OUT_SHOW = 300;
const TIME_FLOAT = 300;
const TIME_FLOAT_DELAY = 250;
/** The next thing comes while the last one still moves. */
const OVERLAP = 100;
const OFFSET_Y = 200;

const TITLE_SIZE = 720;
const AWARD_WIDTH = 104;
const AWARD_GAP = 12;
/** Whole cells fill the row, so a line below it says that it goes on. */
const MORE_Y = 164;
const TURN = 0.3;
const TEAM_POINT = 21;

export interface FightResultWinView extends Named<typeof layout> {}

/** A victory: the turning title, what there is to tell, and the awards. */
export class FightResultWinView extends FightResultView {
  awardItems: AwardItem[] = [];
  /** What the list shows: experience is told elsewhere. */
  exceptExpAwardItems: AwardItem[] = [];
  /** Of the ring behind the title. */
  angle = 0;
  /** Awards of one kind share a cell. */
  protected readonly mergesAwards: boolean = true;

  protected override init(): void {
    const { awardList, bottomView, titleContent } = this;
    awardList.itemRender = AwardResultViewItem_104_96;
    enterAwards(awardList);
    new ListProxy(awardList);
    this.warriorList.itemRender = FightResultViewWarriorItem;
    // The title lies below, and takes its own taps.
    bottomView.hitArea = new Rect(0, TITLE_SIZE, TITLE_SIZE, TITLE_SIZE);
    bottomView.on('click', this, this.confirm);
    this.yesBtn.on('click', this, this.next);
    this.cancelBtn.on('click', this, this.cancel);
    this.confirmBtn.on('click', this, this.confirm);
    this.replayBtn.on('click', this, this.replay);
    awardList.on('click', this, this.onAwardListClick);
    titleContent.on('click', this, this.onClickBox);
    this.infoImg.on('click', this, this.onNotClose);
    this.awardImg.on('click', this, this.onNotClose);
    this.autoStartNextBox.visible = false;
    this.frameLoop(1, this, this.onFrame);
    this.showEnd = false;
  }

  protected override draw(): void {
    const { awardImg, awardList, mainView, result } = this;
    this.confirmBtn.visible = !ClientConfig.recordData;
    this.yesBtn.visible = this.cancelBtn.visible = false;
    const leader = leaderOf(this.record);
    if (leader) this.heroImg.skin = AssetsUtil.getWinnerBodyUrl(leader);

    const isKnown = (award: AwardItem) => !!award.getTemplate();
    this.awardItems = AwardItem.generate(result.reliableList, this.mergesAwards).filter(isKnown);
    this.exceptExpAwardItems = AwardItem.generateExceptExp(result.reliableList, this.mergesAwards)
      .filter(isKnown)
      .sort(this.itemListSort);
    awardImg.visible = this.awardItems.length > 0;
    if (!awardImg.visible) mainView.height -= COMMON_AWARD_VIEW_HEIGHT;
    if (!fitRow(awardList, this.exceptExpAwardItems.length, AWARD_WIDTH, AWARD_GAP)) {
      const style = { font: 'body', size: fontSize.tiny, color: onDark.soft, align: 'center' } as const;
      this.awardView.graphics.fillText('左右滑動查看更多', awardImg.width / 2, MORE_Y, style);
    }

    if (this.infoImg.visible) {
      const { defender, defenderTeam } = this.record;
      this.drawInfo(80, '恭喜你戰勝<#o>{0}<#n>', (defenderTeam ?? defender).name);
    } else mainView.height -= COMMON_INFO_VIEW_HEIGHT;

    const room = (this.infoImg.visible ? COMMON_INFO_VIEW_HEIGHT : 0) + (this.showsAwards ? BOARD_AWARDS : 0);
    this.boardBg.visible = room > 0;
    this.boardBg.height = room + BOARD_RIM;
  }

  override refreshCountDown(): void {
    this.drawHint();
  }

  protected drawHint(pattern?: string): void {
    const { mainView } = this;
    this.drawCountDown(this.countDownView.graphics, mainView.width / 2, mainView.height + 10, pattern);
  }

  onFrame(): void {
    this.angle += TURN;
    this.titleCircle.rotation = this.angle;
  }

  /** Beside the pictures in the box. */
  onClickBox(e: PointerEvt): void {
    if (e.target === this.titleContent && this.closeAnyWhere) this.onClose(e);
  }

  /** A tap there is none beside the screen. */
  onNotClose(): void {}

  onAwardListClick(e: PointerEvt): void {
    e.stopPropagation();
  }

  /** A line below the title of the details, by its distance from that. */
  protected drawInfo(y: number, pattern: string, ...values: (string | number)[]): void {
    const { width, height } = this.infoImg;
    this.drawLine(this.infoView.graphics, width / 2, height + y, pattern, ...values);
  }

  protected override startOpening(): void {
    const { bottomBg, mainView } = this;
    mainView.scale(0);
    mainView.alpha = bottomBg.alpha = 0;
    this.titleText.visible = false;
    this.boardBg.alpha = this.infoImg.alpha = this.awardImg.alpha = this.bottomView.alpha = 0;
    GameData.uiStatus.lock(OPENING, this);
    const ms = SpeedUtil.transformTime(OPEN_MS);
    Tween.to(bottomBg, { alpha: 1 }, ms, Ease.backOut, null, SpeedUtil.transformTime(GROUND_DELAY));
    this.showTween = Tween.to(mainView, { alpha: 1, scaleX: 1, scaleY: 1 }, ms, Ease.backOut, () => this.showTitle());
  }

  /** The title falls into place, then the details rise and the awards sink. */
  protected showTitle(): void {
    const { awardImg, infoImg, showsAwards, titleText } = this;
    this.showTween = null;
    titleText.visible = true;
    titleText.scale(3);
    Tween.to(titleText, { scaleX: 1, scaleY: 1 }, SpeedUtil.transformTime(TIME_TITLE_OUT_SHOW), Ease.backOut);
    Tween.to(this.boardBg, { alpha: 1 }, SpeedUtil.transformTime(TIME_FLOAT), Ease.sineInOut);

    const float = (bar: typeof infoImg, place: 'y' | 'bottom', wait: number) => {
      const end = bar[place];
      bar[place] = place === 'y' ? end + OFFSET_Y : end - OFFSET_Y;
      const ms = SpeedUtil.transformTime(TIME_FLOAT);
      Tween.to(bar, { alpha: 1, [place]: end }, ms, Ease.sineInOut, null, SpeedUtil.transformTime(wait));
    };
    let delay = TIME_FLOAT_DELAY;
    if (infoImg.visible) {
      float(infoImg, 'y', delay);
      if (showsAwards) delay += TIME_FLOAT - OVERLAP;
    }
    if (showsAwards) float(awardImg, 'bottom', delay);
    this.timerOnce(SpeedUtil.transformTime(TIME_FLOAT + delay - OVERLAP), this, this.setAward);
  }

  protected setAward(): void {
    this.awardList.array = this.exceptExpAwardItems;
    const ms = SpeedUtil.transformTime(TIME_FLOAT);
    this.showTween = Tween.to(this.bottomView, { alpha: 1 }, ms, Ease.sineInOut, () => this.showHandler());
    this.showEnd = true;
  }

  /** Experience alone gets no title, except after a fight of a team. */
  private get showsAwards(): boolean {
    return this.awardImg.visible && (this.exceptExpAwardItems.length > 0 || this.record.type === TEAM_POINT);
  }
}
