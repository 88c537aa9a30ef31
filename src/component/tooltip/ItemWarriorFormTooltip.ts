import { onDark } from '@/component/layout/tokens';
import { GameData } from '@/model/meta/GameData';
import type { WarriorFormState } from '@/model/meta/warrior/WarriorFormState';
import { GameResource } from '@/utils/GameResource';
import { ItemView } from '../item/ItemView';
import { type ItemLike, templateOf } from '../item/shown';
import { drawFragmentBar, FRAGMENT_BAR } from '../warrior/drawFragmentBar';
import { CardTooltip } from './CardTooltip';
import { sourcesText } from './sourcesText';

const MARGIN = 22;

/** The card of a form or a fragment of it, and how many of its fragments the player has gathered. */
export class ItemWarriorFormTooltip extends CardTooltip {
  protected readonly cell = new ItemView(104, 96);
  override fixWidth = 506;

  override setTooltipData(item: ItemLike): void {
    super.setTooltipData(item);
    const template = templateOf(item);
    if (!template) return;
    const { itemData, warriorData } = GameData;
    const form: WarriorFormState | undefined = warriorData.formMap[template.target];
    this.itemColor = template.color;
    this.cell.showNum = false;
    this.cell.dataSource = item;
    this.drawCard({
      name: template.name,
      color: template.getHexColor(),
      kind: `${template.getItemCategoryTemplate().name}　持有 ${GameResource.getLongNumber(itemData.getItemNum(template.id))}`,
      text: [GameData.itemData.getDesc(template), form && standing(form), sourcesText(template.path)]
        .filter(Boolean)
        .join('<br>'),
    });
    if (form) this.addBar(itemData.getItemNum(form.template.fragment), form.getFragments().needed);
  }

  private addBar(held: number, needed: number): void {
    const { graphics } = this.content;
    const { width, height } = this;
    const x = MARGIN + 60;
    const style = { font: 'body', size: 22, color: onDark.soft, valign: 'middle' } as const;
    graphics.fillText('碎片', MARGIN, height - 8 + FRAGMENT_BAR / 2, style);
    drawFragmentBar(graphics, { x, y: height - 8, width: width - x - MARGIN }, { held, needed });
    this.size(width, height + FRAGMENT_BAR + MARGIN - 8);
  }
}

function standing({ actived, warrior }: WarriorFormState): string {
  if (actived) return '<#g>形態已啟動<#n>';
  return warrior.recruited ? '' : GameResource.fill('<#o>需先招募{0}<#n>', warrior.template.name);
}
