import { GameData } from '@/model/meta/GameData';
import { WorshipView } from '../WorshipView';

export class ApexWorshipView extends WorshipView {
  protected readonly data = GameData.apexData;
  protected readonly counter = 2182;
}
