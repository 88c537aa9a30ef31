import { ItemView, ItemView_104_96, ListCell, writeIn } from '@/component';
import type { Named } from '@/component/layout';
import { onPaper } from '@/component/layout/tokens';
import { Dispatcher } from '@/engine';
import type { DemonBoss } from '@/model/meta/pve/DemonBoss';
import type layout from './DemonViewItem.layout';
import { demonState } from './demonState';

const SHOWN_AWARDS = 4;
const AWARD_STEP = 78;

export interface DemonViewItem extends Named<typeof layout> {}

/** A demon, what it drops, and when it is back. Raises "CHALLENGE_BTN_CLICK" or "DETAIL_BTN_CLICK" with it. */
export class DemonViewItem extends ListCell<DemonBoss> {
  private readonly partView = new ItemView_104_96();
  private readonly awardViews = Array.from({ length: SHOWN_AWARDS }, () => new ItemView(72, 66));

  constructor() {
    super();
    this.createView('DemonViewItem');
    this.partBox.addChild(this.partView);
    for (const [i, view] of this.awardViews.entries()) this.awardBox.addChild(view).pos(i * AWARD_STEP, 0);
    this.challengeBtn.on('click', this, () => Dispatcher.dispatch(this, 'CHALLENGE_BTN_CLICK', this.dataSource));
    this.detailBtn.on('click', this, () => Dispatcher.dispatch(this, 'DETAIL_BTN_CLICK', this.dataSource));
    this.timerLoop(1000, this, this.drawState);
  }

  protected draw(boss: DemonBoss): void {
    const { name, level, awards } = boss.getTemplate();
    const part = boss.getSuitPart();
    const others = awards.filter(({ id }) => id !== part?.getTemplate().artifactId);
    this.name = `demon${boss.templateId}`;
    this.partView.dataSource = part?.getArtifactTemplate() ?? null;
    const state = part?.activated ? '<#g>已啟動<#n>' : part?.activatable ? '<#g>可啟動<#n>' : '掉落仙器';
    writeIn(this.partNameBox, state, { size: 20, align: 'center', color: onPaper.soft });
    writeIn(this.nameBox, `${name}　<#o>${level}級<#n>`, { font: 'title', size: 26 });
    for (const [i, view] of this.awardViews.entries()) view.dataSource = others[i] ?? null;
    this.drawState();
  }

  private drawState(): void {
    const boss = this.dataSource;
    if (!boss) return;
    this.challengeBtn.disabled = !boss.isReached();
    writeIn(this.stateBox, demonState(boss), { size: 22, color: onPaper.soft });
  }
}
