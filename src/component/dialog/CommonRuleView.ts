import type { Named } from '@/component/layout';
import { onPaper } from '@/component/layout/tokens';
import { GameConfig } from '@/conf/GameConfig';
import { Facade } from '@/core/mvc';
import { reportFault } from '@/engine';
import { TextUtil } from '@/utils/TextUtil';
import { AbstractHudMediator, AbstractPopup } from '@/view';
import type layout from './CommonRuleView.layout';
import { dialogLayer } from './dialogLayer';
import { dialogText } from './dialogText';

const TEXT_SIZE = 23;
const LEADING = 10;
/** Longer rules scroll. */
const MAX_TEXT = 860;
const MIN_TEXT = 300;
const FOOT = 64;

class CommonRuleViewMediator extends AbstractHudMediator<CommonRuleView> {
  override onRegister(): void {
    super.onRegister();
    this.view.layout();
  }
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
    const text = textPanel.addChild(TextUtil.createHtmlDivElement(TEXT_SIZE, true, onPaper.text));
    text.style.width = textPanel.width;
    text.style.leading = LEADING;
    text.innerHTML = dialogText(this.content);
    textPanel.height = Math.min(MAX_TEXT, Math.max(MIN_TEXT, text.contextHeight));
    this.height = textPanel.y + textPanel.height + FOOT;
  }
}
