import { ActivityHead, type Exchange, ExchangeRow, ListEntrance, SheetHeight, Sparkles, writeIn } from '@/component';
import type { Named } from '@/component/layout';
import type { SwopTemplate } from '@/conf/activity/swop';
import { AwardItem } from '@/conf/item/AwardItem';
import type { Swop } from '@/model/meta/activity/Swop';
import { GameResource } from '@/utils/GameResource';
import { AbstractFullPopup } from '@/view';
import type layout from './SwopBuyView.layout';

const LIGHTS = { width: 360, height: 240, number: 16, seed: 2 };

/** An award for aura, with how often it was taken. */
interface Offer {
  award: SwopTemplate;
  taken: number;
}

class SwopBuyViewItem extends ExchangeRow<Offer> {
  protected override readonly events = { exchange: 'E_RECEIVE' };

  protected describe({ award, taken }: Offer): Exchange {
    const { awards, consumeItem: cost, count: limit } = award;
    return {
      award: awards[0] ?? new AwardItem(),
      costs: cost ? [cost] : [],
      count: taken,
      limit,
      limitPattern: '永久限兌{0}',
      limitText: taken >= limit ? '' : undefined,
    };
  }

  protected override payloadOf({ award }: Offer): SwopTemplate {
    return award;
  }
}

export interface SwopBuyView extends Named<typeof layout> {}

/** What aura is exchanged for. Raises "E_RECEIVE" with the award. */
export class SwopBuyView extends AbstractFullPopup {
  constructor(readonly swop: Swop) {
    super();
  }

  override createChildren(): void {
    super.createChildren();
    const { activity, isRunning, rules } = this.swop;
    const look = {
      picture: 'ui/bg/head/swop_buy.jpg',
      title: '獎勵兌換',
      mark: '福',
      rule: rules.help,
      currency: rules.aura,
    };
    const head = this.headBox.addChild(new ActivityHead(look));
    head.scene.addChild(Sparkles.shop(LIGHTS)).pos(320, -290);
    head.setTime(isRunning ? activity!.stopTime : 0, {
      pattern: '剩餘<#g>{0}<#n>',
      format: GameResource.getFormatTimeDMS,
    });
    writeIn(this.hintBox, '靈氣不足時，可使用靈玉抵扣', { size: 24, align: 'center' });
    this.listView.itemRender = SwopBuyViewItem;
    new ListEntrance(this.listView, 'slide');
    this.addChild(new SheetHeight(this.listView));
    this.swop.onUpdate(this, this.refresh);
    this.refresh();
  }

  refresh(): void {
    const { swop } = this;
    this.listView.array = swop.awards.map((award): Offer => ({ award, taken: swop.countTaken(award) }));
  }
}
