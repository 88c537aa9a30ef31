import { FeatureId } from '@/conf/feature/FeatureId';
import { GameConfig } from '@/conf/GameConfig';
import { PROPS, TEST_TOKEN } from '@/conf/goods';
import { AwardItem } from '@/conf/item/AwardItem';
import { BoxTemplate } from '@/conf/item/BoxTemplate';
import type { ItemTemplate } from '@/conf/item/ItemTemplate';
import { type Answers, type Notice, Service } from '@/core/mvc';
import {
  AlertContext,
  AlertView,
  AwardResultView,
  type Goods,
  ItemGiftInfoView,
  ItemInfoView,
  ItemWarriorInfoView,
  TipsView,
} from '@/core/ui';
import { TextUtil } from '@/media/TextUtil';
import { GameData } from '@/model/meta/GameData';
import type { Item } from '@/model/meta/item/Item';
import { THOUSAND_BOX } from '@/model/meta/summon/ThousandLottery';
import { BoxService, MERGE_WISH_BOX, OPEN_WISH_BOX } from '@/model/service/activity/draw/BoxService';
import { FeatureService } from '@/model/service/common/feature/FeatureService';
import { QuestsPathService } from '@/model/service/common/quests/QuestsPathService';
import { ShowcaseService } from '@/model/service/common/social/ShowcaseService';
import { WarriorService } from '@/model/service/common/warrior/WarriorService';
import { WarriorThousandLotteryCmd } from '@/modules/activity/commands';
import { GiftFreeCmd } from '@/modules/common/commands';
import { CallLater } from '@/utils/CallLater';
import { GameResource } from '@/utils/GameResource';

const TRACKING_MAPS = 13;

const RECRUIT_CARD = 501;
const FORM_CARD = 502;
const OF_WARRIORS = [RECRUIT_CARD, FORM_CARD, 703, 705];
const GIFTS = [301, 302];
const FRAGMENT = 701;
/** Of use only when enough of them are there. */
const COUNTED_FRAGMENTS = [707, 708, 709];
const TITLE = 322;
const APPAREL = 339;

const PRICE_COLOR = '#147514';

declare module '@/core/mvc' {
  interface Answers {
    1413: { templateId: number; awardList: Goods[] };
    1416: { templateId: number; awardList: Goods[] };
  }
  interface Notifications {
    ELF_TREASURE_SHOW: undefined;
    ITEM_OPEN_INFO: Item | null | undefined;
    /** The template of the item whose tip has gone. */
    ITEM_TIPS_END_CHECK: number;
    ITEM_USE_SUCC: undefined;
    ITEM_USE_VIEW_CHECK: undefined;
  }
}

/** How things are used: from their details, and from the box that offers what has just come in. */
export class ItemUseService extends Service {
  override onRegister() {
    super.onRegister();
    this.onRpc(1413, this.setItemUseAlert);
    this.onRpc(1416, this.setItemUseAlert);
    this.onNotify('ITEM_USE_VIEW_CHECK', this.onCheckOpenUserView);
    this.onNotify('ITEM_USE_VIEW_CLOSE', this.onUseViewClosed);
    this.onNotify('ITEM_TIPS_END_CHECK', this.onTipsEnd);
    this.onNotify('ITEM_OPEN_INFO', this.openItemInfoView);
    this.onNotify('ELF_TREASURE_SHOW', this.showElfTreasureUseView);
  }

  /** Cards and things that the player already has for ever go ways of their own. */
  useItem(item: Item, num: number): void {
    const template = item.getTemplate();
    const warriors = this.getService(WarriorService);
    if (template.category === RECRUIT_CARD) warriors.useWarriorCard(item.templateId, true, num);
    else if (template.category === FORM_CARD) warriors.useWarriorFormCard(item.templateId, num);
    else if (template.isElfTreasure()) this.openBag(item, num);
    else if (template.id === THOUSAND_BOX) WarriorThousandLotteryCmd.start(item);
    else if (isTurntableBox(template.id)) this.getService(BoxService).useFixedBox(item);
    else if (template.isFreeGift()) this.openGiftFree(item);
    else if (template.category === TITLE && isTitleForEver(template.target || template.id))
      this.consumeWarriorTitle(template);
    else if (template.category === APPAREL && GameData.apparelData.apparelMap[template.target]?.active) {
      this.consumeApparel(template);
    } else if (template.isDevilStone) {
      const [first] = GameData.warriorData.getMajorWarrior().gear.devilStoneList;
      this.getService(FeatureService).openFeature(FeatureId.DEVIL_STONE_EQUIP, first);
    } else this.sendUse(item, num);
  }

  /** Things answer in many ways, but each use takes of them. */
  onTaken(itemId: number): void {
    if (this.isAsked('useItem', itemId)) this.answered('useItem', itemId);
  }

  /** Shows the awards of a pack, of which the player chooses one. */
  openGiftFree(item: Item): void {
    const handler = (gift: Item, num: number, awardId: number) => this.sendUse(gift, num, awardId);
    GiftFreeCmd.start({ item, handler });
  }

  /** Leads the player to the place that a tracking map shows. A map without a place is used where he stands. */
  openBag(item: Item, num: number): void {
    GameData.elfTreasureData.currentUseItemId = item.templateId;
    const { scene } = item.instance ?? {};
    if (scene) this.getService(QuestsPathService).goTo('sceneRole', [scene, item.id]);
    else this.sendUse(item, num);
  }

  /** The player stands where a tracking map has led him. */
  exploreElfTreasure(map: Item): void {
    this.sendUse(map, 1);
  }

  /** The tracking map that leads to a target. */
  getElfTreasureItemById(target: number): Item | null {
    return GameData.itemData.getItemPack(TRACKING_MAPS).getItemById(target);
  }

  /** Converts the item of a title that the player has for ever. */
  consumeWarriorTitle(template: ItemTemplate): void {
    const text = '已啟動永久稱號，當前道具點擊使用將折算為{0}，是否繼續？';
    this.askToConvert(template, text, () => this.useOne(template.id));
  }

  consumeApparel(template: ItemTemplate): void {
    const text = '已啟動當前外觀，當前道具點擊使用將折算為{0}，是否繼續？';
    this.askToConvert(template, text, () => this.useOne(template.id));
  }

  /** Queues a thing that wants to be used, if the player can and need use it. */
  offerUse(template: ItemTemplate, packIndex: number, showNow: boolean): void {
    const { itemData, featureData } = GameData;
    if (!template.showUseView || !itemData.getItemPack(packIndex).getTemplate().usable) return;
    if (template.featureId > 0 && !featureData.isFeatureOpen(template.featureId)) return;
    if (hasEnough(template) || itemData.useItemArr.includes(template.id)) return;
    itemData.useItemArr.push(template.id);
    if (showNow) this.onCheckOpenUserView();
  }

  /** Later, since the answer under way may still change the counts. */
  onCheckOpenUserView(): void {
    CallLater.add(this, this.checkOpenUserView);
  }

  checkOpenUserView(): void {
    const { itemData, uiStatus } = GameData;
    const { useItemArr } = itemData;
    if (itemData.useViewOpen || !useItemArr.length || !uiStatus.hideItemUseFlag.visible) return;
    const template = GameConfig.getItemTemplate(useItemArr[0]);
    const pack = itemData.getItemPack(template?.getItemCategoryTemplate().packIndex ?? 0);
    const item = pack.getItemByTemplateId(useItemArr[0]);
    if (!item || countUses(item) <= 0) {
      useItemArr.shift();
      if (useItemArr.length) this.onCheckOpenUserView();
      return;
    }
    TipsView.showItemUseView(item, () => this.useItem(item, item.getTemplate().batch ? countUses(item) : 1));
  }

  /** The player doesn't want to use it now. When more of it comes, it is offered again. */
  private onUseViewClosed() {
    GameData.itemData.useItemArr.shift();
    this.onCheckOpenUserView();
  }

  private onTipsEnd({ data: templateId }: Notice<'ITEM_TIPS_END_CHECK'>) {
    const template = GameConfig.getItemTemplate(templateId);
    if (template?.showUseView && !hasEnough(template)) this.onCheckOpenUserView();
  }

  /** Tracking maps come first. */
  private showElfTreasureUseView() {
    const { elfTreasureData, itemData } = GameData;
    if (!elfTreasureData.showElfTreasureUseView) return;
    elfTreasureData.showElfTreasureUseView = false;
    const { useItemArr } = itemData;
    for (const [i, id] of useItemArr.entries()) {
      if (GameConfig.getItemTemplate(id)?.isElfTreasure()) [useItemArr[0], useItemArr[i]] = [id, useItemArr[0]];
    }
    const [map] = itemData.getItemPack(TRACKING_MAPS).getItemList();
    if (!useItemArr.length && map) useItemArr.push(map.templateId);
    if (itemData.useViewOpen) TipsView.deleteItemUseView();
    if (useItemArr.length) this.checkOpenUserView();
  }

  private openItemInfoView({ data: item }: Notice<'ITEM_OPEN_INFO'>) {
    if (!item || item.templateId === TEST_TOKEN) return;
    const template = item.getTemplate();
    const { category } = template;
    const showItem = (shown: Item) => this.getService(ShowcaseService).showItem(shown);
    const use = (used: Item, num: number) => this.useItem(used, num);
    const useful = !COUNTED_FRAGMENTS.includes(category) || countUses(item) > 0;
    const handler = template.isFreeGift() ? (gift: Item) => this.openGiftFree(gift) : useful ? use : null;
    detailsOf(template).open(item, { handler, lock: true, showItem });
  }

  private setItemUseAlert({ awardList }: Answers[1413]) {
    this.notify('ITEM_USE_SUCC');
    AwardResultView.alert({ awardList: AwardItem.generate(awardList) });
  }

  private askToConvert({ awards }: ItemTemplate, text: string, convert: () => void) {
    const prices = awards.map(({ id, num }) => TextUtil.getSmallPriceText(num, id, PRICE_COLOR));
    const context = new AlertContext(GameResource.fill(text, prices.join('')), convert, false, 'center');
    context.title = '消耗';
    AlertView.confirm(context);
  }

  private useOne(templateId: number) {
    const item = GameData.itemData.getItemPack(PROPS).getItemByTemplateId(templateId);
    if (item) this.sendUse(item, 1);
  }

  private sendUse(item: Item, num: number, ...choice: number[]) {
    this.rpcOnce('itemRO', 'useItem', [item.id, num, ...choice]);
  }
}

/** How often the item can be used. */
function countUses(item: Item): number {
  const { category, resNum } = item.getTemplate();
  return COUNTED_FRAGMENTS.includes(category) ? Math.floor(item.num / Math.max(1, resNum)) : item.num;
}

function detailsOf(template: ItemTemplate) {
  const { category } = template;
  if (OF_WARRIORS.includes(category)) return ItemWarriorInfoView;
  const holdsGifts = [...GIFTS, ...COUNTED_FRAGMENTS].includes(category) || template.isFreeGift();
  return holdsGifts || (category === FRAGMENT && template.isGiftFragment()) ? ItemGiftInfoView : ItemInfoView;
}

/** The boxes of wishes are drawn at once, and only shown there. */
const isTurntableBox = (id: number) =>
  ![OPEN_WISH_BOX, MERGE_WISH_BOX].includes(id) && !!BoxTemplate.getBoxTemplateByItem(id);

/** Some things are offered only while the player lacks what they bring. */
function hasEnough({ showNotEnough }: ItemTemplate): boolean {
  return !!showNotEnough && GameData.itemData.checkItemIsEnough(showNotEnough.id, showNotEnough.getNum());
}

function isTitleForEver(titleId: number): boolean {
  const title = GameData.profile.simpleData.warriorTitleMap[titleId];
  return !!title?.isActivated() && !title.canAddTime();
}
