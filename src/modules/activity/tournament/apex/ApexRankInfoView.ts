import { ButtonTab, ButtonTabData, ButtonTabDataList, type Claim, ClaimRow, writeIn } from '@/component';
import type { Named } from '@/component/layout';
import { FeatureId } from '@/conf/feature/FeatureId';
import { GameData } from '@/model/meta/GameData';
import type { Tier } from '@/model/meta/tournament/PartnerData';
import { follow } from '@/model/meta/Updater';
import { GameResource } from '@/utils/GameResource';
import { AbstractPopup } from '@/view';
import { ScoreRankPage } from '../ScoreRankPage';
import type layout from './ApexRankInfoView.layout';
import { AWARDS, RANK } from './rankTabs';

const TAB = { width: 190, height: 62 };
const { apexData } = GameData;

/** A tier. Whoever has once reached it takes its awards; all others are shown the way to the fights. */
class ApexAwardPreviewViewItem extends ClaimRow<Tier> {
  protected override readonly events = { claim: 'RECEIVE_PRE_STAGE_AWARD', go: 'RECEIVE_PRE_TO_FIGHT' };

  protected describe({ id, name, scoreFloor, awardItems }: Tier): Claim {
    const { maxScore, apexPreAwardIds } = apexData;
    const text = GameResource.fill('<#o>{0}<#n>　積分{1}起', name, scoreFloor);
    const state = apexPreAwardIds.includes(id) ? 'received' : scoreFloor <= maxScore ? 'due' : 'go';
    return { text, awards: awardItems, state };
  }

  protected override alsoFollows() {
    return [apexData];
  }
}

export interface ApexRankInfoView extends Named<typeof layout> {}

/** What the tiers of the preliminaries bring, and how the teams stand. */
export class ApexRankInfoView extends AbstractPopup {
  private readonly tabs = new ButtonTabDataList(
    [new ButtonTabData('段位獎勵', AWARDS), new ButtonTabData('積分排行', RANK)],
    TAB.width,
    TAB.height,
  );

  override createChildren(): void {
    super.createChildren();
    const { tabList, awardList, rankBox, tabs } = this;
    tabList.itemRender = ButtonTab;
    tabList.array = tabs.itemList;
    awardList.itemRender = ApexAwardPreviewViewItem;
    awardList.array = apexData.terms.sheets.tiers().toReversed();
    const own = () => ({ place: apexData.myInfo.rank, score: apexData.myInfo.score });
    rankBox.addChild(new ScoreRankPage(1000, apexData, own));
    follow(this, GameData.featureData.getFeature(FeatureId.APEX_TIER_AWARDS), this.drawDot);
    follow(this, apexData, this.drawNote);
    this.drawDot();
    this.drawNote();
  }

  select(tab: number): void {
    this.tabs.selectByData(tab);
    this.awardBox.visible = tab === AWARDS;
    this.rankBox.visible = tab === RANK;
  }

  private drawDot(): void {
    this.tabs
      .getItemByData(AWARDS)
      ?.setTipNum(GameData.featureData.getFeature(FeatureId.APEX_TIER_AWARDS).displayTipNum);
  }

  private drawNote(): void {
    const tier = apexData.getPreScoreTemplate(apexData.myInfo.score).name;
    const note = GameResource.fill('我的段位：<#o>{0}<#n>　最佳積分達到段位即可手動領取', tier);
    writeIn(this.noteBox, note, { on: 'dark', size: 24, align: 'center' });
  }
}
