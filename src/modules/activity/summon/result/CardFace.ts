import { WarriorElement, WarriorGradeView, writeIn } from '@/component';
import { qualityIndex } from '@/component/growth/qualityIndex';
import type { SkinName } from '@/component/layout/skins';
import { TextureUtil } from '@/component/layout/TextureUtil';
import { gold, onDark, paper } from '@/component/layout/tokens';
import type { AwardItem } from '@/conf/item/AwardItem';
import { drawPicture, Sprite } from '@/engine';
import { AssetsUtil } from '@/media/AssetsUtil';
import type { WarriorFormState } from '@/model/meta/warrior/WarriorFormState';
import { formOnCard } from '../formOnCard';

export const CARD = { width: 166, height: 284 };
const RIM = 9;
const ELEMENT = 36;
const ICON = 116;
const STAR = { size: 22, step: 19 };
const SEAL = 48;

/** The face of a dealt card: a hero or goods on the ground of their quality. */
export class CardFace extends Sprite {
  /** The picture that fills it. */
  readonly ground: string;

  /** `isNew`: the card bears a seal that says so. */
  constructor(award: AwardItem, isNew: boolean) {
    super();
    const { width, height } = CARD;
    const { graphics } = this;
    const { name, color } = award.getTemplate();
    const form = formOnCard(award);
    this.ground = form
      ? AssetsUtil.getWarriorPhoto(form.template.actualAssets)
      : `ui/warriorlottery/card_face_${qualityIndex(color)}.png`;
    drawPicture(graphics, this.ground, 0, 0, width, height);
    TextureUtil.drawSkin(graphics, `cardFrame${qualityIndex(color)}` as SkinName, 0, 0, width, height);
    this.write(name, height - 59, 27, paper[50]);
    if (form) this.drawHero(form);
    else this.drawGoods(award);
    if (isNew) this.drawSeal();
  }

  private drawHero({ template }: WarriorFormState): void {
    const { initStar, elementType, initGrade } = template;
    const left = (CARD.width - STAR.size - STAR.step * (initStar - 1)) / 2;
    for (let i = 0; i < initStar; i++) {
      TextureUtil.drawSkin(this.graphics, 'star', left + i * STAR.step, CARD.height - 37, STAR.size, STAR.size);
    }
    this.addChild(new WarriorElement(elementType))
      .scale(ELEMENT / WarriorElement.size)
      .pos(RIM, RIM).mouseEnabled = false;
    if (!initGrade) return;
    const legendView = this.addChild(new WarriorGradeView()).scale(0.72);
    legendView.pos(RIM - 3, RIM + ELEMENT + 5).setData(template);
  }

  private drawGoods({ id, num }: AwardItem): void {
    drawPicture(this.graphics, AssetsUtil.getItemUrl(id), (CARD.width - ICON) / 2, 52, ICON, ICON);
    this.write(`×${num}`, CARD.height - 28, 24, onDark.number);
  }

  private drawSeal(): void {
    const [x, y] = [CARD.width - SEAL + 8, -8];
    TextureUtil.drawSkin(this.graphics, 'sealMark', x, y, SEAL, SEAL);
    const style = { font: 'title', size: 27, color: gold[100], align: 'center', valign: 'middle' } as const;
    this.graphics.fillText('新', x + SEAL / 2, y + SEAL / 2, style);
  }

  private write(text: string, y: number, size: number, color: string): void {
    const line = this.addChild(new Sprite()).size(CARD.width - 2 * RIM, size);
    writeIn(line.pos(RIM, y - size / 2), text, { on: 'dark', font: 'title', size, color, align: 'center' });
  }
}
