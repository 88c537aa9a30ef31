import { PackView } from '../../PackView';

const ACTIVITY = 6019;

export class FestivalMonsterGiftView extends PackView {
  constructor() {
    super({
      activityId: ACTIVITY,
      picture: 'ui/bg/festival/beast_gifts.jpg',
      title: '年獸禮包',
      mark: '爆',
      giftsOf: ({ monsterGiftList }) => monsterGiftList,
    });
  }
}
