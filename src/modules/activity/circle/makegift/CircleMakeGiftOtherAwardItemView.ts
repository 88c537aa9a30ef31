import { AwardCell, CLAIM_TOOLTIP_DELAY, RecordCell, writeIn } from '@/component';
import { Sprite } from '@/engine';
import type { MakeGiftOption } from '@/model/meta/circle/MakeGift';
import { GameData } from '@/model/meta/GameData';

interface Choice {
  option: MakeGiftOption;
  isChosen: boolean;
}

const SIZE = 104;
const NAME = { width: 140, height: 30 };

/** Something for a slot. A tap chooses it. */
export class CircleMakeGiftOtherAwardItemView extends RecordCell<MakeGiftOption, Choice, 'make'> {
  protected override readonly events = { make: 'E_MAKE' };
  private readonly award = this.addChild(new AwardCell(SIZE));
  private readonly nameBox = this.addChild(new Sprite());

  constructor() {
    super();
    this.size(SIZE, SIZE + 8 + NAME.height);
    this.nameBox.size(NAME.width, NAME.height).pos((SIZE - NAME.width) / 2, SIZE + 8);
    this.on('click', this, () => this.raise('make'));
  }

  protected describe(option: MakeGiftOption): Choice {
    const gift = GameData.circleActivityData.getMakeGiftByGroup(option.giftGroup);
    return { option, isChosen: gift?.otherAwardMap[option.giftGroup] === option.id };
  }

  protected draw({ option: { id, award }, isChosen }: Choice): void {
    const template = award.getTemplate();
    this.name = `option${id}`;
    this.award.dataSource = award;
    this.award.mark = isChosen ? 'received' : 'none';
    // The mark has set it anew.
    this.award.tooltipDelay = CLAIM_TOOLTIP_DELAY;
    writeIn(this.nameBox, template?.name, {
      size: 21,
      bold: true,
      align: 'center',
      color: template?.getHexColorInBright(),
    });
  }
}
