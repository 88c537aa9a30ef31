import type { OpenWeaponPassLevelTemplate } from '@/conf/activity/activity';
import { ConstantTemplate } from '@/conf/ConstantTemplate';
import { GameConfig } from '@/conf/GameConfig';
import { JADE } from '@/conf/goods';
import { AwardItem } from '@/conf/item/AwardItem';
import type { PveSceneTemplate } from '@/conf/pve/pve';
import type { Goods } from '@/core/ui';
import { GameData } from '@/model/meta/GameData';
import type { Quests } from '@/model/meta/quests/Quests';
import { Updater } from '@/model/meta/Updater';
import { OpenWeaponExchange, OpenWeaponExchangeFloor } from './OpenWeaponExchange';
import { type MineFind, type MineRecord, OpenMine, OpenWeaponMineRecord } from './OpenWeaponMine';

const [MAX_LEVEL, LEVEL_EXP, HIGH_LEVELS, LEVEL_PRICE] = [6803, 6804, 6805, 6806];

/** Where the player stands in the pass. */
export interface OpenPassRecord {
  openWeaponPassLevel?: number;
  openWeaponPassExp?: number;
  openWeaponPassBaseReceives?: number[];
  openWeaponPassHighReceives?: number[];
  buyHighOpenWeaponPass?: boolean;
}

interface OpenWeaponRecord extends OpenPassRecord {
  dailyLoginReceived?: number[];
  mines?: MineRecord[];
  finds?: MineFind[];
}

/** The hunt for the divine weapon. Events: "E_MINE_LIST_UPDATE" and "E_RECORD_LIST_UPDATE". */
export class OpenWeaponData extends Updater {
  exchangeMap: Record<number, OpenWeaponExchange> = {};
  /** The lowest first. */
  exchangeFloorList: OpenWeaponExchangeFloor[] = [];
  /** A floor has opened that the player has not seen yet. */
  newFloorUnlock = false;

  /** Today's ores, whether the player has dug at them or not. */
  mineObject: Record<number, OpenMine> = {};
  /** What the player has found today, the oldest first, and the same by mine. */
  mineRecordList: OpenWeaponMineRecord[] = [];
  mineRecordObject: Record<number, OpenWeaponMineRecord> = {};

  dailyLoginReceived: number[] = [];
  /** The day of the run as it was last looked up, and when that was. */
  dailyLoginTotalDay = 0;

  openWeaponPassLevel = 0;
  /** Within the level. */
  openWeaponPassExp = 0;
  /** The level before the quest that is being handed in. */
  currPassLevel = 0;
  openWeaponPassBaseReceives: number[] = [];
  openWeaponPassHighReceives: number[] = [];
  buyHighOpenWeaponPass = false;

  override setData({ mines, finds, ...record }: OpenWeaponRecord): void {
    super.setData(record);
    if (mines) this.setMines(mines, finds);
  }

  get exchangeList(): OpenWeaponExchange[] {
    return Object.values(this.exchangeMap);
  }

  getExchangeListByFloor(floor: number): OpenWeaponExchange[] {
    return this.exchangeList.filter((ware) => ware.getTemplate().floor === floor);
  }

  /** Brings the wares up to what was taken, and the floors to what was spent, unless a new one is still to be shown. */
  renewExchange(refreshFloor = true): void {
    const { openWeaponExchangeReceiveds } = GameData.profile.activityData.openWeaponExchanges;
    if (refreshFloor) {
      const known = new Map(this.exchangeFloorList.map((floor) => [floor.templateId, floor]));
      this.exchangeFloorList = GameConfig.getSheetList('openWeaponExchangeFloor', 'id').map(
        ({ id }) => known.get(id) ?? new OpenWeaponExchangeFloor(id),
      );
      for (const floor of this.exchangeFloorList) floor.checkStatus();
    }
    for (const { id } of GameConfig.getSheetList('openWeaponExchange', 'id')) {
      const ware = (this.exchangeMap[id] ??= new OpenWeaponExchange(id));
      ware.bought = openWeaponExchangeReceiveds[id] ?? 0;
      ware.update();
    }
    this.update();
  }

  /** Finds whose mine has gone are dropped. */
  setMines(mines: MineRecord[] = [], finds: MineFind[] = this.mineRecordList): void {
    this.mineObject = Object.fromEntries(mines.map((mine) => [mine.id, new OpenMine(mine)]));
    this.mineRecordList = [];
    this.mineRecordObject = {};
    for (const find of finds) if (this.mineObject[find.mineId]) this.addFind(find);
  }

  addFind({ mineId, pickTime }: MineFind): OpenWeaponMineRecord {
    const record = new OpenWeaponMineRecord(mineId, pickTime);
    this.mineRecordList.push(record);
    this.mineRecordObject[mineId] = record;
    return record;
  }

  /** Those at which the player can still dig. */
  getMineList(sceneId = 0): OpenMine[] {
    return Object.values(this.mineObject).filter(
      (mine) =>
        !mine.isOverTime() &&
        !this.mineRecordObject[mine.id] &&
        (!sceneId || mine.getPointTemplate().scene === sceneId),
    );
  }

  /** The scenes where something lies today. */
  getMineSceneList(): PveSceneTemplate[] {
    const scenes = Object.values(this.mineObject).map((mine) => mine.getPointTemplate().scene);
    return [...new Set(scenes)].sort((a, b) => a - b).flatMap((id) => GameConfig.getPveSceneTemplate(id) ?? []);
  }

  /** Today's finds, the newest first. */
  getMineRecordAvailableList(): OpenWeaponMineRecord[] {
    return this.mineRecordList.filter((record) => !(record.getMine()?.isOverTime() ?? true)).reverse();
  }

  get maxLevel(): number {
    return ConstantTemplate.getIntValue(MAX_LEVEL);
  }

  /** The levels that the high pass brings at once. */
  get highLevels(): number {
    return ConstantTemplate.getIntValue(HIGH_LEVELS);
  }

  get levelExp(): number {
    return ConstantTemplate.getIntValue(LEVEL_EXP);
  }

  get levelsLeft(): number {
    return Math.max(0, this.maxLevel - this.openWeaponPassLevel);
  }

  /** One more than can be reached closes the list. */
  get levelList(): OpenWeaponPassLevelTemplate[] {
    return GameConfig.getSheetList('openWeaponPassLevel', 'level');
  }

  /** The quests whose features the player has. */
  get passQuestsList(): Quests[] {
    const { featureData, questsData } = GameData;
    return GameConfig.getSheetList('openWeaponPassQuests', 'id')
      .filter(({ feature }) => !feature || featureData.isFeatureOpen(feature))
      .flatMap(({ questsId }) => questsData.questsDic?.[questsId] ?? []);
  }

  getLevelPrice(count: number): Goods {
    return { id: JADE, num: count * ConstantTemplate.getIntValue(LEVEL_PRICE) };
  }

  /** What so many further levels bring; with `high` all that the high pass brings up to there. */
  getPassAward(count: number, high = false): AwardItem[] {
    const levels = this.levelsUpTo(count, high ? 0 : this.openWeaponPassLevel);
    return AwardItem.mergeAwardItemListSort(levels.flatMap((one) => (high ? one.highAward : one.baseAward)));
  }

  /** What the player can take once he has bought so many levels: from both tracks, when the high one is his. */
  getLevelAwards(count: number): AwardItem[] {
    const isBought = this.buyHighOpenWeaponPass;
    const awards = this.levelsUpTo(count, this.openWeaponPassLevel).flatMap(({ baseAward, highAward }) => [
      ...baseAward,
      ...(isBought ? highAward : []),
    ]);
    return AwardItem.mergeAwardItemListSort(awards);
  }

  /** Those between `after` and so many levels from now. */
  private levelsUpTo(count: number, after: number): OpenWeaponPassLevelTemplate[] {
    const last = Math.min(this.maxLevel, this.openWeaponPassLevel + count);
    return this.levelList.filter(({ level }) => level > after && level <= last);
  }

  /** Something waits at the level, on either track. */
  isDue({ level, highAward }: OpenWeaponPassLevelTemplate): boolean {
    const isHighDue =
      this.buyHighOpenWeaponPass && highAward.length > 0 && !this.openWeaponPassHighReceives.includes(level);
    return level <= this.openWeaponPassLevel && (isHighDue || !this.openWeaponPassBaseReceives.includes(level));
  }
}
