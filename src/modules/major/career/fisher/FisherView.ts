import { GameData } from '@/model/meta/GameData';
import { CareerFrameView, type TabGuide } from '../CareerFrameView';
import { BASKET } from './fisher';

/** All that a fisher has: his life, his waters, his album and the records. */
export class FisherView extends CareerFrameView {
  override readonly ground = {
    1003060101: 'ui/bg/fish_game_bg.jpg',
    1003060102: 'ui/bg/fish_map_bg.jpg',
    1003060103: 'ui/bg/fish_game_bg.jpg',
    1003060104: 'ui/bg/fish_game_bg.jpg',
  };
  protected readonly guides: readonly TabGuide[] = [
    [17104, 1003060102],
    [17204, 1003060101, () => GameData.itemData.getItemPack(BASKET).itemCount > 0],
  ];

  get featureId(): number {
    return 10030601;
  }
}
