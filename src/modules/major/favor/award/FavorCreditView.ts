import { ListEntrance } from '@/component';
import type { Named } from '@/component/layout';
import type { CreditData } from '@/model/meta/favor/CreditData';
import { follow } from '@/model/meta/Updater';
import { AbstractPopup } from '@/view';
import { CreditGauge } from '../CreditGauge';
import type layout from './FavorCreditView.layout';
import { FavorCreditViewItem } from './FavorCreditViewItem';

const GAUGE_SCALE = 1.5;

export interface FavorCreditView extends Named<typeof layout> {}

/** The player's credit with all partners, and the awards of its levels. */
export class FavorCreditView extends AbstractPopup {
  private readonly gauge = new CreditGauge();
  private data: CreditData | null = null;

  constructor() {
    super(true);
  }

  override createChildren(): void {
    super.createChildren();
    this.gaugeBox.addChild(this.gauge).scale(GAUGE_SCALE);
    this.listView.itemRender = FavorCreditViewItem;
    new ListEntrance(this.listView, 'rise');
  }

  /** Follows the player's credit from now on. */
  setData(data: CreditData): void {
    this.data = data;
    follow(this, [data, data.item], this.draw);
    this.draw();
    const due = data.getCreditList().findIndex(({ id }) => !data.creditReceivedList.includes(id));
    this.listView.scrollTo(Math.max(0, due));
  }

  private draw(): void {
    const { data, creditBar, listView } = this;
    if (!data) return;
    const next = data.getNextLevelTemplate();
    const num = data.getCreditNum();
    this.gauge.refresh();
    this.levelLabel.text = `信譽${data.creditLevel}級`;
    creditBar.value = next ? num / next.creditNum : 1;
    creditBar.label = next ? `${num}/${next.creditNum}` : '已滿級';
    listView.array = [...data.getCreditList()];
  }
}
