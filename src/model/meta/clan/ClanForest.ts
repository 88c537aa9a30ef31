import type { ClanForestPointTemplate } from '@/conf/clan/ClanForestPointTemplate';
import { ClanForestScoreTemplate } from '@/conf/clan/ClanForestScoreTemplate';
import type { ClanForestTemplate } from '@/conf/clan/clan';
import { GameConfig } from '@/conf/GameConfig';
import type { PvePointTemplate } from '@/conf/pve/pve';
import { GameData } from '@/model/meta/GameData';
import type { PveScene } from '@/model/meta/pve/PveScene';
import { type Fields, Updater } from '@/model/meta/Updater';
import { DateUtil } from '@/utils/DateUtil';
import { DAY } from '@/utils/spans';
import type { Clan } from './Clan';

/** The boss comes so many days after the forest was opened, at midnight. */
const BOSS_DAYS = 2;

export interface ForestRecord {
  /** The row of the open forest; 0: none is open. */
  templateId: number;
  /** 1 when its run has ended. */
  forestStatus?: number;
  forestScore?: number;
  openTime: number;
}

export interface ForestPointRecord {
  templateId: number;
  /** None when it has fallen. */
  hp?: number;
  maxHp: number;
  /** It has left. */
  gone?: boolean;
}

/** A member by what he has done in the forest. */
export interface ClanForestRankPlayer {
  profileId: number;
  rank: number;
  name: string;
  score: number;
  level: number;
  avatar: number;
  avatarBox: number;
  bodyAssets: number;
}

/** A member has fought a monster. */
export interface ClanForestRecord {
  name: string;
  profileId?: number;
  /** A row of "clanForestPoint". */
  pointId: number;
  /** It has fallen. */
  die?: boolean;
  hurt?: number;
}

/** A monster of the forest, with its wounds. */
export class ClanForestPoint {
  constructor(private readonly record: ForestPointRecord) {}

  get templateId(): number {
    return this.record.templateId;
  }

  getTemplate(): ClanForestPointTemplate {
    return GameConfig.getClanForestPointTemplate(this.templateId)!;
  }

  /** What stands in the scene. */
  getPoint(): PvePointTemplate {
    return GameConfig.getPvePointTemplate(this.getTemplate().pointId)!;
  }

  /** 0 when it has fallen. */
  getHpRatio(): number {
    const { hp = 0, maxHp } = this.record;
    return maxHp && Math.max(0, hp) / maxHp;
  }

  hide(): boolean {
    return !!this.record.gone || this.getHpRatio() <= 0;
  }
}

/** The forest that the player's clan clears. */
export class ClanForest extends Updater {
  templateId = 0;
  forestStatus = 0;
  forestScore = 0;
  openTime = 0;
  pointList: ClanForestPoint[] = [];
  rankList: ClanForestRankPlayer[] = [];
  /** The newest first. */
  recordList: ClanForestRecord[] = [];

  /** Nothing: none is open. */
  override setData(record: Fields<ClanForest> | null | undefined): void {
    super.setData({ templateId: 0, forestStatus: 0, forestScore: 0, openTime: 0, ...record });
  }

  isOpen(): boolean {
    return this.templateId > 0;
  }

  getTemplate(): ClanForestTemplate | null {
    return GameConfig.getClanForestTemplate(this.templateId);
  }

  getBossTemplate(): ClanForestPointTemplate | null {
    return bossOf(this.templateId);
  }

  getScene(): PveScene | null {
    const point = GameConfig.getPvePointTemplate(this.getBossTemplate()?.pointId ?? 0);
    return point && GameData.pveData.getScene(point.scene);
  }

  /** The boxes, the first to be reached first. */
  getBoxes(): ClanForestScoreTemplate[] {
    return [...ClanForestScoreTemplate.getTemplateListByForest(this.templateId)].sort((a, b) => a.score - b.score);
  }

  getBoxState({ id, score }: ClanForestScoreTemplate): 'closed' | 'due' | 'taken' {
    if (GameData.profile.simpleData.clanForestAwards.includes(id)) return 'taken';
    return score <= this.forestScore ? 'due' : 'closed';
  }

  setPointList(records: readonly ForestPointRecord[]): void {
    this.pointList = records.map((record) => new ClanForestPoint(record));
  }

  setPoint(record: ForestPointRecord): void {
    this.pointList = this.pointList.map((point) =>
      point.templateId === record.templateId ? new ClanForestPoint(record) : point,
    );
  }

  getPoint(templateId: number): ClanForestPoint | null {
    return this.pointList.find((point) => point.templateId === templateId) ?? null;
  }

  /** Who stands in the scene, by its points. */
  get npcStatus(): Record<number, boolean> {
    return Object.fromEntries(this.pointList.map((point) => [point.getPoint().id, !point.hide()]));
  }

  /** The one that stands on a point of the scene. */
  getClanForestPointById(pointId: number): ClanForestPoint | null {
    return this.pointList.find((point) => point.getTemplate().pointId === pointId) ?? null;
  }

  /** Small monsters that still stand. */
  getPointNum(): number {
    return this.pointList.filter((point) => !point.getTemplate().boss && !point.hide()).length;
  }

  /** Only the boss is left. */
  checkBossStatus(): boolean {
    return this.pointList.length > 0 && this.getPointNum() === 0;
  }

  /** When the small monsters leave, whatever is left of them. */
  getBossTime(): number {
    return DateUtil.getDailyZero(this.openTime) + BOSS_DAYS * DAY;
  }

  getOwnRank(): ClanForestRankPlayer | null {
    return this.rankList.find(({ profileId }) => profileId === GameData.profile.id) ?? null;
  }

  /** It is over: nothing is left of it. */
  clear(): void {
    this.templateId = this.forestStatus = this.forestScore = 0;
    this.pointList = [];
    this.rankList = [];
    this.recordList = [];
    GameData.profile.simpleData.clanForestAwards = [];
  }
}

export const bossOf = (forestId: number): ClanForestPointTemplate | null =>
  GameConfig.getGroup('clanForestPoint', 'forestId', forestId).find(({ boss }) => boss) ?? null;

/** The forest of the player's own clan, open or not. */
export function forestOf(clan: Clan): ClanForest {
  if (clan.clanForest instanceof ClanForest) return clan.clanForest;
  const forest = new ClanForest();
  if (clan.clanForest) forest.setData(clan.clanForest);
  clan.clanForest = forest;
  return forest;
}
