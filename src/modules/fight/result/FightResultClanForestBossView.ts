import { AttrRows, AwardStrip, attrLines, FANFARE, hover, ResultPopup, writeIn } from '@/component';
import { ClanForestPointTemplate } from '@/conf/clan/ClanForestPointTemplate';
import type { ClanGuardTemplate } from '@/conf/clan/clan';
import { GameConfig } from '@/conf/GameConfig';
import { AwardItem } from '@/conf/item/AwardItem';
import { Image, Sprite } from '@/engine';
import { AssetsUtil } from '@/media/AssetsUtil';
import { ClanGuard } from '@/model/meta/clan/ClanGuard';
import type { FightRecord } from '@/model/meta/fight/FightRecord';
import type { FightResultContext } from '../commands';

const FIGURE = 460;
const FLOAT = { x: 0, y: 10, ms: 3600 };
const [WIDTH, AWARD, TOP_STAR] = [600, 88, 7];

/** The beast that the boss of a clan's forest gives. */
export function guardOf({ defender }: FightRecord): ClanGuardTemplate | null {
  const point = ClanForestPointTemplate.getTemplateByPointId(defender.playerId);
  const forest = point?.boss && GameConfig.getClanForestTemplate(point.forestId);
  return forest ? GameConfig.getClanGuardTemplate(forest.guard) : null;
}

/** The player has killed the boss: his clan has a new beast. */
export class FightResultClanForestBossView extends ResultPopup {
  readonly record: FightRecord;
  readonly guardTemplate: ClanGuardTemplate;
  private readonly awards: AwardItem[];

  constructor({ record, result }: FightResultContext) {
    const kind = guardOf(record)!;
    super({ frame: 'stage', title: '捕獲守護獸', quality: kind.color, sound: FANFARE, count: 'atOnce' });
    this.record = record;
    this.guardTemplate = kind;
    this.awards = AwardItem.generate(result.reliableList ?? []);
  }

  override createChildren(): void {
    super.createChildren();
    const { id, name, color, initStar } = this.guardTemplate;
    const figure = this.figure.addChild(new Image(AssetsUtil.getClanImgUrl(`guard/body_${id}.png`)));
    figure.size(FIGURE, FIGURE).pos(-FIGURE / 2, -FIGURE / 2);
    hover(figure, FLOAT);
    this.banner.setData({ name, color, stars: { lit: initStar, total: TOP_STAR } });

    const bonus = new AttrRows({ width: WIDTH, dark: true, columns: 2 });
    bonus.setData(attrLines(ClanGuard.bonusOf(id, 1, initStar)));
    const note = new Sprite().size(WIDTH, 36);
    writeIn(note, '展示後，仙盟成員全部夥伴可獲得此加成', { on: 'dark', size: 20, align: 'center', color: '#FF9C27' });
    const awards = new AwardStrip(AWARD, 'center');
    awards.width = WIDTH;
    awards.setAwards(this.awards);
    this.stack(bonus, note, awards);
  }
}
