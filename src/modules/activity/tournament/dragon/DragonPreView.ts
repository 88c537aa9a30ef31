/*
 * Tells the shared preliminaries page which data, counter of attempts and name prefix are the
 * dragon tournament's.
 */
import { CounterId } from '@/conf/profile/CounterId';
import { GameData } from '@/model/meta/GameData';
import { PreliminaryView } from '../PreliminaryView';

export class DragonPreView extends PreliminaryView {
  protected readonly data = GameData.dragonData;
  readonly attempts = CounterId.DRAGON;
  protected readonly prefix = 'dragon';
}
