/*
 * Points the shared worship screen at the dragon data and the counter of dragon worships.
 */
import { CounterId } from '@/conf/profile/CounterId';
import { GameData } from '@/model/meta/GameData';
import { WorshipView } from '../WorshipView';

export class DragonWorshipView extends WorshipView {
  protected readonly data = GameData.dragonData;
  protected readonly counter = CounterId.DRAGON_WORSHIPS;
}
