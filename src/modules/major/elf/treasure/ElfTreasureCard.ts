import { ItemViewWithNameV_104_96, Turn2D } from '@/component';
import type { AwardItem } from '@/conf/item/AwardItem';
import { Image, View } from '@/engine';

const [WIDTH, HEIGHT] = [200, 294];

/** A card that lies face down until it is turned. Its place is its middle. */
export class ElfTreasureCard extends View {
  private readonly ground = this.addChild(new Image('ui/bg/elf_card_back.png')).size(WIDTH, HEIGHT);
  private readonly cell = this.addChild(new ItemViewWithNameV_104_96(128, 116));

  constructor() {
    super();
    this.size(WIDTH, HEIGHT).pivot(WIDTH / 2, HEIGHT / 2);
    this.cell.pos((WIDTH - this.cell.width) / 2, 58).visible = false;
  }

  turn(award: AwardItem): void {
    const turning = new Turn2D(this);
    this.cell.dataSource = award;
    turning.on('TURN_UPDATE', this, () => {
      this.cell.visible = turning.status > 1;
      if (this.cell.visible) this.ground.skin = 'ui/bg/elf_card_face.png';
    });
    turning.turn();
  }
}
