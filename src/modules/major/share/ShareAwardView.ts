import {
  ActivityHead,
  ButtonTab,
  ButtonTabData,
  ButtonTabDataList,
  ListEntrance,
  SheetHeight,
  Sparkles,
} from '@/component';
import type { Named } from '@/component/layout';
import { onPaper, seal } from '@/component/layout/tokens';
import type { ShareAwardTemplate } from '@/conf/favor/favor';
import { GameConfig } from '@/conf/GameConfig';
import {
  BY_COUNT,
  BY_LEVEL,
  BY_POWER,
  BY_RECHARGE,
  canReceive,
  hasLevelAwards,
  timesReceived,
} from '@/model/meta/favor/shareAwards';
import type { ProfileSimpleData } from '@/model/meta/profile/ProfileSimpleData';
import { AbstractFullPopup } from '@/view';
import type layout from './ShareAwardView.layout';
import { ShareAwardViewItem } from './ShareAwardViewItem';

const TITLES: [type: number, title: string][] = [
  [BY_COUNT, '人數獎勵'],
  [BY_POWER, '戰力獎勵'],
  [BY_LEVEL, '等級獎勵'],
  [BY_RECHARGE, '儲值獎勵'],
];
/** The second line goes on with the first. */
const EXPLANATION = [
  '只有在分享有禮、邀請有禮活動中發出的連結才帶邀請碼，',
  '玩家從該連結進入並成功註冊帳號方可計入我的邀請',
  '玩家如果是其他方式進入遊戲並註冊帳號，則不計入我的邀請',
];
const CONTINUED = 1;
const LINE = { height: 31, size: 20, dot: 5, indent: 18 };
const LIGHTS = { x: 380, y: -300, width: 320, height: 260, number: 14 };

export interface ShareAwardView extends Named<typeof layout> {}

/** What the player gets for those who have joined through his links. */
export class ShareAwardView extends AbstractFullPopup {
  private tabs = new ButtonTabDataList<number>([]);

  override createChildren(): void {
    super.createChildren();
    const head = this.headBox.addChild(
      new ActivityHead({ picture: 'ui/bg/share_bg.jpg', title: '邀請有禮', mark: '享' }),
    );
    const { x, y, ...room } = LIGHTS;
    head.scene.addChild(Sparkles.shop(room)).pos(x, y);
    this.tabList.itemRender = ButtonTab;
    this.awardList.itemRender = ShareAwardViewItem;
    new ListEntrance(this.awardList, 'slide');
    this.addChild(new SheetHeight(this.awardList));
  }

  get currentTab(): number {
    return this.tabs.selected?.data ?? BY_COUNT;
  }

  /** Follows the player's records from now on, and begins with the first tab. */
  setData(data: ProfileSimpleData): void {
    data.on('SHARE_INFO_UPDATE', this, this.refreshList);
    const hasTab = ([type]: [number, string]) => awardsOf(type).length > 0 && (type !== BY_LEVEL || hasLevelAwards());
    this.tabs = new ButtonTabDataList(TITLES.filter(hasTab).map(([type, title]) => new ButtonTabData(title, type)));
    this.tabList.array = this.tabs.itemList;
    this.tabList.visible = this.tabs.itemList.length > 1;
    this.drawExplanation();
    this.select(this.tabs.itemList[0]);
  }

  select(tab: ButtonTabData<number>): void {
    this.tabs.select(tab);
    this.refreshList();
    this.awardList.scrollTo(0);
  }

  refreshList(): void {
    for (const tab of this.tabs.itemList) tab.setTipNum(awardsOf(tab.data).filter(canReceive).length);
    this.awardList.array = awardsOf(this.currentTab).sort(sortAwards);
  }

  private drawExplanation(): void {
    const { graphics } = this.textImg;
    graphics.clear();
    EXPLANATION.forEach((text, i) => {
      const y = (i + 0.5) * LINE.height;
      if (i !== CONTINUED) graphics.drawCircle(LINE.dot, y, LINE.dot, seal[500]);
      graphics.fillText(text, LINE.indent, y, { font: 'body', size: LINE.size, color: onPaper.soft, valign: 'middle' });
    });
  }
}

const awardsOf = (type: number): ShareAwardTemplate[] => GameConfig.getGroup('shareAward', 'type', type);

/** What can be taken, then what can still be reached. */
const sortAwards = (a: ShareAwardTemplate, b: ShareAwardTemplate) =>
  Number(canReceive(b)) - Number(canReceive(a)) || Number(isLeft(b)) - Number(isLeft(a)) || a.id - b.id;

const isLeft = (award: ShareAwardTemplate) => timesReceived(award) < award.playerNum;
