/*
 * Shows the award tiers and the quests under two tabs, with a note above the list. createChildren
 * fills both lists once, select switches between them, and refresh sorts the quests again. The dot
 * on the quests tab follows its feature and the note follows the dragon data, so both stay right
 * while the popup is open.
 */
import {
  ButtonTab,
  ButtonTabData,
  ButtonTabDataList,
  type Claim,
  ClaimRow,
  QuestRow,
  sortQuests,
  writeIn,
} from '@/component';
import type { Named } from '@/component/layout';
import { FeatureId } from '@/conf/feature/FeatureId';
import { GameConfig } from '@/conf/GameConfig';
import type { DragonPreAwardTemplate } from '@/conf/tournament/tournament';
import { GameData } from '@/model/meta/GameData';
import { follow } from '@/model/meta/Updater';
import { GameResource } from '@/utils/GameResource';
import { AbstractPopup } from '@/view';
import type layout from './DragonQuestsView.layout';

/**
 * These values are the data of the tabs: select compares against them, and the mediator names the
 * opening tab by them. They don't set the order in the bar, where AWARDS comes first.
 */
export const [QUESTS, AWARDS] = [1, 2];
const TAB = { width: 190, height: 62 };

/** A tier. It is paid by letter. */
class DragonAwardPreviewViewItem extends ClaimRow<DragonPreAwardTemplate> {
  /**
   * The player's own tier is the one his score falls into, found by comparing ids, and it gets an
   * extra mark in the text. The state is locked for every tier, his own included, so no row here
   * offers a claim.
   */
  protected describe({ id, name, scoreFloor, awardItems }: DragonPreAwardTemplate): Claim {
    const { dragonData } = GameData;
    const isOwn = dragonData.getPreScoreTemplate(dragonData.myInfo.score).id === id;
    const text = GameResource.fill('<#o>{0}<#n>　積分{1}起', name, scoreFloor);
    return { text: isOwn ? `${text}　<#g>當前段位<#n>` : text, awards: awardItems, state: 'locked' };
  }

  /**
   * The mark of the own tier depends on the score in dragonData, not on the row's template.
   * Without following it, the mark would stay on the old tier after a change of score.
   */
  protected override alsoFollows() {
    return [GameData.dragonData];
  }
}

/**
 * Merges with the class of the same name, which so gets the layout's named nodes as typed fields
 * without declaring them.
 */
export interface DragonQuestsView extends Named<typeof layout> {}

/** What the tiers of the preliminaries bring, and the quests that pay for the partners. */
export class DragonQuestsView extends AbstractPopup {
  private readonly tabs = new ButtonTabDataList(
    [new ButtonTabData('段位獎勵', AWARDS), new ButtonTabData('任務', QUESTS)],
    TAB.width,
    TAB.height,
  );

  /**
   * The note is not drawn directly here, because its text depends on the chosen tab; select does
   * that, so it has to be called after creation.
   */
  override createChildren(): void {
    super.createChildren();
    const { tabList, awardList, questsList, tabs } = this;
    tabList.itemRender = ButtonTab;
    tabList.array = tabs.itemList;
    awardList.itemRender = DragonAwardPreviewViewItem;
    questsList.itemRender = QuestRow;
    awardList.array = GameConfig.getSheetList('dragonPreAward', 'id').reverse();
    follow(this, GameData.featureData.getFeature(FeatureId.DRAGON_QUESTS), this.drawDot);
    follow(this, GameData.dragonData, this.drawNote);
    this.drawDot();
    this.refresh();
  }

  /**
   * The tab must be selected before drawNote, which reads the selection back. A value that is
   * neither AWARDS nor QUESTS would hide both lists.
   */
  select(tab: number): void {
    this.tabs.selectByData(tab);
    this.awardList.visible = tab === AWARDS;
    this.questsList.visible = tab === QUESTS;
    this.drawNote();
  }

  /** Rows follow their quests by themselves; this puts them in order. */
  refresh(): void {
    this.questsList.array = sortQuests(GameData.questsData.dragonQuestsList);
  }

  private drawDot(): void {
    this.tabs.getItemByData(QUESTS)?.setTipNum(GameData.featureData.getFeature(FeatureId.DRAGON_QUESTS).displayTipNum);
  }

  private drawNote(): void {
    const { dragonData } = GameData;
    const tier = dragonData.getPreScoreTemplate(dragonData.myInfo.score).name;
    const note = GameResource.fill('我的段位：<#o>{0}<#n>　段位獎勵在初賽結束時以信箱發放', tier);
    // As long as no tab is selected this is false, and the note is the one for the quests.
    const isAwards = this.tabs.selected?.data === AWARDS;
    writeIn(this.noteBox, isAwards ? note : '任務獎勵僅本屆有效', { on: 'dark', size: 24, align: 'center' });
  }
}
