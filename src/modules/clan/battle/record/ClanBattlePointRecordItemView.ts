import { TextureUtil } from '@/component/layout/TextureUtil';
import { onDark, onPaper } from '@/component/layout/tokens';
import type { ClanBattleRecord } from '@/model/meta/clan/ClanBattleRecord';
import { drawStars } from '../drawStars';
import { attackerOf, resultOf, timeOf } from './battleResult';
import { ClanBattleHeadView } from './ClanBattleHeadView';
import { BUTTON, ClanBattleRecordRow } from './ClanBattleRecordRow';

const [WIDTH, HEIGHT] = [624, 112];
const MIDDLE = HEIGHT / 2;
const TEXT = { font: 'body', size: 20, color: onPaper.text, align: 'center', valign: 'middle' } as const;
const COLORS = { nameColor: onDark.text, fcColor: onDark.number };

/** An attack on a point. */
export class ClanBattlePointRecordItemView extends ClanBattleRecordRow {
  static readonly SHOW_RECORD = 'SHOW_RECORD';

  protected override readonly events = { watch: ClanBattlePointRecordItemView.SHOW_RECORD };
  private readonly attacker = this.addChild(new ClanBattleHeadView(170)).pos(22, (HEIGHT - 74) / 2);

  constructor() {
    super(WIDTH, HEIGHT);
    this.recordBtn.pos(WIDTH - BUTTON.width - 12, (HEIGHT - BUTTON.height) / 2);
  }

  protected draw(record: ClanBattleRecord): void {
    const { graphics, width, attacker } = this;
    const template = record.getTemplate();
    graphics.clear();
    TextureUtil.drawSkin(graphics, 'row', 0, 0, width, HEIGHT);
    TextureUtil.drawSkin(graphics, 'rowHead', 10, 10, 276, HEIGHT - 20);
    attacker.setData(attackerOf(record, COLORS));
    if (!template) return;
    drawStars(graphics, 350, MIDDLE, record.star, template.starNum, 26);
    graphics.fillText(timeOf(record), 480, MIDDLE - 15, { ...TEXT, color: onPaper.soft });
    graphics.fillText(resultOf(record.star, template.starNum), 480, MIDDLE + 15, TEXT);
  }
}
