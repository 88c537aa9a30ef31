import { notBuilt } from '@/core/mvc';
import { FisherCareer } from './FisherCareer';

/** The hunter: his hunts, bows and prey. */
export abstract class HunterCareer extends FisherCareer {
  resetHunterCheck(): void {
    notBuilt('CareerService.resetHunterCheck');
  }

  checkHunterOnline(): void {
    notBuilt('CareerService.checkHunterOnline');
  }
}
