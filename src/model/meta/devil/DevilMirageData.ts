import { ConstantTemplate } from '@/conf/ConstantTemplate';
import { FeatureId } from '@/conf/feature/FeatureId';
import { GameData } from '@/model/meta/GameData';
import { Updater } from '@/model/meta/Updater';
import { GameResource } from '@/utils/GameResource';
import { DevilMirage, type MirageRecord } from './DevilMirage';

/** Types of mirages, each below the one before. */
export const [MIRAGE, DEEP_MIRAGE, XIAN_MIRAGE] = [1, 2, 3];
const TYPES = [MIRAGE, DEEP_MIRAGE, XIAN_MIRAGE];
/** Stones of a tier that the line-up must have worn at a time. */
const NEEDED = [7411, 7412];

export interface DevilMirageRecord {
  mirages: MirageRecord[];
  /** The types whose opening the player has seen. */
  entered: number[];
}

/** The mirages in which devil stones are found, and their forge. */
export class DevilMirageData extends Updater {
  /** A forge request is on its way. Until its end no other goes out, and the stones' frame stays open. */
  forging = false;
  /** Ticking a stone of a higher tier asks first, until the player has switched that off. */
  stoneResolveCheck = true;
  /** A screen shows the mirages, and moves the player when he has seen what he has found. */
  showsMirage = false;
  entered: number[] = [];

  readonly #mirages: Record<number, DevilMirage> = {};

  /** By their types. */
  get devilMirageMap(): Record<number, DevilMirage> {
    for (const type of TYPES) this.#mirages[type] ??= new DevilMirage(type);
    return this.#mirages;
  }

  get devilMirageList(): DevilMirage[] {
    return Object.values(this.devilMirageMap);
  }

  get devilMirageHighOpen(): boolean {
    return GameData.featureData.isFeatureOpen(FeatureId.DEVIL_DEEP_MIRAGE) && this.hasWornEnough(0);
  }

  get devilMirageXianOpen(): boolean {
    return GameData.featureData.isFeatureOpen(FeatureId.DEVIL_XIAN_MIRAGE) && this.hasWornEnough(1);
  }

  /** The deepest mirage that is open. */
  get deepestType(): number {
    if (this.devilMirageXianOpen) return XIAN_MIRAGE;
    return this.devilMirageHighOpen ? DEEP_MIRAGE : MIRAGE;
  }

  /** Whether the line-up has once worn so many stones of the tier that the next mirage and the tier's forge are open. */
  hasWornEnough(mixLevel: number): boolean {
    const { devilStoneEquipMaxNum, devilHighEquipMaxNum } = GameData.profile;
    const most = [devilStoneEquipMaxNum, devilHighEquipMaxNum][mixLevel];
    return most === undefined || most >= ConstantTemplate.getIntValue(NEEDED[mixLevel]);
  }

  /** What the player is told until then. */
  getLockDesc(mixLevel: number): string {
    const worn = GameData.formationData.getDevilMirageEquipNumByPos(mixLevel);
    const pattern = mixLevel ? '上陣夥伴再穿戴{0}個真·魄晶後開啟！' : '上陣夥伴再穿戴{0}個橙色魄晶後開啟！';
    return GameResource.fill(pattern, ConstantTemplate.getIntValue(NEEDED[mixLevel]) - worn);
  }

  override setData({ mirages = [], entered = [] }: DevilMirageRecord): void {
    this.entered = entered;
    for (const record of mirages) this.devilMirageMap[record.type]?.setData(record);
    this.update();
  }

  override dropData(): void {
    super.dropData();
    for (const mirage of this.devilMirageList) mirage.dropData();
  }
}
