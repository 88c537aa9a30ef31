import { GameData } from '@/model/meta/GameData';
import { PreliminaryRecordView } from '../PreliminaryRecordView';
import { AreaBattleRecordViewItem } from './AreaBattleRecordViewItem';

export class AreaBattleRecordView extends PreliminaryRecordView {
  protected readonly row = AreaBattleRecordViewItem;

  protected get records() {
    return GameData.battleData.battleRecordList;
  }
}
