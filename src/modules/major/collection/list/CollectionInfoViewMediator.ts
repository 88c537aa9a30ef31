import type { Notice } from '@/core/mvc';
import { CommonRuleView } from '@/core/ui';
import type { CollectionItem } from '@/model/meta/devil/CollectionItem';
import { CollectionExpCmd, CollectionStarCmd } from '@/modules/major/commands';
import { AbstractPopupMediator } from '@/view';
import type { CollectionInfoView } from './CollectionInfoView';

const RULE = 2802;

/** What the collection has gained while the popups of an antique were open. */
export interface CollectionGain {
  templateId: number;
  exp: number;
}

declare module '@/core/mvc' {
  interface Notifications {
    COLLECTION_RECRUIT_CLOSE: CollectionGain;
    COLLECTION_REPAIR_CLOSE: CollectionGain;
    /** The popup of the levels comes or goes. */
    COLLECTION_LEVEL_POP_CHANGE: undefined;
  }
}

export class CollectionInfoViewMediator extends AbstractPopupMediator<CollectionInfoView> {
  /** It would lie on the progress. */
  override hideTopChat = true;

  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    view.ruleBtn.on('click', null, () => CommonRuleView.alert(RULE));
    view.expBtn.on('click', null, () => CollectionExpCmd.start());
    view.on('E_CLICK', null, (antique: CollectionItem) => CollectionStarCmd.start(antique));
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('COLLECTION_RECRUIT', () => this.view.drawProgress());
    this.onNotify('COLLECTION_RECRUIT_CLOSE', this.onGain);
    this.onNotify('COLLECTION_REPAIR_CLOSE', this.onGain);
    this.onNotify('COLLECTION_LEVEL_POP_CHANGE', () => {
      this.view.listView.visible = !this.view.listView.visible;
    });
  }

  override onReconnected(): void {
    this.view.runBar();
  }

  private onGain({ data }: Notice<'COLLECTION_RECRUIT_CLOSE'> | Notice<'COLLECTION_REPAIR_CLOSE'>): void {
    this.view.flyExp(data.templateId, data.exp);
  }
}
