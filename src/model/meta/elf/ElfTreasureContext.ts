import type { AwardItem } from '@/conf/item/AwardItem';
import type { HeldRecord } from '@/model/meta/item/Item';

/** Something that the server has given already, and that enters the player's bag when he has seen it. */
export type FoundRecord = HeldRecord & { templateId: number; num: number };

/** The cards at the end of a tracking quest. Whichever the player turns shows `receiveItem`. */
export interface ElfTreasureContext {
  receiveItem: FoundRecord;
  showAwards: AwardItem[];
}

/** The egg in which a tracking map ends. `type` 2 is the rare one, with its own glow and a flash. */
export interface ElfTreasureEggContext {
  eggId: number;
  itemVO: FoundRecord;
  type?: number;
}
