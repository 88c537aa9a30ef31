import {
  CdContext,
  CdView,
  ItemView,
  ItemWarriorTooltip,
  RecordLines,
  type RichLine,
  Sparkles,
  showRedDot,
  TooltipProxy,
} from '@/component';
import type { Named } from '@/component/layout';
import { GameConfig } from '@/conf/GameConfig';
import { ColorTemplate } from '@/conf/item/ColorTemplate';
import { ItemTemplate } from '@/conf/item/ItemTemplate';
import { CounterId } from '@/conf/profile/CounterId';
import { UIUtil } from '@/media/UIUtil';
import type { ClanLotteryRecord } from '@/model/meta/clan/ClanLotteryData';
import { GameData } from '@/model/meta/GameData';
import { AbstractFullPopup } from '@/view';
import { ClanLotteryTable } from './ClanLotteryTable';
import type layout from './ClanLotteryView.layout';

const FEATURED_WARRIOR = 5101;
/** Stands for the shuffles that are left. */
const SHUFFLE_ITEM = 10300012;

export interface ClanLotteryView extends Named<typeof layout> {}

/** Six cards to turn, under the hero who may be among them. */
export class ClanLotteryView extends AbstractFullPopup {
  readonly table = new ClanLotteryTable(GameData.clanLotteryData);
  readonly shuffles = GameData.profile.getCd(CounterId.CLAN_LOTTERY_SHUFFLES);
  private readonly records = new RecordLines({ empty: '當前暫無抽獎記錄', width: 680 });
  /** How many records the panel has taken in. */
  private recordListLength = 0;

  override createChildren(): void {
    super.createChildren();
    const { shuffles: cd } = this;
    this.cardArea.addChild(this.table);
    this.recordBox.addChild(this.records);
    const iconTex = UIUtil.getMiddleItemUrl(SHUFFLE_ITEM);
    const counter = { cd, desc: '洗牌次數：', itemTemplateId: SHUFFLE_ITEM, iconTex, showMax: false, fontSize: 24 };
    this.cdBox.addChild(new CdView(new CdContext(counter)));
    cd.onUpdate(this, this.drawShuffle);
    GameData.clanLotteryData.on('EVENT_STATUS_UPDATE', this, this.drawShuffle);
    this.drawShuffle();
    this.drawPreview();
  }

  drawRecord(): void {
    const { recordList } = GameData.clanLotteryData;
    this.recordListLength = recordList.length;
    this.records.setData(recordList.flatMap(linesOf));
  }

  /** Slides in the records that have come since. */
  drawRecordAdd(): void {
    const { recordList } = GameData.clanLotteryData;
    for (const line of recordList.slice(this.recordListLength).flatMap(linesOf)) this.records.add(line);
    this.recordListLength = recordList.length;
  }

  /** A free turn goes before the next shuffle. That can't be meant while the cards still move. */
  private drawShuffle(): void {
    const { shuffleBtn } = this;
    const { clanLotteryData } = GameData;
    const left = this.shuffles.getValue();
    showRedDot(shuffleBtn, left > 0 && !clanLotteryData.hasFreeTurn);
    shuffleBtn.mouseEnabled = clanLotteryData.isStatus('STATUS_WAIT_DEAL', 'STATUS_WAIT_TURN');
  }

  private drawPreview(): void {
    const { previewBtn } = this;
    const card = ItemTemplate.getTemplateByWarriorId(FEATURED_WARRIOR);
    previewBtn.visible = !!card;
    if (!card) return;
    Object.assign(previewBtn.addChild(new ItemView()), { dataSource: card, mouseEnabled: false });
    this.heroLabel.text = card.name;
    new TooltipProxy(previewBtn, card, ItemWarriorTooltip);
    previewBtn.parent?.addChild(Sparkles.shop({ width: 720, height: 200, number: 14 }));
  }
}

/** None for an award that the sheet doesn't know. */
function linesOf({ profileName, award }: ClanLotteryRecord): RichLine[] {
  const item = GameConfig.getClanLotteryTemplate(award)?.awardItem;
  if (!item) return [];
  const { name, color } = item.getTemplate();
  return [['恭喜<#y>{0}<#n>抽獎獲得<{1}>{2}x{3}<#n>', profileName, ColorTemplate.getHexColor(color), name, item.num]];
}
