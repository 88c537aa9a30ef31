import { FestivalBeast } from './FestivalBeast';

/** The lucky number, and the fortune draw. Its codes begin at 65901. */
export abstract class FestivalLuck extends FestivalBeast {
  checkFestivalLuckyTip(): void {}

  onDailyFestivalLucky(): void {}

  checkFortuneTip(): void {}

  onDailyFestivalFortune(): void {}
}
