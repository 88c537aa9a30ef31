import { AwardStrip, ConsumeView, confirmBy, keepDraft, limitName, writeIn } from '@/component';
import type { Named } from '@/component/layout';
import { ClientConfig } from '@/conf/ClientConfig';
import { ConstantTemplate } from '@/conf/ConstantTemplate';
import { GameConfig } from '@/conf/GameConfig';
import { JADE } from '@/conf/goods';
import { ConsumeItem } from '@/conf/item/ConsumeItem';
import { AssetsUtil } from '@/media/AssetsUtil';
import { TextUtil } from '@/media/TextUtil';
import { GameData } from '@/model/meta/GameData';
import { GameResource } from '@/utils/GameResource';
import { AbstractPopup } from '@/view';
import type layout from './ClanCreateView.layout';

const FOUNDERS_GIFT = 30100001;
/** Constants: the price in jade, and how many of the first founders get the gift. */
const PRICE = 1804;
const FOUNDERS = 1807;

export interface ClanCreateView extends Named<typeof layout> {}

/** A name and a badge for a new clan. */
export class ClanCreateView extends AbstractPopup {
  readonly price = ConsumeItem.createBy(JADE, ConstantTemplate.getIntValue(PRICE));
  badgeId = 0;

  override createChildren(): void {
    super.createChildren();
    this.inputText.editable = !ClientConfig.banInput;
    limitName(this.inputText);
    keepDraft(this.inputText, () => 'clan');
    confirmBy(this.createBtn, this.inputText);
    this.setBadgeId(GameConfig.getSheetList('clanBadge', 'id').find((badge) => badge.defaultSelected)?.id ?? 0);

    const founders = ConstantTemplate.getIntValue(FOUNDERS);
    const note = '<#o>前5名初次創建仙盟的玩家可額外獲得獎勵<#n>（{0}/{1}）';
    const gone = Math.min(GameData.clanData.total, founders);
    writeIn(this.foundersBox, GameResource.fill(note, gone, founders), { align: 'center' });
    const awardList = this.awardBox.addChild(new AwardStrip(this.awardBox.height, 'center'));
    awardList.width = this.awardBox.width;
    awardList.setAwards(GameConfig.getItemTemplate(FOUNDERS_GIFT)?.awards ?? []);

    const cost = this.costBox.addChild(new ConsumeView(TextUtil.colorBrightMap, '', true));
    cost.centerX = cost.centerY = 0;
    cost.setData([this.price]);
  }

  setBadgeId(badgeId: number): void {
    this.badgeId = badgeId;
    this.badgeImg.skin = AssetsUtil.getClanBadgeUrl(badgeId);
  }
}
