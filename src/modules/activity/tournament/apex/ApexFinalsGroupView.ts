import { GameData } from '@/model/meta/GameData';
import { FinalsGroupView } from '../FinalsGroupView';

export class ApexFinalsGroupView extends FinalsGroupView {
  protected readonly data = GameData.apexData;
}
