import { AwardCell, CLAIM_TOOLTIP_DELAY, RecordCell, writeIn } from '@/component';
import { TextureUtil } from '@/component/layout/TextureUtil';
import { gold, onDark } from '@/component/layout/tokens';
import type { AwardItem } from '@/conf/item/AwardItem';
import { Sprite } from '@/engine';

const SIZE = { width: 150, height: 166 };
const HEAD = 46;
const CELL = 92;
/** The light lies around the card. */
const RIM = 3;

export interface RechargeStage {
  templateId: number;
  needMoney: number;
  awards: AwardItem[];
  isReceived: boolean;
  canReceive: boolean;
}

/** A sum of payments, and the first of its awards. A tap chooses it. */
export class RechargeStageCard extends RecordCell<RechargeStage, RechargeStage, 'choose'> {
  protected override readonly events = { choose: 'LIMIT_ITEM_CLICK' };
  private readonly moneyBox = this.addChild(new Sprite().size(SIZE.width - 16, HEAD));
  private readonly award = this.addChild(new AwardCell(CELL));

  constructor() {
    super();
    this.size(SIZE.width, SIZE.height);
    this.moneyBox.pos(8, 2);
    this.award.pos((SIZE.width - CELL) / 2, HEAD + 14);
    this.on('click', this, () => this.raise('choose'));
  }

  showChosen(chosen: boolean): void {
    const { width, height } = SIZE;
    this.graphics.clear();
    TextureUtil.drawSkin(this.graphics, chosen ? 'wareCardDue' : 'wareCard', 0, 2, width, height - 4);
    if (chosen) TextureUtil.drawSkin(this.graphics, 'wareLight', -RIM, 2 - RIM, width + 2 * RIM, height - 4 + 2 * RIM);
  }

  protected describe(stage: RechargeStage): RechargeStage {
    return stage;
  }

  protected draw({ needMoney, awards, canReceive, isReceived }: RechargeStage): void {
    const color = isReceived ? onDark.soft : gold[100];
    writeIn(this.moneyBox, `${needMoney}NT$`, { on: 'dark', font: 'title', size: 24, color, align: 'center' });
    this.award.dataSource = awards[0] ?? null;
    this.award.mark = isReceived ? 'received' : canReceive ? 'due' : 'none';
    // A tap chooses; what it is tells a longer press.
    this.award.tooltipDelay = CLAIM_TOOLTIP_DELAY;
  }

  protected override payloadOf({ templateId }: RechargeStage): number {
    return templateId;
  }
}
