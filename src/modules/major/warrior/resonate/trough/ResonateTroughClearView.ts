/*
 * Shows the hero of a slot twice, with his present growth and with both levels at 0, above a
 * warning about the wait. A line about missing stars comes first if he has too few. The content is
 * drawn once, when the children are created; the view binds cancel itself and leaves the confirm
 * button to its mediator.
 */
import { WarriorView, writeIn } from '@/component';
import type { Named } from '@/component/layout';
import { onPaper } from '@/component/layout/tokens';
import { GameConfig } from '@/conf/GameConfig';
import { type Box, drawRichText, Sprite } from '@/engine';
import { TextUtil } from '@/media/TextUtil';
import { GameData } from '@/model/meta/GameData';
import type { ResonateTrough } from '@/model/meta/warrior/ResonateTrough';
import { ResonateTroughData } from '@/model/meta/warrior/ResonateTroughData';
import type { Warrior } from '@/model/meta/warrior/Warrior';
import { AbstractPopup } from '@/view';
import { growthTexts } from './growthText';
import type layout from './ResonateTroughClearView.layout';

const HELD_BACK = '<#r>夥伴星級不足，天賦未達到共鳴最高等級<#n><br>';
const WARNING = '離開槽位後夥伴的天賦/修煉將被還原<br><#c>（<#n><#r>24:00:00<#n><#c>後槽位可重新添加夥伴）<#n>';
/**
 * Place of the first growth line and the step to the next: two lines lie at 116 and 146 and end at
 * 176, within the box of 180.
 */
const LINE = { y: 116, height: 30 };

/**
 * Gives the class the layout's named nodes as typed fields.
 */
export interface ResonateTroughClearView extends Named<typeof layout> {}

/** What a hero loses when he leaves his slot. */
export class ResonateTroughClearView extends AbstractPopup {
  constructor(readonly trough: ResonateTrough) {
    super(true);
  }

  override createChildren(): void {
    super.createChildren();
    // Bound before the check for a hero, so the button also works when the slot is empty.
    this.cancelBtn.on('click', this, this.onClose);
    const warrior = this.trough.getWarrior();
    if (!warrior) return;
    showIn(this.nowBox, warrior, growthTexts(warrior));
    showIn(this.afterBox, warrior, growthTexts({ talentLevel: 0, fosterLevel: 0 }, 'r'));
    const { graphics, width, height } = this.descBox;
    // The extra line ends in a break, so the warning starts below it. Both are parsed as one text,
    // which keeps the block centred in its box with or without that line.
    const markup = TextUtil.parse((isHeldBack(warrior) ? HELD_BACK : '') + WARNING, null, TextUtil.colorBrightMap);
    drawRichText(graphics, markup, width / 2, height / 2, {
      font: 'body',
      size: 24,
      leading: 10,
      color: onPaper.text,
      align: 'center',
      valign: 'middle',
    });
  }
}

function showIn(box: Box, warrior: Warrior, lines: readonly string[]): void {
  Object.assign(box.addChild(new WarriorView()), { centerX: 0, dataSource: warrior });
  lines.forEach((text, i) => {
    // As wide as the box, so that centred text lines up with the hero above it.
    const line = box.addChild(new Sprite()).size(box.width, LINE.height);
    writeIn(line.pos(0, LINE.y + i * LINE.height), text, { align: 'center' });
  });
}

/** He has too few stars for the platform's talent level. */
function isHeldBack(warrior: Warrior): boolean {
  // The level the platform gives for talent, not the hero's own.
  const level = GameData.resonateTroughData.getResonateTroughTalentOrFosterLevel(ResonateTroughData.TALENT);
  // Compares his stars with what that level requires for his type: 4 stars against 5 hold him
  // back, 5 do not. Without a template the requirement is 0, so the line is left out.
  return (
    warrior.getStar() <
    (GameConfig.getWarriorTalentTemplate(warrior.getFormTemplate().type, level)?.warriorStarReq ?? 0)
  );
}
