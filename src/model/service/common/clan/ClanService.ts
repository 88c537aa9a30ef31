import { FeatureId } from '@/conf/feature/FeatureId';
import { CURRENCIES } from '@/conf/goods';
import { type Answers, Service } from '@/core/mvc';
import { Clan, type ClanInfo } from '@/model/meta/clan/Clan';
import type { ClanRank } from '@/model/meta/clan/ClanRank';
import { GameData } from '@/model/meta/GameData';
import { ClanListCmd } from '@/modules/clan/commands';
import { CallLater } from '@/utils/CallLater';
import { DateUtil } from '@/utils/DateUtil';

const SHOP = 70010501;
const SHOP_GROUP = 4;

declare module '@/core/mvc' {
  interface Answers {
    2199: ClanRank[];
    51601: { clanList: ClanInfo[]; totalCount: number };
    51602: ClanInfo; // one of the list has changed, at least what it asks of applicants
    51611: ClanInfo; // the own clan, after each change
  }
  interface Notifications {
    /** The player's clan or his place in it is another, or a new day has begun: its red dots are counted anew. */
    CLAN_CHANGED: undefined;
    CLAN_RANK_REFRESH: undefined;
  }
}

/** The clans of the server, the state of the player's own, and the red dots of the way to it and of its shop. */
export class ClanService extends Service {
  override onRegister(): void {
    super.onRegister();
    this.onRpc(2199, this.setClanRankList);
    this.onRpc(51601, this.setClanList);
    this.onRpc(51602, (record) => GameData.clanData.updateListed({ applyFc: 0, handJoin: false, ...record }));
    this.onRpc(51611, this.setClanUpdate);
    this.onNotify('CLAN_CHANGED', this.checkTip);
  }

  override onInitialize(): void {
    super.onInitialize();
    GameData.itemData.getItemPack(CURRENCIES).onUpdate(this, this.checkTip);
    GameData.featureData.getFeature(FeatureId.CLAN).onUpdate(this, this.checkEntry);
    DateUtil.onDaily(this, this.checkDaily);
    // A reconnect brings back no dot that the player has cleared.
    if (GameData.reconnect) this.checkTip();
    else this.checkDaily();
  }

  /** For a player without a clan the answer opens the list. */
  getClanList(): void {
    this.rpcOnce('clanRO', 'getClanList');
  }

  /** The list has closed: its changes are of no interest any more. */
  extListRoom(): void {
    this.rpc('clanRO', 'extListRoom');
  }

  getClanRankList(): void {
    this.rpc('clanRO', 'getClanRankList');
  }

  checkTip(): void {
    CallLater.add(this, this.doCheckTip);
  }

  private setClanList({ clanList = [], totalCount = 0 }: Answers[51601]) {
    const isAwaited = this.answered('getClanList');
    const { clanData, profile } = GameData;
    clanData.total = totalCount;
    clanData.setClanList(clanList.map(Clan.create));
    if (isAwaited && profile.clanId <= 0) ClanListCmd.start();
  }

  private setClanUpdate(record: ClanInfo) {
    const { clanData, featureData } = GameData;
    if (!clanData.clan) return;
    const { level } = clanData.clan;
    clanData.updateClan(record);
    if (clanData.clan.level !== level) featureData.openFeatureList();
    this.notify('CLAN_CHANGED');
  }

  private setClanRankList(clans: ClanRank[] = []) {
    const { clanData } = GameData;
    clanData.rankList = [...clans].sort((a, b) => a.rank - b.rank);
    const own = clans.find(({ id }) => id === clanData.clan?.id);
    if (own && clanData.clan) clanData.clan.rank = own.rank;
    this.notify('CLAN_RANK_REFRESH');
  }

  private checkDaily() {
    const { clanData } = GameData;
    clanData.showJoinRed = clanData.shopRed = true;
    this.notify('CLAN_CHANGED');
  }

  /** Once it has opened, it invites whoever has no clan. */
  private checkEntry() {
    if (!GameData.clanData.clan) this.checkTip();
  }

  /** The way to the clan invites whoever has none, and shows what its shop has for the others. */
  private doCheckTip() {
    const { clanData, featureData, shopData } = GameData;
    const shops = clanData.canUse(SHOP) ? (shopData.shopGroupMap[SHOP_GROUP]?.shopList ?? []) : [];
    const goods = shops.flatMap((shop) => shop.getShowItemList());
    const count = goods.filter((item) => item.getTemplate().redPoint && item.canBuy()).length;
    const invites = featureData.isFeatureOpen(FeatureId.CLAN) && clanData.showJoinRed;
    const isMarked = clanData.clan ? count > 0 && clanData.shopRed : invites;
    featureData.getFeature(SHOP).setTipNum(count);
    featureData.getFeature(FeatureId.CLAN).setTipNum(Number(isMarked));
  }
}
