/*
 * Holds the collection of festival goods: it fetches the list when the activity starts or the
 * service renews, stores it in the shared record and derives one tip count from it. Changes in the
 * bag and both answers lead to the same queued check. The step that records an award taken and
 * shows it is a plain function, because the beast service uses it for its trophies as well.
 */
import { ActivityId } from '@/conf/activity/ActivityId';
import { FeatureId } from '@/conf/feature/FeatureId';
import { AwardItem } from '@/conf/item/AwardItem';
import type { Answers } from '@/core/mvc';
import { AwardResultView } from '@/core/ui';
import type { CollectionRecord, FestivalCollections } from '@/model/meta/festival/FestivalCollections';
import { GameData } from '@/model/meta/GameData';
import { CallLater } from '@/utils/CallLater';
import { FestivalEventService, REMOTE } from './FestivalEventService';

/** An award of a collection was taken. */
export interface CollectionSale {
  /**
   * Finds the entry to change; the other fields are copied onto that entry as they are.
   */
  templateId: number;
  boughtCount: number;
  remind: boolean;
}

declare module '@/core/mvc' {
  interface Answers {
    65403: { list: CollectionRecord[]; tipNum: number };
    65404: CollectionSale;
  }
}

/** The collection of festival goods. Its awards are taken elsewhere. */
export class FestivalCollectionService extends FestivalEventService {
  override onRegister() {
    super.onRegister();
    this.onRpc(65403, this.setFestivalCollectionData);
    this.onRpc(65404, this.setCollectionBuySucc);
    this.onActivity(ActivityId.FESTIVAL_COLLECTION, { start: this.getFestivalCollectionData });
  }

  /**
   * The check counts what is stored already; the answer to the request brings another one.
   */
  protected renew(): void {
    this.getFestivalCollectionData();
    this.checkFestivalCollection();
  }

  protected override onGoodsChange(): void {
    this.checkFestivalCollection();
  }

  getFestivalCollectionData(): void {
    this.rpc(REMOTE, 'getFestivalCollectionData');
  }

  checkFestivalCollection(): void {
    CallLater.add(this, this.doCheckFestivalCollection);
  }

  private doCheckFestivalCollection() {
    const { featureData, festivalData } = GameData;
    const { tipNum, isDue } = festivalData.collections;
    // The server's count goes first: 3 gives 3. Only when it is 0 does the local state decide,
    // giving 1 if something is due and 0 if not.
    if (featureData.isFeatureOpen(FeatureId.FESTIVAL_COLLECTION))
      featureData.getFeature(FeatureId.FESTIVAL_COLLECTION).setTipNum(tipNum > 0 ? tipNum : +isDue);
  }

  private setFestivalCollectionData({ list, tipNum }: Answers[65403]) {
    GameData.festivalData.collections.setCollections(list, tipNum);
    this.checkFestivalCollection();
  }

  private setCollectionBuySucc(sale: CollectionSale) {
    showCollected(GameData.festivalData.collections, sale);
    this.checkFestivalCollection();
  }
}

/**
 * The template id is split off, so that only boughtCount and remind are written to the entry. An
 * unknown template changes no entry and shows nothing, but the collection is still published. Tip
 * counts are left to the callers, which queue their own check afterwards.
 */
export function showCollected(collections: FestivalCollections, { templateId, ...sale }: CollectionSale): void {
  const entry = collections.map[templateId];
  if (entry) {
    Object.assign(entry, sale);
    entry.update();
    if (entry.award) AwardResultView.alert({ awardList: AwardItem.generate([entry.award]) });
  }
  collections.update();
}
