import { writeIn } from '@/component';
import type { Named } from '@/component/layout';
import { onPaper } from '@/component/layout/tokens';
import { TextUtil } from '@/media/TextUtil';
import { DateUtil } from '@/utils/DateUtil';
import { GameResource } from '@/utils/GameResource';
import { AbstractPopup } from '@/view';
import type layout from './ApexAccusePromptView.layout';

const SECONDS = 60;

export interface ApexAccusePromptView extends Named<typeof layout> {}

/** A teammate wants to lead. A captain who doesn't answer agrees: then "E_AUTO_AGREE" is raised. */
export class ApexAccusePromptView extends AbstractPopup {
  override closeAnyWhere = false;
  private seconds = SECONDS;

  constructor(readonly wish: { name: string; profileId: number }) {
    super(true);
  }

  override createChildren(): void {
    super.createChildren();
    const text = '你的隊友<#o>{0}<#n>申請成為隊長，是否同意？';
    const name = TextUtil.escape(this.wish.name);
    writeIn(this.textBox, GameResource.fill(text, name), { size: 24, align: 'center', wraps: true });
    DateUtil.onTimer(this, this.onTimer);
    this.onTimer();
  }

  private onTimer(): void {
    const isOver = this.seconds <= 0;
    const text = GameResource.fill('{0}秒後自動同意申請', this.seconds--);
    writeIn(this.countBox, text, { size: 24, align: 'center', color: onPaper.soft });
    if (!isOver) return;
    DateUtil.offTimer(this, this.onTimer);
    this.event('E_AUTO_AGREE');
  }
}
