import { GameConfig } from '@/conf/GameConfig';
import { GameData } from '@/model/meta/GameData';
import { type Option, SupportView } from '../SupportView';

export class ApexSupportView extends SupportView {
  protected readonly data = GameData.apexData;

  protected getOptions(): Option[] {
    return GameConfig.getSheetList(this.isCheer ? 'apexSupportType' : 'apexGuessChampion', 'id');
  }
}
