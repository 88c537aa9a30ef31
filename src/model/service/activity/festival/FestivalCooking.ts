/*
 * Covers two kitchens of the festival: dishes that are cooked, given to partners and collected as
 * photos, and dumplings that are made and handed to guests. Public methods check what they can
 * locally and send a request, and the answer handlers write the result to the profile's festival
 * data or the shared festival data. Handlers release the pending request first, then change the
 * data, then notify or open a window. The tips are recounted through deferred calls, so they read
 * the data after the handler has finished with it.
 */
import { ConstantTemplate } from '@/conf/ConstantTemplate';
import { GameConfig } from '@/conf/GameConfig';
import type { ItemTemplate } from '@/conf/item/ItemTemplate';
import type { Answers } from '@/core/mvc';
import { AwardResultView, type Goods, TipsView } from '@/core/ui';
import { DumplingGuest } from '@/model/meta/festival/DumplingGuest';
import { type DumplingMaterial, FestivalDumpling } from '@/model/meta/festival/FestivalDumpling';
import type { ProfileFestivalData } from '@/model/meta/festival/ProfileFestivalData';
import { SupplementPhoto } from '@/model/meta/festival/SupplementPhoto';
import { GameData } from '@/model/meta/GameData';
import { AwardItem } from '@/model/meta/item/AwardItem';
import { refill } from '@/model/meta/refill';
import type { Fields } from '@/model/meta/Updater';
import { AssetsUtil } from '@/utils/AssetsUtil';
import { GameUtil } from '@/utils/GameUtil';
import { FestivalContests } from './FestivalContests';
import { REMOTE } from './FestivalLogins';

/**
 * All four are feature ids. Three of them carry tips; DUMPLINGS is the one that must be open
 * before dumplings can be made or handed out.
 */
const [ALBUM, FOOD_BOX, DUMPLINGS, DUMPLING_BOX] = [50180901, 50180902, 501812, 50181201];
/**
 * Activity whose passed days decide which guests may be served, and which must run for the
 * dumpling tip to show.
 */
const DUMPLING_DAYS = 6013;
/**
 * Where finished dumplings are looked for: the item pack, and the category within it.
 */
const [DUMPLING_PACK, DUMPLING_KIND] = [24, 2301];
const DUMPLING_TIP = 'LOCAL_FESTIVAL_DUMPLING_TIP';
/**
 * With fewer materials than this, makeDumpling sends nothing.
 */
const MATERIALS = 3;
/**
 * The material type that goes to dumplingCookMap; other types go to dumplingMaterialMap. It is
 * compared with a type and has nothing to do with the count above, though the values are equal.
 */
const COOKING = 3;
/**
 * Activity that must run for the album's tip to show. The food box's tip does not look at it.
 */
const KITCHEN = 6010;
/**
 * The item pack and the category in which finished dishes are looked for.
 */
const [DISH_PACK, DISHES] = [23, 2203];
/** The dishes that still earn a gift today. */
const GIFTS = 2166;
/**
 * The item colour that a dish needs to bring its recipe's photo.
 */
const PERFECT = 5;
/**
 * Key of the configured goods shown for an activated photo. The answer brings only the photo's id,
 * so the goods come from here.
 */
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
    65611: {
      dumplings: ({ id: number } & Fields<FestivalDumpling>)[];
      materials: DumplingMaterial[] | null;
      guests: ({ id: number } & Fields<DumplingGuest>)[] | null;
      /** The guests who have had theirs. */
      received: number[] | null;
    };
    65612: number; // the dumpling that was made
    65613: { pointId: number; awardList: Goods[] } | null;
  }
  interface Notifications {
    /** `activate`: its recipe is new. */
    DUMPLING_MAKE_SUCC: { itemId: number; activate: boolean };
    FESTIVAL_DUMPLING_UPDATE: undefined;
    /** `activate`: the dish has brought its recipe's photo. */
    SUPPLEMENT_COOK_SUCC: { itemTemplate: ItemTemplate; activate: boolean };
    /** A partner answers to the dishes that he has got. */
    SUPPLEMENT_REPLY: { warriorId: number; text: string };
  }
}

/** Dishes for partners, and dumplings for guests. Its codes begin at 65601. */
export abstract class FestivalCooking extends FestivalContests {
  /**
   * The handlers are passed as plain methods that use this, so they rely on onRpc to call them on
   * this object.
   */
  override onRegister() {
    super.onRegister();
    this.onRpc(65601, this.setFestivalSuppleList);
    this.onRpc(65602, this.setFestivalSuppleAward);
    this.onRpc(65603, this.setFestivalSuppleActivateSucc);
    this.onRpc(65604, this.setFestivalSuppleSendGiftSucc);
    this.onRpc(65611, this.setFestivalDumplingData);
    this.onRpc(65612, this.setMakeDumpling);
    this.onRpc(65613, this.setReceiveDumplingSucc);
  }

  getFestivalSuppleList(): void {
    this.rpc(REMOTE, 'getFestivalSuppleList');
  }

  /** A run has begun. */
  resetFestivalSuppleData(): void {
    // These three fields may be absent from the answer, so they are emptied here and not left for
    // the answer to overwrite.
    const empty = { festivalSuppleIds: [], festivalSuppleActiveds: [], festivalSuppleFavorIds: {} };
    Object.assign(GameData.profile.festivalData, empty);
    this.getFestivalSuppleList();
  }

  /** One id a unit of seasoning. */
  cookSupple(recipe: number, fish: number, seasonings: readonly number[]): void {
    // The null is the key under which the request counts as pending, so one cooking blocks the
    // next whatever the recipe. The answer names the dish and not the recipe, so it could not
    // release a request kept by recipe.
    this.rpcOnce(REMOTE, 'cookSupple', [recipe, fish, seasonings], null);
  }

  /**
   * An unknown id or a photo that is not ready sends nothing. The request is kept by id, which the
   * answer brings back.
   */
  activateSupplePhoto(id: number): void {
    if (GameData.festivalData.festivalSuppleMap[id]?.canActivate()) this.rpcOnce(REMOTE, 'activateSupplePhoto', [id]);
  }

  festivalSuppleSendGift(dish: number, num: number, warriorId: number): void {
    this.rpcOnce(REMOTE, 'festivalSuppleSendGift', [dish, num, warriorId], null);
  }

  checkFestivalSuppleTip(): void {
    GameUtil.addCallLater(this, this.doCheckFestivalSuppleTip);
  }

  checkFestivalSuppleBagTip(): void {
    GameUtil.addCallLater(this, this.doCheckFestivalSuppleBagTip);
  }

  private doCheckFestivalSuppleTip() {
    const { activityData, featureData, festivalData } = GameData;
    // The number shown is that of photos ready to be activated: three ready ones give 3 while the
    // activity runs, and 0 once it does not.
    const waiting = festivalData.festivalSuppleList.filter((photo) => photo.canActivate());
    featureData.getFeature(ALBUM).setTipNum(activityData.isActivityRunning(KITCHEN) ? waiting.length : 0);
  }

  private doCheckFestivalSuppleBagTip() {
    const { featureData, itemData, profile } = GameData;
    const hasDish = itemData.getItemPack(DISH_PACK).getItemListByCategory(DISHES).length > 0;
    // The plus turns the boolean into 1 or 0, so the tip never counts dishes. Four dishes with no
    // gifts left today give 0; with one gift left they give 1.
    featureData.getFeature(FOOD_BOX).setTipNum(+(hasDish && profile.getCd(GIFTS).getValue() > 0));
  }

  private setFestivalSuppleList(answer: Answers[65601]) {
    if (!answer) return;
    // The two lists go to the shared festival data, and whatever else the answer holds goes to the
    // player's own record.
    const { supplementVOList, favorVOList, ...own } = answer;
    const { festivalData, profile } = GameData;
    // Must come before the partners are built below, as their activated ids are read from this
    // record.
    profile.festivalData.setData(own as Fields<ProfileFestivalData>);
    const photos = refill(festivalData.festivalSuppleMap, supplementVOList, 'id', () => new SupplementPhoto());
    festivalData.festivalSuppleList = photos;
    for (const photo of photos) photo.checkStatus();
    // The ids are copied, so a later push into activateIds changes the partner's entry but not the
    // list on the record. A partner without any gets an empty list.
    festivalData.suppleFavorList = (favorVOList ?? []).map((favor) => ({
      ...favor,
      activateIds: [...(profile.festivalData.festivalSuppleFavorIds[favor.id] ?? [])],
    }));
    // Map and list share the same objects, so a change made through the map shows in the list too.
    festivalData.suppleFavorMap = Object.fromEntries(festivalData.suppleFavorList.map((favor) => [favor.id, favor]));
    this.checkFestivalSuppleTip();
  }

  /**
   * The request is released before the template is looked up, so cooking is not blocked by a dish
   * without one.
   */
  private setFestivalSuppleAward(dish: number) {
    this.answered('cookSupple');
    const itemTemplate = GameConfig.getItemTemplate(dish);
    if (itemTemplate) {
      const { festivalData: record } = GameData.profile;
      const { color, target } = itemTemplate;
      // A dish's target is the id of its photo. It is known whether it waits for activation or is
      // already active, hence both lists. With color 5, target 12, waiting [7] and active [3], the
      // waiting list becomes [7, 12] and activate is true; cooking the same dish again gives
      // false.
      const isKnown = [...record.festivalSuppleIds, ...record.festivalSuppleActiveds].includes(target);
      const activate = color === PERFECT && !isKnown;
      if (activate) {
        record.festivalSuppleIds = [...record.festivalSuppleIds, target];
        // Comes after the id is added, so that the photo's status is worked out with it on the
        // record.
        GameData.festivalData.festivalSuppleMap[target]?.checkStatus();
      }
      this.notify('SUPPLEMENT_COOK_SUCC', { itemTemplate, activate });
    }
    this.checkFestivalSuppleTip();
    this.checkFestivalSuppleBagTip();
  }

  private setFestivalSuppleActivateSucc(id: number) {
    const { festivalData: record } = GameData.profile;
    const photo = GameData.festivalData.festivalSuppleMap[id];
    this.answered('activateSupplePhoto', id);
    if (!photo) return;
    // The set keeps an id from being listed twice if the answer comes again. The id also stays in
    // festivalSuppleIds.
    record.festivalSuppleActiveds = [...new Set([...record.festivalSuppleActiveds, id])];
    photo.checkStatus();
    TipsView.showTextTweenEffect(AssetsUtil.getTextEffectUrl('active_succ'), 'text_normal_bomb');
    AwardResultView.alert({ awardList: ConstantTemplate.getAwardItemList(PHOTO_AWARD) });
    this.checkFestivalSuppleTip();
  }

  private setFestivalSuppleSendGiftSucc(answer: Answers[65604]) {
    this.answered('festivalSuppleSendGift');
    const { suppleFavorList, suppleFavorMap } = GameData.festivalData;
    // Without an answer or before the partners are loaded there is nothing to change, but the
    // request has been released already.
    if (!answer || !suppleFavorList.length) return;
    const { index, warriorId, newPerfectSupple, awards } = answer;
    const favor = suppleFavorMap[warriorId];
    // Only a value above 0 is the id of a perfect dish that is new to this partner.
    if (newPerfectSupple > 0) favor?.activateIds.push(newPerfectSupple);
    // The index starts at 1, so 2 picks bubbles[1]. If the partner or that answer is missing, the
    // text is empty and suppleSendDialogue sends no notice.
    const reply = () => this.suppleSendDialogue(warriorId, favor?.bubbles[index - 1] ?? '');
    // With awards, the reply is handed to the window as a callback; without them, he answers at
    // once.
    if (awards?.length) AwardResultView.alert({ awardList: AwardItem.generate(awards) }, reply);
    else reply();
  }

  /** He speaks where the player has given him the dishes. */
  private suppleSendDialogue(warriorId: number, text: string) {
    if (text) this.notify('SUPPLEMENT_REPLY', { warriorId, text });
  }

  getFestivalDumplingData(): void {
    this.rpc(REMOTE, 'getFestivalDumplingData');
  }

  /**
   * Nothing is emptied first; the answer replaces the recipes, materials and served guests.
   */
  resetFestivalDumpling(): void {
    this.getFestivalDumplingData();
  }

  /**
   * Takes away the guests only. Recipes and the ids of those served stay, and the tip is recounted
   * as nobody is left to wait.
   */
  clearFestivalDumplingNpc(): void {
    GameData.profile.festivalData.dumplingDialogueMap = {};
    this.checkFestivalDumplingTip();
  }

  refreshAllDumplingNpc(): void {
    this.getFestivalDumplingData();
  }

  checkFestivalDumplingTip(): void {
    GameUtil.addCallLater(this, this.doCheckFestivalDumplingTip);
  }

  /** One at a time: until the answer has come, was refused, or is given up. */
  makeDumpling(materials: readonly number[]): void {
    if (!GameData.featureData.isFeatureOpen(DUMPLINGS) || materials.length < MATERIALS) return;
    // A mix that matches no known recipe is sent all the same, just without the check of its cost.
    const recipe = GameData.profile.festivalData.getDumplingByInfoIds(materials);
    if (recipe && !GameUtil.checkItemConsume(recipe.consumeItem, false, true)) return;
    this.rpcOnce(REMOTE, 'makeDumpling', [materials], null);
  }

  isMakingDumpling(): boolean {
    // The null must match the key that makeDumpling passes, or a pending request would not be
    // found.
    return this.isAsked('makeDumpling', null);
  }

  /** A guest has said what he thinks of the chosen dumpling, and gets it. */
  receiveDumplingNpcAward(pointId: number): void {
    const { dumplingSendId, dumplingDialogueMap } = GameData.profile.festivalData;
    const guest = dumplingDialogueMap[pointId];
    // A guest of day 3 is refused on passed day 2 and served from day 3 on. If the activity is not
    // found the day is 0, which shuts out guests of any later day.
    const day = GameData.activityData.getActivity(DUMPLING_DAYS)?.getPassDay() ?? 0;
    if (!GameData.featureData.isFeatureOpen(DUMPLINGS) || !guest || guest.received || guest.day > day) return;
    // A dumpling must have been chosen, and at least one of it must be in the bag.
    if (!dumplingSendId || !GameUtil.checkItem(dumplingSendId, 1)) return;
    // Kept by the guest's point and not by the dumpling, because the point is what the answer
    // brings back.
    this.rpcOnce(REMOTE, 'receiveDumplingNpcAward', [dumplingSendId, pointId], pointId);
  }

  private doCheckFestivalDumplingTip() {
    const { activityData, featureData, itemData, profile } = GameData;
    const hasDumpling = itemData.getItemPack(DUMPLING_PACK).getItemListByCategory(DUMPLING_KIND).length > 0;
    // Two reasons for a tip, so it runs from 0 to 2: the local reminder is due, or there is both a
    // dumpling and a guest to give it to. A dumpling without a guest adds nothing.
    const waits = [
      GameData.checkLocalTipTime(DUMPLING_TIP),
      hasDumpling && profile.festivalData.hasFestivalDumplingNpc(),
    ];
    const count = activityData.isActivityRunning(DUMPLING_DAYS) ? waits.filter(Boolean).length : 0;
    featureData.getFeature(DUMPLING_BOX).setTipNum(count);
  }

  private setFestivalDumplingData({ dumplings, materials, guests, received }: Answers[65611]) {
    const { festivalData: record } = GameData.profile;
    // Splits the materials by type and keys them by id. Of the types 1, 3 and 2, ofKind(true)
    // keeps the second and ofKind(false) the other two. A null list gives two empty maps.
    const ofKind = (cooking: boolean) =>
      Object.fromEntries(
        (materials ?? []).filter(({ type }) => (type === COOKING) === cooking).map((one) => [one.id, one]),
      );
    const served = received ?? [];
    record.dumplingList = refill(record.dumplingMap, dumplings, 'id', () => new FestivalDumpling(), {
      activated: false,
    });
    record.dumplingMaterialMap = ofKind(false);
    record.dumplingCookMap = ofKind(true);
    record.festivalDumplingNpcIds = served;
    // Each guest gets a flag of his own from the list of served ids: with [4, 9] served, guest 4
    // is marked and guest 5 is not. receiveDumplingNpcAward reads this flag and not the list.
    const all = guests?.map((guest) => ({ ...guest, received: served.includes(guest.id) }));
    refill(record.dumplingDialogueMap, all, 'id', () => new DumplingGuest());
    this.checkFestivalDumplingTip();
    this.notify('FESTIVAL_DUMPLING_UPDATE');
  }

  private setMakeDumpling(itemId: number) {
    this.answered('makeDumpling');
    const recipe = GameData.profile.festivalData.dumplingMap[itemId];
    // Worked out before the flag is set, so it is true only for the first dumpling of a recipe. An
    // item without a recipe gives false, but the notice is still sent.
    const activate = !!recipe && !recipe.activated;
    if (recipe) recipe.activated = true;
    this.notify('DUMPLING_MAKE_SUCC', { itemId, activate });
    this.checkFestivalDumplingTip();
  }

  private setReceiveDumplingSucc(answer: Answers[65613]) {
    // A null answer names no point, so the call is made without one and nothing else changes.
    this.answered('receiveDumplingNpcAward', answer?.pointId);
    if (!answer) return;
    const { pointId, awardList } = answer;
    const { pveData, profile } = GameData;
    const { festivalData: record } = profile;
    const guest = record.dumplingDialogueMap[pointId];
    // Marked both on the guest and in the list of served ids below, so the two agree until the
    // next full answer.
    if (guest) guest.received = true;
    guest?.update();
    record.festivalDumplingNpcIds = [...new Set([...record.festivalDumplingNpcIds, pointId])];
    // The choice is used up; the next guest gets nothing until a dumpling is chosen again.
    record.dumplingSendId = 0;
    // The map point and the scene are told last, when guest and record already hold the new state.
    pveData.getPvePoint(pointId)?.update();
    pveData.currScene?.event('NPC_UPDATE');
    AwardResultView.alert({ awardList: AwardItem.generate(awardList) });
    this.checkFestivalDumplingTip();
  }
}
