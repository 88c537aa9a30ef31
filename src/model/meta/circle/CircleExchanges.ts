import { Updater } from '@/model/meta/Updater';
import type { CircleExchange } from './CircleExchange';
import type { CircleExchangeFloor } from './CircleExchangeFloor';

/** The circle's exchange, whose floors open by what was spent there. */
export class CircleExchanges extends Updater {
  /** The highest floor that is open, and what was spent. */
  circleExchangeUnlock = 1;
  circleExchangeConsume = 0;
  /** How often each ware was taken. */
  circleExchangeReceiveds: Record<number, number> = {};
  circleExchangeFloorList: CircleExchangeFloor[] = [];
  circleExchangeMap: Record<number, CircleExchange> = {};
  /** A floor has opened, and no screen has shown it yet. */
  newFloorUnlock = false;

  getCirCleExchangeListByGroup(group: number): CircleExchange[] {
    return Object.values(this.circleExchangeMap).filter((ware) => ware.getTemplate().group === group);
  }

  getCircleExchangeListByFloorAndGroup(floor: number, group: number): CircleExchange[] {
    return this.getCirCleExchangeListByGroup(group).filter((ware) => ware.getTemplate().floor === floor);
  }
}
