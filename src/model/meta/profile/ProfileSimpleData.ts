import { ActivityId } from '@/conf/activity/ActivityId';
import { GameConfig } from '@/conf/GameConfig';
import { GameData } from '@/model/meta/GameData';
import { BY_RECHARGE, BY_SUMMONS, CarrySword, type CarrySwordTab } from '@/model/meta/summon/CarrySword';
import { LotteryWeekCountAward } from '@/model/meta/summon/LotteryWeekCountAward';
import { COMMON_POOL } from '@/model/meta/summon/WarriorLottery';
import { type Fields, Updater } from '@/model/meta/Updater';
import { WarriorTitle } from '@/model/meta/warrior/WarriorTitle';
import { FairySound } from './FairySound';
import { ProfileShare } from './ProfileShare';

/** The place of the inn's music. */
export const INN_SOUND = 2001;

/** Small records of the player: guides, titles, sounds, what was shown and what was shared. */
export class ProfileSimpleData extends Updater {
  /** First step of a guide → how often the guide was finished. */
  guide: Record<number, number> = {};
  /** Dialogues that wait to be shown, oldest first. */
  waitShowDialogues: number[] = [];
  /** Dialogues of guides that were shown; each comes once. */
  guideDialogues: number[] = [];
  finishDrama: number[] = [];
  /** Words without speakers that were seen. */
  finishDialogues: number[] = [];
  /** The free change of the name is used up. */
  renamed = false;
  /** Locked exits, and actions that keep the player in or out of a place, each with the dialogue that says so. */
  entriesStatus: Record<number, number> = {};
  placeStatus: Record<number, number> = {};
  /** Exits that the server has shown or hidden. */
  entriesAvailable: Record<number, boolean> = {};

  dailyAward: number[] = [];
  weekAward: number[] = [];
  chapterAward: number[] = [];
  chapterQuestsId = 0;
  chapterInfoReads: number[] = [];

  /** Title → the moment at which it ends. */
  warriorTitlesMap: Record<number, number> = {};
  warriorTitleMap: Record<number, WarriorTitle> = {};
  warriorTitleList: WarriorTitle[] = [];
  warriorTitleColors: number[] = [];

  fairySoundMap: Record<number, FairySound> = {};
  fairySoundList: FairySound[] = [];
  fairySoundActivateds: number[] = [];
  fairySoundListenedCountMap: Record<number, number> = {};
  /** Place → the sound chosen for it. */
  fairySound: Record<number, number> = {};

  /** The foreshows whose award was taken. */
  featureForeshowList: number[] = [];
  /** The one that shows; 0: none is left. */
  currForeshow = 0;
  dreamInfoPreviewReceiveds: number[] = [];
  /** The goals of the ranks whose award was taken. */
  rankGoalReceived: number[] = [];
  versionForeshowReceivedIds: number[] = [];

  shareBoxOpenCount = 0;
  /** Who joined through the player's shares. */
  shareInfoList: ProfileShare[] = [];
  shareAwardTotalReceivedMap: Record<number, number> = {};
  shareMonthCardList: { id: number; received: boolean }[] = [];
  /** Moments of the story whose award was taken. */
  shareNodeReceiveds: number[] = [];
  /** The player came by somebody's code. */
  shareCodeActived = false;

  /** The common pool's awards of the week, and those that were taken. */
  lotteryWeekCountAwardList: LotteryWeekCountAward[] = [];
  lotteryWeekCountAwardMap: Record<number, LotteryWeekCountAward> = {};
  warriorLotteryWeekCountReceiveds: number[] = [];

  carrySwordTabList: CarrySwordTab[] = [];
  carrySwordReceiveds: number[] = [];
  carrySwordTip = 0;
  /** What was paid and drawn during the carry sword's run. */
  carrySwordRecharge = 0;
  lotteryCardCount = 0;

  /** The offer of a new hero in the first summoning pool is over. */
  warriorNewClosed = false;
  showResetWarrior = false;
  clanForestAwards: number[] = [];
  troubleTime = 0;
  /** Who has taken the player's tier of the sacred tree, and which: "名#7". Empty once he has read it. */
  yamaPrompInfo = '';
  newHandDailyAwardTime = 0;
  supplyGiftReceiveds: number[] = [];
  /** When the supplies were bought, ms; 0: not yet. */
  supplyGiftTime = 0;
  /** The task of adding the game to Alipay's home page: 2 done, 3 its award taken. */
  alipayAddHome = 0;
  /** Orange soul equipment may be fed to other pieces. The server doesn't keep it. */
  soulSelect = false;

  /** A guide is known by the first of its steps. */
  static getGuideGroup(guideId: number): number {
    return guideId - (guideId % 100) + 1;
  }

  override setData(record: Fields<ProfileSimpleData>): void {
    super.setData(record);
    if (!record.shareInfoList) return;
    this.shareInfoList = [];
    for (const share of record.shareInfoList) this.setShare(share);
  }

  /** What the server never tells stays. */
  override dropValues(): void {
    const { waitShowDialogues, soulSelect } = this;
    super.dropValues();
    Object.assign(this, { waitShowDialogues, soulSelect });
  }

  /** Somebody has joined, or has come further. */
  setShare(record: Partial<ProfileShare> & { targetId: number }): void {
    const share = this.getShare(record.targetId) ?? new ProfileShare();
    if (!this.shareInfoList.includes(share)) this.shareInfoList.push(share);
    share.setData(record);
  }

  getShare(targetId: number): ProfileShare | null {
    return this.shareInfoList.find((share) => share.targetId === targetId) ?? null;
  }

  /** How many of those who joined have that much. */
  getShareMaxFc(need: number): number {
    return this.shareInfoList.filter(({ fc }) => fc >= need).length;
  }

  getShareMaxRechargeNum(need: number): number {
    return this.shareInfoList.filter(({ rechargeNum }) => rechargeNum >= need).length;
  }

  getShareMaxProfileLevel(need: number): number {
    return this.shareInfoList.filter(({ level }) => level >= need).length;
  }

  /** All titles, also those that the player lacks. */
  checkWarriorTitleList(): void {
    this.warriorTitleList = GameConfig.getSheetList('warriorTitle', 'id').map(
      ({ id }) => (this.warriorTitleMap[id] ??= new WarriorTitle(id)),
    );
  }

  /** A list of the caller's own. */
  getShowWarriorTitleByType(type: number): WarriorTitle[] {
    return this.warriorTitleList.filter((title) => title.getTemplate().type === type);
  }

  /** All pieces, with what the player can do with each. */
  checkFairySoundList(): void {
    this.fairySoundList = GameConfig.getSheetList('fairySound', 'id').map(({ id, hide }) => {
      const sound = (this.fairySoundMap[id] ??= new FairySound(id));
      const isActivated = sound.isActivated();
      const isReady = !isActivated && GameData.itemData.getItemNum(id) > 0;
      sound.setFlag(FairySound.FLAG_READY, isReady && hide <= 0);
      sound.setFlag(FairySound.FLAG_HIDDEN_READY, isReady && hide > 0);
      sound.setFlag(FairySound.FLAG_ACTIVATED, isActivated);
      sound.setFlag(FairySound.FLAG_IN_INN, this.fairySound[INN_SOUND] === id);
      return sound;
    });
  }

  /** How many pieces there are to collect: a hidden one counts once it is activated. */
  getSumProgress(): number {
    return this.fairySoundList.filter((sound) => sound.getTemplate().hide <= 0 || sound.isActivated()).length;
  }

  /** Marks the awards that the week's draws have reached. */
  setLotteryWeekCountAwardList(): void {
    const { weekCount } = GameData.lotteryData.lotteryDic[COMMON_POOL];
    const templates = GameConfig.getSheetList('warriorLotteryWeekCountAward', 'id');
    this.lotteryWeekCountAwardList = templates.map(({ id, count }) => {
      const award = (this.lotteryWeekCountAwardMap[id] ??= new LotteryWeekCountAward(id));
      award.received = this.warriorLotteryWeekCountReceiveds.includes(id);
      award.available = !award.received && weekCount >= count;
      award.update();
      return award;
    });
  }

  hasLotteryWeekCountAward(): boolean {
    return this.lotteryWeekCountAwardList.some(({ available }) => available);
  }

  /** The milestones of the stage that is on, by their kinds. */
  setCarrySwordList(): void {
    const activity = GameData.activityData.getActivity(ActivityId.CARRY_SWORD);
    const templates = activity?.isRunning() ? GameConfig.getGroup('carrySwordAward', 'stage', activity.stage) : [];
    this.carrySwordTabList = [BY_RECHARGE, BY_SUMMONS].flatMap((type) => {
      const carrySwordList = templates.filter((one) => one.type === type).map(({ id }) => new CarrySword(id));
      return carrySwordList.length ? { type, carrySwordList } : [];
    });
  }

  getCarrySwordListByStage(): CarrySword[] {
    return this.carrySwordTabList.flatMap(({ carrySwordList }) => carrySwordList);
  }

  /** The first feature that is still to open, or whose award is still to be taken. */
  checkCurrForeshow(): void {
    const foreshows = GameConfig.getSheetList('featureForeshow', 'id');
    const next = foreshows.find(({ id, featureId }) => {
      if (!GameConfig.getFeatureTemplate(featureId)) return false;
      return !this.featureForeshowList.includes(id) || !GameData.featureData.isFeatureOpen(featureId);
    });
    this.currForeshow = next?.id ?? 0;
  }

  /** The dialogue that keeps the player from an exit; -1: it is free. */
  getEntryLockedDialogue(entryId: number): number {
    return this.entriesStatus[entryId] ?? -1;
  }

  /** Exits come and go with the story. */
  updateEntriesAvailable(entryId: number, available: boolean): void {
    this.entriesAvailable[entryId] = available;
  }

  isEntryAvailable(entryId: number): boolean {
    return this.entriesAvailable[entryId] ?? !GameConfig.getPvePointTemplate(entryId)?.hide;
  }

  /** The dialogue that a quest action has for whoever wants to pass; -1: he may. */
  getPlaceLockedDialogue(actionId: number): number {
    return this.placeStatus[actionId] ?? -1;
  }

  isGuideFinish(guideId: number): boolean {
    return (this.guide[ProfileSimpleData.getGuideGroup(guideId)] ?? 0) > 0;
  }

  isGuideDialogueFinish(dialogueId: number): boolean {
    return this.guideDialogues.includes(dialogueId);
  }
}
