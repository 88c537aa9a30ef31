import { PackView } from '../../PackView';

const ACTIVITY = 6019;
const RULE = 6914;

export class FestivalMonsterGiftView extends PackView {
  constructor() {
    super({
      activityId: ACTIVITY,
      picture: 'ui/bg/festival/beast_gifts.jpg',
      title: '年獸禮包',
      mark: '爆',
      rule: RULE,
      giftsOf: ({ monsterGiftList }) => monsterGiftList,
    });
  }
}
