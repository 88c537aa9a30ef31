import { AssetsUtil } from '@/media/AssetsUtil';
import { leaderOf } from '../resultPictures';
import { FightResultWinView } from './FightResultWinView';

/** A tournament pays for lost fights too, so one screen tells of both, in the pictures of either. */
export abstract class FightResultTournamentView extends FightResultWinView {
  protected override draw(): void {
    super.draw();
    this.infoView.graphics.clear();
    if (!this.win) this.dressLost();
  }

  private dressLost(): void {
    const { titleImg, heroImg } = this;
    const leader = leaderOf(this.record);
    titleImg.skin = AssetsUtil.getUIBgUrl('fight_result_lose.png');
    this.titleContent.visible = false;
    if (leader) titleImg.addChild(heroImg).skin = AssetsUtil.getLoserBodyUrl(leader);
    this.awardImg.skin = this.infoImg.skin = 'ui/fight/result/lose_title_bg.png';
    this.bottomBg.skin = AssetsUtil.getUIBgUrl('fight_result_lose_bg.png');
    this.bottomFire.skin = AssetsUtil.getUIBgUrl('fight_result_lose_fire.png');
  }
}
