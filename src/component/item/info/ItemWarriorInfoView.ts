import { onPaper } from '@/component/layout/tokens';
import { GameConfig } from '@/conf/GameConfig';
import { ColorTemplate } from '@/conf/item/ColorTemplate';
import { Box } from '@/engine';
import { type Writing, writeIn } from '../../control/writeIn';
import { attributeLines } from '../../tooltip/attributes';
import { showWarrior } from '../../warrior/shownWarrior';
import { WarriorView } from '../../warrior/WarriorView';
import { warriorOf } from '../shown';
import { ItemInfoView } from './ItemInfoView';

const MARGIN = 18;
const TEXT = { x: 124, width: 372, height: 40 };

/** A card or a fragment, with the hero whom it brings. */
export class ItemWarriorInfoView extends ItemInfoView {
  /** A card is of use by its kind. */
  protected override get isUsable(): boolean {
    const template = this.item.getTemplate();
    return super.isUsable || template.isWarriorCard() || template.isWarriorFormCard();
  }

  protected override fillContent(): boolean {
    const source = warriorOf(this.item.getTemplate());
    const { form, color = 0 } = showWarrior(source) ?? {};
    if (!form) return false;
    const element = GameConfig.getWarriorElementTemplate(form.elementType)?.name ?? '';
    this.contentLabel.text = '對應夥伴';
    this.contentWell.addChild(new WarriorView(88, 80, false)).pos(MARGIN, MARGIN).dataSource = source;
    this.write(0, `<${ColorTemplate.getHexColorInBright(color)}>${form.name}<#n>　${element}`, {
      font: 'title',
      size: 26,
    });
    this.write(1, attributeLines(source).join('　'), { color: onPaper.soft });
    return true;
  }

  private write(line: number, text: string, writing: Writing): void {
    const box = this.contentWell.addChild(new Box());
    box.size(TEXT.width, TEXT.height).pos(TEXT.x, MARGIN + 4 + line * TEXT.height);
    writeIn(box, text, writing);
  }
}
