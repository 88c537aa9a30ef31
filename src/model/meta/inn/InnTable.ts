import { GameConfig } from '@/conf/GameConfig';
import type { FurniturePoint } from '@/conf/inn/inn';
import type { PvePointTemplate } from '@/conf/pve/pve';
import { GameData } from '@/model/meta/GameData';
import type { InnRole } from './InnRole';

export class InnChair {
  guest: InnRole | null = null;

  constructor(private readonly point: FurniturePoint) {}

  get pointId(): number {
    return this.point.pointId;
  }

  /** A waiter stands here, or is on his way. */
  haveWaiter(): boolean {
    return GameData.innData.waiterList.some(({ innGuestData }) => innGuestData.pathTo === this.pointId);
  }

  /** The seat, and which way one looks there. */
  getTargetTemplate(): PvePointTemplate {
    return GameConfig.getPvePointTemplate(this.pointId)!;
  }

  getWaiterTemplate(): PvePointTemplate {
    return GameConfig.getPvePointTemplate(this.point.waiterPoint ?? 0) ?? this.getTargetTemplate();
  }
}

/** A piece of furniture at which guests can sit. */
export class InnTable {
  /** The player owns it. */
  available = false;

  constructor(
    readonly furnitureId: number,
    readonly chairList: InnChair[],
  ) {}

  haveWaiter(): boolean {
    return this.chairList.some((chair) => chair.haveWaiter());
  }
}
