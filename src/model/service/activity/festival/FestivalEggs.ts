import { FestivalCooking } from './FestivalCooking';

/** The golden eggs, and the merchant's floors. Its codes begin at 65701. */
export abstract class FestivalEggs extends FestivalCooking {
  getGoldenEggData(): void {}

  resetGoldenEggData(): void {}

  refreshGoldenEgg(): void {}

  checkGoldenEggTip(): void {}

  getMerchantData(): void {}

  resetMerchantList(): void {}
}
