import { GameConfig } from '@/conf/GameConfig';
import { type Fields, Updater } from '@/model/meta/Updater';
import { ZeroGift } from './ZeroGift';

/** The gift packs that cost nothing but patience. */
export class ZeroGiftData extends Updater {
  giftMap: Record<number, ZeroGift> = {};
  /** The player is asked before he pays with jade. */
  buyCheck = true;

  get giftList(): ZeroGift[] {
    return GameConfig.getSheetList('zeroGift', 'id').map(({ id }) => this.getGift(id)!);
  }

  getGift(templateId: number): ZeroGift | null {
    if (!GameConfig.getZeroGiftTemplate(templateId)) return null;
    return (this.giftMap[templateId] ??= new ZeroGift(templateId));
  }

  /** The server's record: what was bought and paid back. */
  override setData({ gifts = [] }: { gifts?: ({ templateId: number } & Fields<ZeroGift>)[] }): void {
    for (const gift of gifts) this.getGift(gift.templateId)?.setData(gift);
  }
}
