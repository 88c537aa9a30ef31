import { GameData } from '@/model/meta/GameData';
import { PreliminaryView } from '../PreliminaryView';

export class DragonPreView extends PreliminaryView {
  protected readonly data = GameData.dragonData;
  readonly attempts = 2111;
  protected readonly folder = 'dragon';
}
