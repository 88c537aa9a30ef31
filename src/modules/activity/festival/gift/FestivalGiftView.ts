import { PackView } from '../PackView';

const GIFTS = 6004;

export class FestivalGiftView extends PackView {
  constructor() {
    super({
      activityId: GIFTS,
      picture: 'ui/bg/festival/gifts.jpg',
      title: '節慶禮包',
      mark: '禮',
      giftsOf: ({ giftList }) => giftList,
    });
  }
}
