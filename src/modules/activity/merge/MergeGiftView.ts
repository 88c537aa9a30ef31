import { ButtonTabData } from '@/component';
import type { MergeGiftTemplate } from '@/conf/activity/activity';
import { AssetsUtil } from '@/media/AssetsUtil';
import type { MergeGifts } from '@/model/meta/activity/MergeGifts';
import { GIFTS } from '@/model/meta/activity/mergeEvents';
import { GameData } from '@/model/meta/GameData';
import { follow } from '@/model/meta/Updater';
import { GameResource } from '@/utils/GameResource';
import { type PackFace, PackStageView } from '../shared/PackStageView';

const labelOf = (state: string, picId: number) => `ui/mergeactivity/label_${state}_${picId}.png`;
const isBought = ({ id }: MergeGiftTemplate) => GameData.profile.activityData.mergeGifts.mergeGiftBought.includes(id);

/** The packs of the batch that is for sale. */
export class MergeGiftView extends PackStageView<MergeGiftTemplate> {
  constructor() {
    super({ activityId: GIFTS, picture: 'ui/bg/merge_gift.jpg', rule: 8204 });
  }

  /** Begins with the first pack that is left, else with the last. */
  setData(record: MergeGifts): void {
    const packs = record.getCurrMergeGiftList();
    this.showPacks(packs, packs.find((pack) => !isBought(pack)) ?? packs.at(-1));
    follow(this, record, this.draw);
  }

  protected tabOf(pack: MergeGiftTemplate): ButtonTabData<MergeGiftTemplate> {
    return new ButtonTabData('', pack).setLabelTex(labelOf('on', pack.picId), labelOf('off', pack.picId));
  }

  protected faceOf(pack: MergeGiftTemplate): PackFace {
    const { picId, assets, award: awards, rebateRatio: ratio } = pack;
    const money = pack.getShopItemTemplate()?.getPayItemTemplate()?.money;
    return {
      title: { url: AssetsUtil.getImageText(`mergeGift_${picId}`) },
      assets,
      awards,
      ratio,
      soldOut: isBought(pack),
      note: '活動期間限購1次',
      price: money ? GameResource.fill('{0}NT$', money) : '免費領取',
    };
  }
}
