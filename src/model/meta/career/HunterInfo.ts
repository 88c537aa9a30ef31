import type { HunterLevelTemplate, HunterSkillTemplate, HuntGroundTemplate } from '@/conf/career/career';
import { GameConfig } from '@/conf/GameConfig';
import { LastingObjects } from '@/model/meta/LastingObjects';
import { CareerInfo, type RecordLog } from './CareerInfo';
import { type HuntArrow, type HuntPrey, HuntPreyCategoryInfo } from './Hunt';
import { HuntBow } from './HuntBow';
import { HuntGround } from './HuntGround';

/** The bow that everybody has. */
const FIRST_BOW = 1;

/** In years. */
export interface HuntRecordLog extends RecordLog {
  age: number;
  lastAge?: number;
}

/** The hunter's side of the profile. */
export interface HunterRecord {
  levelAwardReceiveds: number[];
  preyTypeActived: number[];
  huntCountInfo: Record<number, number>;
  huntAgeInfo: Record<number, number>;
  activedBows: number[];
  currentBow: number;
  /** The least time between two shots; ms. */
  arrowGap: number;
  /** When the server's newest record was set; ms. */
  recordTime: number;
}

/** What is left of a hunt when the server has settled it. */
export interface HuntEnd {
  huntFinishTime: number;
}

/** What the player has hunted, his bows, and the hunt that is under way. */
export class HunterInfo extends CareerInfo {
  preyTypeActived: number[] = [];
  huntCountInfo: Record<number, number> = {};
  /** The oldest that he has hunted of each kind. */
  huntAgeInfo: Record<number, number> = {};
  huntRecordLogs: HuntRecordLog[] = [];
  huntRecordLogTip = false;
  recordTime = 0;

  activedBows: number[] = [];
  currentBow = FIRST_BOW;

  /** A hunt was opened: whether it still runs has to be asked when a scene opens. */
  checkLock = false;
  /** The hunt's screen is open. */
  gameLock = false;

  /** The ground of the hunt; 0: none. */
  currGround = 0;
  /** Times of the server, ms. 0: no hunt runs. */
  huntFinishTime = 0;
  arrowNum = 0;
  arrowGap = 0;
  /** The last aim: degrees from straight up, to the right. */
  arrowAngle = 0;
  /** Hits in succession. */
  comboNum = 0;
  /** Hunting coins, or points in the contest. */
  currentRes = 0;
  preyList: HuntPrey[] = [];
  preyMap: Record<number, HuntPrey> = {};
  arrowList: HuntArrow[] = [];
  preyInfoList: HuntPreyCategoryInfo[] = [];
  preyInfoMap: Record<number, HuntPreyCategoryInfo> = {};
  /** By the ages of `PreyTemplate.PREY_AGE_LIST`. */
  preyAgeMap: Record<number, number> = {};

  readonly #grounds = new LastingObjects(HuntGround);
  readonly #bows = new LastingObjects(HuntBow);
  // Made when they are first asked for: the game starts without their sheets.
  #groundMap: Record<number, HuntGround> | null = null;
  #bowDic: Record<number, HuntBow> | null = null;
  #bowList: HuntBow[] | null = null;

  get allHuntGroundMap(): Record<number, HuntGround> {
    return (this.#groundMap ??= this.#grounds.renewAll(GameConfig.getSheetList('huntGround', 'id'), []));
  }

  get bowDic(): Record<number, HuntBow> {
    return (this.#bowDic ??= this.#bows.renewAll(GameConfig.getSheetList('huntBow', 'id'), []));
  }

  /** In the order in which the hunt's screen goes through them. */
  get bowList(): HuntBow[] {
    return (this.#bowList ??= Object.values(this.bowDic));
  }

  get activated(): readonly number[] {
    return this.preyTypeActived;
  }

  get counts(): Readonly<Record<number, number>> {
    return this.huntCountInfo;
  }

  get recordLogs(): readonly HuntRecordLog[] {
    return this.huntRecordLogs;
  }

  get recordLogTip(): boolean {
    return this.huntRecordLogTip;
  }

  set recordLogTip(due: boolean) {
    this.huntRecordLogTip = due;
  }

  /** Those of the list of grounds: the contest has its own way in. */
  get huntGroundList(): HuntGround[] {
    return Object.values(this.allHuntGroundMap).filter((ground) => ground.getTemplate().isCommon());
  }

  getGroundByPoint(pointId: number): HuntGround | null {
    return Object.values(this.allHuntGroundMap).find((ground) => ground.getTemplate().pointId === pointId) ?? null;
  }

  getCurrGroundTemp(): HuntGroundTemplate | null {
    return GameConfig.getHuntGroundTemplate(this.currGround);
  }

  getCurrLevelTemp(): HunterLevelTemplate | null {
    return GameConfig.getHunterLevelTemplate(this.currentLevel);
  }

  getArrowGap(): number {
    return this.arrowGap;
  }

  /** What a hunter of that level has learnt. */
  getHuntSkillList(level = this.currentLevel): HunterSkillTemplate[] {
    return GameConfig.getSheetList('hunterLevel', 'level').flatMap((step) => {
      return (step.level <= level && GameConfig.getHunterSkillTemplate(step.skillId)) || [];
    });
  }

  override setData(record: HunterRecord | HuntEnd): void {
    super.setData(record);
    if ('activedBows' in record) this.#groundMap = this.#bowDic = this.#bowList = null;
  }

  /** Marks the bow in hand. One that isn't activated gives way to the first. */
  checkSelectBow(): void {
    if (this.getCurrGroundTemp()?.isContest() !== true && !this.activedBows.includes(this.currentBow)) {
      this.currentBow = FIRST_BOW;
    }
    for (const bow of this.bowList) bow.setFlag(HuntBow.FLAG_IN_HAND, bow.templateId === this.currentBow);
  }

  /** Counts the kills of each kind that lives in the ground. */
  setGround(template: HuntGroundTemplate, counts: Record<number, number> = {}): void {
    this.currGround = template.id;
    this.preyInfoList = template.categoryList.map((id) => new HuntPreyCategoryInfo(id, counts[id]));
    this.preyInfoMap = Object.fromEntries(this.preyInfoList.map((info) => [info.templateId, info]));
  }

  setPreys(preys: readonly HuntPrey[]): void {
    this.preyList = [...preys];
    this.preyMap = Object.fromEntries(preys.map((prey) => [prey.id, prey]));
  }

  setArrows(arrows: readonly HuntArrow[]): void {
    this.arrowList = [...arrows];
  }

  removePrey(prey: HuntPrey): void {
    this.setPreys(this.preyList.filter((other) => other !== prey));
  }

  removeArrow(id: number): void {
    this.setArrows(this.arrowList.filter((arrow) => arrow.id !== id));
  }

  /** Nothing is left of the last hunt. */
  init(): void {
    this.huntFinishTime = this.arrowNum = this.arrowAngle = 0;
    this.comboNum = this.currentRes = 0;
    this.preyAgeMap = {};
    this.setPreys([]);
    this.setArrows([]);
    for (const info of this.preyInfoList) {
      info.num = 0;
      info.update();
    }
    this.update();
  }
}
