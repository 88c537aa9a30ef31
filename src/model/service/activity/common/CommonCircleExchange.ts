import { CommonCircleGifts } from './CommonCircleGifts';

/** The circle's exchange and its treasure hunt. Its codes begin at 46801. */
export abstract class CommonCircleExchange extends CommonCircleGifts {
  checkCircleExchangeTip(): void {}

  resetCircleExchangeList(): void {}

  refreshCircleExchangeList(): void {}

  checkCircleTreasureTip(): void {}

  pickCircleTreasure(id: number): void {
    this.rpcOnce('commonActivityRO', 'pickCircleTreasure', [id]);
  }

  checkCircleNpcStatus(): void {}

  resetCircleTreasureData(): void {}
}
