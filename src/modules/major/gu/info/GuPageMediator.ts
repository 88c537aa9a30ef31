import { CommonRuleView } from '@/core/ui';
import type { Button, Sprite } from '@/engine';
import type { Gu } from '@/model/meta/gu/Gu';
import { ShowcaseService } from '@/model/service/common/social/ShowcaseService';
import { AbstractPopupMediator } from '@/view';

const RULE = 7803;

interface GuPage extends Sprite {
  gu: Gu;
  showBtn: Button;
  ruleBtn: Button;
  layout?(): void;
}

/** Drives a page of a gu with the rules of the gu and the way into the chat. */
export abstract class GuPageMediator<V extends GuPage> extends AbstractPopupMediator<V> {
  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    view.showBtn.on('click', this, () => this.getService(ShowcaseService).showGu(view.gu));
    view.ruleBtn.on('click', this, () => CommonRuleView.alert(RULE));
  }
}
