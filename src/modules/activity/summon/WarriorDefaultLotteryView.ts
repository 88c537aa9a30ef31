import { AwardBoxBar, AwardStrip, type BoxStop, Sparkles, showRedDot, writeIn } from '@/component';
import type { Named } from '@/component/layout';
import { onPaper } from '@/component/layout/tokens';
import { FeatureId } from '@/conf/feature/FeatureId';
import { AwardItem } from '@/conf/item/AwardItem';
import { CounterId } from '@/conf/profile/CounterId';
import { Dispatcher, type Sprite } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import type { LotteryWeekCountAward } from '@/model/meta/summon/LotteryWeekCountAward';
import { isAdvanced } from '@/model/meta/summon/ThousandLottery';
import { COMMON_POOL, RELATION_POOL } from '@/model/meta/summon/WarriorLottery';
import { DateUtil } from '@/utils/DateUtil';
import { GameResource } from '@/utils/GameResource';
import type { PoolChoice } from '../commands';
import { FeaturedHero, type HeroPlace } from './FeaturedHero';
import { PoolView } from './PoolView';
import type layout from './WarriorDefaultLotteryView.layout';

const FRONT = { y: 804, scale: 0.72 };
const BACK = { y: 770, scale: 0.58 };
const placeAt = (x: number, bannerX: number): HeroPlace => ({ x, ...BACK, banner: [bannerX, 280, 0.66] });
/** In the common pool the two leave room for the week's bar. */
const PLACES = {
  [COMMON_POOL]: [placeAt(226, 14), placeAt(444, 544)],
  [RELATION_POOL]: [placeAt(256, 26), placeAt(486, 636)],
};
const LIGHTS = { x: 40, y: 240, width: 640, height: 480, number: 18 };

export interface WeekStop extends BoxStop {
  record: LotteryWeekCountAward;
}

export interface WarriorDefaultLotteryView extends Named<typeof layout> {}

/** The common and the relation pool. A tap on the hero in front raises "E_PREVIEW" with his form. */
export class WarriorDefaultLotteryView extends PoolView {
  readonly defaultType: number;
  private initSelectId: number;
  private readonly heroes = PLACES[COMMON_POOL].map((place) => new FeaturedHero('lotteryInfo', place));
  private front: FeaturedHero | null = null;
  private shownInfo = 0;
  private readonly bestAwards = new AwardStrip(70);
  private bar!: AwardBoxBar<WeekStop>;

  constructor({ innerFeatureId, warriorFormId = 0 }: PoolChoice) {
    super();
    this.defaultType = innerFeatureId === FeatureId.SUMMON_RELATION ? RELATION_POOL : COMMON_POOL;
    this.initSelectId = warriorFormId;
  }

  private get isCommon(): boolean {
    return this.lottery.templateId === COMMON_POOL;
  }

  override createChildren(): void {
    super.createChildren();
    const { featureData, profile } = GameData;
    this.sceneBox.addChildren(Sparkles.lighten(LIGHTS, { ...LIGHTS, seed: 1 }), ...this.heroes);
    for (const hero of this.heroes) hero.figure.on('click', this, () => this.onHero(hero));
    this.wishView.addChild(this.bestAwards).pos(62, 9).width = this.wishView.width - 74;
    this.bar = this.barBox.addChild(new AwardBoxBar({ length: this.barBox.height, upright: true, badge: '本週召喚' }));
    for (const id of [FeatureId.SUMMON_COMMON, FeatureId.SUMMON_RELATION])
      featureData.getFeature(id).onUpdate(this, this.drawTabs);
    profile.getCd(CounterId.FREE_DRAWS).onUpdate(this, this.drawConsume);
    DateUtil.onTimer(this, this.onTimer);
  }

  refreshWeekCount(): void {
    this.barBg.visible = this.isCommon;
    if (this.isCommon)
      this.bar.setData(this.lottery.weekCount, GameData.profile.simpleData.lotteryWeekCountAwardList.map(stopOf));
  }

  /** The lowest award on the bar that waits. */
  getDueBox(): Sprite | null {
    return this.bar.boxOf(({ state }) => state === 'due');
  }

  protected override draw(): void {
    super.draw();
    this.titleLabel.text = this.lottery.getTemplate().name;
    this.wishView.visible = this.isCommon;
    this.drawTabs();
    this.drawLevel();
    this.drawSureCount();
    this.refreshWeekCount();
  }

  protected override drawConsume(): void {
    super.drawConsume();
    this.onTimer();
  }

  protected invites(count: number): boolean {
    const { lottery } = this;
    return lottery.dayRest > 0 && (count > 1 ? lottery.holdsItemsFor(count) : !lottery.getCost(count));
  }

  private drawTabs(): void {
    const { commonTab, relationTab, isCommon } = this;
    for (const [tab, id] of [
      [commonTab, FeatureId.SUMMON_COMMON],
      [relationTab, FeatureId.SUMMON_RELATION],
    ] as const) {
      tab.selected = isCommon === (tab === commonTab);
      showRedDot(tab, GameData.featureData.getFeature(id).displayTipNum > 0);
    }
  }

  /** Each level of a pool has its own heroes and awards. */
  private drawLevel(): void {
    const info = this.lottery.getInfoTemplate();
    if (info.id === this.shownInfo) return;
    this.shownInfo = info.id;
    for (const [i, hero] of this.heroes.entries()) {
      hero.place(PLACES[info.type][i]);
      hero.show(GameData.warriorData.formMap[info.showForms[i]] ?? null);
    }
    this.bringForward(this.heroes.find(({ form }) => form?.templateId === this.initSelectId) ?? this.heroes[0]);
    this.initSelectId = 0;
    this.bestAwards.setAwards(info.getCommonPoolAwards().filter(isAdvanced).sort(AwardItem.sortCommonAwardItem));
  }

  private drawSureCount(): void {
    const { lottery, isCommon } = this;
    const next = isCommon ? lottery.getNextInfoTemplateByLevel(lottery.getInfoTemplate().level + 1) : null;
    const level = next && GameResource.fill('召喚<#qg>{0}次<#n>後獎池新增獎勵', next.openLimit - lottery.lotteryCount);
    const headline = isCommon ? this.sureText('<#o>極品<#n>以上夥伴') : '千里姻緣<#r>一線牽<#n>';
    writeIn(this.nextAwardSp, headline, { font: 'title', size: 32, align: 'center' });
    writeIn(this.nextLevelSp, isCommon ? level : '以情緣玉召喚有緣的夥伴', { color: onPaper.soft, align: 'center' });
  }

  private onTimer(): void {
    const free = GameData.profile.getCd(CounterId.FREE_DRAWS);
    const time = DateUtil.formatTime(free.getNextUpdateTime() - DateUtil.now(), '{hh}:{mm}:{ss}');
    const text = this.isCommon && free.getValue() <= 0 ? GameResource.fill('<#qg>{0}<#n>後免費', time) : '';
    writeIn(this.freeSp, text, { size: 20, color: onPaper.soft, align: 'center' });
  }

  private onHero(hero: FeaturedHero): void {
    if (hero === this.front) Dispatcher.dispatch(this, 'E_PREVIEW', hero.form);
    else this.bringForward(hero);
  }

  private bringForward(front: FeaturedHero): void {
    this.front = this.sceneBox.addChild(front);
    for (const hero of this.heroes) {
      const { y, scale } = hero === front ? FRONT : BACK;
      hero.stepTo(y, scale);
    }
  }
}

function stopOf(record: LotteryWeekCountAward): WeekStop {
  const { count, award } = record.getTemplate();
  return {
    record,
    need: count,
    award: award[0],
    state: record.received ? 'taken' : record.available ? 'due' : 'closed',
  };
}
