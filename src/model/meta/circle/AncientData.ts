import { ActivityId } from '@/conf/activity/ActivityId';
import type { AncientFinalAwardTemplate, AncientFloorTemplate } from '@/conf/circle/circle';
import { GameConfig } from '@/conf/GameConfig';
import type { AwardItem } from '@/conf/item/AwardItem';
import { LuckyWheelGift } from '@/model/meta/activity/LuckyWheelGift';
import { Flagable } from '@/model/meta/Flagable';
import { Updater } from '@/model/meta/Updater';

export interface AncientCellRecord {
  status?: number;
  awardTemplateId?: number;
}

export interface AncientRecord {
  floor: number;
  finalAwardId?: number;
  nextPos?: number;
  /** In the order of their positions. */
  cells: AncientCellRecord[];
  /** How many were bought, by pack. */
  gifts: Record<number, number>;
}

/** A place to dig. The board keeps the same ones on all floors. */
export class AncientCell extends Updater {
  static readonly HIDDEN = 0;
  static readonly STONE = 1;
  /** What a bomb has left. */
  static readonly CRATER = 2;
  static readonly DUG = 3;
  /** The floor's prize lay here, and now the way down is open. */
  static readonly PASSAGE = 4;

  status = AncientCell.HIDDEN;
  awardTemplateId = 0;

  constructor(
    /** From 1. */
    readonly pos = 0,
  ) {
    super();
  }

  /** What digging here has brought, besides the floor's prize. */
  getCommonAward(): AwardItem | null {
    return GameConfig.getAncientCommonAwardTemplate(this.awardTemplateId)?.awardItem ?? null;
  }
}

/** The ancient dig. Flag 1: a quest can be handed in. Flag 2: a free pack is left. */
export class AncientData extends Flagable {
  static readonly FLAG_QUESTS = 1;
  static readonly FLAG_GIFT = 2;

  floor = 0;
  /** The prize that the player has set for this floor; 0: none. */
  finalAwardId = 0;
  /** Where it was found; 0: nowhere yet. */
  nextPos = 0;
  cellList: AncientCell[] = [];
  giftList: LuckyWheelGift[] = [];

  override setData({ cells = [], gifts = {}, ...rest }: AncientRecord): void {
    super.setData({ finalAwardId: 0, nextPos: 0, ...rest });
    this.setCells(cells.map((cell, i) => ({ ...cell, pos: i + 1 })));
    if (!this.giftList.length) {
      const packs = GameConfig.getGroup('luckyWheelGift', 'activity', ActivityId.ANCIENT);
      this.giftList = packs.map(({ id }) => new LuckyWheelGift(id));
    }
    for (const gift of this.giftList) gift.count = gifts[gift.templateId] ?? 0;
  }

  /** Writes what cells have become, and tells nobody: the board shows it when its effect has come so far. */
  setCells(records: readonly (AncientCellRecord & { pos: number })[]): AncientCell[] {
    return records.map(({ pos, status = AncientCell.HIDDEN, awardTemplateId = 0 }) => {
      this.cellList[pos - 1] ??= new AncientCell(pos);
      return Object.assign(this.cellList[pos - 1], { status, awardTemplateId });
    });
  }

  getFloorTemplate(): AncientFloorTemplate | null {
    return GameConfig.getAncientFloorTemplate(this.floor);
  }

  getNextFloorTemplate(): AncientFloorTemplate | null {
    return GameConfig.getAncientFloorTemplate(this.floor + 1);
  }

  getFinalAwardTemplate(): AncientFinalAwardTemplate | null {
    return GameConfig.getAncientFinalAwardTemplate(this.finalAwardId);
  }

  isTreasureFloor(): boolean {
    return !!this.getFloorTemplate()?.treasure;
  }

  /** The board keeps its cells, and their record comes with the next login. */
  override dropData(): void {
    this.floor = this.finalAwardId = this.nextPos = this.flags = 0;
  }
}
