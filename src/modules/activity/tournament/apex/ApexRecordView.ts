import { GameData } from '@/model/meta/GameData';
import { DuelRecordItem } from '../DuelRecordItem';
import { PreliminaryRecordView } from '../PreliminaryRecordView';

export class ApexRecordView extends PreliminaryRecordView {
  protected readonly row = DuelRecordItem;

  protected get records() {
    return GameData.apexData.preRecordList;
  }
}
