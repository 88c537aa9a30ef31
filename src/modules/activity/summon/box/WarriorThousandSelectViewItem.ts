/*
 * Shows the ten heroes of one place in the box, with a button to save there or to choose it. The
 * constructor sets what stays the same, such as title, ground and empty cells; `setAwards` may run
 * again and again to change the heads and the button. The row decides nothing itself but sends its
 * place upwards.
 */
import { dressButton, dressGround, WarriorView_88_80 } from '@/component';
import type { Named } from '@/component/layout';
import { TextureUtil } from '@/component/layout/TextureUtil';
import { onPaper } from '@/component/layout/tokens';
import { GameConfig } from '@/conf/GameConfig';
import type { AwardItem } from '@/conf/item/AwardItem';
import { Dispatcher, View } from '@/engine';
import { LATEST } from '@/model/meta/summon/ThousandLottery';
import { TEN } from '@/model/meta/summon/WarriorLotteryResultContext';
import { GameResource } from '@/utils/GameResource';
import type { WarriorThousandSelectContext } from '../../commands';
import type layout from './WarriorThousandSelectViewItem.layout';

const COLUMNS = 5;
const PITCH = 94;

export interface WarriorThousandSelectViewItem extends Named<typeof layout> {}

/** The ten heroes of the latest result or of a plan. Raises "E_SAVE" or "E_SELECT" with its place in the box. */
export class WarriorThousandSelectViewItem extends View {
  private readonly heads = Array.from({ length: TEN }, () => new WarriorView_88_80());

  constructor(
    readonly place: number,
    private readonly type: WarriorThousandSelectContext['type'],
  ) {
    super();
    this.createView('WarriorThousandSelectViewItem');
    const isLatest = place === LATEST;
    this.titleLabel.text = isLatest ? '最新結果' : GameResource.fill('備選方案{0}', place);
    this.titleLabel.color = isLatest ? onPaper.warn : onPaper.text;
    dressGround(this.bg, isLatest ? 'rowOwn' : 'row');
    for (const [i, head] of this.heads.entries()) {
      // Two lines of five: head 7 stands in column 2 of the second line, at (188, 94).
      this.cellBox.addChild(head).pos((i % COLUMNS) * PITCH, Math.floor(i / COLUMNS) * PITCH).tooltipDelay = 0;
      // Drawn once on the box beneath the heads, so that a place without a hero still shows its
      // cell.
      TextureUtil.drawSkin(this.cellBox.graphics, 'cellEmpty', head.x, head.y, head.width, head.height);
    }
    // The place makes the name unique among the rows; the samples tap buttons by names such as
    // `save1` and `select0`.
    this.replaceBtn.name = `save${place}`;
    this.selectBtn.name = `select${place}`;
    // Sent through `Dispatcher` from the row, while the listener sits on the popup above it.
    this.replaceBtn.on('click', this, () => Dispatcher.dispatch(this, 'E_SAVE', place));
    this.selectBtn.on('click', this, () => Dispatcher.dispatch(this, 'E_SELECT', place));
  }

  setAwards(awards: readonly AwardItem[]): void {
    for (const [i, head] of this.heads.entries()) {
      // The target of an award's template is the id of a warrior template. Past the end of a short
      // or empty list the head is cleared, so no hero of an earlier result stays behind.
      head.dataSource = awards[i] ? GameConfig.getWarriorTemplate(awards[i].getTemplate().target) : null;
    }
    const [isHeld, saves] = [awards.length > 0, this.type === 'save'];
    const saveFace = isHeld ? ({ label: '替換', kind: 'secondary' } as const) : { label: '保存' };
    dressButton(this.replaceBtn, saves && this.place !== LATEST ? saveFace : null);
    // An empty place keeps its button in the secondary look; the mediator answers a tap on it with
    // a notice.
    dressButton(this.selectBtn, saves ? null : { label: '選擇', kind: isHeld ? 'primary' : 'secondary' });
  }
}
