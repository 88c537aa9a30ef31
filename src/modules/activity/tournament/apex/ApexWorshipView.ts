import { CounterId } from '@/conf/profile/CounterId';
import { GameData } from '@/model/meta/GameData';
import { WorshipView } from '../WorshipView';

export class ApexWorshipView extends WorshipView {
  protected readonly data = GameData.apexData;
  protected readonly counter = CounterId.APEX_WORSHIPS;
}
