import { GameConfig } from '@/conf/GameConfig';
import { Flagable } from '@/model/meta/Flagable';
import type { Fields } from '@/model/meta/Updater';
import { DateUtil } from '@/utils/DateUtil';
import { advance, type Pace, speedAt, TRACK_LENGTH } from './motion';

/** On the track's drawing, which is run upwards. */
export const FINISH_Y = 428;
/** A pet that is so near the line counts as arrived. */
const NEAR = 70;

/** A skill that acts on a pet. */
export interface PetSkill extends Pace {
  id: number;
  templateId: number;
  /** Who has cast it; 0: the pet itself. */
  profileId: number;
}

/** One that no longer acts. It still counts for how far the pet has come. */
export class RaceOldBuff implements Pace {
  id = 0;
  templateId = 0;
  startTime = 0;
  endTime = 0;
  rate = 0;

  setData({ id, templateId, startTime, endTime, rate }: Omit<PetSkill, 'profileId'>): void {
    Object.assign(this, { id, templateId, startTime, endTime, rate });
  }
}

export type RacePetRecord = Omit<Fields<RacePet>, 'flags' | 'y'> & { templateId: number };

/** A pet in the race of this hour. */
export class RacePet extends Flagable {
  /** The camera follows it. */
  static readonly FOLLOWED = 1;
  /** A skill is meant for it. */
  static readonly TARGET = 2;

  templateId = 0;
  /** Units a second, before any skill. */
  speed = 0;
  /** Bets on it in this race. */
  supportCount = 0;
  /** Races that it has won, and run. */
  oldWinRate = 0;
  joinCount = 0;
  /** 0 until it has arrived. */
  rank = 0;
  buffList: PetSkill[] = [];
  changeBuffList: Pace[] = [];

  startTime = 0;
  finishTime = 0;
  /** How far it has come: at most the track's length. */
  lastMoveY = 0;
  /** The same when it was last looked at; −1: everything is counted anew. */
  oldMoveY = -1;
  oldTime = 0;
  y = FINISH_Y + TRACK_LENGTH;

  getTemplate() {
    return GameConfig.getRacePetTemplate(this.templateId)!;
  }

  /** What hasn't happened yet in its race, the record may leave out. */
  override setData(record: RacePetRecord): void {
    const counts = { supportCount: 0, oldWinRate: 0, joinCount: 0 };
    super.setData({ ...counts, rank: 0, startTime: 0, buffList: [], changeBuffList: [], ...record });
  }

  /** For the next race. */
  reset(): void {
    Object.assign(this, {
      startTime: 0,
      lastMoveY: 0,
      oldMoveY: -1,
      oldTime: 0,
      finishTime: 0,
      supportCount: 0,
      rank: 0,
    });
    Object.assign(this, { buffList: [], changeBuffList: [], y: FINISH_Y + TRACK_LENGTH });
  }

  addBuff(skill: PetSkill): void {
    this.buffList.push(skill);
  }

  /** Brings its place up to the server's time. */
  checkPos(): void {
    const now = DateUtil.now();
    if (this.oldMoveY < 0) Object.assign(this, { oldMoveY: 0, oldTime: this.startTime, finishTime: 0 });
    if (!this.startTime || now < this.startTime) this.oldMoveY = -1;
    else if (!this.finishTime) {
      const { moved, finishTime } = advance(this.speed, this.paces, this.oldMoveY, this.oldTime, now);
      Object.assign(this, { oldMoveY: moved, oldTime: now, finishTime });
    }
    this.lastMoveY = Math.max(0, this.oldMoveY);
    this.y = FINISH_Y + TRACK_LENGTH - this.lastMoveY;
  }

  /** 0 before the start and after the finish. */
  get currentSpeed(): number {
    const now = DateUtil.now();
    const isRunning = this.startTime > 0 && now >= this.startTime && !this.finishTime;
    return isRunning ? speedAt(this.speed, this.paces, now) : 0;
  }

  hasFinished(): boolean {
    return this.y <= FINISH_Y + NEAR;
  }

  private get paces(): Pace[] {
    return [...this.buffList, ...this.changeBuffList];
  }
}
