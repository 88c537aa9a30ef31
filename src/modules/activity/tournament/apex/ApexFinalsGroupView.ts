import { ApexPreTargetTemplate } from '@/conf/tournament/ApexPreTargetTemplate';
import { GameData } from '@/model/meta/GameData';
import { FinalsGroupView } from '../FinalsGroupView';

export class ApexFinalsGroupView extends FinalsGroupView {
  protected readonly data = GameData.apexData;

  protected getRoundName(type: number): string {
    return ApexPreTargetTemplate.getRoundName(type);
  }
}
