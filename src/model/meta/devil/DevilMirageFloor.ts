import type { DevilMirageFloorTemplate } from '@/conf/devil/DevilMirageFloorTemplate';
import { Updater } from '@/model/meta/Updater';
import type { DevilMirage } from './DevilMirage';
import { DevilMirageItem } from './DevilMirageItem';

/** One floor of a mirage, with its cells. */
export class DevilMirageFloor extends Updater {
  readonly mirageItemList: readonly DevilMirageItem[];

  constructor(
    private readonly template: DevilMirageFloorTemplate,
    readonly mirage: DevilMirage,
  ) {
    super();
    this.mirageItemList = Array.from({ length: template.cellNum }, (_, i) => new DevilMirageItem(i + 1, this));
  }

  /** The id of its template. */
  get floor(): number {
    return this.template.id;
  }

  /** The player stands on it. */
  get currentFloor(): boolean {
    return this.mirage.currentFloor === this;
  }

  getTemplate(): DevilMirageFloorTemplate {
    return this.template;
  }

  /** Positions count from 1. */
  getMirageItem(position: number): DevilMirageItem | null {
    return this.mirageItemList[position - 1] ?? null;
  }

  cover(): void {
    for (const cell of this.mirageItemList) cell.cover();
  }
}
