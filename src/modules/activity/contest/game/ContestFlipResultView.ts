import { Rays, ResultPopup, writeIn } from '@/component';
import { skinUrl } from '@/component/layout/skins';
import { gold, ink, onPaper, paper, seal } from '@/component/layout/tokens';
import { drawPicture, Sprite } from '@/engine';
import { GameResource } from '@/utils/GameResource';

const [WIDTH, DISC, LINE] = [560, 210, 40];

/** How a round of a small game has ended. */
export class ContestFlipResultView extends ResultPopup {
  constructor(
    private readonly isWon: boolean,
    private readonly seconds: number,
    /** The round could still bring awards. */
    private readonly isPaid: boolean,
  ) {
    super(isWon ? { title: '挑戰成功', sound: 9010 } : { title: '挑戰失敗', sound: 9132, frame: 'card' });
  }

  override createChildren(): void {
    super.createChildren();
    const { isWon, isPaid, seconds } = this;
    const mark = new Sprite().size(WIDTH, DISC);
    if (isWon) mark.addChild(new Rays(DISC * 1.7, gold[300])).pos(WIDTH / 2, DISC / 2);
    const character = mark.addChild(new Sprite()).pos(WIDTH / 2, DISC / 2);
    drawPicture(character.graphics, skinUrl('disc'), -DISC / 2, -DISC / 2, DISC, DISC, isWon ? {} : { tint: ink[500] });
    character.graphics.fillText(isWon ? '勝' : '敗', 0, -4, {
      font: 'title',
      size: 128,
      color: paper[50],
      stroke: isWon ? seal[700] : ink[900],
      strokeWidth: 10,
      align: 'center',
      valign: 'middle',
    });
    const text = isWon ? GameResource.fill('用時<#g>{0}秒<#n>', seconds) : '時間已到，再接再厲！';
    this.stack(mark, this.line(text), ...(isWon && !isPaid ? [this.line('今日獎勵次數已用完')] : []));
  }

  private line(text: string): Sprite {
    const line = new Sprite().size(WIDTH, LINE);
    writeIn(line, text, { size: 26, align: 'center', color: onPaper.text });
    return line;
  }
}
