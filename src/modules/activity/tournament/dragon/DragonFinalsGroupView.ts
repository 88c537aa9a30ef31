/*
 * Feeds the shared page of the finals with the dragon data.
 */
import { GameData } from '@/model/meta/GameData';
import { FinalsGroupView } from '../FinalsGroupView';

export class DragonFinalsGroupView extends FinalsGroupView {
  protected readonly data = GameData.dragonData;
}
