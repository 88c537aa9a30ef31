import { GameConfig } from '@/conf/GameConfig';
import { QuestsTemplate } from '@/conf/quests/QuestsTemplate';
import type { Callback } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import { LastingObjects } from '@/model/meta/LastingObjects';
import type { DialogueContext } from '@/model/meta/pve/DialogueContext';
import type { ScenePoint } from '@/model/meta/pve/ScenePoint';
import { Updater } from '@/model/meta/Updater';
import { Quests } from './Quests';
import type { QuestsParent } from './QuestsParent';

/** A quest as the server tells of it. */
export type QuestsRecord = { templateId: number } & Partial<Quests>;

const UNTOUCHED = { num: 0, collectPointIds: [], onlineTime: 0 };

const BRANCHES = 1;
const ACTIVITIES = 2;

/** Where an automatic path leads: an id, a scene with an id in it, a place, or the fields of an item's source. */
export type PathTarget = number | string | readonly (number | string)[] | ScenePoint;

/** Quests and the automatic path that serves them. Event: "MAJOR_UPDATE", when a main quest has come or gone. */
export class QuestsData extends Updater {
  /** Marks the line of a list that the player has chosen. */
  static readonly SELECT_QUEST = 1 << 20;

  /** The quests that the player has, by template; null until they are loaded. */
  questsDic: Record<number, Quests> | null = null;
  /** Template → true for every quest that was handed in. */
  finished: Record<number, boolean> = {};
  /** The main quest. The last one stays here until the next has come. */
  majorQuests: Quests | null = null;
  /** The quest that the player has chosen to follow. */
  lastQuests: Quests | null = null;
  /** The chosen line of the branch panel. */
  branchSelect: QuestsParent | null = null;

  /** Updates wait, so that a quest moves on when the screen that caused it has closed. */
  lockStatus = false;
  lockParams: { record: QuestsRecord; checkDrama: boolean }[] = [];

  /** The dialogue in progress. */
  dialogue: DialogueContext | null = null;
  /** A gear of the scene moves. */
  showGear = false;
  majorExpExplore = false;

  /** The kind of the automatic path; null when nobody walks by himself. */
  pathType: string | null = null;
  pathTarget: PathTarget | null = null;
  pathQuests: Quests | null = null;
  /** Runs when the target has been dealt with. */
  pathHandler: Callback = null;
  /** The features whose screens stay open above the scenes on the way. */
  pathScreens: readonly number[] = [];
  /** The world map knows where to. */
  pathWorld = false;
  /** The entry by which the path arrives in its scene; 0: any. */
  fromEntry = 0;
  pathEffect: string | null = null;
  /** The quest to which the player goes on by himself when he is back from the screen that he has opened on the way. */
  restsFrom: Quests | null = null;

  private pathLocks = new Set<string>();
  readonly #quests = new LastingObjects(Quests);

  /** Quests of online time that wait for their minutes. */
  get onlineQuestsList(): Quests[] {
    return Object.values(this.questsDic ?? {}).filter((one) => one.isAccepted() && one.onlineTimeEnable());
  }

  get dailyQuestsList(): Quests[] {
    return this.getQuestsByType(QuestsTemplate.TYPE_DAILY);
  }

  get weekQuestsList(): Quests[] {
    return this.getQuestsByType(QuestsTemplate.TYPE_WEEK);
  }

  get sevenDaysQuestsList(): Quests[] {
    return this.getQuestsByType(QuestsTemplate.TYPE_SEVEN_DAYS);
  }

  get fiveDaysQuestsList(): Quests[] {
    return this.getQuestsByType(QuestsTemplate.TYPE_FIVE_DAYS);
  }

  get ancientQuestsList(): Quests[] {
    return this.getQuestsByType(QuestsTemplate.TYPE_ANCIENT);
  }

  get limitDailyQuestsList(): Quests[] {
    return this.getQuestsByType(QuestsTemplate.TYPE_LIMIT_DAILY);
  }

  get limitUltimateQuestsList(): Quests[] {
    return this.getQuestsByType(QuestsTemplate.TYPE_LIMIT_ULTIMATE);
  }

  get sharpPlusQuestsList(): Quests[] {
    return this.getQuestsByType(QuestsTemplate.TYPE_SHARP_PLUS);
  }

  get dragonQuestsList(): Quests[] {
    return this.getQuestsByType(QuestsTemplate.TYPE_DRAGON);
  }

  get contestQuestsList(): Quests[] {
    return this.getQuestsByType(QuestsTemplate.TYPE_CONTEST);
  }

  get gameClubQuestsList(): Quests[] {
    return this.getQuestsByType(QuestsTemplate.TYPE_GAME_CLUB);
  }

  get goldenEggQuestsList(): Quests[] {
    return this.getQuestsByType(QuestsTemplate.TYPE_GOLDEN_EGG);
  }

  get petRaceQuestsList(): Quests[] {
    return this.getQuestsByType(QuestsTemplate.TYPE_PET_RACE);
  }

  /** Quests of the story review by their own numbers. */
  get seeQuestsMap(): Record<number, Quests> {
    return Object.fromEntries(this.getQuestsByType(QuestsTemplate.TYPE_SEE).map((quests) => [quests.id, quests]));
  }

  /** By its own number. */
  getQuestsById(id: number): Quests | null {
    return Object.values(this.questsDic ?? {}).find((quests) => quests.id === id) ?? null;
  }

  getSevenDaysQuestsListByTab(tab: number): Quests[] {
    return this.sevenDaysQuestsList.filter((quests) => quests.getTemplate().sevenDaysTab === tab);
  }

  getFiveDaysQuestsListByTab(tab: number): Quests[] {
    return this.fiveDaysQuestsList.filter((quests) => quests.getTemplate().fiveDaysTab === tab);
  }

  getLimitDailyQuestsByType(theme: number): Quests[] {
    return this.limitDailyQuestsList.filter((quests) => quests.getTemplate().warriorUpId === theme);
  }

  getLimitUltimateQuestsByType(theme: number): Quests[] {
    return this.limitUltimateQuestsList.filter((quests) => quests.getTemplate().warriorUpId === theme);
  }

  getRevelQuestsList(stage: number): Quests[] {
    return this.getQuestsByType(QuestsTemplate.TYPE_REVEL).filter((quests) => quests.getTemplate().stage === stage);
  }

  getElfTreasureLevelQuestsList(level: number): Quests[] {
    const list = this.getQuestsByType(QuestsTemplate.TYPE_ELF_TREASURE_LEVEL);
    return list.filter((quests) => quests.getTemplate().level === level);
  }

  getBattlePassQuestsByTemplateId(templateId: number): Quests | null {
    const quests = this.questsDic?.[templateId];
    return quests?.getQuestsType() === QuestsTemplate.TYPE_BATTLE_PASS ? quests : null;
  }

  /** What can be handed in comes first, what has been handed in last. The list is the caller's own. */
  getQuestsByType(type: number): Quests[] {
    const rank = (quests: Quests) => (quests.isCompassable() ? 0 : quests.isFinished() ? 2 : 1);
    return Object.values(this.questsDic ?? {})
      .filter((quests) => quests.getQuestsType() === type)
      .sort((a, b) => rank(a) - rank(b) || a.templateId - b.templateId);
  }

  /** What the quest tab shows of the day's or the week's quests. */
  static filterDailyQuests(list: readonly Quests[]): Quests[] {
    return list.filter((quests) => quests.isShow());
  }

  /** Quests that somebody gives, waits for or takes back. */
  getNpcQuests(npcId: number): Quests[] {
    return Object.values(this.questsDic ?? {}).filter((quests) => {
      if (quests.isFinished()) return false;
      const { acceptNpc } = quests.getTemplate();
      if (quests.isAccepted() && acceptNpc === npcId) return true;
      const way = quests.getPath();
      return way?.path === 'npc' && way.target === npcId;
    });
  }

  /** The quest that the player follows: his last choice as long as there is something to do for it, else the main quest. */
  getLastQuests(): Quests | null {
    const { lastQuests, majorQuests } = this;
    const template = lastQuests?.getTemplate();
    // Where a dream goes on is the player's choice, and stands in no sheet.
    const dream = template?.isDream() ? GameData.questsDreamData.getDreamInfoByStage(template.dreamStage) : null;
    const next = dream?.getQuests() ?? this.questsDic?.[template?.next ?? 0] ?? null;
    return [lastQuests, next, majorQuests].find((quests) => this.isOpen(quests)) ?? null;
  }

  /** The player leaves the way to the quest that he follows. Until it changes, it leads him there only when he wants it to. */
  goElsewhere(): void {
    const quests = this.getLastQuests();
    if (quests?.getPath()) quests.decline();
  }

  /** The player has it, and there is something to do for it. */
  private isOpen(quests: Quests | null): boolean {
    return !!quests && this.questsDic?.[quests.templateId] === quests && !quests.isFinished();
  }

  /** The lines of the branch panel's tabs: 1 the story's, 2 the activities'. */
  initDoingQuests(type: number, withoutMajor = false): QuestsParent[] {
    if (type === ACTIVITIES) return this.getDoingActivities();
    const { majorQuests } = this;
    const major = !withoutMajor && majorQuests && !majorQuests.isFinished() && this.getLastQuests() !== majorQuests;
    const dreams = GameData.questsDreamData.dreamInfoList.filter((dream) => dream.isDoing());
    const entries = GameData.questsSeeInfoData.questsSeeInfoList.filter((entry) => entry.isDoing());
    return [...(major ? [majorQuests] : []), ...entries, ...dreams];
  }

  getAllDoingQuests(): QuestsParent[] {
    return [...this.initDoingQuests(BRANCHES), ...this.initDoingQuests(ACTIVITIES)];
  }

  private getDoingActivities(): QuestsParent[] {
    const takeout = GameData.innData.getAcceptedQuestsInnTakeout();
    const parents: QuestsParent[] = [
      GameData.questsElfTreasureData.questsElfTreasure,
      ...GameData.openTreasureData.fragmentList,
      ...(takeout ? [takeout] : []),
    ];
    return parents.filter((parent) => parent.getQuests()?.isFinished() === false);
  }

  /** Takes over what the server tells of a quest. Null: there is no such quest. */
  updateQuests(record: QuestsRecord): Quests | null {
    const { templateId } = record;
    if (!this.questsDic || !GameConfig.getQuestsTemplate(templateId)) return null;
    // What has begun anew has nothing of what was done for it before, and its record may say nothing of that.
    const { status = Quests.STATUS_FINISHED } = record;
    if (this.questsDic[templateId]?.isFinished() && status !== Quests.STATUS_FINISHED) this.#quests.renew(templateId);
    const quests = (this.questsDic[templateId] ??= this.#quests.renew(templateId));
    quests.setData({ ...UNTOUCHED, ...record });
    // Those of dreams and days come back.
    if (!quests.isFinished()) delete this.finished[templateId];
    const isNextMajor = quests.getTemplate().isMajor() && quests !== this.majorQuests;
    if (isNextMajor) this.majorQuests = quests;
    quests.update();
    if (isNextMajor) this.event('MAJOR_UPDATE');
    return quests;
  }

  /** It was handed in. Main quests go then, and the others stay in their lists. */
  finishQuests(quests: Quests): void {
    quests.status = Quests.STATUS_FINISHED;
    this.finished[quests.templateId] = true;
    quests.update();
    if (!quests.getTemplate().isMajor()) return;
    this.deleteQuests(quests);
    this.event('MAJOR_UPDATE');
  }

  /** The server has told something newer about it than what is held back. */
  dropHeld(templateId: number): void {
    this.lockParams = this.lockParams.filter(({ record }) => record.templateId !== templateId);
  }

  deleteQuests(quests: Quests): void {
    if (this.questsDic) delete this.questsDic[quests.templateId];
  }

  /** All quests of a login, and the templates of those that were handed in before. */
  override setData({ quests = [], finished = [] }: { quests: QuestsRecord[]; finished: number[] }): void {
    this.questsDic = {};
    this.majorQuests = null;
    // What was held back before a reconnect is older than this.
    this.lockStatus = false;
    this.lockParams = [];
    this.finished = Object.fromEntries(finished.map((templateId) => [templateId, true]));
    for (const record of quests) this.updateQuests(record);
  }

  /** The player still follows the same quest when his data has been loaded anew. */
  override dropData(): void {
    const { lastQuests, restsFrom } = this;
    super.dropData();
    Object.assign(this, { lastQuests, restsFrom });
  }

  setPath(
    type: string,
    target: PathTarget | null,
    quests: Quests | null,
    handler: Callback,
    screens: readonly number[] = [],
  ): void {
    this.pathType = type;
    this.pathTarget = target;
    this.pathQuests = quests;
    this.pathHandler = handler;
    this.pathScreens = screens;
  }

  clearPath(): void {
    this.pathType = this.pathTarget = this.pathQuests = this.pathHandler = null;
    this.pathScreens = [];
    this.pathWorld = false;
    this.fromEntry = 0;
  }

  /** The game leads the player, or will again. */
  get isLed(): boolean {
    return !!(this.pathType || this.pathEffect || this.restsFrom);
  }

  /** Nobody walks by himself while any reason holds the path. */
  lockPath(reason: string): void {
    this.pathLocks.add(reason);
  }

  unlockPath(reason: string): void {
    this.pathLocks.delete(reason);
  }

  isPathLock(): boolean {
    return this.pathLocks.size > 0;
  }

  /** Scenes of the same place are entered at once. For a quest the player walks, and sees what lies on the way. */
  fastPath(): boolean {
    return !this.pathQuests;
  }
}
