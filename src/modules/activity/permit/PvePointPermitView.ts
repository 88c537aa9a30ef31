import {
  ActivityHead,
  ButtonTab,
  ButtonTabData,
  ButtonTabDataList,
  PassTrack,
  SheetHeight,
  Sparkles,
} from '@/component';
import type { Named } from '@/component/layout';
import type { Permit } from '@/model/meta/activity/Permit';
import { follow } from '@/model/meta/Updater';
import { GameResource } from '@/utils/GameResource';
import { AbstractFullPopup } from '@/view';
import type layout from './PvePointPermitView.layout';
import { PvePointPermitViewItem } from './PvePointPermitViewItem';

const LIGHTS = { width: 360, height: 240, number: 16, seed: 1010101 };

export interface PvePointPermitView extends Named<typeof layout> {}

/** Awards for the points that the player has beaten, in stages. Each stage can be bought for more. */
export class PvePointPermitView extends AbstractFullPopup {
  permit: Permit | null = null;
  private readonly track = new PassTrack(PvePointPermitViewItem, { paid: '歷練令' });
  readonly buyBtn = this.track.buyHighBtn;
  private tabs = new ButtonTabDataList<Permit>([]);

  override createChildren(): void {
    super.createChildren();
    const head = new ActivityHead({ picture: 'ui/bg/head/permit.jpg', title: '歷練令', mark: '歷' });
    this.headBox.addChild(head).scene.addChild(Sparkles.shop(LIGHTS)).pos(320, -290);
    this.trackBox.addChild(this.track).levelLabel.text = '目標';
    this.addChild(new SheetHeight(this.track.awardList));
    this.tabList.itemRender = ButtonTab;
  }

  /** Begins with the first stage that has something left. */
  setPermits(permits: readonly Permit[]): void {
    const nameOf = (permit: Permit) => GameResource.fill('第{0}階', permit.getTemplate().subType);
    this.tabs = new ButtonTabDataList(permits.map((permit) => new ButtonTabData(nameOf(permit), permit)));
    this.tabList.array = this.tabs.itemList;
    const isLeft = (permit: Permit) => permit.permitGoalList.some((goal) => goal.isLeft());
    const first = permits.find(isLeft) ?? permits.at(-1);
    if (first) this.setPermit(first);
  }

  setPermit(permit: Permit): void {
    this.permit = permit;
    this.tabs.selectByData(permit);
    this.track.setLevels(permit.permitGoalList);
    const next = permit.permitGoalList.findIndex((goal) => goal.isLeft());
    this.track.awardList.scrollTo(Math.max(0, next));
    follow(this, permit, this.draw);
    this.draw();
  }

  draw(): void {
    const { permit, tabs, track } = this;
    for (const tab of tabs.itemList) tab.setTipNum(tab.data.tipNum);
    if (!permit) return;
    const money = permit.getTemplate().getShopItemTemplate()?.getPayItemTemplate()?.money ?? 0;
    track.setPrice({ money }, permit.isBuy());
  }
}
