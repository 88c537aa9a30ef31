import { ItemContext, PieRing, showRedDot, TooltipProxy, writeIn } from '@/component';
import type { Named } from '@/component/layout';
import { onPaper } from '@/component/layout/tokens';
import { JADE } from '@/conf/goods';
import { INN_COPPER, InnIncome, JADE_TREE } from '@/conf/inn/InnConstants';
import { ConsumeItem } from '@/conf/item/ConsumeItem';
import { Dispatcher, Image, View } from '@/engine';
import { TextUtil } from '@/media/TextUtil';
import { UIUtil } from '@/media/UIUtil';
import { GameData } from '@/model/meta/GameData';
import { GameResource } from '@/utils/GameResource';
import { InnInfoItemWithTex } from '../../InnInfoItemWithTex';
import type layout from './InnInfoShowViewItem.layout';

const [RING, ICON] = [106, 62];

const LOOKS: Record<number, { name: string; tip: string }> = {
  [InnIncome.COPPER]: {
    name: '客棧收入',
    tip: '客人付的飯錢存在<#o>錢箱<#n>裡。<br>錢箱滿了就存不進去，記得常來領取。<br>升級<#o>櫃檯<#n>可以提高存儲上限。',
  },
  [InnIncome.JADE]: {
    name: '靈玉產出',
    tip: '<#o>聚寶玉樹<#n>按時結出靈玉，最多累積三天。<br>升級玉樹可以結得更多。',
  },
};

export interface InnInfoShowViewItem extends Named<typeof layout> {}

/** One kind of income that waits to be collected. A tap on its button raises "AWARD_CLICK" with the kind. */
export class InnInfoShowViewItem extends View {
  private readonly ring: PieRing | null;
  /** To which the ring runs. */
  private share = 0;
  private readonly count = new InnInfoItemWithTex(
    new ItemContext({
      inComeForm: true,
      enoughColor: onPaper.warn,
      fontSize: 30,
      height: 44,
      colorMap: TextUtil.colorBrightMap,
    }),
  );

  constructor(readonly kind: number) {
    super();
    this.createView('InnInfoShowViewItem');
    const { ringBox, receiveBtn, itemId } = this;
    const { name, tip } = LOOKS[kind];
    this.nameLabel.text = name;
    this.ring = kind === InnIncome.COPPER ? ringBox.addChild(new PieRing({ size: RING })) : null;
    const icon = ringBox.addChild(new Image(UIUtil.getSmallItemUrl(itemId)));
    icon.size(ICON, ICON).pos((RING - ICON) / 2, (RING - ICON) / 2);
    this.countBox.addChild(this.count);
    receiveBtn.clickHandler = () => Dispatcher.dispatch(this, 'AWARD_CLICK', kind);
    for (const target of [this.detailBtn, ringBox]) new TooltipProxy(target, tip);
  }

  get itemId(): number {
    return this.kind === InnIncome.COPPER ? INN_COPPER : JADE;
  }

  draw(): void {
    const { ring, receiveBtn, count } = this;
    const { inn, furnitureMap } = GameData.innData;
    const isCopper = this.kind === InnIncome.COPPER;
    const limit = inn.getCurrencyLimit();
    const num = isCopper ? inn.getCurrentMaxCurrency() : (furnitureMap[JADE_TREE]?.award?.num ?? 0);
    const share = limit ? Math.min(1, num / limit) : 0;
    if (ring && share !== this.share) ring.tweenTo(share);
    this.share = share;
    count.dataSource = ConsumeItem.createBy(this.itemId, num);
    const note = isCopper ? `${num >= limit ? '<#r>已滿<#n>' : ''}　上限 ${GameResource.getLongNumber(limit)}` : '';
    writeIn(this.countBox, note, { size: 20, color: onPaper.soft, align: 'right' });
    receiveBtn.visible = num > 0;
    showRedDot(receiveBtn, isCopper && inn.checkShowTip());
    writeIn(this.nothingBox, num > 0 ? '' : '暫無收益', { size: 24, color: onPaper.soft, align: 'center' });
  }
}
