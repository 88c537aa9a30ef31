import { ExpBar, ListEntrance, showRedDot, TooltipProxy, writeIn } from '@/component';
import type { Named } from '@/component/layout';
import { ink, onDark } from '@/component/layout/tokens';
import { FeatureId } from '@/conf/feature/FeatureId';
import { GameConfig } from '@/conf/GameConfig';
import { TipsView } from '@/core/ui';
import { Point, type Sprite } from '@/engine';
import { CollectionItem } from '@/model/meta/devil/CollectionItem';
import { CollectionLevelData } from '@/model/meta/devil/CollectionLevelData';
import { GameData } from '@/model/meta/GameData';
import { GameResource } from '@/utils/GameResource';
import { AbstractFullPopup } from '@/view';
import type { GuideClient } from '@/view/GuideClient';
import { guidedAntique } from '../pathGuide';
import type layout from './CollectionInfoView.layout';
import { CollectionInfoViewItem, HEART } from './CollectionInfoViewItem';
import { CollectionTotalTooltip } from './CollectionTotalTooltip';

const { EXPERIENCE } = CollectionLevelData;
/** Further cards are simply there. */
const ENTERING = 16;
/** They enter once in a whole game. */
const entered = new Set<number>();
const MOST_ICONS = 60;
const ICON = 22;
/** How far the icons burst apart, for how long, and how soon they follow each other. */
const [PATH_GUIDE, FIRST_READY_GUIDE] = [1016003, 16602];

const { collectionData, collectionLevelData: levels, featureData } = GameData;

export interface CollectionInfoView extends Named<typeof layout> {}

/** All antiques, with the level of the collection. A tap on one raises "E_CLICK". */
export class CollectionInfoView extends AbstractFullPopup implements GuideClient {
  readonly expBar = new ExpBar({
    width: 460,
    labelWidth: 150,
    label: '收藏{0}級',
    dark: true,
    need: (level) => levels.getLevelExp(level + 1) && levels.getLevelExp(level + 1) - levels.getLevelExp(level),
  });

  override createChildren(): void {
    super.createChildren();
    const { listView } = this;
    this.levelBox.addChild(this.expBar);
    listView.itemRender = CollectionInfoViewItem;
    new ListEntrance(listView, 'slide', { limit: ENTERING, cycle: 4, played: entered });
    new TooltipProxy(this.detailBtn, collectionData, CollectionTotalTooltip);
    collectionData.onUpdate(this, this.refresh);
    featureData.getFeature(FeatureId.COLLECTION_LEVELS).onUpdate(this, this.drawRedDot);
    this.expBar.show(levels.collLevel, this.expInLevel);
    this.refresh();
  }

  /** The collection has changed. Its bar waits for the experience that flies there. */
  refresh(): void {
    this.listView.array = collectionData.sortedList;
    this.drawProgress();
    this.drawRedDot();
  }

  drawProgress(): void {
    const { activeList, collectionItemList: all } = collectionData;
    const text = GameResource.fill('收集進度：<#c>{0}/{1}<#n>', activeList.length, all.length);
    writeIn(this.progressBox, text, { size: 24, bold: true });
  }

  /** Lets what the collection has gained fly from the antique's card to the level. */
  flyExp(templateId: number, exp: number): void {
    const arrive = () => this.destroyed || this.showGain(exp);
    const card = exp > 0 && this.cardOf((antique) => antique.templateId === templateId);
    if (!card) {
      this.runBar();
      return;
    }
    const from = card.localToGlobal(new Point(HEART.x, HEART.y));
    const count = Math.min(MOST_ICONS, exp);
    const target = { getFlyEndPosition: () => this.expBar.localToGlobal(new Point(300, 13)) };
    TipsView.showResFlyEffect(EXPERIENCE, from, arrive, this, { count, size: ICON, height: 240, target });
  }

  getGuideList(): number[] {
    return [PATH_GUIDE, FIRST_READY_GUIDE];
  }

  getGuideTarget(id: number): Sprite | null {
    const isMeant = (antique: CollectionItem) =>
      id === PATH_GUIDE ? antique.templateId === guidedAntique() : antique.hasFlag(CollectionItem.FLAG_ACTIVE);
    return this.visible ? this.cardOf(isMeant) : null;
  }

  getGuideRect(): null {
    return null;
  }

  runBar(): void {
    this.expBar.runTo(levels.collLevel, this.expInLevel);
  }

  private get expInLevel(): number {
    return levels.getCollectionExp() - levels.getLevelExp(levels.collLevel);
  }

  private cardOf(test: (antique: CollectionItem) => boolean): Sprite | null {
    return this.listView.getCell(this.listView.array.findIndex(test));
  }

  private showGain(exp: number): void {
    const { x, y } = this.expBar.localToGlobal(new Point(300, -8));
    const text = GameResource.fill('{0}+{1}', GameConfig.getItemTemplate(EXPERIENCE)?.name, exp);
    const style = { size: 22, color: onDark.good, borderColor: ink[900], distanceTime: 800, fadeOutDelay: 500 };
    TipsView.showFadeTip(text, x, y, { ...style, container: this });
    this.runBar();
  }

  private drawRedDot(): void {
    showRedDot(this.expBtn, featureData.getFeature(FeatureId.COLLECTION_LEVELS).displayTipNum > 0);
  }
}
