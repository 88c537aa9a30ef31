/*
 * Fills the real-name form with the rules and, for minors, the time played. The time is drawn once
 * on creation, then again by the timer and whenever the profile changes.
 */
import { confirmBy } from '@/component/control/confirmBy';
import type { Named } from '@/component/layout';
import { onPaper } from '@/component/layout/tokens';
import { TextUtil } from '@/media/TextUtil';
import { GameData } from '@/model/meta/GameData';
import { DateUtil } from '@/utils/DateUtil';
import { AbstractPopup } from '@/view';
import type layout from './FcmAuthView.layout';

const RULES =
  '根據有關規定，所有網路遊戲用戶必須進行實名認證，否則不能進行遊戲服務。未實名和未成年用戶將被禁止進入遊戲。您被驗證為防沉迷用戶，已納入防沉迷範圍。';
const ONLINE = '您已累計線上{hh}:{mm}:{ss}';

export interface FcmAuthView extends Named<typeof layout> {}

/** The form of the real-name rules. Minors read how long they have played today. */
export class FcmAuthView extends AbstractPopup {
  /**
   * A tap beside the form mustn't close it, as closing has the account judged.
   */
  override closeAnyWhere = false;

  override createChildren(): void {
    super.createChildren();
    const text = TextUtil.createHtmlDivElement(22, true, onPaper.number);
    text.style.leading = 8;
    text.style.width = this.textArea.width;
    text.innerHTML = RULES;
    this.textArea.addChild(text);
    confirmBy(this.authBtn, this.authIdInput);
    DateUtil.onTimer(this, this.showTime);
    GameData.profile.onUpdate(this, this.showTime);
    this.showTime();
  }

  private showTime(): void {
    const { account, profile } = GameData;
    // A negative stored time counts as none, so it can't shorten the present session.
    const before = Math.max(0, profile.dailyOnlineTime);
    // Earlier time plus this session: login at 1000, now 1300 and 600 from before make 900.
    const played = DateUtil.now() - profile.loginTime + before;
    this.timeLabel.text = account.isJuvenile() ? DateUtil.formatTime(played, ONLINE) : '';
  }
}
