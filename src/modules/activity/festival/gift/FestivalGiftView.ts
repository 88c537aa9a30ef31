/*
 * A pack view fed with the festival's gifts, under its own picture, title and mark.
 */
import { GameData } from '@/model/meta/GameData';
import { PackView } from '../PackView';

export class FestivalGiftView extends PackView {
  constructor() {
    super(GameData.festivalData.gifts, {
      picture: 'ui/bg/festival/gifts.jpg',
      title: '節慶禮包',
      mark: '禮',
    });
  }
}
