/*
 * Shows the daily quests of the game club on one tab and how to take part on the other. A choice
 * of tab and a change of the quests both end in `draw`, which reads the quests anew and sets what
 * is visible, so it may be called at any time once the children exist.
 */
import { ButtonTab, ButtonTabData, ButtonTabDataList, lightPoster } from '@/component';
import type { Named } from '@/component/layout';
import { GameData } from '@/model/meta/GameData';
import { AbstractPopup } from '@/view';
import { drawSteps } from './drawSteps';
import type layout from './GameClubSignView.layout';
import { GameClubSignViewItem } from './GameClubSignViewItem';

export type ClubTab = 'quests' | 'help';

export interface GameClubSignView extends Named<typeof layout> {}

/** What the platform's game club rewards each day, and the way there. */
export class GameClubSignView extends AbstractPopup {
  private readonly tabs = new ButtonTabDataList<ClubTab>(
    [new ButtonTabData('每日任務', 'quests'), new ButtonTabData('參與方式', 'help')],
    180,
    62,
  );

  override createChildren(): void {
    super.createChildren();
    lightPoster(this, 470, 176);
    drawSteps(this.stepsBox, ['進入遊戲圈', '按讚或發文', '回來領獎']);
    this.tabList.itemRender = ButtonTab;
    this.tabList.array = this.tabs.itemList;
    this.questsList.itemRender = GameClubSignViewItem;
    // Comes last, because it draws at once and needs the tabs and the list's renderer in place.
    this.selectTab('quests');
  }

  selectTab(tab: ClubTab): void {
    this.tabs.selectByData(tab);
    this.draw();
  }

  draw(): void {
    const quests = GameData.questsData.gameClubQuestsList;
    const showsQuests = this.tabs.selected?.data === 'quests';
    this.questsList.array = quests;
    this.questsList.visible = showsQuests;
    this.nothingView.visible = showsQuests && !quests.length;
    this.helpBox.visible = !showsQuests;
    // The dot stands for any number of claimable quests, and is kept up to date while the help is
    // shown too.
    this.tabs.getItemByData('quests')?.setTipNum(quests.some((one) => one.isCompassable()) ? 1 : 0);
  }
}
