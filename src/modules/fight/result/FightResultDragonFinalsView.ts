import { GameData } from '@/model/meta/GameData';
import { FightResultApexFinalsView } from './FightResultApexFinalsView';

/** The finals of both tournaments end alike. */
export class FightResultDragonFinalsView extends FightResultApexFinalsView {
  protected override get data() {
    return GameData.dragonData;
  }
}
