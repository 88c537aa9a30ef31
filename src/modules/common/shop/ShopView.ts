import { ButtonTabData, ButtonTabDataList } from '@/component';
import { TabArrow } from '@/component/feature/TabArrow';
import type { Named } from '@/component/layout';
import { motion } from '@/component/layout/tokens';
import type { Sprite } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import type { ShopData } from '@/model/meta/shop/ShopData';
import { ShopGroup } from '@/model/meta/shop/ShopGroup';
import { ShopGroupContext } from '@/model/meta/shop/ShopGroupContext';
import { AbstractFullPopup } from '@/view';
import type { GuideClient } from '@/view/GuideClient';
import { ShopGroupTab } from './ShopGroupTab';
import type layout from './ShopView.layout';
import { FLAG_GUIDED_PURCHASE, GUIDE_LEAVE } from './shopGuides';

/** Group → the rule behind its question mark. */
const RULES: Record<number, number> = { 1: 1902, 4: 1908, 7: 1907, 9: 1903, 11: 1904, 13: 1909, 17: 1910 };
/** Further ones scroll, between two arrows. */
const MOST_TABS = 5;
const ARROW_Y = 12;
/** The stall has whole shelves: as many as leave this much of the street above its roof. */
const STALL = { least: 962, shelf: 222, sky: 190 };

const hasNews = (tab: unknown) =>
  tab instanceof ButtonTabData && tab.data instanceof ShopGroup && tab.data.isOpen() && tab.data.selfTipNum > 0;

export interface ShopView extends Named<typeof layout> {}

/** The market: a tab for each group of shops, and the stall of the chosen one. */
export class ShopView extends AbstractFullPopup implements GuideClient {
  tabDataList = new ButtonTabDataList<ShopGroup>([]);
  private readonly arrows: TabArrow[] = [];

  /** Without a context, or with a closed group, the first open group shows. */
  constructor(public context: ShopGroupContext | undefined) {
    super();
  }

  get group(): ShopGroup | undefined {
    return this.context?.group;
  }

  /** 0: the group has none. */
  get ruleId(): number {
    return RULES[this.group?.templateId ?? 0] ?? 0;
  }

  override createChildren(): void {
    super.createChildren();
    for (const side of ['left', 'right'] as const) {
      const arrow = new TabArrow(this.tabList, side, hasNews);
      this.tabList.parent!.addChild(arrow).y = ARROW_Y;
      this.arrows.push(arrow);
    }
  }

  override layout(): void {
    super.layout();
    const spare = this.height - this.stall.bottom - STALL.sky - STALL.least;
    this.stall.height = STALL.least + Math.max(0, Math.floor(spare / STALL.shelf)) * STALL.shelf;
  }

  setData({ shopGroupList }: ShopData): void {
    const { tabList } = this;
    const groups = shopGroupList.filter(({ isInMarket }) => isInMarket);
    this.tabDataList = new ButtonTabDataList(groups.map((group) => new ButtonTabData(group.getTemplate().name, group)));
    tabList.itemRender = ShopGroupTab;
    tabList.array = this.tabDataList.itemList;
    tabList.width = Math.min(MOST_TABS, groups.length) * tabList.cellWidth - tabList.spaceX;
    for (const group of groups) group.onUpdate(this, this.refreshArrows);
    this.refreshArrows();
    const first = groups.find((group) => group.isOpen()) ?? groups[0];
    const context = this.group?.isOpen() ? this.context : first && new ShopGroupContext(first);
    if (context) this.setContext(context);
  }

  setContext(context: ShopGroupContext): void {
    const { tabList, tabDataList } = this;
    this.context = context;
    this.helpBtn.visible = this.ruleId > 0;
    tabDataList.selectByData(context.group);
    const index = tabDataList.itemList.findIndex(({ data }) => data === context.group);
    tabList.refresh();
    tabList.hScrollBar?.tweenTo((index - Math.floor(MOST_TABS / 2)) * tabList.cellWidth, motion.row);
  }

  getGuideList(): number[] {
    return [GUIDE_LEAVE];
  }

  getGuideTarget(): Sprite | null {
    return GameData.shopData.hasFlag(FLAG_GUIDED_PURCHASE) ? this.backBtn : null;
  }

  getGuideRect(): null {
    return null;
  }

  private refreshArrows(): void {
    for (const arrow of this.arrows) arrow.refresh();
  }
}
