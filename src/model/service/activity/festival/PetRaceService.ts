import { AreaActivityId } from '@/conf/activity/ActivityId';
import { FeatureId } from '@/conf/feature/FeatureId';
import { AwardItem } from '@/conf/item/AwardItem';
import { CounterId } from '@/conf/profile/CounterId';
import { type Answers, type Notice, Service } from '@/core/mvc';
import { AlertContext, AlertView, AwardResultView, type Goods, TipsView } from '@/core/ui';
import type { RaceEntries } from '@/model/meta/festival/race/PetRaceData';
import type { PetRaceShopItem } from '@/model/meta/festival/race/PetRaceShopItem';
import { RaceGuessLog } from '@/model/meta/festival/race/RaceGuessLog';
import { type PetSkill, RaceOldBuff, type RacePet, type RacePetRecord } from '@/model/meta/festival/race/RacePet';
import { GameData } from '@/model/meta/GameData';
import { GameUtil } from '@/model/meta/GameUtil';
import type { RankAnswer } from '@/model/meta/rank/RankData';
import type { Fields } from '@/model/meta/Updater';
import { afterBanner } from '@/model/service/common/quests/stage';
import { PetRaceEndCmd, PetRaceSceneCmd } from '@/modules/activity/commands';
import { CallLater } from '@/utils/CallLater';
import { DateUtil } from '@/utils/DateUtil';
import { HOUR } from '@/utils/spans';

const REMOTE = 'petRaceRO';
export const RACE_RUNS = 2;
const WAIT = 1;
export const [TICKET, RACE_COIN] = [32700001, 36200003];
const PROMPT = 2007;

/** What has happened to a pet. */
export interface SkillChange {
  templateId: number;
  addBuff?: PetSkill;
  /** Those that no longer act, by their own ids. */
  remBuffList?: { id: number }[] | null;
  changeBuff?: PetSkill;
}

export interface SilkBag {
  id: number;
  /** How it looks. */
  type: number;
}

interface OwnBet {
  betPetId: number;
  type: number;
}

declare module '@/core/mvc' {
  interface Answers {
    44650: OwnBet & { profileId: number };
    44651: SkillChange;
    44652: RaceEntries & { bet: OwnBet | null }; // without a bet, until he has made one
    44653: { pets: RacePetRecord[] | null; buffs: Record<number, number> | null };
    44654: number; // a skill of the player was blocked
    44655: SilkBag;
    44656: { id: number };
    44657: { id: number; skillId: number };
    44658: { templateId: number; bought: number; awards: Goods[] };
    44660: Fields<RaceGuessLog>[] | null;
    44661: Fields<RaceGuessLog>;
    44662: RankAnswer;
    44663: { changVOList?: SkillChange[]; racePetMap?: Record<number, number> } | null;
    44664: { start: boolean };
    44665: RacePetRecord[] | null;
  }
  interface Notifications {
    PET_RACE_BET_SUCC: undefined;
    PET_RACE_ACTION_BUFF: SkillChange & { addBuff: PetSkill };
    /** The skill. */
    PET_RACE_BUFF_USE_SUCC: number;
    PET_RACE_SILK_BAG_REFRESH: SilkBag;
    PET_RACE_SILK_RECEIVE_FAIL: { id: number };
    PET_RACE_SILK_RECEIVE_SUCC: { id: number; skillId: number };
    PET_RACE_SHOP_BUY: undefined;
    PET_RACE_PET_UPDATE: undefined;
    PET_RACE_CLOSE_SCENE: undefined;
  }
}

/** The race that three pets run every hour, and the bets on it. */
export class PetRaceService extends Service {
  private get activity() {
    return GameData.areaActivityData.getAreaActivity(AreaActivityId.PET_RACE);
  }

  override onRegister() {
    super.onRegister();
    this.onRpc(44650, this.setRacePetBet);
    this.onRpc(44651, this.setRacePetBuff);
    this.onRpc(44652, this.setPetRaceTemplate);
    this.onRpc(44653, this.setPetRaceInfo);
    this.onRpc(44654, (buffId) => this.setUseBuff(buffId));
    this.onRpc(44655, (bag) => this.notify('PET_RACE_SILK_BAG_REFRESH', bag));
    this.onRpc(44656, this.setPetRaceSilkFail);
    this.onRpc(44657, this.setPetRaceSilkReceive);
    this.onRpc(44658, this.setPetRaceShopBuy);
    this.onRpc(44660, this.setMyGuessLog);
    this.onRpc(44661, this.setGuessAward);
    this.onRpc(44662, this.setRaceRank);
    this.onRpc(44663, this.setRacePetBuffList);
    // Each login asks, also one in the middle of the race at which he looks.
    this.onRpc(44664, ({ start }) => GameData.petRaceData.openPetRaceScene || this.openPetRace(start));
    this.onRpc(44665, this.setPetRacePetUpdate);
    this.onNotify('AREA_ACTIVITY_STAGE_CHANGE', this.onActivityUpdate);
    this.onNotify('AREA_ACTIVITY_START', this.getPetRaceTemplate);
    this.onNotify('AREA_ACTIVITY_STOP', this.onActivityStop);
    this.onNotify('PET_RACE_QUESTS_UPDATE', this.checkPetRaceQuestsTip);
    this.onNotify('RECONNECTED', this.onReconnected);
  }

  override onInitialize() {
    super.onInitialize();
    if (this.activity?.isRunning()) this.getPetRaceTemplate();
    this.checkPetRaceGuessCountTip();
    this.checkPetRaceQuestsTip();
    GameData.profile.getCd(CounterId.RACE_GUESSES).onUpdate(this, this.checkPetRaceGuessCountTip);
    GameData.itemData.getDefaultItem(RACE_COIN)?.onUpdate(this, this.checkPetRaceShopTip);
  }

  getPetRaceTemplate(): void {
    this.rpc(REMOTE, 'getPetRaceTemplate');
  }

  /** The answer opens the track. */
  getPetRaceInfo(): void {
    this.rpcOnce(REMOTE, 'getPetRaceInfo');
  }

  getMyGussLog(): void {
    this.rpc(REMOTE, 'getMyGussLog');
  }

  getRaceRank(): void {
    this.rpc(REMOTE, 'getRaceRank');
  }

  onRacePetBet(type: number, petId: number): void {
    const stake = GameData.petRaceData.betTemplateMap[type]?.item;
    if (GameData.profile.getCd(CounterId.RACE_GUESSES).getValue() <= 0) TipsView.showAlert('今日競猜次數不足');
    else if (this.isRacing()) TipsView.showAlert('比賽已開始');
    else if (stake && GameUtil.checkItemConsume(stake, true, true)) {
      this.rpcOnce(REMOTE, 'racePetBet', [type, petId], null);
    }
  }

  addRacePetBuff(skillId: number, petId: number): void {
    this.rpcOnce(REMOTE, 'addRacePetBuff', [skillId, petId], null);
  }

  petRaceShopBuy({ templateId, consumeItem: { id, num } }: PetRaceShopItem, count: number): void {
    if (GameUtil.checkItem(id, num * count, true, true)) this.rpcOnce(REMOTE, 'petRaceShopBuy', [templateId, count]);
  }

  /** While he is in it, the player hears of every result. */
  joinAwardChannel(): void {
    this.rpc(REMOTE, 'joinAwardChannel');
  }

  exitAwardChannel(): void {
    this.rpc(REMOTE, 'exitAwardChannel');
  }

  receiveSilk(bagId: number): void {
    this.rpcOnce(REMOTE, 'receiveSilk', [bagId]);
  }

  isRacing(): boolean {
    return !!this.activity?.isRunning() && this.activity.stage === RACE_RUNS;
  }

  /** Asks whether he wants to see the race that he has bet on. */
  openPetRace(start = false): void {
    const question = new AlertContext(
      start ? '您參與競猜的競速比賽已經開始，快去看看誰得了第一吧！' : '大俠您參與競猜的場次已結束，可前往查看比賽結果',
      () => this.getPetRaceInfo(),
      null,
      'center',
    );
    AlertView.confirm(Object.assign(question, { yesLabel: '前往', singleton: true }));
  }

  checkPetRaceGuessCountTip(): void {
    CallLater.add(this, this.doCheckPetRaceGuessCountTip);
  }

  checkPetRaceQuestsTip(): void {
    CallLater.add(this, this.doCheckPetRaceQuestsTip);
  }

  checkPetRaceShopTip(): void {
    CallLater.add(this, this.doCheckPetRaceShopTip);
  }

  private doCheckPetRaceGuessCountTip() {
    const feature = GameData.featureData.getFeature(FeatureId.PET_RACE);
    const canBet =
      GameData.profile.getCd(CounterId.RACE_GUESSES).getValue() > 0 && GameData.petRaceData.betPetRaceId <= 0;
    feature.setTipNum(Number(canBet && !!this.activity?.isRunning()));
    feature.update();
  }

  private doCheckPetRaceQuestsTip() {
    const due = GameData.questsData.petRaceQuestsList.filter((quest) => quest.isCompassable());
    GameData.featureData.getFeature(FeatureId.RACE_QUESTS).setTipNum(due.length);
  }

  private doCheckPetRaceShopTip() {
    const payable = GameData.petRaceData.shopTemplateList.filter(
      (good) => good.showRed && good.checkLimitBuyNum() && GameUtil.checkItemConsume(good.consumeItem),
    );
    GameData.featureData.getFeature(FeatureId.RACE_SHOP).setTipNum(payable.length);
  }

  private onActivityUpdate({ data: activity }: Notice<'AREA_ACTIVITY_STAGE_CHANGE'>) {
    if (activity.id !== AreaActivityId.PET_RACE) return;
    if (activity.stage === WAIT) {
      const { petRaceData } = GameData;
      for (const pet of petRaceData.racePetList) {
        pet.reset();
        pet.update();
      }
      Object.assign(petRaceData, { betPetRaceId: 0, raceBetType: 0, raceBuffMap: {} });
      petRaceData.update();
      this.checkPetRaceGuessCountTip();
    }
    this.startRacePrompt();
  }

  private onActivityStop({ data: activity }: Notice<'AREA_ACTIVITY_STOP'>) {
    if (activity.id !== AreaActivityId.PET_RACE) return;
    this.startRacePrompt();
    this.checkPetRaceGuessCountTip();
    this.notify('PET_RACE_CLOSE_SCENE');
  }

  private onReconnected() {
    if (GameData.petRaceData.openPetRaceScene) this.getPetRaceInfo();
  }

  /** Who has bet and doesn't look on is called to the track. */
  private startRacePrompt() {
    const { petRaceData, promptData } = GameData;
    const hasBet = petRaceData.raceBetType > 0 && petRaceData.betPetRaceId > 0;
    if (hasBet && this.isRacing() && !petRaceData.openPetRaceScene) {
      promptData.addPrompt(PROMPT, () => this.getPetRaceInfo());
    } else promptData.hidePrompt(PROMPT);
  }

  private setPetRaceTemplate({ bet, ...entries }: Answers[44652]) {
    const { petRaceData } = GameData;
    petRaceData.setEntries(entries);
    Object.assign(petRaceData, { betPetRaceId: bet?.betPetId ?? 0, raceBetType: bet?.type ?? 0 });
    petRaceData.update();
    this.startRacePrompt();
    this.checkPetRaceGuessCountTip();
    this.checkPetRaceShopTip();
  }

  private setPetRaceInfo({ pets, buffs }: Answers[44653]) {
    const isAwaited = this.answered('getPetRaceInfo');
    const { petRaceData, promptData } = GameData;
    petRaceData.raceBuffMap = buffs ?? {};
    this.setPetRacePetUpdate(pets);
    petRaceData.update();
    if (petRaceData.openPetRaceScene || !isAwaited) return;
    promptData.hidePrompt(PROMPT);
    PetRaceSceneCmd.start();
  }

  private setPetRacePetUpdate(records: RacePetRecord[] | null) {
    GameData.petRaceData.setPets(records);
    this.notify('PET_RACE_PET_UPDATE');
  }

  private setRacePetBet({ betPetId, profileId, type }: OwnBet & { profileId: number }) {
    const { petRaceData, profile } = GameData;
    const pet: RacePet | undefined = petRaceData.racePetMap[betPetId];
    if (pet) {
      pet.supportCount++;
      pet.update();
    }
    if (profileId !== profile.id) return;
    this.answered('racePetBet');
    Object.assign(petRaceData, { betPetRaceId: betPetId, raceBetType: type });
    this.notify('PET_RACE_BET_SUCC');
    this.checkPetRaceGuessCountTip();
    for (const one of petRaceData.racePetList) one.update();
  }

  private setRacePetBuff(change: SkillChange) {
    const { templateId, addBuff, remBuffList, changeBuff } = change;
    const pet: RacePet | undefined = GameData.petRaceData.racePetMap[templateId];
    if (addBuff) {
      pet?.addBuff(addBuff);
      this.notify('PET_RACE_ACTION_BUFF', { ...change, addBuff });
      if (addBuff.profileId === GameData.profile.id) this.setUseBuff(addBuff.templateId, false);
    }
    if (!pet) return;
    for (const { id } of remBuffList ?? []) {
      const index = pet.buffList.findIndex((skill) => skill.id === id);
      if (index >= 0) pet.buffList.splice(index, 1);
    }
    if (changeBuff) {
      const old = new RaceOldBuff();
      old.setData(changeBuff);
      pet.changeBuffList.push(old);
    }
    pet.oldMoveY = -1;
    pet.update();
  }

  private setRacePetBuffList(batch: { changVOList?: SkillChange[]; racePetMap?: Record<number, number> } | null) {
    for (const change of batch?.changVOList ?? []) this.setRacePetBuff(change);
    for (const [id, rank] of Object.entries(batch?.racePetMap ?? {})) {
      const pet: RacePet | undefined = GameData.petRaceData.racePetMap[Number(id)];
      if (!pet) continue;
      pet.rank = rank;
      pet.update();
    }
  }

  private setUseBuff(buffId: number, showTip = true) {
    this.answered('addRacePetBuff');
    const { raceBuffMap, buffTemplateMap } = GameData.petRaceData;
    if (raceBuffMap[buffId] > 0) raceBuffMap[buffId]--;
    buffTemplateMap[buffId]?.update();
    this.notify('PET_RACE_BUFF_USE_SUCC', buffId);
    if (showTip) TipsView.showAlert('技能被抵擋');
  }

  private setPetRaceSilkFail(bag: { id: number }) {
    this.answered('receiveSilk', bag.id);
    this.notify('PET_RACE_SILK_RECEIVE_FAIL', bag);
  }

  private setPetRaceSilkReceive(bag: { id: number; skillId: number }) {
    this.answered('receiveSilk', bag.id);
    const { raceBuffMap } = GameData.petRaceData;
    raceBuffMap[bag.skillId] = (raceBuffMap[bag.skillId] ?? 0) + 1;
    this.notify('PET_RACE_SILK_RECEIVE_SUCC', bag);
  }

  private setPetRaceShopBuy({ templateId, bought, awards }: { templateId: number; bought: number; awards: Goods[] }) {
    this.answered('petRaceShopBuy', templateId);
    const good = GameData.petRaceData.shopTemplateList.find((one) => one.templateId === templateId);
    good?.change({ bought });
    AwardResultView.alert({ awardList: AwardItem.generate(awards) });
    this.notify('PET_RACE_SHOP_BUY');
    this.checkPetRaceShopTip();
  }

  private setMyGuessLog(records: Fields<RaceGuessLog>[] | null) {
    GameData.petRaceData.myGuessList = (records ?? []).map((record) => RaceGuessLog.create(record));
    GameData.petRaceData.update();
  }

  private setRaceRank(answer: RankAnswer) {
    GameData.petRaceData.rankType = answer.type;
    GameData.rankData.change(answer);
  }

  private setGuessAward(record: Fields<RaceGuessLog>) {
    const log = RaceGuessLog.create(record);
    afterBanner('petRaceEnd', () => PetRaceEndCmd.start(log));
    if (hourOf(log.raceIndex) === hourOf(DateUtil.now())) {
      const winner = log.petVOList.find(({ rank }) => rank === 1);
      const pet: RacePet | undefined = winner && GameData.petRaceData.racePetMap[winner.templateId];
      if (pet) pet.oldWinRate++;
    }
    this.checkPetRaceGuessCountTip();
  }
}

/** In whole hours of today's midnight. */
function hourOf(time: number): number {
  return Math.floor((time - DateUtil.getDailyZero(DateUtil.now())) / HOUR);
}
