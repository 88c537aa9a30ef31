import { ShareBoxPage } from './ShareBoxPage';

/** The box of each day. */
export class ShareBoxView extends ShareBoxPage {
  constructor() {
    super({
      type: 1,
      mainShares: 6601,
      title: '分享有禮',
      hint: '每日分享給好友，即可開啟寶箱',
      rest: '今日還可開啟{0}/{1}次',
      picture: 'ui/bg/share_box',
    });
  }
}

/** The box of each week. */
export class ShareWeekView extends ShareBoxPage {
  constructor() {
    super({
      type: 2,
      mainShares: 6603,
      title: '每週寶箱',
      hint: '每週分享到群組，即可開啟寶箱',
      rest: '本週還可開啟{0}/{1}次',
      picture: 'ui/bg/share_week_box',
    });
  }
}
