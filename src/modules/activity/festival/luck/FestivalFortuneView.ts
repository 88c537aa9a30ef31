import {
  ButterFlyView,
  CdContext,
  CdView,
  CountDownView,
  EffectView,
  Sparkles,
  showRedDot,
  WeatherView,
  writeIn,
} from '@/component';
import type { Named } from '@/component/layout';
import { onPaper } from '@/component/layout/tokens';
import { AreaActivityId } from '@/conf/activity/ActivityId';
import { GameConfig } from '@/conf/GameConfig';
import { FORTUNE_TICKET } from '@/conf/goods';
import { ColorTemplate } from '@/conf/item/ColorTemplate';
import { CounterId } from '@/conf/profile/CounterId';
import { chance, Dispatcher, drawRichText, measureTextWidth } from '@/engine';
import { AssetsUtil } from '@/media/AssetsUtil';
import { TextUtil } from '@/media/TextUtil';
import { FestivalFortuneAward, type FestivalFortuneLog } from '@/model/meta/festival/FestivalFortune';
import { FortuneDraw } from '@/model/meta/festival/FortuneDraw';
import { GameData } from '@/model/meta/GameData';
import { follow } from '@/model/meta/Updater';
import { DateUtil } from '@/utils/DateUtil';
import { GameResource } from '@/utils/GameResource';
import { DAY } from '@/utils/spans';
import { AbstractFullPopup } from '@/view';
import type layout from './FestivalFortuneView.layout';
import { FestivalFortuneViewItem } from './FestivalFortuneViewItem';

const SNOW = 704;
const STARS = { x: -300, y: 100, width: 600, height: 380, number: 17 };
const FIREWORKS = { every: 10, kinds: 7, x: [100, 550], y: [180, 480] };
/** The grand pool stands in the middle, above the others. */
const POOLS = [
  { x: 238, y: 0 },
  { x: 6, y: 56 },
  { x: 470, y: 56 },
];
const LINE = 30;
const STYLE = { font: 'body', size: 22, color: onPaper.text };

export interface FestivalFortuneView extends Named<typeof layout> {}

/** Pools that are drawn in the evening, and what earlier draws have brought. */
export class FestivalFortuneView extends AbstractFullPopup {
  private readonly awardList = POOLS.map(() => new FestivalFortuneViewItem());
  private currLogIndex = -1;
  private shownLog: FestivalFortuneLog | null = null;

  override createChildren(): void {
    super.createChildren();
    const { stopTime = 0 } = GameData.areaActivityData.getAreaActivity(AreaActivityId.FESTIVAL_FORTUNE) ?? {};
    this.timeBox.addChild(new CountDownView()).setData(stopTime, '<#g>{0}<#n>後結束');
    this.titleSp.addChild(Sparkles.lighten(STARS, { ...STARS, seed: 1 }));
    this.titleSp.addChild(new ButterFlyView()).pos(-300, 130).setData(ButterFlyView.WINGS);
    this.addChildAt(new WeatherView(SNOW), 1);
    this.countBg.addChild(
      new CdView(
        new CdContext({
          cd: GameData.profile.getCd(CounterId.FORTUNE_DRAWS),
          desc: '抽獎次數：',
          itemTemplateId: FORTUNE_TICKET,
          showMax: false,
          iconTex: AssetsUtil.getItemUrl(FORTUNE_TICKET),
        }),
      ),
    );
    for (const [i, { x, y }] of [...POOLS.entries()].reverse()) this.poolBox.addChild(this.awardList[i]).pos(x, y);
    this.leftBtn.on('click', this, () => this.switchLog(-1));
    this.rightBtn.on('click', this, () => this.switchLog(1));
    follow(this, GameData.festivalData.fortune, this.onUpdate);
    GameData.festivalData.fortune.onFlagChange(this, this.showQuestTip);
    this.timerLoop(1000, this, this.onTimer);
    this.frameLoop(FIREWORKS.every, this, this.showFirework);
    this.onUpdate();
    this.onTimer();
  }

  private onUpdate(): void {
    const { fortune } = GameData.festivalData;
    for (const [i, item] of this.awardList.entries()) item.setData(fortune.fortuneAwardList[i] ?? null);
    this.selectLog(Math.max(0, fortune.fortuneLogList.length - 1));
    this.showQuestTip();
  }

  private showQuestTip(): void {
    showRedDot(this.questBtn, GameData.festivalData.fortune.hasFlag(FortuneDraw.FLAG_QUEST));
  }

  /** One that shows already stays, unless the list is another. */
  private selectLog(index: number): void {
    const { fortuneLogList: logs } = GameData.festivalData.fortune;
    const log = logs[index] ?? null;
    if (index === this.currLogIndex && log === this.shownLog) return;
    this.currLogIndex = log ? index : -1;
    this.shownLog = log;
    this.leftBtn.visible = !!log && index > 0;
    this.rightBtn.visible = !!log && index < logs.length - 1;
    const title = log
      ? GameResource.fill('{0}開獎結果', DateUtil.format(log.resultTime, '{M}月{D}日'))
      : '暫無開獎記錄';
    writeIn(this.logTitleBox, title, { font: 'title', size: 28, align: 'center' });
    this.drawLog(log);
  }

  private switchLog(dir: number): void {
    if (GameData.festivalData.fortune.fortuneLogList[this.currLogIndex + dir]) this.selectLog(this.currLogIndex + dir);
  }

  private drawLog(log: FestivalFortuneLog | null): void {
    const { logSp, logPanel } = this;
    let y = 0;
    logSp.graphics.clear();
    for (const { award, profileList } of log?.logInfoList ?? []) {
      const template = GameConfig.getItemTemplate(award.id);
      const color = ColorTemplate.getHexColorInBright(template?.color ?? 0);
      const text = GameResource.fill('獎勵內容 <{0}>{1}x{2}<#n>', color, template?.name ?? '', award.num);
      drawRichText(logSp.graphics, TextUtil.parse(text), 0, y, STYLE);
      // Names are no markup.
      for (const line of linesOf(profileList ?? [], logPanel.width - 20)) {
        y += LINE;
        logSp.graphics.fillText(line, 0, y, STYLE);
      }
      y += LINE * 1.3;
    }
    logSp.size(logPanel.width - 20, y);
    logPanel.refresh();
    if (logPanel.vScrollBar) logPanel.vScrollBar.value = 0;
  }

  private onTimer(): void {
    const now = DateUtil.now();
    const time = DateUtil.getDailyTime(now);
    const { CHOOSE_END_TIME } = FestivalFortuneAward;
    const { stopTime = 0 } = GameData.areaActivityData.getAreaActivity(AreaActivityId.FESTIVAL_FORTUNE) ?? {};
    const isOpen = time < CHOOSE_END_TIME;
    const over = stopTime - now > DAY ? '本輪已結束，距離下一輪開始還有' : '中獎結果已經揭曉';
    writeIn(this.timeTextBg, isOpen ? '喜從天降即將揭曉' : over, { on: 'picture', size: 26, align: 'center' });
    this.downTimeLabel.text = DateUtil.formatTime((isOpen ? CHOOSE_END_TIME : DAY) - time, '{hh}:{mm}:{ss}');
    if (!isOpen) Dispatcher.dispatch(this, 'E_GET_LOTTERY');
  }

  private showFirework(): void {
    if (!this.isSeen) return;
    const { kinds, x, y } = FIREWORKS;
    const between = ([low, high]: number[]) => low + chance() * (high - low);
    const clip = this.fireWorkSp.addChild(EffectView.create()).pos(between(x), between(y));
    clip.setData(`firework_normal_00${1 + Math.floor(chance() * kinds)}`);
  }
}

/** The winners, as many in a line as it has room for. */
function linesOf(names: readonly string[], width: number): string[] {
  const lines = ['獲獎人員'];
  for (const name of names.length ? names : ['無']) {
    const longer = `${lines[lines.length - 1]} ${name}`;
    if (measureTextWidth(longer, STYLE.size, STYLE.font) > width) lines.push(name);
    else lines[lines.length - 1] = longer;
  }
  return lines;
}
