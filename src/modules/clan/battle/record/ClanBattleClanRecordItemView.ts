import { TextureUtil } from '@/component/layout/TextureUtil';
import { onDark, onPaper } from '@/component/layout/tokens';
import type { ClanBattleRecord } from '@/model/meta/clan/ClanBattleRecord';
import { drawStars } from '../drawStars';
import { attackerOf, defenderOf, resultOf, timeOf } from './battleResult';
import { ClanBattleHeadView } from './ClanBattleHeadView';
import { BUTTON, ClanBattleRecordRow } from './ClanBattleRecordRow';

const [WIDTH, HEIGHT] = [624, 160];
const BAND = 100;
const FOOT = 130;
const TEXT = { font: 'body', size: 20, color: onPaper.text, valign: 'middle' } as const;
const COLORS = { nameColor: onDark.text, fcColor: onDark.number };

/** A fight between two members of the clans, with the attacker at the left. */
export class ClanBattleClanRecordItemView extends ClanBattleRecordRow {
  static readonly SHOW_CLAN_RECORD = 'SHOW_CLAN_RECORD';

  protected override readonly events = { watch: ClanBattleClanRecordItemView.SHOW_CLAN_RECORD };
  private readonly attacker = this.addChild(new ClanBattleHeadView()).pos(24, 14);
  private readonly defender = this.addChild(new ClanBattleHeadView()).pos(326, 14);

  constructor() {
    super(WIDTH, HEIGHT);
    this.recordBtn.pos(WIDTH - BUTTON.width - 12, 99);
  }

  protected draw(record: ClanBattleRecord): void {
    const { graphics, width, attacker, defender } = this;
    const template = record.getTemplate();
    graphics.clear();
    TextureUtil.drawSkin(graphics, 'row', 0, 0, width, HEIGHT);
    TextureUtil.drawSkin(graphics, 'rowHead', 10, 6, width - 20, BAND - 10);
    attacker.setData(attackerOf(record, COLORS));
    defender.setData(defenderOf(record, COLORS));
    if (!template) return;
    drawStars(graphics, width / 2, FOOT, record.star, template.starNum, 26);
    graphics.fillText(timeOf(record), 28, FOOT, { ...TEXT, color: onPaper.soft });
    graphics.fillText(resultOf(record.star, template.starNum), 392, FOOT, TEXT);
  }
}
