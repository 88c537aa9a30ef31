import { AwardStrip, dressButton, ListCell } from '@/component';
import type { Named } from '@/component/layout';
import { Dispatcher, type PointerEvt } from '@/engine';
import { AssetsUtil } from '@/media/AssetsUtil';
import type { DreamWakeNode } from '@/model/meta/quests/DreamWakeNode';
import type layout from './DreamWakeTimeRender.layout';

export interface DreamWakeTimeRender extends Named<typeof layout> {}

/** A remembered moment. With its node it raises "E_CLICK", "RECEIVE_DREAM_WAKE_GIFT" and "GO_DREAM_WAKE_POINT". */
export class DreamWakeTimeRender extends ListCell<DreamWakeNode> {
  private readonly awardList = new AwardStrip(70);

  constructor() {
    super();
    this.createView('DreamWakeTimeRender');
    this.awardBox.addChild(this.awardList).width = this.awardBox.width;
    this.on('click', null, () => Dispatcher.dispatch(this, 'E_CLICK', this.dataSource));
    this.button.on('click', this, this.onButton);
  }

  protected draw(node: DreamWakeNode): void {
    const { actived, received } = node;
    const { id, name, desc, awards } = node.getTemplate();
    this.picture.skin = AssetsUtil.getQuestsChapterInfoUrl(`wake_${id}`);
    this.lockBox.visible = !actived;
    this.nameLabel.text = name;
    this.descLabel.text = actived ? desc : '這件事還沒有發生';
    this.awardList.setAwards(awards, received ? 'received' : 'none');
    if (!actived) dressButton(this.button, { label: '未解鎖', kind: 'off' });
    else dressButton(this.button, received ? { label: '前往', kind: 'secondary' } : { label: '領取', dot: true });
  }

  private onButton(e: PointerEvt): void {
    const node = this.dataSource;
    e.stopPropagation();
    Dispatcher.dispatch(this, node?.received ? 'GO_DREAM_WAKE_POINT' : 'RECEIVE_DREAM_WAKE_GIFT', node);
  }
}
