/*
 * Runs the shared match screen on the dragon data and leads from it to the dragon result popup.
 */
import { GameData } from '@/model/meta/GameData';
import { DragonMatchResultCmd } from '../../commands';
import { MatchViewMediator } from '../match/MatchViewMediator';

export class DragonMatchViewMediator extends MatchViewMediator {
  protected readonly data = GameData.dragonData;

  protected openResult(): void {
    DragonMatchResultCmd.start();
  }
}
