import { GameData } from '@/model/meta/GameData';
import { ApexMatchResultCmd } from '../../../commands';
import { MatchViewMediator } from '../../match/MatchViewMediator';

export class ApexMatchViewMediator extends MatchViewMediator {
  protected readonly data = GameData.apexData;

  protected openResult(): void {
    ApexMatchResultCmd.start();
  }
}
