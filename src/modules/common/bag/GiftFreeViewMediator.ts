import { ItemViewWithNameNumV_88_80, type PickEntry } from '@/component';
import { AwardItem } from '@/conf/item/AwardItem';
import { AlertContext, AlertView, TipsView } from '@/core/ui';
import { runCallback } from '@/engine';
import { TextUtil } from '@/media/TextUtil';
import { GameResource } from '@/utils/GameResource';
import { AbstractPopupMediator } from '@/view';
import type { GiftFreeCmd } from '../commands';
import { GiftFreeView } from './GiftFreeView';

const AWARD_GAP = 70;

export class GiftFreeViewMediator extends AbstractPopupMediator<GiftFreeView, GiftFreeCmd> {
  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    view.on('SELECT_ITEM', this, ({ item }: PickEntry<AwardItem>) => (GiftFreeView.selectId = item.id));
    view.on('E_CHOOSE', this, this.alertView);
  }

  private alertView(index: number, wanted: number): void {
    const { item, useMax } = this.view;
    if (useMax <= 0) {
      TipsView.showAlert('物品已達使用上限');
      return;
    }
    const { awards, name } = item.getTemplate();
    const { id, num } = awards[index];
    const count = Math.min(wanted, useMax);
    const question = new AlertContext('', () => this.onUse(count, id), null, 'center');
    question.title = '自選禮包';
    question.bottomContent = GameResource.fill(
      '是否消耗<#o>{0}<#n>個<#o>{1}<#n>進行兌換？',
      count,
      TextUtil.escape(name),
    );
    question.itemList = [AwardItem.createBy(id, num * count)];
    question.itemRender = ItemViewWithNameNumV_88_80;
    question.gap = AWARD_GAP;
    question.singleton = true;
    AlertView.alertConfirmAwardView(question);
  }

  private onUse(count: number, awardId: number): void {
    const { item } = this.view;
    this.closeHandler();
    if (item.getTemplate().usable) runCallback(this.command.context.handler, item, count, awardId);
  }
}
