import { ActivityId } from '@/conf/activity/ActivityId';
import { FeatureId } from '@/conf/feature/FeatureId';
import { AwardItem } from '@/conf/item/AwardItem';
import type { Answers } from '@/core/mvc';
import { AwardResultView, type Goods } from '@/core/ui';
import { DumplingGuest } from '@/model/meta/festival/DumplingGuest';
import { type DumplingMaterial, FestivalDumpling } from '@/model/meta/festival/FestivalDumpling';
import { GameData } from '@/model/meta/GameData';
import { GameUtil } from '@/model/meta/GameUtil';
import { refill } from '@/model/meta/refill';
import type { Fields, Updater } from '@/model/meta/Updater';
import { CallLater } from '@/utils/CallLater';
import { FestivalEventService, REMOTE } from './FestivalEventService';

const FEATURE = 501812;
export const [DUMPLING_PACK, DUMPLING_KIND] = [24, 2301];
const DUMPLING_SKIN = 34000015;
const DUMPLING_TIP = 'LOCAL_FESTIVAL_DUMPLING_TIP';
const MATERIALS = 3;
const COOKING = 3;

declare module '@/core/mvc' {
  interface Answers {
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
  }
}

/** Dumplings, and the guests in the scenes who wait for them. */
export class FestivalDumplingService extends FestivalEventService {
  override onRegister() {
    super.onRegister();
    this.onRpc(65611, this.setFestivalDumplingData);
    this.onRpc(65612, this.setMakeDumpling);
    this.onRpc(65613, this.setReceiveDumplingSucc);
    this.onActivity(ActivityId.FESTIVAL_DUMPLINGS, {
      start: this.getFestivalDumplingData,
      stop: this.clearFestivalDumplingNpc,
    });
  }

  override onInitialize() {
    for (const data of this.getWatched()) data.onUpdate(this, this.checkFestivalDumplingTip);
    super.onInitialize();
  }

  private get dumplings() {
    return GameData.festivalData.dumplings;
  }

  private getWatched(): Updater[] {
    const { itemData } = GameData;
    return [itemData.getItemPack(DUMPLING_PACK), itemData.getDefaultItem(DUMPLING_SKIN)];
  }

  protected renew(): void {
    this.getFestivalDumplingData();
    this.checkFestivalDumplingTip();
  }

  protected override onDaily(): void {
    this.renew();
  }

  getFestivalDumplingData(): void {
    this.rpc(REMOTE, 'getFestivalDumplingData');
  }

  private clearFestivalDumplingNpc(): void {
    this.dumplings.dumplingDialogueMap = {};
    this.checkFestivalDumplingTip();
  }

  checkFestivalDumplingTip(): void {
    CallLater.add(this, this.doCheckFestivalDumplingTip);
  }

  /** One at a time: until the answer has come, was refused, or is given up. */
  makeDumpling(materials: readonly number[]): void {
    if (!GameData.featureData.isFeatureOpen(FEATURE) || materials.length < MATERIALS) return;
    const recipe = this.dumplings.getDumplingByInfoIds(materials);
    if (recipe && !GameUtil.checkItemConsume(recipe.consumeItem, true, true)) return;
    this.rpcOnce(REMOTE, 'makeDumpling', [materials], null);
  }

  isMakingDumpling(): boolean {
    return this.isAsked('makeDumpling', null);
  }

  /** A guest has said what he thinks of the chosen dumpling, and gets it. */
  receiveDumplingNpcAward(pointId: number): void {
    const { dumplingSendId, dumplingDialogueMap } = this.dumplings;
    const guest = dumplingDialogueMap[pointId];
    const day = GameData.activityData.getActivity(ActivityId.FESTIVAL_DUMPLINGS)?.getPassDay() ?? 0;
    if (!GameData.featureData.isFeatureOpen(FEATURE) || !guest || guest.received || guest.day > day) return;
    if (!dumplingSendId || !GameUtil.checkItem(dumplingSendId, 1)) return;
    this.rpcOnce(REMOTE, 'receiveDumplingNpcAward', [dumplingSendId, pointId], pointId);
  }

  private doCheckFestivalDumplingTip() {
    const { activityData, featureData, itemData } = GameData;
    const hasDumpling = itemData.getItemPack(DUMPLING_PACK).getItemListByCategory(DUMPLING_KIND).length > 0;
    const waits = [GameData.checkLocalTipTime(DUMPLING_TIP), hasDumpling && this.dumplings.hasFestivalDumplingNpc()];
    const count = activityData.isActivityRunning(ActivityId.FESTIVAL_DUMPLINGS) ? waits.filter(Boolean).length : 0;
    featureData.getFeature(FeatureId.DUMPLING_BOX).setTipNum(count);
  }

  private setFestivalDumplingData({ dumplings: recipes, materials, guests, received }: Answers[65611]) {
    const { dumplings } = this;
    const ofKind = (cooking: boolean) =>
      Object.fromEntries(
        (materials ?? []).filter(({ type }) => (type === COOKING) === cooking).map((one) => [one.id, one]),
      );
    const served = received ?? [];
    dumplings.dumplingList = refill(dumplings.dumplingMap, recipes, 'id', () => new FestivalDumpling(), {
      activated: false,
    });
    dumplings.dumplingMaterialMap = ofKind(false);
    dumplings.dumplingCookMap = ofKind(true);
    dumplings.festivalDumplingNpcIds = served;
    const all = guests?.map((guest) => ({ ...guest, received: served.includes(guest.id) }));
    refill(dumplings.dumplingDialogueMap, all, 'id', () => new DumplingGuest());
    this.checkFestivalDumplingTip();
    this.notify('FESTIVAL_DUMPLING_UPDATE');
  }

  private setMakeDumpling(itemId: number) {
    this.answered('makeDumpling');
    const recipe = this.dumplings.dumplingMap[itemId];
    const activate = !!recipe && !recipe.activated;
    if (recipe) recipe.activated = true;
    this.notify('DUMPLING_MAKE_SUCC', { itemId, activate });
    this.checkFestivalDumplingTip();
  }

  private setReceiveDumplingSucc(answer: Answers[65613]) {
    this.answered('receiveDumplingNpcAward', answer?.pointId);
    if (!answer) return;
    const { pointId, awardList } = answer;
    const { dumplings } = this;
    const { pveData } = GameData;
    const guest = dumplings.dumplingDialogueMap[pointId];
    if (guest) guest.received = true;
    guest?.update();
    dumplings.festivalDumplingNpcIds = [...new Set([...dumplings.festivalDumplingNpcIds, pointId])];
    dumplings.dumplingSendId = 0;
    pveData.getPvePoint(pointId)?.update();
    pveData.currScene?.event('NPC_UPDATE');
    AwardResultView.alert({ awardList: AwardItem.generate(awardList) });
    this.checkFestivalDumplingTip();
  }
}
