import type { Named } from '@/component/layout';
import { onPaper, seal } from '@/component/layout/tokens';
import { GameConfig } from '@/conf/GameConfig';
import { Facade } from '@/core/mvc';
import { type Graphics, measureTextHeight, reportFault, Sprite } from '@/engine';
import { TextUtil } from '@/media/TextUtil';
import { AbstractHudMediator, AbstractPopup } from '@/view';
import type layout from './CommonRuleView.layout';
import { dialogLayer } from './dialogLayer';
import { dialogText } from './dialogText';

const TEXT_SIZE = 24;
const LEADING = 9;
/** Between two rules, and before each of several. */
const GAP = 16;
const INDENT = 34;
const LINE_BREAK = /<br\s*\/?>|\n/;
const NUMBER = /^(\d+)[.、]\s*/;
/** Longer rules scroll. */
const MAX_TEXT = 860;
const MIN_TEXT = 300;
const FOOT = 64;

/** A colour that goes on over several lines would end with the first of them: then they stay together. */
function splitRules(markup: string): string[] {
  const rules = markup.split(LINE_BREAK).filter((rule) => rule.trim());
  const isWhole = (rule: string) => rule.split('<font').length === rule.split('</font').length;
  return rules.every(isWhole) ? rules : [markup];
}

function drawMark(g: Graphics, number: string | undefined, y: number): void {
  const style = { font: 'title', size: TEXT_SIZE, color: seal[500], valign: 'middle' } as const;
  if (number) g.fillText(number, 4, y, style);
  else g.drawCircle(10, y, 5, seal[500]);
}

class CommonRuleViewMediator extends AbstractHudMediator<CommonRuleView> {
  override staysUnderFight = true;
}

export interface CommonRuleView extends Named<typeof layout> {}

/** How something is played, behind a round question mark. */
export class CommonRuleView extends AbstractPopup {
  static alert(ruleId: number): void {
    const content = GameConfig.getRuleTemplate(ruleId)?.content;
    if (!content) {
      reportFault(`there is no rule ${ruleId}`, 'rules');
      return;
    }
    Facade.registerMediator(new CommonRuleViewMediator(dialogLayer().addChild(new CommonRuleView(content))));
  }

  constructor(private readonly content: string) {
    super(true);
  }

  override createChildren(): void {
    super.createChildren();
    const { textPanel } = this;
    const height = this.writeRules(splitRules(dialogText(this.content)));
    textPanel.height = Math.min(MAX_TEXT, Math.max(MIN_TEXT, height));
    this.height = textPanel.y + textPanel.height + FOOT;
  }

  /** Each with its number or a red point before it, unless it stands alone. Gives their height. */
  private writeRules(rules: string[]): number {
    const { textPanel } = this;
    const indent = rules.length > 1 ? INDENT : 0;
    const marks = new Sprite();
    let y = 0;
    for (const rule of rules) {
      const text = textPanel.addChild(TextUtil.createHtmlDivElement(TEXT_SIZE, true, onPaper.text));
      text.style.width = textPanel.width - indent;
      text.style.leading = LEADING;
      text.innerHTML = rule.replace(NUMBER, '');
      text.pos(indent, y);
      if (indent) drawMark(marks.graphics, NUMBER.exec(rule)?.[1], y + measureTextHeight('', TEXT_SIZE) / 2);
      y += text.contextHeight + GAP;
    }
    textPanel.addChild(marks);
    return y - GAP;
  }
}
