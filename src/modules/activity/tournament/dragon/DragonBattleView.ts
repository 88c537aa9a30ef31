import { RoleView, Sparkles, showRedDot, TooltipProxy, writeIn } from '@/component';
import type { Named } from '@/component/layout';
import { AreaActivityId } from '@/conf/activity/ActivityId';
import { FeatureId } from '@/conf/feature/FeatureId';
import { CounterId } from '@/conf/profile/CounterId';
import { DragonWarriorTemplate } from '@/conf/tournament/DragonWarriorTemplate';
import { GameData } from '@/model/meta/GameData';
import type { ShopGroup } from '@/model/meta/shop/ShopGroup';
import type { ApexWarrior } from '@/model/meta/tournament/ApexWarrior';
import { follow } from '@/model/meta/Updater';
import { AbstractFullPopup } from '@/view';
import { lineUpEntries } from '../lineUpEntries';
import { writePreliminaryTime } from '../preliminaryTime';
import { DragonBattleGameNameTip } from './DragonBattleGameNameTip';
import type layout from './DragonBattleView.layout';

/** Then others are to be worshipped. */
const LAST_WORSHIP_STAGE = 3;
/** The days after which they begin and end. */
const PRELIMINARIES = [1, 5] as const;
const DOT = { x: 74, y: 12 };
/** Over the water, from the upper edge of the bank. */
const LIGHTS = { x: 40, y: -330, width: 640, height: 380, number: 22 };
const DESCRIPTION =
  '人人同一起點：報名即得<#o>三名初始夥伴<#n>，再行招募、強化。<br>自己的夥伴與養成不計入，勝負全憑佈局！';
/** Of the three on the bank: beside the middle, above the lower edge, and where they look. */
const STANDS = [
  [0, 0, 5],
  [-196, 34, 6],
  [196, 34, 4],
];

export interface DragonBattleView extends Named<typeof layout> {}

/** The dragon tournament: the page of its stage, whom the player leads, and the way to all that goes with it. */
export class DragonBattleView extends AbstractFullPopup {
  private readonly figures = STANDS.map(([x, up, dir]) => {
    const figure = new RoleView();
    figure.showNameBottom = true;
    return { figure, x, up, dir };
  });
  private shown: ApexWarrior[] = [];
  private shopGroup: ShopGroup | null = null;

  override createChildren(): void {
    super.createChildren();
    const { dragonData, featureData, profile } = GameData;
    this.standBox.addChild(Sparkles.lighten(LIGHTS, { ...LIGHTS, seed: 1 }));
    for (const { figure, x, up } of this.figures) {
      this.standBox.addChildAt(figure, 1).pos(360 + x, this.standBox.height - 30 - up);
    }
    new TooltipProxy(this.gameNameBtn, dragonData, DragonBattleGameNameTip);
    writeIn(this.descBox, DESCRIPTION, { on: 'dark', size: 22 });
    const { hub, recruit } = dragonData.terms.features;
    for (const id of [FeatureId.DRAGON, hub, recruit, FeatureId.DRAGON_QUESTS])
      featureData.getFeature(id).onUpdate(this, this.onTip);
    profile.getCd(CounterId.DRAGON_WORSHIPS).onUpdate(this, this.onTip);
    follow(this, dragonData, this.draw);
    this.timerLoop(1000, this, this.onTime);
    this.onTime();
  }

  setShopGroup(group: ShopGroup | null): void {
    this.shopGroup = group;
    follow(this, group, this.onTip);
  }

  /** `canApply`: the player may still enrol. `isFighting`: his page has a great button of its own.
   * `isFinal`: the bracket takes the whole stage. */
  drawInfo(canApply: boolean, isFighting: boolean, isFinal: boolean): void {
    const { apply, worshipPlayer } = GameData.dragonData;
    const parts = [this.standBox, this.infoBg, this.gameNameBtn, this.ruleBtn];
    for (const part of parts) part.visible = !isFinal;
    this.enrollBtn.visible = !isFighting && !isFinal && (apply || canApply);
    this.teamBtn.visible = isFighting || (isFinal && apply);
    this.recruitBtn.visible = this.strengBtn.visible = apply || canApply;
    this.enrollBtn.label = apply ? '佈陣' : '報名';
    const stage = GameData.areaActivityData.getAreaActivity(AreaActivityId.DRAGON)?.stage ?? 0;
    this.worshipBtn.visible = !!worshipPlayer && stage > 0 && stage <= LAST_WORSHIP_STAGE;
    lineUpEntries(this.btnBox, this.width);
    showRedDot(this.enrollBtn, canApply);
    this.onTip();
    this.draw();
  }

  onTip(): void {
    const { dragonData, featureData, profile } = GameData;
    const { hub, recruit } = dragonData.terms.features;
    const isDue = (id: number) => featureData.getFeature(id).displayTipNum > 0;
    const mayWorship = profile.getCd(CounterId.DRAGON_WORSHIPS).getValue() > 0 && !!dragonData.worshipPlayer;
    for (const [button, hasDot] of [
      [this.recruitBtn, isDue(recruit)],
      [this.strengBtn, isDue(hub)],
      [this.awardBtn, isDue(FeatureId.DRAGON_QUESTS)],
      [this.worshipBtn, mayWorship],
      [this.shopBtn, !!this.shopGroup?.selfTipNum],
    ] as const) {
      showRedDot(button, hasDot, DOT.x, DOT.y);
    }
  }

  private onTime(): void {
    const launchTime = GameData.areaActivityData.getAreaActivity(AreaActivityId.DRAGON)?.launchTime ?? 0;
    writePreliminaryTime(this.timeBox, launchTime, PRELIMINARIES);
  }

  /** Those who fight stand on the bank; before the enrolment those whom it will bring. */
  private draw(): void {
    const { dragonData } = GameData;
    const placed = dragonData.recruitedList.filter(({ pos }) => pos >= 0).sort((a, b) => b.getFc() - a.getFc());
    const free = DragonWarriorTemplate.getFreeWarriorList().flatMap(({ id }) => dragonData.getWarrior(id) ?? []);
    const shown = (placed.length ? placed : free).slice(0, STANDS.length);
    if (shown.length === this.shown.length && shown.every((partner, i) => partner === this.shown[i])) return;
    this.shown = shown;
    for (const [i, { figure, dir }] of this.figures.entries()) {
      figure.setData(shown[i]?.getRoleData(0, 0, dir) ?? null, true, null, true);
      figure.visible = !!shown[i];
    }
  }
}
