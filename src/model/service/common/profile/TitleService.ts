import { FeatureId } from '@/conf/feature/FeatureId';
import { GameConfig } from '@/conf/GameConfig';
import { PROPS } from '@/conf/goods';
import { type Answers, Service } from '@/core/mvc';
import { type Goods, showAwards, TipsView } from '@/core/ui';
import { GameData } from '@/model/meta/GameData';
import { GameUtil } from '@/model/meta/GameUtil';
import { CallLater } from '@/utils/CallLater';
import { DateUtil } from '@/utils/DateUtil';

interface TitleRecord {
  templateId: number;
  /** Left out for a title that never ends. */
  expireTime?: number;
  /** Every title's time, when others have changed with it. */
  warriorTitleTime?: Record<number, number>;
}

declare module '@/core/mvc' {
  interface Answers {
    2951: TitleRecord;
    2952: number; // the colour of titles that was unlocked
    2953: { warriorTitle?: Record<number, number>; warriorTitleColor?: number };
    2954: number; // the title that has run out
    2955: Record<number, number>; // title → its time
    2956: Goods[]; // what a title that was owned already has become
  }
  interface Notifications {
    /** The colour of the title. */
    WARRIOR_TITLE_ACTIVE: number;
    WARRIOR_TITLE_CHANGE: undefined;
  }
}

/** The titles that the player has earned, and which of them he wears in which colour. */
export class TitleService extends Service {
  override onRegister() {
    super.onRegister();
    this.onRpc(2951, this.setWarriorTitleActivate);
    this.onRpc(2952, this.setWarriorTitleColorActivate);
    this.onRpc(2953, this.setWarriorTitleChange);
    this.onRpc(2954, this.setWarriorTitleExpired);
    this.onRpc(2955, this.setWarriorTitleTime);
    this.onRpc(2956, this.setWarriorTitleConsume);
  }

  override onInitialize() {
    super.onInitialize();
    GameData.profile.simpleData.checkWarriorTitleList();
    GameData.itemData.getItemPack(PROPS).onUpdate(this, this.checkWarriorTitle);
    DateUtil.onDaily(this, this.checkWarriorTitle);
    this.checkWarriorTitle();
  }

  /** Spends an item on the title, or on more time for it. */
  activeWarriorTitle(templateId: number): void {
    this.rpcOnce('profileRO', 'activeWarriorTitle', [templateId]);
  }

  equipWarriorTitle(templateId: number): void {
    this.rpcLast('profileRO', 'equipWarriorTitle', [templateId]);
  }

  unequipWarriorTitle(templateId: number): void {
    this.rpcLast('profileRO', 'unequipWarriorTitle', [templateId]);
  }

  activeWarriorTitleColor(colorId: number): void {
    this.rpcOnce('profileRO', 'activeWarriorTitleColor', [colorId]);
  }

  changeWarriorTitleColor(colorId: number): void {
    this.rpcLast('profileRO', 'changeWarriorTitleColor', [colorId]);
  }

  checkWarriorTitle(): void {
    CallLater.add(this, this.doCheckWarriorTitle);
  }

  private doCheckWarriorTitle() {
    const { warriorTitleList, warriorTitleColors } = GameData.profile.simpleData;
    let count = 0;
    for (const title of warriorTitleList) {
      if (title.isActivatable() || title.canAddTime()) count++;
      title.update();
    }
    const isNewColor = ({ id, original }: { id: number; original: boolean }) =>
      !original && !warriorTitleColors.includes(id) && GameUtil.checkItem(id, 1);
    if (!count && GameConfig.getSheetList('warriorTitleColor', 'id').some(isNewColor)) count = 1;
    GameData.featureData.getFeature(FeatureId.TITLES).setTipNum(count);
  }

  private setWarriorTitleActivate({ templateId, expireTime = 0, warriorTitleTime }: TitleRecord) {
    this.answered('activeWarriorTitle', templateId);
    const { simpleData } = GameData.profile;
    if (!GameConfig.getWarriorTitleTemplate(templateId)) return;
    simpleData.warriorTitlesMap = { ...simpleData.warriorTitlesMap, [templateId]: expireTime };
    if (warriorTitleTime) this.setWarriorTitleTime(warriorTitleTime);
    simpleData.warriorTitleMap[templateId]?.update();
    simpleData.event('WARRIOR_TITLE_UPDATE');
    this.checkWarriorTitle();
    TipsView.showAlert('啟動成功');
  }

  private setWarriorTitleColorActivate(colorId: number) {
    this.answered('activeWarriorTitleColor', colorId);
    const { simpleData } = GameData.profile;
    if (!GameConfig.getWarriorTitleColorTemplate(colorId)) return;
    simpleData.warriorTitleColors = [...new Set([...(simpleData.warriorTitleColors ?? []), colorId])];
    simpleData.event('WARRIOR_TITLE_COLOR_UPDATE');
    this.checkWarriorTitle();
    this.notify('WARRIOR_TITLE_ACTIVE', colorId);
  }

  private setWarriorTitleChange(worn: Answers[2953]) {
    const { profile } = GameData;
    profile.change(worn);
    this.answeredUpTo(['equipWarriorTitle', 'unequipWarriorTitle', 'changeWarriorTitleColor'], ([id], method) => {
      if (method === 'changeWarriorTitleColor') return profile.warriorTitleColor === id;
      return Object.values(profile.warriorTitle).includes(id as number) === (method === 'equipWarriorTitle');
    });
    GameData.pveData.currScene?.refreshOwnName();
    this.notify('WARRIOR_TITLE_CHANGE');
  }

  private setWarriorTitleExpired(templateId: number) {
    const { profile } = GameData;
    const { simpleData } = profile;
    const { [templateId]: expired, ...others } = simpleData.warriorTitlesMap ?? {};
    if (expired === undefined) return;
    simpleData.warriorTitlesMap = others;
    simpleData.warriorTitleMap[templateId]?.update();
    simpleData.event('WARRIOR_TITLE_UPDATE');
    this.checkWarriorTitle();
    const worn = Object.entries(profile.warriorTitle);
    const left = worn.filter(([, id]) => id !== templateId);
    if (left.length < worn.length) this.setWarriorTitleChange({ warriorTitle: Object.fromEntries(left) });
  }

  private setWarriorTitleTime(times: Record<number, number>) {
    const { simpleData } = GameData.profile;
    simpleData.warriorTitlesMap = { ...simpleData.warriorTitlesMap, ...times };
    simpleData.event('WARRIOR_TITLE_UPDATE');
    this.checkWarriorTitle();
  }

  /** The item's title was there for good already, so it became something else. */
  private setWarriorTitleConsume(awards: Goods[]) {
    this.answered('activeWarriorTitle');
    showAwards(awards);
  }
}
