import { OpenSwop } from './OpenSwop';

/** The exchange of tower vouchers, and the ladder that begins with the first payment. */
export abstract class OpenTower extends OpenSwop {
  checkTowerExchange(): void {}

  /** Vouchers came or went. */
  onExchangeItemUpdate(): void {}

  /** The exchange is over. */
  resetTowerExchange(): void {}
}
