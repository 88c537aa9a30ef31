import { showRedDot } from '@/component';
import type { Named } from '@/component/layout';
import { TextureUtil } from '@/component/layout/TextureUtil';
import { ink, onDark } from '@/component/layout/tokens';
import { ConstantTemplate } from '@/conf/ConstantTemplate';
import type { PointLevelTemplate } from '@/conf/fight/fight';
import { CounterId } from '@/conf/profile/CounterId';
import type { TowerPointTemplate } from '@/conf/trial/trial';
import { drawPicture, measureTextWidth, type Rect, Sprite } from '@/engine';
import { AssetsUtil } from '@/media/AssetsUtil';
import { GameData } from '@/model/meta/GameData';
import type { Cd } from '@/model/meta/profile/Cd';
import { TrialData } from '@/model/meta/trial/TrialData';
import type { TrialTower } from '@/model/meta/trial/TrialTower';
import { follow } from '@/model/meta/Updater';
import { DateUtil } from '@/utils/DateUtil';
import { GameResource } from '@/utils/GameResource';
import { SpeedUtil } from '@/utils/SpeedUtil';
import { AbstractFullPopup } from '@/view';
import type { GuideClient } from '@/view/GuideClient';
import type layout from './TowerPointView.layout';
import { TowerPointViewItem } from './TowerPointViewItem';

/** Floors that show at least, and those above the next one. */
const [LEAST_FLOORS, FLOORS_AHEAD] = [1301, 3];
const STEP = 284;
/** The sky over the highest floor, with the tower's roof in it once all floors show. */
const [SKY, ROOF] = [210, 170];
/** The lowest floor has the ground under it. */
const GROUND = 130;
const ABOVE_END = 4;
const CLIMB_MS = 700;
const ATTACK_GUIDE = 12205;
const COVER = 0.5;
const LOCK = 42;

export interface TowerPointView extends Named<typeof layout> {}

/** A level of the trial tower: its floors one above the other, as far up as the player nearly is. */
export class TowerPointView extends AbstractFullPopup implements GuideClient {
  tower!: TrialTower;
  /** From the highest floor down to the first. */
  itemViewList: TowerPointViewItem[] = [];
  /** What lies above all floors. */
  readonly topView = new Sprite();
  private readonly roofView = new Sprite();
  /** The level whose floors show: the player is led to the next one only when he has read of it. */
  private level!: PointLevelTemplate;

  override createChildren(): void {
    super.createChildren();
    this.pointPanel.addChildren(this.roofView, this.topView);
    this.bgBlack.graphics.drawRect(0, 0, this.width, 1580, ink[900], null, 0, COVER);
    DateUtil.onHour(this, this.onHour);
    GameData.profile.getCd(CounterId.TRIAL_TOWER).onUpdate(this, this.drawChallenges);
    this.setCd(GameData.profile.getCd(CounterId.TOWER_PRODUCE));
    this.setData(GameData.trialData.getTrialTower(TrialData.TOWER)!);
    this.drawChallenges();
  }

  override layout(): void {
    super.layout();
    this.pointPanel.refresh();
    this.setScrollValue();
  }

  setData(tower: TrialTower): void {
    this.tower = tower;
    follow(this, tower, this.draw);
    this.setDataList();
  }

  setCd(cd: Cd): void {
    follow(this, cd, this.drawProduce);
    this.drawProduce();
  }

  /** Builds the column of the level on which the player stands. */
  setDataList(): void {
    const { tower } = this;
    this.level = tower.getShownLevel();
    const { level } = this.level;
    this.bg.skin = AssetsUtil.getUIBgUrl(`tower_sky_${level}.jpg`);
    this.topBg.skin = AssetsUtil.getUIBgUrl(`tower_mist_${level}.png`);
    const templates = tower.getPointTemplateList();
    this.refreshItemList(templates.slice(templates.length - this.getMaxFloorCount(templates)));
    this.setScrollValue();
    this.draw();
  }

  /** The column is that of the level on which the player stands. */
  showsLevel(): boolean {
    return this.level === this.tower.getShownLevel();
  }

  getMaxFloorCount(templates: readonly TowerPointTemplate[]): number {
    const count = Math.max(this.nextFloor + FLOORS_AHEAD, ConstantTemplate.getIntValue(LEAST_FLOORS));
    return Math.min(count, templates.length);
  }

  refreshItemList(templates: readonly TowerPointTemplate[]): void {
    for (const item of this.itemViewList) item.destroy();
    this.itemViewList = templates.map((template, i) => this.createItem(template, i === templates.length - 1));
    this.placeItems();
  }

  setScrollValue(): void {
    const { pointPanel } = this;
    pointPanel.refresh();
    pointPanel.scrollTo(undefined, this.getNextScrollValue());
  }

  /** The player has passed a floor: those that have come into sight are put on top, and the view climbs to the next. */
  climb(): void {
    this.addItemView();
    this.pointPanel.vScrollBar!.tweenTo(this.getNextScrollValue(), SpeedUtil.transformTime(CLIMB_MS));
  }

  /** What the player sees stays where it is. */
  addItemView(): void {
    const { pointPanel, itemViewList, tower } = this;
    const templates = tower.getPointTemplateList();
    const shown = itemViewList.length;
    const count = this.getMaxFloorCount(templates);
    if (count <= shown) return;
    const { value } = pointPanel.vScrollBar!;
    const added = templates.slice(templates.length - count, templates.length - shown);
    this.itemViewList = [...added.map((template) => this.createItem(template, false)), ...itemViewList];
    this.placeItems();
    pointPanel.scrollTo(undefined, value + STEP * added.length);
  }

  draw(): void {
    const { levelLabel, level, bgBlack, awardBtn, tower } = this;
    levelLabel.text = level.name;
    bgBlack.visible = GameData.globalInfo.getWaitTime(level.openDayLimit) > 0;
    this.onHour();
    showRedDot(awardBtn, tower.getPointAwardCountUnreceived() > 0);
    for (const item of this.itemViewList) item.draw();
  }

  /** How long the level stays closed. */
  onHour(): void {
    const wait = GameData.globalInfo.getWaitTime(this.level.openDayLimit);
    if (wait <= 0) return;
    const { lockBg, lockView } = this;
    const text = GameResource.fill(DateUtil.formatTime(wait, '{0}開啟倒計時：{{D}天}{{h}小時}'), this.level.name);
    const { graphics } = lockView;
    const x = (lockBg.width - LOCK - measureTextWidth(text, 24, 'body')) / 2;
    graphics.clear();
    TextureUtil.drawSkin(graphics, 'lock', x, lockBg.height / 2 - 18);
    graphics.fillText(text, x + LOCK, lockBg.height / 2, {
      font: 'body',
      size: 24,
      color: onDark.text,
      valign: 'middle',
    });
  }

  getGuideList(): number[] {
    return [ATTACK_GUIDE];
  }

  getGuideRect(): Rect | null {
    return null;
  }

  getGuideTarget(id: number): Sprite | null {
    if (id !== ATTACK_GUIDE || !this.visible) return null;
    return this.itemViewList.find(({ isNext }) => isNext)?.attackBtn ?? null;
  }

  private get nextFloor(): number {
    const { tower, level } = this;
    const next = tower.getNextPointTemplate();
    return (next?.level === level.id ? next : tower.getCurrentPointTemplate())?.floor ?? 1;
  }

  /** Brings the next floor to the middle. */
  private getNextScrollValue(): number {
    const { pointPanel, itemViewList, nextFloor } = this;
    if (nextFloor === 1) return pointPanel.vScrollBar!.max - ABOVE_END;
    const item = itemViewList.find(({ template }) => template.floor === nextFloor);
    return Math.max(0, (item?.y ?? 0) - (pointPanel.height - STEP) / 2);
  }

  private createItem(template: TowerPointTemplate, isLowest: boolean): TowerPointViewItem {
    const item = this.pointPanel.addChildAt(new TowerPointViewItem(template), 0);
    item.height = STEP + (isLowest ? GROUND : 0);
    return item;
  }

  private placeItems(): void {
    this.itemViewList.forEach((item, i) => {
      item.y = SKY + STEP * i;
      item.list(this.topView);
    });
    this.drawRoof();
    this.pointPanel.refresh();
  }

  /** Floors that aren't known yet lie in the mist. */
  private drawRoof(): void {
    const { roofView, topBg, itemViewList, level, tower } = this;
    const isWhole = itemViewList.length === tower.getPointTemplateList().length;
    const { graphics } = roofView;
    topBg.visible = !isWhole;
    graphics.clear();
    if (isWhole) {
      const url = AssetsUtil.getUIBgUrl(`tower_roof_${level.level}.png`);
      drawPicture(graphics, url, 0, SKY - ROOF, this.width, ROOF);
    }
  }

  private drawProduce(): void {
    showRedDot(this.dailyBtn, GameData.trialData.isProduceDue);
  }

  private drawChallenges(): void {
    const left = GameData.profile.getCd(CounterId.TRIAL_TOWER).getValue();
    this.challengeLabel.text = GameResource.fill('今日挑戰次數：{0}', left);
  }
}
