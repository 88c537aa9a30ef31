import { FeatureId } from '@/conf/feature/FeatureId';
import { GameConfig } from '@/conf/GameConfig';
import { type Answers, Service } from '@/core/mvc';
import { AlertContext, AlertView, AwardResultView, type Goods, TipsView } from '@/core/ui';
import type { Recycled } from '@/model/meta/devil/CollectionData';
import { CollectionItem, type CollectionRecord } from '@/model/meta/devil/CollectionItem';
import { GameData } from '@/model/meta/GameData';
import type { Updater } from '@/model/meta/Updater';
import { afterBanner } from '@/model/service/common/quests/stage';
import { CollectionActiveCmd } from '@/modules/major/commands';
import { CallLater } from '@/utils/CallLater';
import { GameResource } from '@/utils/GameResource';

const [COLLECTION, RESOLVE] = [1500101, 1500104];
const [CURRENCIES, ANTIQUES] = [1, 12];

const RECYCLE_QUESTION =
  '使用一鍵回收將<#g>自動合成<#n>背包裡古董及隨機古董碎片，合成後將<#CA1919>自動分解<#n>多餘古董';

declare module '@/core/mvc' {
  interface Answers {
    47101: { collectionItem: CollectionRecord }; // an antique has joined the collection
    47102: number; // the level whose award was taken
    47103: Goods; // the fragments that an antique has become
    47104: CollectionRecord; // an antique has gained a star
    47105: Recycled;
  }
  interface Notifications {
    COLLECTION_RECRUIT: CollectionItem;
    COLLECTION_REPAIR: CollectionItem;
    COLLECTION_FAST_RECYCLE: Recycled;
  }
}

/** The collection of antiques: what joins it, what is repaired, its levels, and its red dots. */
export class CollectionService extends Service {
  override onRegister() {
    super.onRegister();
    this.onRpc(47101, this.setCollectionRecruit);
    this.onRpc(47102, this.setAwardReceive);
    this.onRpc(47103, this.setFragmentSmeltTip);
    this.onRpc(47104, this.setRepaired);
    this.onRpc(47105, this.setRecycled);
  }

  override onInitialize() {
    super.onInitialize();
    for (const pack of this.getWatched()) pack.onUpdate(this, this.check);
    this.check();
  }

  private getWatched(): Updater[] {
    return GameData.itemData.getItemPacks([CURRENCIES, ANTIQUES]);
  }

  /** Puts an antique together from its fragments. */
  active({ templateId }: CollectionItem): void {
    this.rpcOnce('collectionRO', 'activeCollection', [templateId]);
  }

  /** The antique itself was found. */
  useCollectionCard(templateId: number): void {
    this.rpcOnce('collectionRO', 'useCollectionCard', [templateId]);
  }

  /** Adds a star. */
  repair({ templateId }: CollectionItem): void {
    this.rpcStep('collectionRO', 'repairCollection', [templateId]);
  }

  receiveAward(level: number): void {
    this.rpcOnce('collectionRO', 'receiveAward', [level]);
  }

  /** Makes antiques of unknown fragments, and takes apart what the collection doesn't need. */
  fastResolveCollection(): void {
    if (!GameData.featureData.getFeature(FeatureId.COLLECTION_RECYCLE).open) return;
    if (!GameData.itemData.canFastResolveCollection()) {
      TipsView.showAlert('當前沒有可回收的古董或隨機古董碎片');
      return;
    }
    const question = new AlertContext(RECYCLE_QUESTION, () => this.confirmFastResolve(), null, 'center');
    AlertView.confirm(Object.assign(question, { yesLabel: '確定回收', singleton: true }));
  }

  private confirmFastResolve() {
    this.rpcOnce('collectionRO', 'fastResolveCollection');
  }

  private setCollectionRecruit({ collectionItem: record }: Answers[47101]) {
    const { collectionData } = GameData;
    this.answered('activeCollection', record.templateId);
    this.answered('useCollectionCard', record.templateId);
    const antique = collectionData.setAntique({ ...record, active: true });
    this.notify('COLLECTION_RECRUIT', antique);
    collectionData.collectionActiveList.push(antique);
    this.checkActiveOpen();
    this.refresh(antique);
  }

  private setRepaired(record: CollectionRecord) {
    this.answered('repairCollection', record.templateId);
    const antique = GameData.collectionData.setAntique(record);
    this.notify('COLLECTION_REPAIR', antique);
    this.refresh(antique);
  }

  private setAwardReceive(level: number) {
    const { collectionLevelData } = GameData;
    this.answered('receiveAward', level);
    collectionLevelData.collectionLevelReceivedList.push(level);
    const awardList = GameConfig.getCollectionLevelTemplate(level)?.awardList ?? [];
    if (awardList.length) AwardResultView.alert({ awardList });
    this.check();
  }

  private setFragmentSmeltTip({ id, num }: Answers[47103]) {
    const fragment = GameConfig.getItemTemplate(id);
    const antique = GameData.collectionData.collectionItemMap[fragment?.target ?? 0];
    if (!fragment || !antique) return;
    this.refresh(antique);
    const pattern = antique.active ? '重複獲得{0}，轉換為{1}*{2}' : '獲得{0}，轉換為{1}*{2}';
    TipsView.showTip(GameResource.fill(pattern, antique.getTemplate().name, fragment.name, num));
  }

  private setRecycled(recycled: Recycled) {
    this.answered('fastResolveCollection');
    this.notify('COLLECTION_FAST_RECYCLE', recycled);
  }

  private refresh(antique: CollectionItem) {
    antique.checkStatus();
    antique.update();
    this.check();
  }

  /** Shows the next antique that has joined, one after the other. */
  checkActiveOpen(): void {
    CallLater.add(this, this.doCheckActiveOpen);
  }

  private doCheckActiveOpen() {
    const { collectionData } = GameData;
    if (collectionData.collectionShow) return;
    const showNext = () => {
      const antique = collectionData.collectionActiveList.shift();
      if (antique) CollectionActiveCmd.start(antique);
    };
    afterBanner('antique', showNext, true);
  }

  private check() {
    CallLater.add(this, this.doCheckCollectionTipNum);
  }

  private doCheckCollectionTipNum() {
    const { collectionData, collectionLevelData, itemData } = GameData;
    const all = collectionData.collectionItemList;
    const { FLAG_ACTIVE, FLAG_STAR } = CollectionItem;
    for (const antique of all) antique.checkStatus();
    const isSpare = (antique: CollectionItem) =>
      antique.active && !antique.getNextStarTemplate() && antique.getFragmentNum() > 0;
    setTipNum(COLLECTION, Number(all.some((antique) => antique.hasFlag(FLAG_ACTIVE | FLAG_STAR))));
    setTipNum(
      FeatureId.COLLECTION_LEVELS,
      collectionLevelData.levels.filter(({ level }) => collectionLevelData.canReceive(level)).length,
    );
    setTipNum(RESOLVE, Number(all.some(isSpare)));
    setTipNum(FeatureId.COLLECTION_RECYCLE, Number(itemData.canFastResolveCollection()));
    collectionLevelData.update();
    collectionData.update();
  }
}

const setTipNum = (featureId: number, count: number) => GameData.featureData.getFeature(featureId).setTipNum(count);
