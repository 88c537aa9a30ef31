import { GameData } from '@/model/meta/GameData';
import { FightResultNextViewMediator } from './FightResultNextViewMediator';

/** On to the next tier of the sacred tree. */
export class FightResultYamaTierViewMediator extends FightResultNextViewMediator {
  protected readonly autoEvent = 'E_YAMA_TIER_AUTO';

  protected stopAuto(): void {
    GameData.yamaTierData.autoAttack = false;
  }
}
