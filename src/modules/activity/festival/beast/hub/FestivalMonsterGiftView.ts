import { RuleId } from '@/conf/feature/RuleId';
import { GameData } from '@/model/meta/GameData';
import { PackView } from '../../PackView';

export class FestivalMonsterGiftView extends PackView {
  constructor() {
    super(GameData.festivalData.beastGifts, {
      picture: 'ui/bg/festival/beast_gifts.jpg',
      title: '年獸禮包',
      mark: '爆',
      rule: RuleId.FESTIVAL_BEAST,
    });
  }
}
