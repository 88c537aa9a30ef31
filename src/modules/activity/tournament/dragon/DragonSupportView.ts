/*
 * Offers the dragon tournament's stakes: cheering takes its options from one sheet, guessing the
 * champion from another.
 */
import { GameConfig } from '@/conf/GameConfig';
import { GameData } from '@/model/meta/GameData';
import { type Option, SupportView } from '../SupportView';

export class DragonSupportView extends SupportView {
  protected readonly data = GameData.dragonData;

  protected getOptions(): Option[] {
    return GameConfig.getSheetList(this.isCheer ? 'dragonSupportType' : 'dragonGuessChampion', 'id');
  }
}
