import {
  ButtonTab,
  ButtonTabData,
  ButtonTabDataList,
  ItemContext,
  ItemView_88_80,
  ItemViewWithTex,
  showRedDot,
  TooltipProxy,
  writeIn,
} from '@/component';
import type { Named } from '@/component/layout';
import { FeatureId } from '@/conf/feature/FeatureId';
import { MIRAGE_PEARL } from '@/conf/goods';
import type { AwardItem } from '@/conf/item/AwardItem';
import { CounterId } from '@/conf/profile/CounterId';
import { TipsView } from '@/core/ui';
import { Ease, Point, Tween, View } from '@/engine';
import { AssetsUtil } from '@/media/AssetsUtil';
import { TextUtil } from '@/media/TextUtil';
import { DevilMirage } from '@/model/meta/devil/DevilMirage';
import type { DevilMirageItem } from '@/model/meta/devil/DevilMirageItem';
import { GameData } from '@/model/meta/GameData';
import { GameUtil } from '@/model/meta/GameUtil';
import { GameResource } from '@/utils/GameResource';
import { SpeedUtil } from '@/utils/SpeedUtil';
import type layout from './DevilMirageView.layout';
import { DevilTowerView } from './DevilTowerView';

/** What prices and red dots depend on. */
const WATCHED = [MIRAGE_PEARL, 34000003, 10100001, 10100011];
const STRIP = { count: 7, step: 96, size: 88 };
const FLY_MS = 480;
/** The lamp leads up to here. */
export const LAMP_FLOOR = 4;

export interface DevilMirageView extends Named<typeof layout> {}

/** The mirages, each a tower to climb. What is found gathers in a strip until that is full. */
export class DevilMirageView extends View {
  currType = 0;
  readonly tower = new DevilTowerView();
  private readonly finds = Array.from({ length: STRIP.count }, () => new ItemView_88_80());
  private readonly tabs = new ButtonTabDataList(
    GameData.devilMirageData.devilMirageList.map(
      (mirage) => new ButtonTabData(mirage.getDevilMirageTypeTemplate()!.name, mirage.type),
    ),
  );
  private readonly floorPrice = priceView('本層消耗');
  private readonly fastPrice = priceView();
  private tip: TooltipProxy | null = null;
  private found = 0;

  override createChildren(): void {
    this.createView('DevilMirageView');
    const { featureData, itemData, profile, devilMirageData } = GameData;
    this.towerBox.addChild(this.tower);
    this.finds.forEach((cell, i) => {
      this.awardBox.addChild(cell).pos(i * STRIP.step, 0);
    });
    this.priceBox.addChild(this.floorPrice);
    this.fastBox.addChild(this.fastPrice);
    this.tip = new TooltipProxy(this.tipBtn);
    this.tabList.itemRender = ButtonTab;
    for (const id of [FeatureId.DEVIL_DEEP_MIRAGE, FeatureId.DEVIL_XIAN_MIRAGE])
      featureData.getFeature(id).onUpdate(this, this.drawTabs);
    for (const id of WATCHED) itemData.getDefaultItem(id).onUpdate(this, this.onItemUpdate);
    profile.getCd(CounterId.DEVIL_MIRAGE_AWARD).onUpdate(this, this.drawAward);
    devilMirageData.onUpdate(this, this.onUpdate);
    this.emptyStrip();
    this.isAuto = false;
  }

  get mirage(): DevilMirage {
    return GameData.devilMirageData.devilMirageMap[this.currType];
  }

  selectType(type: number): void {
    this.currType = type;
    this.bg.skin = `ui/bg/devil_mirage_${type}.jpg`;
    this.tipBtn.visible = type > 1;
    this.tip!.toolTipData = this.mirage.getDevilMirageTypeTemplate()?.desc;
    this.emptyStrip();
    this.tower.setData(this.mirage);
    this.drawTabs();
    this.onUpdate();
  }

  /** The player has moved, or the prices have changed. */
  onUpdate(): void {
    if (!this.currType) return;
    const { mirage, floorBox } = this;
    const text = GameResource.fill(
      '第<#o>{0}<#n>/{1}層',
      mirage.currentFloor.getTemplate().floor,
      mirage.floorList.length,
    );
    writeIn(floorBox, text, { font: 'title', size: 28, align: 'center' });
    this.tower.moveHero();
    this.onItemUpdate();
    this.drawAward();
  }

  set isAuto(on: boolean) {
    this.autoBtn.label = on ? '停止探索' : '自動探索';
    writeIn(this.autoHintBox, on ? '探索到最高層為止' : '逐層向上', { size: 20, align: 'center' });
  }

  /** A find flies from its window into the strip. A full strip goes to the bag first. */
  refreshResult(award: AwardItem, cell: DevilMirageItem, bag: Point): void {
    if (this.found === STRIP.count) {
      for (const view of this.finds) {
        TipsView.fly(centerOf(view), bag, AssetsUtil.getItemUrl((view.dataSource as AwardItem).id), 64);
      }
      this.emptyStrip();
    }
    const view = this.finds[this.found++];
    writeIn(this.hintBox, '');
    view.dataSource = award;
    view.visible = true;
    view.alpha = 0;
    TipsView.fly(this.tower.placeOf(cell), centerOf(view), AssetsUtil.getItemUrl(award.id), 64);
    Tween.to(view, { alpha: 1 }, SpeedUtil.transformTime(120), Ease.linear, null, SpeedUtil.transformTime(FLY_MS));
  }

  drawTips(): void {
    for (const tab of this.tabs.itemList) {
      tab.setFlag(
        ButtonTabData.FLAG_TIP,
        GameData.devilMirageData.devilMirageMap[tab.data].hasFlag(DevilMirage.FLAG_TIP),
      );
    }
  }

  private emptyStrip(): void {
    this.found = 0;
    for (const view of this.finds) {
      Tween.clearAll(view);
      view.visible = false;
    }
    const hint = '點擊當前層的<#p>任意格子<#n>可獲得隨機獎勵';
    writeIn(this.hintBox, hint, { on: 'dark', size: 24, align: 'center' });
  }

  private onItemUpdate(): void {
    if (!this.currType) return;
    const { mirage, floorPrice, fastPrice, activeBtn, autoBtn } = this;
    const { consume, floor } = mirage.currentFloor.getTemplate();
    const { fastConsume } = mirage.getDevilMirageTypeTemplate()!;
    floorPrice.dataSource = consume;
    fastPrice.dataSource = fastConsume;
    showRedDot(autoBtn, !!consume && GameData.itemData.checkItemIsEnough(MIRAGE_PEARL, consume.num));
    showRedDot(activeBtn, floor < LAMP_FLOOR && !!fastConsume && GameUtil.checkItemConsume(fastConsume));
  }

  private drawAward(): void {
    showRedDot(this.awardBtn, !GameData.profile.getCd(CounterId.DEVIL_MIRAGE_AWARD).getBuyCount(), 72, 10);
  }

  /** A mirage has a tab when its feature is open, though it may still be locked. */
  private drawTabs(): void {
    const { featureData } = GameData;
    const isOpen = [
      true,
      featureData.isFeatureOpen(FeatureId.DEVIL_DEEP_MIRAGE),
      featureData.isFeatureOpen(FeatureId.DEVIL_XIAN_MIRAGE),
    ];
    const open = this.tabs.itemList.filter((_, i) => isOpen[i]);
    this.tabs.selectByData(this.currType);
    this.tabList.array = open.length > 1 ? open : [];
    this.drawTips();
  }
}

const priceView = (leftDesc = '') =>
  Object.assign(new ItemViewWithTex(new ItemContext({ leftDesc, showNeed: true, colorMap: TextUtil.colorBrightMap })), {
    centerX: 0,
  });

const centerOf = (view: View) => view.localToGlobal(new Point(STRIP.size / 2, STRIP.size / 2));
