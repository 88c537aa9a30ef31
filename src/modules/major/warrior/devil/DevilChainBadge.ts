import { NodeTooltip, TooltipProxy } from '@/component';
import { gold, ink, lacquer, onDark } from '@/component/layout/tokens';
import { GameConfig } from '@/conf/GameConfig';
import { drawPicture, View } from '@/engine';
import type { WarriorDevilStone } from '@/model/meta/devil/WarriorDevilStone';
import type { Warrior } from '@/model/meta/warrior/Warrior';
import { GameResource } from '@/utils/GameResource';

const [SIZE, MIDDLE, RADIUS, MARK] = [112, 56, 36, 32];

/** The mark of a worn stone, by its quality and tier. 0: none. */
const markOf = ({ item }: WarriorDevilStone) =>
  item
    ? (GameConfig.getDevilStoneFactorTemplate(item.template.color, item.getDevilStoneTemplate()!.mixLevel)?.level ?? 0)
    : 0;

/** The marks of all stones of a hero. A press tells what each has reached. */
export class DevilChainBadge extends View {
  private readonly tooltip = new TooltipProxy(this, null, NodeTooltip);

  constructor() {
    super();
    this.name = 'chainBadge';
    this.size(SIZE, SIZE + 22);
    this.mouseEnabled = true;
  }

  setData(warrior: Warrior): void {
    const { graphics } = this;
    const level = warrior.gear.getDevilSetChainLevel();
    const marks = warrior.gear.devilStoneList.map(markOf);
    graphics.clear();
    graphics.drawCircle(MIDDLE, MIDDLE, MIDDLE - 2, lacquer[700], ink[900], 2);
    graphics.drawCircle(MIDDLE, MIDDLE, MIDDLE - 5, null, level ? gold[300] : gold[700], 2.5);
    marks.forEach((mark, i) => {
      const angle = ((-90 + 60 * i) * Math.PI) / 180;
      const [x, y] = [MIDDLE + Math.cos(angle) * RADIUS, MIDDLE + Math.sin(angle) * RADIUS];
      if (mark) {
        drawPicture(graphics, `ui/devil/stone_chainLevel_${mark}.png`, x - MARK / 2, y - MARK / 2, MARK, MARK);
      } else graphics.drawCircle(x, y, 9, ink[900], gold[700], 1.5);
    });
    const style = { font: 'title', size: 21, color: onDark.text, stroke: ink[900], align: 'center' } as const;
    graphics.fillText('連鎖', MIDDLE, SIZE + 10, { ...style, valign: 'middle' });
    const stones = warrior.gear.devilStoneList.map(({ item, pos }) =>
      GameResource.fill('{0}·{1}', pos, item ? `<#g>${item.template.name}<#n>` : '尚未佩戴'),
    );
    this.tooltip.toolTipData = {
      title: '魄晶連鎖',
      lines: level ? stones : [...stones, '<#o>六格皆佩戴魄晶後啟動<#n>'],
      activated: level > 0,
    };
  }
}
