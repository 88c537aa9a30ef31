import { FightService } from '@/model/service/pve/fight/FightService';
import { FightViewMediator } from '../FightViewMediator';
import type { FinalsFightView } from './FinalsFightView';

export class FinalsFightViewMediator extends FightViewMediator<FinalsFightView> {
  /** The game is decided, and nobody is asked. */
  override onGiveUpAlert(): void {
    this.getService(FightService).fightEnd();
  }
}
