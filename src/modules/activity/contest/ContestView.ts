import { CountDownView, StagePicture, TitleSweep } from '@/component';
import type { Named } from '@/component/layout';
import { skinUrl } from '@/component/layout/skins';
import { onDark } from '@/component/layout/tokens';
import { ClientConfig } from '@/conf/ClientConfig';
import { FeatureId } from '@/conf/feature/FeatureId';
import { Dispatcher } from '@/engine';
import { AssetsUtil } from '@/media/AssetsUtil';
import { TextUtil } from '@/media/TextUtil';
import { currentContest, getContestActivity } from '@/model/meta/career/contests';
import { GameData } from '@/model/meta/GameData';
import { GameResource } from '@/utils/GameResource';
import { AbstractFullPopup } from '@/view';
import { FloatingEntry } from '../shared/FloatingEntry';
import type layout from './ContestView.layout';
import { competingLeft, contestWords, largestUnit } from './contestWords';

/** The lower ones on the lowest stage, and their share of what a taller one has to spare. */
const LOWER = { game: 350, exchange: 384 };
const SPREAD = 0.4;

export interface ContestView extends Named<typeof layout> {}

/** The front page of the contest. What floats on it raises "E_OPEN" with its feature's id. */
export class ContestView extends AbstractFullPopup {
  private contest: FloatingEntry | null = null;
  private shownTime = '';

  override createChildren(): void {
    super.createChildren();
    const { title, game } = contestWords();
    const picture = new StagePicture(AssetsUtil.getContestUrl(GameData.globalInfo.contestType, 'bg.jpg'));
    this.pictureBox.addChild(picture);
    this.titleLabel.text = [...title].join('\n');
    TitleSweep.over(this.titleLabel);
    this.addFloat('btnDaily', 'button_daily.png', '登入獎勵', FeatureId.CONTEST_LOGINS, 0);
    this.contest = this.addFloat('btnContest', 'button_contest.png', '參加比拼', FeatureId.CONTEST, 0.3);
    this.addFloat('btnGame', 'button_game.png', game, currentContest()?.game ?? 0, 0.55);
    this.addFloat('btnExchange', 'button_award.png', '大賽兌換', FeatureId.CONTEST_EXCHANGE, 0.8);
    this.initTime();
    this.timerLoop(1000, this, this.contestInitTime);
    this.contestInitTime();
  }

  /** On a tall stage they lie further apart. */
  override layout(): void {
    super.layout();
    const spare = ClientConfig.height - ClientConfig.designHeightMin;
    this.btnGame.y = LOWER.game + spare * SPREAD;
    this.btnExchange.y = LOWER.exchange + spare * SPREAD;
  }

  private addFloat(
    box: 'btnDaily' | 'btnContest' | 'btnGame' | 'btnExchange',
    picture: string,
    label: string,
    featureId: number,
    phase: number,
  ): FloatingEntry {
    const open = () => Dispatcher.dispatch(this, 'E_OPEN', featureId);
    const url = AssetsUtil.getContestUrl(GameData.globalInfo.contestType, picture);
    return this[box].addChild(new FloatingEntry(url, label, featureId, this[box].width, phase, open));
  }

  /** How long it can still be entered. */
  private initTime(): void {
    const time = this.timeBg.addChild(new CountDownView());
    const look = { colorMap: TextUtil.colorDarkMap, color: onDark.text };
    time.setData(getContestActivity()?.stopTime ?? 0, '<#g>{0}<#n>後結束', null, null, skinUrl('veil'), look);
  }

  /** How long scores still count. */
  private contestInitTime(): void {
    const rest = largestUnit(competingLeft());
    const text = rest ? GameResource.fill('剩餘{0}', rest) : '已結束';
    if (text === this.shownTime) return;
    this.shownTime = text;
    this.contest?.setNote(text);
  }
}
