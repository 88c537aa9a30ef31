import { FeatureId } from '@/conf/feature/FeatureId';
import { GameConfig } from '@/conf/GameConfig';
import { CLAN_MERIT, CURRENCIES } from '@/conf/goods';
import { AwardItem } from '@/conf/item/AwardItem';
import { CounterId } from '@/conf/profile/CounterId';
import { type Answers, Service } from '@/core/mvc';
import { AwardResultView, TipsView } from '@/core/ui';
import type { ClanDonate } from '@/model/meta/clan/ClanDonate';
import { ClanLotteryData, type ClanLotteryRecord, type LotteryTurn } from '@/model/meta/clan/ClanLotteryData';
import { GameData } from '@/model/meta/GameData';
import { GameUtil } from '@/model/meta/GameUtil';
import type { Updater } from '@/model/meta/Updater';
import { CallLater } from '@/utils/CallLater';

const DONATION = 70010301;

declare module '@/core/mvc' {
  interface Answers {
    51701: ClanDonate[];
    51702: ClanDonate & { profileId?: number; score: number }; // anybody's donation, and the clan's score with it
    51703: number[]; // the score boxes that were given
    51704: null; // a new day
    51705: number[] | null; // the awards of a new deal
    51706: LotteryTurn;
    51707: ClanLotteryRecord[] | null;
    51708: ClanLotteryRecord; // anybody's draw
    51709: number; // the step that was learnt
  }
  interface Notifications {
    CLAN_DONATE: undefined;
    CLAN_DONATE_LIST: undefined;
    CLAN_DONATE_REFRESH: undefined;
    CLAN_LOTTERY_START: undefined;
    CLAN_LOTTERY_TURN: undefined;
    CLAN_LOTTERY_RECORD_LIST: undefined;
    CLAN_LOTTERY_RECORD: undefined;
    CLAN_SKILL_LEARN_SUCC: undefined;
  }
}

/** What a clan gives its members: donations with their score boxes, the card lottery, and the skills. */
export class ClanWelfareService extends Service {
  override onRegister(): void {
    super.onRegister();
    this.onRpc(51701, this.setDonateList);
    this.onRpc(51702, this.setDonate);
    this.onRpc(51703, this.setDonateAward);
    this.onRpc(51704, this.setDonateRefresh);
    this.onRpc(51705, this.setClanLotteryShuffle);
    this.onRpc(51706, this.setClanLotteryTurn);
    this.onRpc(51707, this.setClanLotteryRecordList);
    this.onRpc(51708, this.setClanLotteryRecord);
    this.onRpc(51709, this.setLearnSkillSucc);
    this.onNotify('CLAN_CHANGED', this.checkTip);
  }

  override onInitialize(): void {
    super.onInitialize();
    GameData.clanLotteryData.forgetRecords();
    for (const [data, check] of this.checks) data.onUpdate(this, check);
    this.checkTip();
  }

  checkDonateTips(): void {
    CallLater.add(this, this.doCheckDonateTips);
  }

  getDonateList(): void {
    this.rpc('clanRO', 'getDonateList');
  }

  donate(level: number): void {
    this.rpcOnce('clanRO', 'donate', [level]);
  }

  /** Takes all score boxes that are due. */
  donateAward(): void {
    this.rpcOnce('clanRO', 'donateAward');
  }

  getLotteryRecordList(): void {
    this.rpc('clanRO', 'getLotteryRecordList');
  }

  lotteryShuffle(): void {
    if (!this.isLotteryAsked) this.rpcOnce('clanRO', 'lotteryShuffle', [], null);
  }

  lotteryTurn(pos: number): void {
    if (!this.isLotteryAsked) this.rpcOnce('clanRO', 'lotteryTurn', [pos], null);
  }

  learnClanSkill(templateId: number): void {
    this.rpcStep('clanRO', 'learnClanSkill', [templateId], null);
  }

  /** What each of the three red dots depends on, beside the clan. */
  private get checks(): [Updater, () => void][] {
    const { itemData, profile } = GameData;
    return [
      [itemData.getItemPack(CURRENCIES), this.checkDonateTips],
      [profile.getCd(CounterId.CLAN_LOTTERY_SHUFFLES), this.checkLotteryTips],
      [itemData.getDefaultItem(CLAN_MERIT), this.checkClanSkill],
    ];
  }

  /** A turn and a shuffle never cross: the price that the player has seen would be another deal's. */
  private get isLotteryAsked(): boolean {
    return this.isAsked('lotteryShuffle', null) || this.isAsked('lotteryTurn', null);
  }

  private setDonateList(list: ClanDonate[] = []) {
    const { clan } = GameData.clanData;
    if (!clan) return;
    clan.donateList = list;
    this.notify('CLAN_DONATE_LIST');
  }

  private setDonate({ level, profileName, profileId, score }: Answers[51702]) {
    const { clanData, profile } = GameData;
    const { clan } = clanData;
    if (!clan) return;
    clan.donateList?.push({ level, profileName });
    clan.donateScore = score;
    const template = GameConfig.getClanDonateTemplate(level);
    if (template && profile.isSelf(profileName, profileId)) {
      this.answered('donate', level);
      profile.commonData.clanDonateFlag |= template.getDonateFlag();
      AwardResultView.alert({ awardList: AwardItem.generate(template.awards) });
    }
    this.checkDonateTips();
    this.notify('CLAN_DONATE');
    clan.update();
  }

  private setDonateAward(awardLevels: number[] = []) {
    const { clanData, profile } = GameData;
    const { clan } = clanData;
    this.answered('donateAward');
    if (!clan) return;
    const boxes = clan.getDonateBoxes().filter(({ awardLevel }) => awardLevels.includes(awardLevel));
    for (const box of boxes) profile.commonData.clanDonateAwardFlag |= box.getDonateScoreFlag();
    this.checkDonateTips();
    if (boxes.length) AwardResultView.alert({ awardList: AwardItem.generate(boxes.flatMap(({ awards }) => awards)) });
    clan.update();
  }

  private setDonateRefresh() {
    const { clanData, profile } = GameData;
    const { clan } = clanData;
    profile.commonData.setData({ clanDonateFlag: 0, clanDonateAwardFlag: 0 });
    if (!clan) return;
    clan.donateScore = 0;
    clan.donateLevel = clan.getTemplate()?.donateLevel ?? 0;
    clan.donateList = [];
    this.checkDonateTips();
    this.notify('CLAN_DONATE_REFRESH');
    clan.update();
  }

  private setClanLotteryShuffle(lotteryAwardList: Answers[51705]) {
    this.answered('lotteryShuffle');
    if (!lotteryAwardList) return;
    const lotteryPosMap = Object.fromEntries(ClanLotteryData.POSITIONS.map((pos) => [pos, 0]));
    GameData.clanLotteryData.setData({ lotteryAwardList, lotteryPosMap });
    this.checkLotteryTips();
    this.notify('CLAN_LOTTERY_START');
  }

  private setClanLotteryTurn(turn: LotteryTurn) {
    const { lotteryPosMap, turnList } = GameData.clanLotteryData;
    this.answered('lotteryTurn');
    lotteryPosMap[turn.pos] = turn.award;
    turnList.push(turn);
    this.checkLotteryTips();
    this.notify('CLAN_LOTTERY_TURN');
  }

  private setClanLotteryRecordList(records: Answers[51707]) {
    const { clanLotteryData } = GameData;
    clanLotteryData.recordList = records ?? [];
    this.notify('CLAN_LOTTERY_RECORD_LIST');
    clanLotteryData.queryRecord = true;
  }

  private setClanLotteryRecord(record: ClanLotteryRecord) {
    const { queryRecord, recordList } = GameData.clanLotteryData;
    if (!queryRecord) return;
    recordList.push(record);
    this.notify('CLAN_LOTTERY_RECORD');
  }

  private setLearnSkillSucc(templateId: number) {
    const { profile } = GameData;
    this.answered('learnClanSkill');
    profile.clanSkill = templateId;
    profile.update();
    TipsView.showTip(GameConfig.getClanSkillTemplate(templateId)?.getPropertyDesc() ?? '');
    this.notify('CLAN_SKILL_LEARN_SUCC');
    this.checkClanSkill();
  }

  private checkTip() {
    for (const [, check] of this.checks) check.call(this);
  }

  private checkLotteryTips() {
    CallLater.add(this, this.doCheckLotteryTips);
  }

  private checkClanSkill() {
    CallLater.add(this, this.doCheckClanSkill);
  }

  private doCheckDonateTips() {
    const { clanData, featureData } = GameData;
    const due = clanData.clan?.getDonateBoxes().filter((box) => clanData.getBoxState(box) === 'due') ?? [];
    featureData.getFeature(DONATION).setTipNum(clanData.canUse(DONATION) ? clanData.donateNum + due.length : 0);
  }

  private doCheckLotteryTips() {
    const { clanData, clanLotteryData, featureData, profile } = GameData;
    const isFree = clanLotteryData.hasFreeTurn || profile.getCd(CounterId.CLAN_LOTTERY_SHUFFLES).getValue() > 0;
    featureData.getFeature(FeatureId.CLAN_LOTTERY).setTipNum(clanData.canUse(FeatureId.CLAN_LOTTERY) && isFree ? 1 : 0);
  }

  /** There nearly always is something to learn, so this dot stays on its tab. */
  private doCheckClanSkill() {
    const { clanData, featureData } = GameData;
    if (!featureData.isFeatureOpen(FeatureId.CLAN_SKILLS)) return;
    const next = clanData.getNextSkill();
    const canLearn = next && clanData.allowsSkill(next) && GameUtil.checkItemConsumeList(next.consume);
    featureData.getFeature(FeatureId.CLAN_SKILLS).selfTipNum = canLearn ? 1 : 0;
  }
}
