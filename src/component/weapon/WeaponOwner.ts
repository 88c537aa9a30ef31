import { onDark, onPaper } from '@/component/layout/tokens';
import type { WarriorFormTemplate } from '@/conf/warrior/WarriorFormTemplate';
import { Sprite } from '@/engine';
import { GameResource } from '@/utils/GameResource';
import { writeIn } from '../control/writeIn';
import { CommonHeadView } from '../warrior/CommonHeadView';

const HEIGHT = 56;

/** The head and the name of the form that a weapon was made for. */
export class WeaponOwner extends Sprite {
  private readonly head = this.addChild(new CommonHeadView(HEIGHT, 46));
  private readonly nameBox = this.addChild(new Sprite());

  constructor(
    width: number,
    private readonly dark = false,
  ) {
    super();
    this.size(width, HEIGHT);
    this.nameBox.pos(HEIGHT + 10, 10).size(width - HEIGHT - 10, 36);
  }

  setData(form: WarriorFormTemplate | null | undefined): void {
    this.visible = !!form;
    if (!form) return;
    this.head.setData(form.actualAssets);
    const color = this.dark ? onDark.text : onPaper.text;
    writeIn(this.nameBox, GameResource.fill('{0}專屬', form.name), { font: 'title', size: 25, color });
  }
}
