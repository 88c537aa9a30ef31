import { GameData } from '@/model/meta/GameData';
import { WorshipView } from '../WorshipView';

export class DragonWorshipView extends WorshipView {
  protected readonly data = GameData.dragonData;
  protected readonly counter = 2112;
}
