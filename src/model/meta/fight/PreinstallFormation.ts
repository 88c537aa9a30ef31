import { GameConfig } from '@/conf/GameConfig';
import { Flagable } from '@/model/meta/Flagable';
import { GameData } from '@/model/meta/GameData';
import { UniversalWarrior } from './UniversalWarrior';

/** A hero and his cell. */
export interface Placed {
  templateId: number;
  pos: number;
}

/** A preset has its `templateId`, the default of a kind of fights its `type`. */
export interface FormationRecord {
  templateId: number;
  type: number;
  name?: string;
  warriorList: Placed[];
}

/** The same heroes stand on the same cells. */
export const isSameLineup = (a: readonly Placed[], b: readonly Placed[]): boolean =>
  a.length === b.length &&
  a.every((one) => b.some(({ templateId, pos }) => one.templateId === templateId && one.pos === pos));

/** A line-up that the player keeps: a preset, or the one with which a kind of fights begins. */
export class PreinstallFormation extends Flagable {
  /** It is being edited. */
  static readonly FLAG_SELECTED = 1;
  /** It is listed to be copied into the formation of a type. */
  static readonly FLAG_FOR_TYPE = 2;

  /** The player's own name for it. */
  name = '';
  warriorList: Placed[] = [];

  constructor(
    readonly templateId: number,
    readonly type = 0,
  ) {
    super();
  }

  /** Who stands on the first cell may come without its 0. */
  override setData({ warriorList = this.warriorList, ...fields }: Partial<FormationRecord>): void {
    super.setData(fields);
    this.warriorList = warriorList.map(({ templateId, pos = 0 }) => ({ templateId, pos }));
  }

  get levelReq(): number {
    return GameConfig.getPreinstallFormationTemplate(this.templateId)?.levelReq ?? 0;
  }

  get isOpen(): boolean {
    return GameData.profile.level >= this.levelReq;
  }

  getName(): string {
    if (this.type) return GameConfig.getFormationTypeTemplate(this.type)?.name ?? '';
    return this.name || (GameConfig.getPreinstallFormationTemplate(this.templateId)?.name ?? '');
  }

  /** A copy to edit. */
  getTempWarriorList(): UniversalWarrior[] {
    return this.warriorList.map(({ templateId, pos }) => UniversalWarrior.create(templateId, pos));
  }

  isWarriorListSame(list: readonly Placed[]): boolean {
    return isSameLineup(this.warriorList, list);
  }
}
