import { ItemView, ItemView_104_96, ListCell, showRedDot, writeIn } from '@/component';
import type { Named } from '@/component/layout';
import { onPaper } from '@/component/layout/tokens';
import { Dispatcher, drawPicture, Rect } from '@/engine';
import { AssetsUtil } from '@/media/AssetsUtil';
import { GameData } from '@/model/meta/GameData';
import type { DemonBoss } from '@/model/meta/pve/DemonBoss';
import type layout from './DemonViewItem.layout';
import { demonState } from './demonState';

const SHOWN_AWARDS = 2;
/** Its bust looks out over the lower edge of the row. */
const FACE = { width: 152, height: 177 };
const AWARD_STEP = 78;

export interface DemonViewItem extends Named<typeof layout> {}

/** A demon, what it drops, and when it is back. Raises "CHALLENGE_BTN_CLICK" or "DETAIL_BTN_CLICK" with it, and
 * "HANDBOOK_BTN_CLICK" with the suit to which that belongs. */
export class DemonViewItem extends ListCell<DemonBoss> {
  private readonly partView = new ItemView_104_96();
  private readonly awardViews = Array.from({ length: SHOWN_AWARDS }, () => new ItemView(72, 66));

  constructor() {
    super();
    this.createView('DemonViewItem');
    this.partBox.addChild(this.partView);
    for (const [i, view] of this.awardViews.entries()) this.awardBox.addChild(view).pos(i * AWARD_STEP, 0);
    this.faceBox.scrollRect = new Rect(0, 0, this.faceBox.width, this.faceBox.height);
    this.partNameBox.mouseEnabled = true;
    this.partNameBox.on('click', this, this.onHandbook);
    this.challengeBtn.on('click', this, () => Dispatcher.dispatch(this, 'CHALLENGE_BTN_CLICK', this.dataSource));
    this.detailBtn.on('click', this, () => Dispatcher.dispatch(this, 'DETAIL_BTN_CLICK', this.dataSource));
    this.timerLoop(1000, this, this.drawState);
  }

  protected draw(boss: DemonBoss): void {
    const { name, level, firstKillRandomGroup } = boss.getTemplate();
    const part = boss.getSuitPart();
    const others = firstKillRandomGroup.filter(({ id }) => id !== part?.getTemplate().artifactId);
    // A victory drops what it needs.
    part?.onFlagChange(this, this.redraw);
    this.name = `demon${boss.templateId}`;
    this.partView.dataSource = part?.getArtifactTemplate() ?? null;
    const state = part?.activated ? '<#g>已啟動<#n>' : part?.activatable ? '<#g>可啟動 ›<#n>' : '看圖鑑 ›';
    writeIn(this.partNameBox, state, { size: 20, align: 'center', color: onPaper.soft });
    writeIn(this.nameBox, `${name}　<#o>${level}級<#n>`, { font: 'title', size: 26 });
    for (const [i, view] of this.awardViews.entries()) view.dataSource = others[i] ?? null;
    this.faceBox.graphics.clear();
    drawPicture(
      this.faceBox.graphics,
      AssetsUtil.getBigHeadUrl(boss.getTemplate().assets),
      0,
      0,
      FACE.width,
      FACE.height,
    );
    this.drawState();
  }

  private onHandbook(): void {
    const part = this.dataSource?.getSuitPart();
    const suit = part && GameData.artifactData.artifactSuitMap[part.getTemplate().suitId];
    if (suit) Dispatcher.dispatch(this, 'HANDBOOK_BTN_CLICK', suit);
  }

  private drawState(): void {
    const boss = this.dataSource;
    if (!boss) return;
    this.challengeBtn.disabled = !boss.isReached();
    showRedDot(this.challengeBtn, GameData.demonData.invites(boss));
    this.faceBox.gray = !boss.isAlive();
    this.faceBox.alpha = boss.isReached() && boss.isAlive() ? 1 : 0.5;
    writeIn(this.stateBox, demonState(boss), { size: 22, color: onPaper.soft });
  }
}
