import { ActivityHead, ListEntrance, SheetHeight, Sparkles, writeIn } from '@/component';
import type { Named } from '@/component/layout';
import { ActivityId } from '@/conf/activity/ActivityId';
import type { TowerExchanges } from '@/model/meta/activity/TowerExchanges';
import { GameData } from '@/model/meta/GameData';
import { follow } from '@/model/meta/Updater';
import { AbstractFullPopup } from '@/view';
import { TowerExchangeItemView } from './TowerExchangeItemView';
import type layout from './TowerExchangeView.layout';

const VOUCHER = 10100144;
const LIGHTS = { width: 360, height: 240, number: 16, seed: ActivityId.TOWER_EXCHANGE };

export interface TowerExchangeView extends Named<typeof layout> {}

/** What tower vouchers are exchanged for. Rows raise "E_EXCHANGE" and "E_CHECKBOX". */
export class TowerExchangeView extends AbstractFullPopup {
  private record: TowerExchanges | null = null;
  private readonly head = new ActivityHead({
    picture: 'ui/bg/head/tower_exchange.jpg',
    title: '塔券兌換',
    mark: '塔',
    rule: 3021,
    currency: VOUCHER,
  });

  override createChildren(): void {
    super.createChildren();
    this.headBox.addChild(this.head).scene.addChild(Sparkles.shop(LIGHTS)).pos(320, -290);
    writeIn(this.hintBox, '<#g>憑證不足可消耗靈玉補齊<#n>', { size: 24, align: 'center' });
    this.itemList.itemRender = TowerExchangeItemView;
    new ListEntrance(this.itemList, 'slide');
    this.addChild(new SheetHeight(this.itemList));
    this.initTime();
  }

  setData(record: TowerExchanges | null): void {
    this.record = record;
    follow(this, record, this.onUpdate);
    this.onUpdate();
  }

  private initTime(): void {
    const activity = GameData.activityData.getActivity(ActivityId.TOWER_EXCHANGE);
    this.head.setTime(activity?.isRunning() ? activity.stopTime : 0);
  }

  private onUpdate(): void {
    const { towerExchangeList = [] } = this.record ?? {};
    this.itemList.array = [...towerExchangeList].sort(
      (a, b) => +a.isFinish - +b.isFinish || a.templateId - b.templateId,
    );
  }
}
