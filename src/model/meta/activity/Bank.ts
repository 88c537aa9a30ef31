import { GameConfig } from '@/conf/GameConfig';
import { Updater } from '@/model/meta/Updater';
import { DateUtil } from '@/utils/DateUtil';

/** What the bank pays on one of its days. */
export interface BankGift {
  /** The day, from 1. */
  templateId: number;
  available: boolean;
  received: boolean;
}

/** The bank of a new server, which pays back day by day. */
export class Bank extends Updater {
  /** The tier that the player has bought, and when; 0: none. */
  bankId = 0;
  bankTime = 0;
  /** The days whose award was taken. */
  bankReceiveIds: number[] = [];
  bankGiftList: BankGift[] = [];

  isBuyBankGift(): boolean {
    return this.bankId > 0;
  }

  /** The bank pays from the day on which it was bought, one award a day. */
  updateBankGiftList(): void {
    const days = DateUtil.getOffsetOfTowDate(this.bankTime, DateUtil.now());
    this.bankGiftList = GameConfig.getSheetList('bank', 'id').map(({ id }) => ({
      templateId: id,
      available: this.isBuyBankGift() && days >= id - 1,
      received: this.bankReceiveIds.includes(id),
    }));
  }
}
