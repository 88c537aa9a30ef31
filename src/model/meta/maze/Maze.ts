import { GameConfig } from '@/conf/GameConfig';
import { MazeRatioTemplate } from '@/conf/maze/MazeRatioTemplate';
import { MazeTemplate } from '@/conf/maze/MazeTemplate';
import { Achieve } from '@/model/meta/achieve/Achieve';
import { Flagable } from '@/model/meta/Flagable';
import { GameData } from '@/model/meta/GameData';
import { PlayerRank } from '@/model/meta/rank/PlayerRank';
import type { Fields } from '@/model/meta/Updater';
import { GameResource } from '@/utils/GameResource';

/** A maze, as far as the player has come in it. */
export class Maze extends Flagable {
  /** The run in it can only be settled: its boss has been challenged. */
  static readonly FLAG_NO_WAIVE = 8;

  templateId = 0;
  passed = false;
  /** The highest difficulty passed, and that of the run under way; 0: none. */
  type = 0;
  openType = 0;
  /** When the run under way began; 0: none. */
  initTime = 0;
  /** Difficulty → the best grade; 3 is 甲. */
  typeScoreMap: Record<number, number> | null = null;
  /** Difficulty → how hard it is now, from 1 downwards: whoever finishes it early makes it easier for all. */
  ratioMap: Record<number, number> = {};
  /** Rank type → the first who have finished. */
  rankMap: Record<number, PlayerRank[]> | null = null;
  /** Its achievements whose awards wait. */
  mazeAchieveTipNum = 0;

  /** Without a word of a run none is under way. */
  override setData(record: Fields<Maze>): void {
    super.setData({ flags: 0, openType: 0, initTime: 0, ...record });
  }

  getTemplate(): MazeTemplate {
    return GameConfig.getMazeTemplate(this.templateId)!;
  }

  getMazeRatioTemplateByType(type: number): MazeRatioTemplate | null {
    return GameConfig.getMazeRatioTemplate(this.templateId, type);
  }

  getMazeRatio(type: number): number {
    return this.ratioMap[type] ?? 1;
  }

  /** The difficulty that comes after the highest passed. */
  getNextType(): number {
    return Math.min(this.type + 1, MazeRatioTemplate.getMazeRatioMax(this.templateId));
  }

  /** What the player lacks to go in; empty: nothing. */
  getLockText(): string {
    const { type, levelReq, pre } = this.getTemplate();
    if (type === MazeTemplate.NOT_OPEN) return '暫未開放';
    if (GameData.profile.level < levelReq) return GameResource.fill('{0}級開啟', levelReq);
    if (!pre || GameData.mazeData.mazeMap[pre]?.passed) return '';
    return GameResource.fill('通關{0}開啟', GameConfig.getMazeTemplate(pre)?.name ?? '');
  }

  /** The player may go in. */
  checkUnlock(): boolean {
    return !this.getLockText();
  }

  get achieveList(): Achieve[] {
    const all = GameData.achieveData.achieveTypeMap[Achieve.TYPE_MAZE] ?? [];
    return all.filter((one) => one.getTemplate().mazeId === this.templateId);
  }

  /** The share of its achievements that are reached. */
  getMazeAchieveReachRate(): number {
    const { achieveList } = this;
    return achieveList.filter(({ reached }) => reached).length / (achieveList.length || 1);
  }

  checkMazeAchieveTip(): void {
    this.mazeAchieveTipNum = this.achieveList.filter((achieve) => achieve.canReceive()).length;
  }

  setRanks(ranks: Record<number, Partial<PlayerRank>[]>): void {
    this.rankMap = Object.fromEntries(
      Object.entries(ranks).map(([type, list]) => [type, list.map((entry) => PlayerRank.create(+type, entry))]),
    );
  }
}
