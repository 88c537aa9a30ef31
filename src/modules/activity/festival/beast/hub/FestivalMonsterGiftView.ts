import { GameData } from '@/model/meta/GameData';
import { PackView } from '../../PackView';

const RULE = 6914;

export class FestivalMonsterGiftView extends PackView {
  constructor() {
    super(GameData.festivalData.beastGifts, {
      picture: 'ui/bg/festival/beast_gifts.jpg',
      title: '年獸禮包',
      mark: '爆',
      rule: RULE,
    });
  }
}
