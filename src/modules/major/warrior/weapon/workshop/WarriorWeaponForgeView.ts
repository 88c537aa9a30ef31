import {
  ButtonTab,
  ButtonTabData,
  ButtonTabDataList,
  CostCell,
  CurrencyView,
  EffectView,
  ExpBar,
  showRedDot,
  writeIn,
} from '@/component';
import type { Named } from '@/component/layout';
import { ClientConfig } from '@/conf/ClientConfig';
import { ConstantTemplate } from '@/conf/ConstantTemplate';
import { FeatureId } from '@/conf/feature/FeatureId';
import { GameConfig } from '@/conf/GameConfig';
import { FORGING_STONE } from '@/conf/goods';
import type { ConsumeItem } from '@/conf/item/ConsumeItem';
import { WeaponGroupTemplate } from '@/conf/weapon/WeaponGroupTemplate';
import { TipsView } from '@/core/ui';
import { type Callback, chance, Ease, runCallback, type Sprite, Tween, View } from '@/engine';
import { AssetsUtil } from '@/media/AssetsUtil';
import { GameData } from '@/model/meta/GameData';
import { GameUtil } from '@/model/meta/GameUtil';
import { SpeedUtil } from '@/utils/SpeedUtil';
import type { GuideClient } from '@/view/GuideClient';
import type layout from './WarriorWeaponForgeView.layout';
import { WeaponDisplay } from './WeaponDisplay';

export const [COMMON, ADVANCED] = [1, 2];
const COSTS: Record<number, number> = { [COMMON]: 6704, [ADVANCED]: 6705 };
const SCORES = 7424;
const [FINE_STONE, SCORE] = [32400012, 10100175];
const ORANGE = 5;

const CHANGE_MS = 5000;
const TICK_MS = 40;
const WHITE = { alpha: 0.3, ms: 200 };
/** What plays over the new weapon. */
const LIGHTS = { fine: 'weapon_forge_light', common: 'weapon_forge_common_light' };
/** Over the furnace's mouth in the painting. */
const FIRE = { x: 360, y: 892, scale: 1.25 };
const GUIDE_TYPE = 27306;
export const [GUIDE_FORGE, GUIDE_ADVANCED] = [27307, 27308];

export const forgeCost = (type: number): ConsumeItem => ConstantTemplate.getConsumeItem(COSTS[type]);
const isPayable = (type: number) => GameUtil.checkItemConsumeList([forgeCost(type)], false, false);

export interface WarriorWeaponForgeView extends Named<typeof layout> {}

/** The forge with its two ways of forging. What may come of them floats over the fire. */
export class WarriorWeaponForgeView extends View implements GuideClient {
  selectType = 0;
  /** The new weapon is on its way: nothing else moves. */
  isPlayingSucc = false;
  /** The player has forged for the first time, as a guide has asked him to. */
  gradeGuide = false;
  private readonly tabs = new ButtonTabDataList([
    new ButtonTabData('普通打造', COMMON),
    new ButtonTabData('高級打造', ADVANCED),
  ]);
  private readonly displays = [
    new WeaponDisplay({ x: 165, y: 565 }, 0.4, 0.2),
    new WeaponDisplay({ x: 360, y: 650 }, 0.66, 0),
    new WeaponDisplay({ x: 574, y: 800 }, 0.4, 0.7),
    new WeaponDisplay({ x: 146, y: 800 }, 0.4, 0.5),
    new WeaponDisplay({ x: 555, y: 565 }, 0.4, 0.9),
  ];
  private readonly cost = new CostCell();
  private readonly levelExp = new ExpBar({
    need: (level) => GameConfig.getWeaponForgeLevelTemplate(level)?.getNeededExp(),
    width: 480,
    label: '神匠{0}級',
    labelWidth: 130,
    levelMs: 240,
  });
  private readonly fire = EffectView.create();

  override createChildren(): void {
    this.createView('WarriorWeaponForgeView');
    const { hallBox, goodsBox, tabList, tabs } = this;
    AssetsUtil.preLoad(Object.values(LIGHTS).map((key) => AssetsUtil.getEffectUrl(key)));
    hallBox.addChild(this.fire.pos(FIRE.x, FIRE.y));
    // The one in the middle lies over the others, which glide to it.
    hallBox.addChildren(...this.displays.filter((display) => display !== this.center), this.center);
    for (const id of [FINE_STONE, FORGING_STONE, SCORE]) {
      const goods = goodsBox.addChild(new CurrencyView());
      goods.itemId = id;
      goods.addBtn.visible = id !== SCORE;
    }
    this.costBox.addChild(this.cost);
    this.levelBox.addChild(this.levelExp);
    tabList.itemRender = ButtonTab;
    tabList.array = tabs.itemList;
    const { weaponData, featureData, profile } = GameData;
    const levels = featureData.getFeature(FeatureId.WEAPON_FORGE_LEVELS);
    const drawLevelTip = () => showRedDot(this.levelBtn, levels.displayTipNum > 0);
    weaponData.onUpdate(this, this.drawCosts);
    levels.onUpdate(this, drawLevelTip);
    drawLevelTip();
    this.levelExp.show(profile.commonData.weaponForgeLevel, profile.commonData.weaponForgeExp);
    this.selectForgeType(!isPayable(COMMON) && isPayable(ADVANCED) ? ADVANCED : COMMON);
    this.timerLoop(CHANGE_MS, this, this.changeDisplays);
  }

  selectForgeType(type: number): void {
    if (this.isPlayingSucc || type === this.selectType) return;
    this.selectType = type;
    this.tabs.selectByData(type);
    this.bg.skin = `ui/bg/weapon_forge_bg_${type}.jpg`;
    this.fire.setData(`weapon_fire_${type}`, true, true, { scale: FIRE.scale });
    this.cost.dataSource = forgeCost(type);
    const { value = 0 } = ConstantTemplate.getKeyValueList(SCORES).find(({ key }) => key === type) ?? {};
    writeIn(this.scoreBox, `每次打造獲得積分：<#c>${value}<#n>`, { size: 23 });
    this.drawCosts();
    this.changeDisplays(false);
  }

  /** The others glide to the one in the middle, and all melt into one flash. */
  showForged(color: number, done: Callback): void {
    const key = color >= ORANGE ? LIGHTS.fine : LIGHTS.common;
    const effect = GameConfig.getEffectTemplate(key)!;
    const msOf = (frames: number) => SpeedUtil.transformTime(frames * TICK_MS * effect.speed);
    const gatherFrame = Math.floor(effect.key / 3);
    const { center, whiteSp } = this;
    this.isPlayingSucc = true;
    TipsView.showEffect(key, this.hallBox, center.x, center.y);
    this.timerOnce(msOf(gatherFrame), this, () => {
      const ms = msOf(effect.key - gatherFrame);
      for (const display of this.displays) {
        Tween.to(display, { x: center.home.x, y: center.home.y }, ms, Ease.sineIn);
        Tween.to(display.weaponView, { alpha: 0 }, ms, Ease.sineIn);
      }
    });
    this.timerOnce(msOf(effect.key), this, () => {
      whiteSp.graphics.clear();
      whiteSp.graphics.drawRect(0, 0, ClientConfig.width, ClientConfig.designHeightMax, '#FFFFFF');
      whiteSp.alpha = 0;
      const ms = SpeedUtil.transformTime(WHITE.ms);
      Tween.to(whiteSp, { alpha: WHITE.alpha }, ms, Ease.sineIn, () => {
        Tween.to(whiteSp, { alpha: 0 }, ms, Ease.sineOut, () => runCallback(done));
      });
    });
  }

  restartFrame(): void {
    this.isPlayingSucc = false;
    for (const display of this.displays) display.goHome();
    this.changeDisplays(false);
  }

  /** The bar trails behind what the smith has learnt, until the player sees it arrive. */
  drawForgeLevel(): void {
    const { weaponForgeLevel, weaponForgeExp } = GameData.profile.commonData;
    this.levelExp.runTo(weaponForgeLevel, weaponForgeExp);
  }

  getGuideList(): number[] {
    return [GUIDE_TYPE, GUIDE_FORGE, GUIDE_ADVANCED];
  }

  getGuideTarget(id: number): Sprite | null {
    const { selectType, tabList } = this;
    if (!this.visible) return null;
    if (id === GUIDE_ADVANCED) return this.gradeGuide && selectType !== ADVANCED ? tabList.getCell(1) : null;
    if (!GameData.itemData.checkItemIsEnough(FORGING_STONE, 1)) return null;
    return selectType === COMMON ? this.forgeBtn : tabList.getCell(0);
  }

  getGuideRect(): null {
    return null;
  }

  private get center(): WeaponDisplay {
    return this.displays[1];
  }

  private drawCosts(): void {
    for (const tab of this.tabs.itemList) tab.setFlag(ButtonTabData.FLAG_TIP, isPayable(tab.data));
    showRedDot(this.forgeBtn, isPayable(this.selectType));
  }

  private changeDisplays(animated = true): void {
    if (this.isPlayingSucc) return;
    const pool = [...WeaponGroupTemplate.getTemplateList(this.selectType)];
    for (const display of this.displays) {
      const [weapon] = pool.splice(Math.floor(chance() * pool.length), 1);
      if (weapon) display.changeData(weapon, animated);
    }
  }
}
