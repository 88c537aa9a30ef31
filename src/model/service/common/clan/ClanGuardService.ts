import { ConstantTemplate } from '@/conf/ConstantTemplate';
import { FeatureId } from '@/conf/feature/FeatureId';
import { PROPS } from '@/conf/goods';
import { type Answers, Service } from '@/core/mvc';
import { TipsView } from '@/core/ui';
import { ClanGuard, type GuardRecord } from '@/model/meta/clan/ClanGuard';
import { type ClanGuardFeedLog, type ClanGuards, guardsOf } from '@/model/meta/clan/ClanGuards';
import { GameData } from '@/model/meta/GameData';
import type { Item } from '@/model/meta/item/Item';
import { Volley } from '@/model/service/common/item/Volley';
import { CallLater } from '@/utils/CallLater';
import { GameResource } from '@/utils/GameResource';

const FOOD = 341;
/** The constant that tells how many beasts a clan may show. */
const MOST_SHOWN = 1816;

declare module '@/core/mvc' {
  interface Answers {
    /** Somebody has fed: `templateId` is the food. */
    51901: { guardVO: GuardRecord; clanGuardFeedLog: ClanGuardFeedLog; profileId: number; templateId: number };
    51902: ClanGuardFeedLog[] | null;
    51903: { deleteList: number[] | null; upgradeGuard: GuardRecord; profileId: number };
    51904: { showList?: number[]; profileId: number }; // whom the clan shows from now on
    51905: { guardList: GuardRecord[]; profileId: number }; // two have changed their levels
    51906: GuardRecord; // a new one
  }
  interface Notifications {
    CLAN_GUARD_FEED_SUCC: { clanGuard: ClanGuard; templateId: number; isOperator: boolean };
    CLAN_GUARD_GET_FEED_LIST: undefined;
    CLAN_GUARD_STAR_SUCC: [isOperator: boolean];
    CLAN_GUARD_SHOW_CHANGE: undefined;
    CLAN_GUARD_SHOW_SUCC: undefined;
    /** The two, when the player has asked for it. They show their new levels with their next update. */
    CLAN_GUARD_SWAP_SUCC: ClanGuard[] | null;
    CLAN_GUARD_CREATE_SUCC: undefined;
  }
}

/** The beasts that guard a clan: all members feed them, its officers choose whom it shows and raise their stars. */
export class ClanGuardService extends Service {
  private readonly feeds = new Volley(this, 'clanRO', 'clanGuardFeed');
  private saving: number[] = [];

  override onRegister(): void {
    super.onRegister();
    this.onRpc(51901, this.setClanGuardFeed);
    this.onRpc(51902, this.setGuardFeedList);
    this.onRpc(51903, this.setClanGuardUpgradeStar);
    this.onRpc(51904, this.setClanGuardShow);
    this.onRpc(51905, this.setClanGuardSwap);
    this.onRpc(51906, this.setClanGuardCreate);
    this.onNotify('CLAN_CHANGED', this.checkTip);
  }

  override onInitialize(): void {
    super.onInitialize();
    GameData.itemData.getItemPack(PROPS).onUpdate(this, this.checkClanGuardFeedTip);
    this.checkTip();
  }

  getGuardFeedList(): void {
    this.rpc('clanRO', 'getGuardFeedList');
  }

  /** Which beast eats it, the server decides. A tap waits for the answer to what went before; feeding by itself doesn't. */
  clanGuardFeed({ id, templateId }: Item, isAuto = false): void {
    const { feeds } = this;
    if (feeds.left(templateId) > 0 && (isAuto || !feeds.isFlying)) feeds.throw(templateId, id);
  }

  /** Takes copies of the beast, as `getCopies` gives them. */
  clanGuardUpgradeStar(guardId: number): void {
    this.rpcStep('clanRO', 'clanGuardUpgradeStar', [guardId], null);
  }

  clanGuardSwapLevel(guardId: number, otherId: number): void {
    this.rpcOnce('clanRO', 'clanGuardSwapLevel', [guardId, otherId], null);
  }

  /** Shows or hides a beast for the player alone. False when there is no room for it. */
  toggleGuardShow(guard: ClanGuard): boolean {
    const { guards } = this;
    if (!guards) return false;
    const isFull = guards.shown.length >= ConstantTemplate.getIntValue(MOST_SHOWN);
    if (isFull && !guards.isShown(guard)) {
      TipsView.showAlert('展示數量已達上限');
      return false;
    }
    guards.toggle(guard);
    this.notify('CLAN_GUARD_SHOW_CHANGE');
    return true;
  }

  saveGuardShow(): void {
    if (!this.guards) return;
    this.saving = this.shownIds;
    this.rpcLast('clanRO', 'saveGuardShow', [this.saving], null);
  }

  /** The player sees others than the clan shows, or will show when his last choice has arrived. */
  get isShowUnsaved(): boolean {
    if (this.isAsked('saveGuardShow', null)) return this.shownIds.join() !== this.saving.join();
    return !!this.guards?.checkNeedSave();
  }

  private get shownIds(): number[] {
    return this.guards?.shown.map(({ id }) => id) ?? [];
  }

  private get guards(): ClanGuards | null {
    const { clan } = GameData.clanData;
    return clan && guardsOf(clan);
  }

  private setClanGuardFeed({ guardVO, clanGuardFeedLog, profileId, templateId }: Answers[51901]) {
    const { guards } = this;
    const isOperator = profileId === GameData.profile.id;
    const clanGuard = guards?.getGuard(guardVO.id);
    if (isOperator) this.feeds.land(templateId);
    if (!guards || !clanGuard) return;
    if (guardVO.level !== clanGuard.level) clanGuard.showUpgrade = true;
    clanGuard.change(guardVO);
    guards.feedList?.push(clanGuardFeedLog);
    this.notify('CLAN_GUARD_FEED_SUCC', { clanGuard, templateId, isOperator });
    this.checkClanGuardFeedTip();
  }

  private setGuardFeedList(records: Answers[51902]) {
    const { guards } = this;
    if (!guards) return;
    guards.feedList = records ?? [];
    this.notify('CLAN_GUARD_GET_FEED_LIST');
  }

  private setClanGuardUpgradeStar({ deleteList, upgradeGuard, profileId }: Answers[51903]) {
    const { guards } = this;
    const isOperator = profileId === GameData.profile.id;
    if (isOperator) this.answered('clanGuardUpgradeStar');
    if (!guards) return;
    guards.guardList = guards.guardList.filter(({ id }) => !deleteList?.includes(id));
    const guard = guards.getGuard(upgradeGuard.id);
    guard?.change(upgradeGuard);
    guards.update();
    this.notify('CLAN_GUARD_STAR_SUCC', [isOperator]);
    this.checkClanGuardStarTip();
  }

  private setClanGuardShow({ showList = [], profileId }: Answers[51904]) {
    const { guards } = this;
    const isOperator = profileId === GameData.profile.id;
    if (isOperator) this.answeredUpTo('saveGuardShow', ([ids]) => `${ids}` === `${showList}`);
    if (!guards) return;
    // What the player has changed since he saved is still to be saved.
    if (!isOperator) guards.refreshGuardShow();
    for (const guard of guards.guardList) {
      const show = showList.includes(guard.id);
      if (show === guard.show) continue;
      guard.show = show;
      guard.update();
    }
    if (!guards.checkNeedSave()) guards.refreshGuardShow();
    guards.update();
    this.notify('CLAN_GUARD_SHOW_SUCC');
    this.checkClanGuardFeedTip();
    this.checkClanGuardStarTip();
  }

  /** Whoever has asked for it sees the new levels when the effect reveals them. */
  private setClanGuardSwap({ guardList, profileId }: Answers[51905]) {
    const { guards } = this;
    const isOperator = profileId === GameData.profile.id;
    if (isOperator) this.answered('clanGuardSwapLevel');
    if (!guards) return;
    const pair = guardList.flatMap((record) => {
      const guard = guards.getGuard(record.id);
      guard?.setData(record);
      if (!isOperator) guard?.update();
      return guard ?? [];
    });
    this.notify('CLAN_GUARD_SWAP_SUCC', isOperator ? pair : null);
    this.checkClanGuardFeedTip();
  }

  private setClanGuardCreate(record: GuardRecord) {
    const { guards } = this;
    if (!guards || guards.getGuard(record.id)) return;
    guards.guardList = [...guards.guardList, ClanGuard.create(record)];
    guards.update();
    this.notify('CLAN_GUARD_CREATE_SUCC');
    this.checkClanGuardStarTip();
  }

  private checkTip() {
    this.checkClanGuardFeedTip();
    this.checkClanGuardStarTip();
  }

  private checkClanGuardFeedTip() {
    CallLater.add(this, this.doCheckClanGuardFeedTip);
  }

  private checkClanGuardStarTip() {
    CallLater.add(this, this.doCheckClanGuardStarTip);
  }

  private doCheckClanGuardFeedTip() {
    const { featureData, itemData } = GameData;
    if (!featureData.isFeatureOpen(FeatureId.CLAN_GUARD_FEED)) return;
    const hasFood = itemData.getItemPack(PROPS).getItemListByCategory(FOOD).length > 0;
    featureData.getFeature(FeatureId.CLAN_GUARD_FEED).setTipNum(hasFood && this.guards?.hasFeedGuard() ? 1 : 0);
  }

  private doCheckClanGuardStarTip() {
    const { featureData, clanData } = GameData;
    if (!featureData.isFeatureOpen(FeatureId.CLAN_GUARD_STAR)) return;
    const { guards } = this;
    let ready = 0;
    for (const guard of guards?.guardList ?? []) {
      const hidden = guards!.getCopies(guard).filter(({ show }) => !show).length;
      const need = guard.getStarTemplate()?.consumeSelfNum ?? 0;
      const isReady = clanData.isOfficer && guard.show && !guard.isMaxStar() && hidden >= need;
      guard.setFlag(ClanGuard.FLAG_READY, isReady);
      if (isReady) ready++;
    }
    featureData.getFeature(FeatureId.CLAN_GUARD_STAR).setTipNum(ready);
    guards?.update();
  }
}

/** "3/4", the first number in red while there is still room. */
export function shownText(guards: ClanGuards): string {
  const [shown, most] = [guards.shown.length, ConstantTemplate.getIntValue(MOST_SHOWN)];
  return GameResource.fill('已展示：<{0}>{1}<#n>/{2}', shown < most ? '#CA1919' : '#3D6D59', shown, most);
}
