import { DevilMirageFloorTemplate } from '@/conf/devil/DevilMirageFloorTemplate';
import type { DevilMirageTypeTemplate } from '@/conf/devil/devil';
import { GameConfig } from '@/conf/GameConfig';
import type { Goods } from '@/core/ui';
import { Flagable } from '@/model/meta/Flagable';
import { DevilMirageFloor } from './DevilMirageFloor';

/** What a cell has held, and where it leads. */
export interface MirageResult {
  type: number;
  oldFloorId: number;
  position: number;
  /** 1: one floor up. 0: back to the first. */
  stair?: number;
  awardItem?: Goods;
  /** Certain finds that it was, after many poor ones. */
  bottomCount?: number;
}

/** How far the player has come in a mirage, with what lies open behind him. */
export interface MirageRecord {
  type: number;
  /** 0: he has never been there. */
  floor: number;
  cells: { floor: number; position: number; stair?: number; templateId?: number }[];
}

/** A tower of floors without light. One cell after the other is opened, until one leads back to the foot. */
export class DevilMirage extends Flagable {
  /** Its tab has a red dot. */
  static readonly FLAG_TIP = 1;

  /** The floor on which the player stands, by its template. 0: he has never been here. */
  floor = 0;
  /** Where the stairs are by which the last jump has led up. */
  stairPosition = 0;

  #floors: { load: number; list: DevilMirageFloor[] } = { load: -1, list: [] };
  /** Results that the player has yet to see. */
  readonly #pending = new Set<MirageResult>();

  constructor(readonly type = 0) {
    super();
  }

  /** From the lowest to the top. */
  get floorList(): DevilMirageFloor[] {
    if (this.#floors.load !== GameConfig.loads) {
      const list = DevilMirageFloorTemplate.getTemplateListByType(this.type).map(
        (row) => new DevilMirageFloor(row, this),
      );
      this.#floors = { load: GameConfig.loads, list };
    }
    return this.#floors.list;
  }

  get currentFloor(): DevilMirageFloor {
    return this.getMirageFloor(this.floor) ?? this.floorList[0];
  }

  get isOnTop(): boolean {
    return this.currentFloor === this.floorList.at(-1);
  }

  getDevilMirageTypeTemplate(): DevilMirageTypeTemplate | null {
    return GameConfig.getDevilMirageTypeTemplate(this.type);
  }

  getMirageFloor(id: number): DevilMirageFloor | null {
    return this.floorList.find(({ floor }) => floor === id) ?? null;
  }

  /** What the server knows holds, also against results that are still on show. */
  override setData({ floor, cells = [] }: MirageRecord): void {
    this.#pending.clear();
    this.floor = floor;
    this.stairPosition = 0;
    for (const one of this.floorList) one.cover();
    for (const cell of cells) this.getMirageFloor(cell.floor)?.getMirageItem(cell.position)?.reveal(cell);
    this.update();
  }

  /** Opens the cell. The player moves when he has seen what was in it, with `refreshMirage`. */
  receive(result: MirageResult): void {
    const { oldFloorId, position, stair = 0, awardItem } = result;
    this.#pending.add(result);
    this.getMirageFloor(oldFloorId)
      ?.getMirageItem(position)
      ?.showResult(stair, awardItem?.id ?? 0);
  }

  /** Moves the player to where the cell leads: once, however often it is called. */
  refreshMirage(result: MirageResult): void {
    if (!this.#pending.delete(result)) return;
    const { floorList } = this;
    const from = floorList.findIndex(({ floor }) => floor === result.oldFloorId);
    const above = result.stair ? floorList[from + 1] : undefined;
    if (above) this.floor = above.floor;
    else {
      this.floor = floorList[0]?.floor ?? 0;
      for (const floor of floorList) floor.cover();
    }
    this.update();
  }

  /** Leads straight up. What was opened below is covered by now, but for the stairs. */
  updateFloor(id: number): void {
    this.floor = id;
    for (const floor of this.floorList) {
      floor.cover();
      if (floor.floor < id) floor.getMirageItem(this.stairPosition)?.reveal({ stair: 1, templateId: 0 });
    }
    this.update();
  }

  override update(): void {
    super.update();
    for (const floor of this.floorList) floor.update();
  }

  override dropData(): void {
    this.floor = this.stairPosition = this.flags = 0;
    this.#pending.clear();
    for (const floor of this.#floors.list) floor.cover();
  }
}
