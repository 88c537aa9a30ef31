import { CommonHeadView } from '@/component';
import { TextureUtil } from '@/component/layout/TextureUtil';
import { onDark } from '@/component/layout/tokens';
import { fitName } from '@/component/list/lines';
import { OWN_FIGURE } from '@/conf/look/look';
import { Sprite } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import { GameResource } from '@/utils/GameResource';

const NO_FRAME = -1;
const [CELL, FACE] = [74, 64];
const TEXT_X = 84;
const NAME_SIZE = 22;

export interface BattleHead {
  avatar: number;
  clanId: number;
  level: number;
  name: string;
  fc: number;
  nameColor: string;
  fcColor: string;
  /** Left out: no mark. */
  win?: boolean;
}

/** Somebody who has fought, in the colour of his side, with name and power beside his head. */
export class ClanBattleHeadView extends Sprite {
  private readonly face = this.addChild(new CommonHeadView(CELL, FACE));
  private readonly marks = this.addChild(new Sprite());

  /** `nameRoom`: beside his head. */
  constructor(private readonly nameRoom = 190) {
    super();
    this.size(CELL, CELL);
  }

  setData({ avatar, clanId, level, name, fc, nameColor, fcColor, win }: BattleHead): void {
    const { face } = this;
    const { graphics } = this.marks;
    const middle = CELL / 2;
    const ring = clanId === GameData.profile.clanId ? 'headFrame2' : 'headFrame5';
    const text = { font: 'body', valign: 'middle' } as const;
    face.setData(avatar > 0 ? 0 : OWN_FIGURE, avatar, NO_FRAME);
    graphics.clear();
    TextureUtil.drawSkin(graphics, ring, 4, 4, CELL - 8, CELL - 8);
    TextureUtil.drawSkin(graphics, 'levelTag', middle - 21, CELL - 14, 42, 22);
    graphics.fillText(String(level), middle, CELL - 3, {
      ...text,
      size: 18,
      bold: true,
      align: 'center',
      color: onDark.text,
    });
    const { text: shown, size } = fitName(name, this.nameRoom, NAME_SIZE);
    graphics.fillText(shown, TEXT_X, middle - 14, { ...text, font: 'title', size, color: nameColor });
    const power = GameResource.fill('戰力：{0}', GameResource.getLongNumber(fc));
    graphics.fillText(power, TEXT_X, middle + 15, { ...text, size: 20, color: fcColor });
    if (win !== undefined) TextureUtil.drawSkin(graphics, win ? 'markWon' : 'markLost', 46, -8, 34, 34);
  }
}
