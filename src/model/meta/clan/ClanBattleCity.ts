import { GameConfig } from '@/conf/GameConfig';
import { Updater } from '@/model/meta/Updater';
import { ClanBattlePoint } from './ClanBattlePoint';
import type { ClanBattleSide } from './ClanBattleSide';

export interface ClanBattleCityRecord {
  templateId: number;
  star: number;
  isOpen: boolean;
  /** Who stands there is told when the city is opened. */
  pointList: { templateId: number; id: number; star: number }[];
}

/** A city of one side, with the points around its main one. */
export class ClanBattleCity extends Updater {
  /** Those that the other clan has won on its points. */
  star = 0;
  isOpen = false;
  readonly pointList: readonly ClanBattlePoint[];

  constructor(
    readonly side: ClanBattleSide,
    readonly templateId: number,
  ) {
    super();
    this.pointList = GameConfig.getGroup('clanBattlePoint', 'cityId', templateId).map(
      ({ id }) => new ClanBattlePoint(this, id),
    );
  }

  override setData({ star = 0, isOpen = false, pointList = [] }: ClanBattleCityRecord): void {
    Object.assign(this, { star, isOpen });
    for (const { templateId, id = 0, star = 0 } of pointList) this.getPoint(templateId)?.setData({ id, star });
  }

  isMyClan(): boolean {
    return this.side.isMyClan();
  }

  getPoint(templateId: number): ClanBattlePoint | null {
    return this.pointList.find((point) => point.templateId === templateId) ?? null;
  }

  getMainPoint(): ClanBattlePoint | null {
    return this.pointList.find((point) => point.isMainPoint()) ?? null;
  }

  /** The stars there are to win; none where nobody stands. */
  getFullStar(): number {
    return this.pointList.reduce((sum, point) => sum + (point.id ? (point.getTemplate()?.starNum ?? 0) : 0), 0);
  }

  setUnlock(value: boolean): void {
    this.isOpen = value;
  }
}
