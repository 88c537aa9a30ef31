import { CounterId } from '@/conf/profile/CounterId';
import { GameData } from '@/model/meta/GameData';
import { WorshipView } from '../WorshipView';

export class AreaBattleWorshipView extends WorshipView {
  protected readonly data = GameData.battleData;
  protected readonly counter = CounterId.AREA_BATTLE_WORSHIPS;
}
