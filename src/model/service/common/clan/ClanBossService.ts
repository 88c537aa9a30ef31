/*
 * Keeps the player's score, damage and taken awards against the clan boss in step with fights and
 * server answers, and counts the tips drawn from them. A fight goes from attackClanBoss to
 * FightService, whose start hook notes the damage so far and whose end hook adds the new damage to
 * it. The answers of the server are written into GameData, and the clan's screens hear of it
 * through update. Whatever changes the damage, the taken awards or the attempts also asks for a
 * recount of the tips.
 */
import { FeatureId } from '@/conf/feature/FeatureId';
import { GameConfig } from '@/conf/GameConfig';
import { AwardItem } from '@/conf/item/AwardItem';
import { CounterId } from '@/conf/profile/CounterId';
import { type Answers, Service } from '@/core/mvc';
import { AwardResultView, TipsView } from '@/core/ui';
import type { ClanBossRank } from '@/model/meta/clan/Clan';
import type { BossPlace } from '@/model/meta/clan/ClanMember';
import { FightParamsContext } from '@/model/meta/fight/FightParamsContext';
import type { FightRecord } from '@/model/meta/fight/FightRecord';
import { GameData } from '@/model/meta/GameData';
import { FeatureService } from '@/model/service/common/feature/FeatureService';
import { FightService } from '@/model/service/pve/fight/FightService';
import { CallLater } from '@/utils/CallLater';
import { ClanService } from './ClanService';

/**
 * The start hook, the end hook and the parameters of startFight must share this number, or the
 * hooks would not belong to the fights started here.
 */
const BOSS_FIGHT = 13;
const UNRANKED: BossPlace = { bossScore: 0, bossScoreRank: 0 };

declare module '@/core/mvc' {
  interface Answers {
    51751: { rankList: ClanBossRank[]; rank: number };
    51752: (BossPlace & { profileId: number })[];
    51753: number; // the award that was taken
    51754: null; // a new boss
  }
  interface Notifications {
    CLAN_BOSS_NEW_INFO: undefined;
  }
}

/** The boss that a clan's members fight each day. */
export class ClanBossService extends Service {
  /** All damage before the fight that is on: a reconnect meanwhile brings the new sum. */
  private hurtBefore = 0;

  override onRegister(): void {
    super.onRegister();
    this.onRpc(51751, this.setClanBossScoreRankList);
    this.onRpc(51752, this.setClanMemberBossScoreRankList);
    this.onRpc(51753, this.setClanBossTotalAttAward);
    this.onRpc(51754, this.resetClanBossData);
    this.onNotify('CLAN_CHANGED', this.checkBossTips);
    const fights = this.getService(FightService);
    // The sum has to be noted before the fight adds to it, as clanBossFightEnd compares against
    // it.
    fights.registerFightStart(BOSS_FIGHT, () => {
      this.hurtBefore = GameData.profile.commonData.clanBossTotalAttHp;
    });
    fights.registerFightEnd(BOSS_FIGHT, (record: FightRecord) => this.clanBossFightEnd(record));
  }

  override onInitialize(): void {
    super.onInitialize();
    GameData.profile.getCd(CounterId.CLAN_BOSS).onUpdate(this, this.checkBossTips);
    this.checkBossTips();
  }

  attackClanBoss(templateId: number): void {
    const { fightData, profile } = GameData;
    if (fightData.isLock()) return;
    if (profile.getCd(CounterId.CLAN_BOSS).getValue() <= 0) {
      TipsView.showAlert('今日挑戰次數已用盡');
      return;
    }
    // Taken before the fight starts, so that a second tap ends at the isLock check above without a
    // word.
    fightData.lock();
    this.getService(FightService).startFight(new FightParamsContext(BOSS_FIGHT, { templateId }));
  }

  getClanBossScoreRankList(): void {
    this.rpc('clanRO', 'getClanBossScoreRankList');
  }

  getClanMemberBossScoreRankList(): void {
    this.rpc('clanRO', 'getClanMemberBossScoreRankList');
  }

  receiveClanBossTotalAttAward(id: number): void {
    this.rpcOnce('clanRO', 'receiveClanBossTotalAttAward', [id]);
  }

  /** A new boss has come: nothing counts that was done to the last. */
  private resetClanBossData() {
    const { commonData } = GameData.profile;
    const { clan } = GameData.clanData;
    // The fight that still shows was against the last one.
    this.hurtBefore = Number.NEGATIVE_INFINITY;
    // Damage and taken awards are emptied together: old damage would make the awards look reached
    // again, and old ids would hide them once they are reached anew.
    commonData.change({ clanBossScore: 0, clanBossTotalAttHp: 0, clanBossTotalAttAwards: [] });
    clan?.setData({ id: clan.id, clanBossScoreRankList: [], bossScoreRankNum: 0 });
    for (const member of clan?.memberList ?? []) member.setData(UNRANKED);
    clan?.update();
    this.checkBossTips();
    this.notify('CLAN_BOSS_NEW_INFO');
  }

  /** Whoever leaves takes neither his score nor his open awards to the next clan. The clan is still there. */
  leaveClan(): void {
    const { commonData } = GameData.profile;
    commonData.clanBossScore = 0;
    // Marks as taken what is still open, since the damage itself stays. With awards 1 and 2
    // reached and only 1 taken, the list goes from [1] to [1, 2], and openAwards finds nothing
    // more.
    commonData.clanBossTotalAttAwards = [...commonData.clanBossTotalAttAwards, ...openAwards()];
    commonData.update();
    this.checkBossTips();
  }

  private setClanBossScoreRankList({ rankList = [], rank = 0 }: Answers[51751]) {
    const { clan } = GameData.clanData;
    if (!clan) return;
    clan.clanBossScoreRankList = rankList;
    clan.bossScoreRankNum = rank;
    clan.update();
  }

  private setClanMemberBossScoreRankList(places: Answers[51752] = []) {
    const { clan } = GameData.clanData;
    for (const member of clan?.memberList ?? []) {
      // A member whom the answer doesn't list falls back to zeros, so no score of an earlier list
      // stays with him.
      const { bossScore, bossScoreRank } = places.find(({ profileId }) => profileId === member.profileId) ?? UNRANKED;
      member.setData({ bossScore, bossScoreRank });
    }
    clan?.update();
  }

  private setClanBossTotalAttAward(id: number) {
    const { commonData } = GameData.profile;
    this.answered('receiveClanBossTotalAttAward', id);
    // A new array instead of a push; openAwards leaves this id out from here on, so the recount
    // below no longer includes it.
    commonData.clanBossTotalAttAwards = [...commonData.clanBossTotalAttAwards, id];
    commonData.update();
    this.checkBossTips();
    const awards = GameConfig.getClanTotalAttAwardTemplate(id)?.awards;
    if (awards) AwardResultView.alert({ awardList: AwardItem.generate(awards) });
  }

  private clanBossFightEnd({ actionList }: FightRecord) {
    const { commonData } = GameData.profile;
    // The last action carries the totals that count here. A record without actions gives zeros,
    // which add nothing.
    const { bossScore = 0, defendLoss: hurt = 0 } = actionList.at(-1) ?? {};
    const { clanData, featureData } = GameData;
    // The player may have lost his clan while he fought, and then there is no clan to go back to.
    if (!clanData.clan) this.getService(FeatureService).openFeature(featureData.ground);
    // Adds the fight only if the sum doesn't hold it yet. From 1000 with a hurt of 300, a sum
    // still at 1000 is below 1300 and grows to 1300; one that a reconnect has already brought to
    // 1300 stays. After a new boss the right side is minus infinity, so the old fight is dropped.
    if (commonData.clanBossTotalAttHp < this.hurtBefore + hurt) {
      commonData.clanBossScore += bossScore;
      commonData.clanBossTotalAttHp += hurt;
    }
    // Needs no such check, because taking the maximum twice changes nothing. Before the first
    // fight there is no record, and 0 stands in.
    commonData.clanBossMaxAttInfo = { hurt: Math.max(hurt, commonData.clanBossMaxAttInfo?.hurt ?? 0) };
    commonData.update();
    this.checkBossTips();
    this.getService(ClanService).checkTip();
  }

  private checkBossTips() {
    CallLater.add(this, this.doCheckBossTips);
  }

  private doCheckBossTips() {
    const { clanData, featureData, profile } = GameData;
    const isOpen = clanData.canUse(FeatureId.CLAN_BOSS);
    const offered =
      isOpen && featureData.isFeatureOpen(FeatureId.CLAN_BOSS_DAMAGE_AWARDS)
        ? profile.commonData.clanBossTotalAttShowAwards
        : [];
    // Reached awards count only if they are also on offer, and nothing is on offer while either
    // feature is closed. With 2 due and 3 attempts left, the awards show 2 and the boss shows 5.
    const due = openAwards().filter((id) => offered.includes(id)).length;
    featureData.getFeature(FeatureId.CLAN_BOSS_DAMAGE_AWARDS).setTipNum(due);
    featureData
      .getFeature(FeatureId.CLAN_BOSS)
      .setTipNum(isOpen ? due + profile.getCd(CounterId.CLAN_BOSS).getValue() : 0);
  }
}

/** The awards that the player's damage has reached and that he hasn't taken. */
function openAwards(): number[] {
  // Reaching a threshold exactly is enough: at a damage of 5000, an award for 5000 is open until
  // its id is among the taken ones.
  const { clanBossTotalAttHp, clanBossTotalAttAwards } = GameData.profile.commonData;
  return GameConfig.getSheetList('clanTotalAttAward', 'id')
    .filter(({ id, totalAtt }) => totalAtt <= clanBossTotalAttHp && !clanBossTotalAttAwards.includes(id))
    .map(({ id }) => id);
}
