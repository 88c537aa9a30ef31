/*
 * Runs the kitchen, where the player cooks dishes, activates the photos of their recipes and gives
 * dishes to partners. The state is in GameData.festivalData.kitchen: the ids of photos brought and
 * activated, the photo objects, and what each partner has received. The server's list fills all of
 * this, and the later answers change it piece by piece on the client. Two dots follow from it: the
 * album counts photos that can be activated, and the food box shows whether a dish can be given
 * now.
 */
import { ActivityId } from '@/conf/activity/ActivityId';
import { ConstantTemplate } from '@/conf/ConstantTemplate';
import { FeatureId } from '@/conf/feature/FeatureId';
import { GameConfig } from '@/conf/GameConfig';
import { AwardItem } from '@/conf/item/AwardItem';
import type { ItemTemplate } from '@/conf/item/ItemTemplate';
import { CounterId } from '@/conf/profile/CounterId';
import type { Answers } from '@/core/mvc';
import { AwardResultView, type Goods, TipsView } from '@/core/ui';
import type { FestivalKitchen } from '@/model/meta/festival/FestivalKitchen';
import { SupplementPhoto } from '@/model/meta/festival/SupplementPhoto';
import { GameData } from '@/model/meta/GameData';
import { refill } from '@/model/meta/refill';
import type { Fields } from '@/model/meta/Updater';
import { CallLater } from '@/utils/CallLater';
import { FestivalEventService, REMOTE } from './FestivalEventService';

/**
 * DISH_PACK and DISHES say where the food box looks for dishes; DISH_KIND is used just for
 * listening to changes there.
 */
const [DISH_PACK, DISH_KIND, DISHES] = [23, 22, 2203];
/**
 * The colour that a dish needs to bring its recipe's photo.
 */
const PERFECT = 5;
const PHOTO_AWARD = 7201;

declare module '@/core/mvc' {
  interface Answers {
    65601: {
      supplementVOList: ({ id: number } & Fields<SupplementPhoto>)[];
      favorVOList: { id: number; bubbles: string[] }[] | null;
      // These may have come with the role.
      festivalSuppleIds?: number[] | null;
      festivalSuppleActiveds?: number[] | null;
      festivalSuppleFavorIds?: Record<number, number[]> | null;
    } | null;
    65602: number; // the dish that was made
    65603: number; // the photo that was activated
    /** `index`: which of his answers the partner gives, from 1 on. */
    65604: { index: number; warriorId: number; newPerfectSupple: number; awards?: Goods[] } | null;
  }
  interface Notifications {
    /** `activate`: the dish has brought its recipe's photo. */
    SUPPLEMENT_COOK_SUCC: { itemTemplate: ItemTemplate; activate: boolean };
    /** A partner answers to the dishes that he has got. */
    SUPPLEMENT_REPLY: { warriorId: number; text: string };
  }
}

/** The festival's kitchen: dishes for partners. */
export class FestivalKitchenService extends FestivalEventService {
  override onRegister() {
    super.onRegister();
    this.onRpc(65601, this.setFestivalSuppleList);
    this.onRpc(65602, this.setFestivalSuppleAward);
    this.onRpc(65603, this.setFestivalSuppleActivateSucc);
    this.onRpc(65604, this.setFestivalSuppleSendGiftSucc);
    this.onActivity(ActivityId.FESTIVAL_KITCHEN, { start: this.resetFestivalSuppleData });
  }

  override onInitialize() {
    const { itemData, profile } = GameData;
    // The food box depends on two things, the dishes held and the gifts left today, so both are
    // listened to.
    itemData.getItemPack(DISH_PACK).onCategoryUpdate(this, this.checkFestivalSuppleBagTip, DISH_KIND, [DISHES]);
    profile.getCd(CounterId.KITCHEN_GIFTS).onUpdate(this, this.checkFestivalSuppleBagTip);
    super.onInitialize();
  }

  private get kitchen() {
    return GameData.festivalData.kitchen;
  }

  protected renew(): void {
    this.getFestivalSuppleList();
    this.onDaily();
  }

  protected override onDaily(): void {
    this.checkFestivalSuppleTip();
    this.checkFestivalSuppleBagTip();
  }

  getFestivalSuppleList(): void {
    this.rpc(REMOTE, 'getFestivalSuppleList');
  }

  /** A run has begun. */
  private resetFestivalSuppleData(): void {
    // Emptied first because the answer may leave these three fields out, and then nothing in it
    // would replace the values of the former run.
    Object.assign(this.kitchen, { festivalSuppleIds: [], festivalSuppleActiveds: [], festivalSuppleFavorIds: {} });
    this.getFestivalSuppleList();
  }

  /** One id a unit of seasoning. */
  cookSupple(recipe: number, fish: number, seasonings: readonly number[]): void {
    this.rpcOnce(REMOTE, 'cookSupple', [recipe, fish, seasonings], null);
  }

  activateSupplePhoto(id: number): void {
    // For an id without a photo the condition is undefined, and nothing is sent.
    if (this.kitchen.festivalSuppleMap[id]?.canActivate()) this.rpcOnce(REMOTE, 'activateSupplePhoto', [id]);
  }

  festivalSuppleSendGift(dish: number, num: number, warriorId: number): void {
    this.rpcOnce(REMOTE, 'festivalSuppleSendGift', [dish, num, warriorId], null);
  }

  checkFestivalSuppleTip(): void {
    CallLater.add(this, this.doCheckFestivalSuppleTip);
  }

  checkFestivalSuppleBagTip(): void {
    CallLater.add(this, this.doCheckFestivalSuppleBagTip);
  }

  private doCheckFestivalSuppleTip() {
    const { activityData, featureData } = GameData;
    const waiting = this.kitchen.festivalSuppleList.filter((photo) => photo.canActivate());
    // The album shows how many photos wait, and 0 when the activity is not running, however many
    // there are.
    featureData
      .getFeature(FeatureId.KITCHEN_ALBUM)
      .setTipNum(activityData.isActivityRunning(ActivityId.FESTIVAL_KITCHEN) ? waiting.length : 0);
  }

  private doCheckFestivalSuppleBagTip() {
    const { featureData, itemData, profile } = GameData;
    // One dish is as good as many: the food box gets 1 or 0, and 1 needs a gift left as well.
    const hasDish = itemData.getItemPack(DISH_PACK).getItemListByCategory(DISHES).length > 0;
    featureData
      .getFeature(FeatureId.KITCHEN_FOOD_BOX)
      .setTipNum(+(hasDish && profile.getCd(CounterId.KITCHEN_GIFTS).getValue() > 0));
  }

  private setFestivalSuppleList(answer: Answers[65601]) {
    // Null leaves the kitchen as it is.
    if (!answer) return;
    const { supplementVOList, favorVOList, ...own } = answer;
    const { kitchen } = this;
    // Goes first, as the partners' entries below are built from the kitchen's
    // festivalSuppleFavorIds, which may have come with this answer.
    kitchen.setData(own as Fields<FestivalKitchen>);
    const photos = refill(kitchen.festivalSuppleMap, supplementVOList, 'id', () => new SupplementPhoto());
    kitchen.festivalSuppleList = photos;
    for (const photo of photos) photo.checkStatus();
    // The ids are copied, so that a later push to activateIds does not also change
    // festivalSuppleFavorIds.
    kitchen.suppleFavorList = (favorVOList ?? []).map((favor) => ({
      ...favor,
      activateIds: [...(kitchen.festivalSuppleFavorIds[favor.id] ?? [])],
    }));
    // The map holds the same objects as the list, so a change made through one shows in the other.
    kitchen.suppleFavorMap = Object.fromEntries(kitchen.suppleFavorList.map((favor) => [favor.id, favor]));
    this.checkFestivalSuppleTip();
  }

  private setFestivalSuppleAward(dish: number) {
    this.answered('cookSupple');
    const itemTemplate = GameConfig.getItemTemplate(dish);
    if (itemTemplate) {
      const { kitchen } = this;
      const { color, target } = itemTemplate;
      // Known means brought or already activated. The first dish of colour 5 for a target in
      // neither list gives activate = true and adds the target; the second one finds it there and
      // gives false.
      const isKnown = [...kitchen.festivalSuppleIds, ...kitchen.festivalSuppleActiveds].includes(target);
      const activate = color === PERFECT && !isKnown;
      if (activate) {
        kitchen.festivalSuppleIds = [...kitchen.festivalSuppleIds, target];
        // Needs the new id in festivalSuppleIds, so it follows the assignment. A target without a
        // photo object is passed over.
        kitchen.festivalSuppleMap[target]?.checkStatus();
      }
      this.notify('SUPPLEMENT_COOK_SUCC', { itemTemplate, activate });
    }
    // Both dots are rechecked even for an unknown dish, for which no notification is sent.
    this.checkFestivalSuppleTip();
    this.checkFestivalSuppleBagTip();
  }

  private setFestivalSuppleActivateSucc(id: number) {
    const { kitchen } = this;
    const photo = kitchen.festivalSuppleMap[id];
    // Ends the wait before the return for an unknown photo.
    this.answered('activateSupplePhoto', id);
    if (!photo) return;
    // The set keeps an id from being listed twice if the same answer comes again.
    kitchen.festivalSuppleActiveds = [...new Set([...kitchen.festivalSuppleActiveds, id])];
    photo.checkStatus();
    TipsView.showTextTweenEffect('active_succ');
    // The answer names just the photo, so the award shown is read from the client's constants.
    AwardResultView.alert({ awardList: ConstantTemplate.getAwardItemList(PHOTO_AWARD) });
    this.checkFestivalSuppleTip();
  }

  private setFestivalSuppleSendGiftSucc(answer: Answers[65604]) {
    this.answered('festivalSuppleSendGift');
    const { suppleFavorList, suppleFavorMap } = this.kitchen;
    if (!answer || !suppleFavorList.length) return;
    const { index, warriorId, newPerfectSupple, awards } = answer;
    const favor = suppleFavorMap[warriorId];
    // A number above 0 is the id of a perfect dish that is new to this partner. A partner without
    // an entry is skipped.
    if (newPerfectSupple > 0) favor?.activateIds.push(newPerfectSupple);
    // The index counts from 1, so index 1 picks bubbles[0].
    const reply = () => this.suppleSendDialogue(warriorId, favor?.bubbles[index - 1] ?? '');
    // With awards the reply is handed to the award window as a callback; without them the partner
    // answers at once.
    if (awards?.length) AwardResultView.alert({ awardList: AwardItem.generate(awards) }, reply);
    else reply();
  }

  /** He speaks where the player has given him the dishes. */
  private suppleSendDialogue(warriorId: number, text: string) {
    if (text) this.notify('SUPPLEMENT_REPLY', { warriorId, text });
  }
}
