import { AwardStrip, CdContext, CdView, CountDownView, pulse, StagePicture, showRedDot } from '@/component';
import { ShowcaseFigure } from '@/component/growth/ShowcaseFigure';
import type { Named } from '@/component/layout';
import { skinUrl } from '@/component/layout/skins';
import { onDark, onPaper } from '@/component/layout/tokens';
import { FeatureId } from '@/conf/feature/FeatureId';
import { GameConfig } from '@/conf/GameConfig';
import { Image } from '@/engine';
import { AssetsUtil } from '@/media/AssetsUtil';
import { TextUtil } from '@/media/TextUtil';
import { UIUtil } from '@/media/UIUtil';
import { currentContest } from '@/model/meta/career/contests';
import { GameData } from '@/model/meta/GameData';
import { DateUtil } from '@/utils/DateUtil';
import { GameResource } from '@/utils/GameResource';
import { AbstractFullPopup } from '@/view';
import type layout from './ContestInfoView.layout';
import { competingLeft, contestWords } from './contestWords';

const UNRANKED = '未上榜';
/** The first twenty always get what the best do. */
const BEST_PLACES = 20;
const LIGHT = 640;
/** How large the player is, and where his feet stand below the middle of the light. */
const FIGURE = { scale: 0.8, feet: 272 };

export interface ContestInfoView extends Named<typeof layout> {}

/** Where the player stands in the contest, what that would bring him now, and the ways to compete. */
export class ContestInfoView extends AbstractFullPopup {
  private readonly awardList = new AwardStrip(84, 'center');

  /** `pathFeature`: what he was sent here for; 0 for nothing. */
  constructor(readonly pathFeature = 0) {
    super();
  }

  override createChildren(): void {
    super.createChildren();
    const { title, tries, score } = contestWords();
    const picture = AssetsUtil.getContestUrl(GameData.globalInfo.contestType, 'info_bg.jpg');
    this.pictureBox.addChild(new StagePicture(picture));
    this.titleLabel.text = title;
    this.scoreNameLabel.text = score;
    this.awardBox.addChild(this.awardList).width = this.awardBox.width;
    this.pathBtn.label = tries ? '前往比拼' : '前往農田';
    if (tries) {
      const cd = GameData.profile.getCd(currentContest()?.tries ?? 0);
      const icon = { iconTex: UIUtil.getSmallItemUrl(tries.item), itemTemplateId: tries.item, showMax: false };
      const colors = { fontColor: onPaper.text, cdFontColor: onPaper.number };
      this.cdBg.addChild(new CdView(new CdContext({ cd, desc: tries.text, fontSize: 24, ...icon, ...colors })));
    }
    this.showFigure();
    this.showTime();
    GameData.contestData.onUpdate(this, this.draw);
    for (const id of [FeatureId.CONTEST_QUESTS, FeatureId.CONTEST_PLAY])
      GameData.featureData.getFeature(id).onUpdate(this, this.drawRed);
    this.draw();
    this.drawRed();
  }

  private draw(): void {
    const { contestData } = GameData;
    const place = contestData.getPlace();
    this.rankLabel.text =
      typeof place === 'string' ? place : place > 0 ? GameResource.fill('第{0}名', place) : UNRANKED;
    this.scoreLabel.text = String(contestData.contestScore);
    const bands = GameConfig.getGroup('contestRankAward', 'type', GameData.globalInfo.contestType);
    const { contestRank, contestRankPercent } = contestData;
    const own =
      contestRank > BEST_PLACES && bands.find(({ rankPercent: [, to] }) => to < 0 || contestRankPercent <= to);
    const band = own || bands[0];
    this.awardLabel.text = contestRank > 0 ? GameResource.fill('當前名次獎勵·{0}', band?.name) : '上榜即可獲得獎勵';
    this.awardList.setAwards(band?.awardItems ?? []);
  }

  private drawRed(): void {
    const { featureData } = GameData;
    showRedDot(this.questsBtn, featureData.getFeature(FeatureId.CONTEST_QUESTS).displayTipNum > 0, 92, 12);
    showRedDot(this.pathBtn, featureData.getFeature(FeatureId.CONTEST_PLAY).displayTipNum > 0);
  }

  private showFigure(): void {
    const { figureBox } = this;
    for (const beats of [false, true]) {
      const light = figureBox.addChild(
        new Image(AssetsUtil.getContestUrl(GameData.globalInfo.contestType, 'eff_bg.png')),
      );
      light.size(LIGHT, LIGHT).pivot(LIGHT / 2, LIGHT / 2);
      if (beats) pulse(light, { grows: 0.14, ms: 2800 });
    }
    const figure = figureBox.addChild(new ShowcaseFigure()).pos(0, FIGURE.feet).scale(FIGURE.scale);
    figure.show({ assets: GameData.profile.getBodyAssets() });
  }

  /** How long scores still count. */
  private showTime(): void {
    const left = competingLeft();
    const time = this.timeBg.addChild(new CountDownView());
    const look = { colorMap: TextUtil.colorDarkMap, color: onDark.text };
    const end = () => time.setData(0, '比拼已結束', null, null, skinUrl('veil'), look);
    if (left >= 0) time.setData(DateUtil.now() + left, '<#g>{0}<#n>後結束', null, end, skinUrl('veil'), look);
    else end();
  }
}
