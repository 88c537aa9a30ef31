import {
  AwardStrip,
  CdContext,
  CdView,
  CountDownView,
  ItemTooltip,
  StagePicture,
  showRedDot,
  TooltipProxy,
  writeIn,
} from '@/component';
import type { Named } from '@/component/layout';
import { skinUrl } from '@/component/layout/skins';
import { ink, onDark } from '@/component/layout/tokens';
import { ClientConfig } from '@/conf/ClientConfig';
import { GameConfig } from '@/conf/GameConfig';
import { TipsView } from '@/core/ui';
import { Dispatcher, Ease, Tween } from '@/engine';
import { AssetsUtil } from '@/media/AssetsUtil';
import { TextUtil } from '@/media/TextUtil';
import { UIUtil } from '@/media/UIUtil';
import type { ContestRound } from '@/model/meta/career/contestRounds';
import { getContestActivity } from '@/model/meta/career/contests';
import { GameData } from '@/model/meta/GameData';
import { GameResource } from '@/utils/GameResource';
import { SpeedUtil } from '@/utils/SpeedUtil';
import { SECOND } from '@/utils/spans';
import { AbstractFullPopup } from '@/view';
import { contestWords } from '../contestWords';
import type layout from './ContestGameView.layout';

/** Now each second counts. */
const LAST_SECONDS = 10;
const BEAT = { scale: 1.3, ms: 240 };
const SHADE = 0.5;
/** The share of the free height above the board. */
const LOWERED = 0.94;
/** Room for the clock. */
const CLOCK = 84;

export interface GameLook {
  /** How to play, and what wins. Tagged texts. */
  rules: [how: string, goal: string];
  /** The item that brings rewarded plays. */
  item: number;
  /** Another landscape than that with the people who look on. */
  picture?: string;
}

export interface ContestGameView extends Named<typeof layout> {}

/**
 * What the small games of all contests share: the awards with the plays that still bring them, the cover with the rules, and
 * the clock. Raises "E_START", and "E_TIME_OVER" when the time of the round is up.
 */
export abstract class ContestGameView<
  Round extends ContestRound<string> = ContestRound<string>,
> extends AbstractFullPopup {
  abstract readonly info: Round;
  readonly template = GameConfig.getContestFlipTemplate(GameData.globalInfo.contestType)!;
  private readonly cd = GameData.profile.getCd(this.template.cd);
  /** Of the round. */
  durationTime = 0;

  constructor(private readonly look: GameLook) {
    super();
  }

  override createChildren(): void {
    super.createChildren();
    const { look, template, cd } = this;
    const { type, awards } = template;
    this.pictureBox.addChild(new StagePicture(AssetsUtil.getContestUrl(type, look.picture ?? 'bg.jpg')));
    this.titleLabel.text = contestWords(type).game;
    const awardList = this.awardBox.addChild(new AwardStrip(72));
    awardList.width = this.awardBox.width;
    awardList.setAwards(awards);
    const icon = { iconTex: UIUtil.getMiddleItemUrl(look.item), itemTemplateId: look.item, showMax: false };
    this.cdBg.addChild(
      new CdView(new CdContext({ cd, desc: '獎勵次數：', fontColor: onDark.text, fontSize: 24, ...icon })),
    ).centerY = 0;
    new TooltipProxy(this.remindBtn, GameConfig.getItemTemplate(look.item), ItemTooltip);
    this.shade.graphics.drawRect(0, 0, this.darkBg.width, this.darkBg.height, ink[900]);
    this.shade.alpha = SHADE;
    this.startBtn.on('click', this, this.start);
    this.darkBg.on('click', this, this.onDark);
    this.drawRuleText();
    this.initTime();
    cd.onUpdate(this, this.refreshStartBtnTip);
    this.refreshStartBtnTip();
    this.drawClock();
  }

  /** The board leaves what a tall stage has to spare to those who look on above it. */
  override layout(): void {
    super.layout();
    const [top, bottom] = [84, ClientConfig.height - 118 - this.awardBg.height];
    const height = this.boardHeight + CLOCK;
    this.playBox.y = Math.round(top + CLOCK + Math.max(0, (bottom - top - height) * LOWERED));
  }

  protected get boardHeight(): number {
    return this.playBox.height;
  }

  /** `shows`: nothing is being played. */
  showCover(shows: boolean): void {
    this.darkBg.visible = shows;
    if (!shows) return;
    this.durationTime = 0;
    this.drawClock();
  }

  protected get coverTip(): string {
    return '請點擊開始遊戲';
  }

  private start(e: { stopPropagation(): void }): void {
    e.stopPropagation();
    Dispatcher.dispatch(this, 'E_START');
  }

  private onDark(): void {
    TipsView.showAlert(this.coverTip);
  }

  private drawRuleText(): void {
    const [how, goal] = this.look.rules;
    writeIn(this.ruleBox, how, { on: 'dark', size: 25, align: 'center' });
    writeIn(this.goalBox, goal, { on: 'dark', size: 25, align: 'center' });
  }

  private refreshStartBtnTip(): void {
    const isPaid = this.cd.getValue() > 0;
    this.cdBg.visible = isPaid;
    this.usedBox.visible = this.remindBtn.visible = !isPaid;
    writeIn(this.usedBox, '今日獎勵次數已用完', { on: 'dark', size: 22, align: 'right' });
    showRedDot(this.startBtn, isPaid);
  }

  startClock(): void {
    this.durationTime = 0;
    this.timerLoop(SECOND, this, this.onTimer);
    this.onTimer();
  }

  stopClock(): void {
    this.clearTimer(this, this.onTimer);
  }

  /** The time is up when it reads 0. */
  private onTimer(): void {
    this.drawClock();
    if (this.durationTime < this.template.limitTime) {
      this.durationTime++;
      return;
    }
    this.stopClock();
    Dispatcher.dispatch(this, 'E_TIME_OVER');
  }

  private drawClock(): void {
    const { clockLabel, template, durationTime } = this;
    const left = template.limitTime - durationTime;
    const isLast = durationTime > 0 && left <= LAST_SECONDS;
    clockLabel.text = GameResource.fill('{0}秒', left);
    clockLabel.color = isLast ? onDark.bad : onDark.number;
    if (!isLast) return;
    clockLabel.zoom = BEAT.scale;
    Tween.to(clockLabel, { zoom: 1 }, SpeedUtil.transformTime(BEAT.ms), Ease.sineOut, null, 0, true);
  }

  /** How long the contest lasts. */
  private initTime(): void {
    const time = this.timeBox.addChild(new CountDownView());
    time.anchorX = 1;
    const look = { colorMap: TextUtil.colorDarkMap, color: onDark.text, fontSize: 20 };
    time.setData(getContestActivity()?.stopTime ?? 0, '<#82FF30>{0}<#n>後結束', null, null, skinUrl('veil'), look);
  }
}
