import { FeatureId } from '@/conf/feature/FeatureId';
import { GameConfig } from '@/conf/GameConfig';
import { PropertyConstants } from '@/conf/PropertyConstants';
import { Facade, type Notice } from '@/core/mvc';
import { AlertContext, AlertView, GuideView, TipsView } from '@/core/ui';
import type { PointerEvt } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import { EquipChainContext } from '@/model/meta/gear/EquipChainContext';
import type { WarriorEquip } from '@/model/meta/gear/WarriorEquip';
import type { WarriorChain } from '@/model/meta/warrior/WarriorChain';
import { WarriorInfoContext } from '@/model/meta/warrior/WarriorInfoContext';
import { EquipService } from '@/model/service/common/gear/EquipService';
import { ProfileService } from '@/model/service/common/profile/ProfileService';
import { QuestsService } from '@/model/service/common/quests/QuestsService';
import { GameResource } from '@/utils/GameResource';
import { AbstractPopupMediator } from '@/view';
import {
  EquipChainCmd,
  EquipDetailCmd,
  EquipReplaceCmd,
  EquipResultUpCmd,
  EquipStrengthenCmd,
  WarriorFcCmd,
  WarriorFormCmd,
  WarriorResetCmd,
} from '../../commands';
import { EquipForgeResultView } from './EquipForgeResultView';
import { EquipResultView } from './EquipResultView';
import { EquipResultViewMediator } from './EquipResultViewMediator';
import type { EquipView } from './EquipView';
import { WarriorUpgradeView } from './WarriorUpgradeView';
import { WarriorUpgradeViewMediator } from './WarriorUpgradeViewMediator';

/** Of the heroes' store: tells the guides that the player has tried to dress somebody. */
const FLAG_DRESSED = 1;
const DRESS_GUIDE = 101;
const DRESS_MAJOR_GUIDE = 11805;
/** The level panel leaves the plate of power in sight. */
const PANEL_GAP = 24;

declare module '@/core/mvc' {
  interface Notifications {
    EQUIP_VIEW_CLOSE: undefined;
  }
}

export class EquipViewMediator extends AbstractPopupMediator<EquipView> {
  /** A level that a forging has brought waits until the forged piece has been seen. */
  private risenChain: WarriorChain | null = null;

  constructor(
    view: EquipView,
    private readonly request: WarriorInfoContext,
  ) {
    super(view);
  }

  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    view.on('EQUIP', this, this.openEquip);
    view.on('mousedown', this, this.onWarriorUpgradeViewClose);
    view.on('SWITCH_WARRIOR', this, this.onSwitchWarrior);
    view.on('CLIKC_FC_DETAIL', this, () => WarriorFcCmd.start(view.warrior));
    view.formBtn.on('click', this, () => WarriorFormCmd.start(view.warrior.getForm()));
    view.bottomView.upgradeBtn.on('click', this, this.openUpgradeView);
    view.resetBtn.on('click', this, this.onReset);
    view.fastDressBtn.on('click', this, this.allEquip);
    view.equipChainBtn.on('click', this, this.openChain);
    GameData.profile.on('PROFILE_LEVEL_UPDATE', this, this.onMajorLevel);
    this.followRequest();
  }

  override listNotify(): void {
    super.listNotify();
    const { view } = this;
    this.onNotify('WARRIOR_LEVEL_UP', ({ data: [, stopped] }) => view.bottomView.setWarriorLevelUp(stopped));
    this.onNotify('WARRIOR_RESET', () => view.bottomView.showLevel());
    this.onNotify('WARRIOR_EQUIP_SUCCESS', this.onEquipSucc);
    this.onNotify('EQUIP_SUCC_EFFECT', ({ data }) => view.getCell(data)?.flash());
    this.onNotify('EQUIP_CHAIN_LEVEL_UP', this.onChainLevelUp);
    this.onNotify('EQUIP_FORGE_RESULT_CLOSE', this.openChainResult);
  }

  override onReconnected(): void {
    this.view.bottomView.showLevel();
  }

  override onRemove(): void {
    TipsView.hideGuideTip();
    if (this.risenChain) this.notify('EQUIP_CHAIN_RESULT_CLOSE');
    this.risenChain = null;
    EquipForgeResultView.clear();
    this.notify('EQUIP_VIEW_CLOSE');
    this.getService(QuestsService).checkQuestsStatus();
    super.onRemove();
  }

  /** Does what the frame was opened for. */
  private followRequest(): void {
    const { type, equip } = this.request;
    if (type === WarriorInfoContext.LEVEL) this.openUpgradeView();
    else if (type === WarriorInfoContext.CHAIN) this.openChain();
    else if (!equip) return;
    else if (type === WarriorInfoContext.FORGE) EquipDetailCmd.start(equip);
    else if (type === WarriorInfoContext.STRENGTHEN) EquipStrengthenCmd.start(equip);
    else this.pointAt(equip);
  }

  private pointAt({ category }: WarriorEquip): void {
    const cell = this.view.getCell(category.id);
    if (cell) TipsView.showGuideTip(cell);
  }

  private onSwitchWarrior(): void {
    TipsView.hideGuideTip();
    this.onWarriorUpgradeViewClose();
    // Events of views rise, so the panel inside the page doesn't hear this one.
    Facade.getMediator(EquipResultViewMediator)?.onSwitchWarrior(this.view.warrior);
  }

  private onMajorLevel(): void {
    if (this.view.warrior.isMajor()) this.view.bottomView.showLevel();
  }

  private openEquip(slot: WarriorEquip): void {
    TipsView.hideGuideTip();
    if (slot.item) EquipDetailCmd.start(slot);
    else EquipReplaceCmd.start(slot);
  }

  private openChain(): void {
    EquipChainCmd.start(new EquipChainContext(this.view.warrior));
  }

  private openUpgradeView(): void {
    if (this.hasMediator(WarriorUpgradeViewMediator)) return;
    const { view } = this;
    const panel = view.addChild(new WarriorUpgradeView(view.warrior));
    panel.bottom = view.bg.bottom + PANEL_GAP;
    // Presses on the panel itself don't close it.
    panel.on('mousedown', null, (e: PointerEvt) => e.stopPropagation());
    this.registerMediator(new WarriorUpgradeViewMediator(panel));
  }

  private onWarriorUpgradeViewClose(): void {
    this.removeMediatorByType(WarriorUpgradeViewMediator);
  }

  /** Puts on what is stronger than the worn piece, in one request. */
  private allEquip(): void {
    const { warrior, fastDressLevel } = this.view;
    if (warrior.level < fastDressLevel) {
      TipsView.showAlert(GameResource.fill('夥伴等級達到{0}級開啟一鍵穿裝', fastDressLevel));
      return;
    }
    GameData.warriorData.addFlag(FLAG_DRESSED);
    GuideView.check(false);
    const better = warrior.gear.equipList.flatMap(({ category, item }) => {
      const best = warrior.gear.getFirstFcEquip(category);
      return best && (!item || best.getFc() > item.getFc()) ? [best.id] : [];
    });
    if (better.length) this.getService(EquipService).equip(warrior.templateId, better);
    else TipsView.showAlert('沒有更好的裝備可穿戴');
    const profile = this.getService(ProfileService);
    profile.finishGuide(DRESS_GUIDE);
    if (warrior.isMajor()) profile.finishGuide(DRESS_MAJOR_GUIDE);
  }

  private onReset(): void {
    const { warrior } = this.view;
    const { featureData, resonateTroughData } = GameData;
    if (!warrior.recruited) return;
    const open = () => WarriorResetCmd.start(warrior);
    if (warrior.level <= 1) TipsView.showAlert('1級夥伴無法重生');
    else if (
      featureData.isFeatureOpen(FeatureId.RESONANCE_TROUGH) &&
      resonateTroughData.warriorList.includes(warrior)
    ) {
      AlertView.confirm(
        new AlertContext('該夥伴正在共鳴臺上，重生將影響共鳴槽位中其他夥伴的共鳴效果，是否確認重生？', open),
      );
    } else open();
  }

  private onEquipSucc({ data: { oldWarriorVO, newWarriorVO } }: Notice<'WARRIOR_EQUIP_SUCCESS'>): void {
    const keys = oldWarriorVO && newWarriorVO ? PropertyConstants.DEFAULT_PROP_LIST : [];
    const [before, now] = [oldWarriorVO, newWarriorVO].map((record) => PropertyConstants.pick(record ?? {}, keys));
    for (const key of keys) {
      const change = (now[key] ?? 0) - (before[key] ?? 0);
      const text = `${change > 0 ? '+' : ''}${PropertyConstants.getFormatValue(key, change)}`;
      if (change) TipsView.showTip(PropertyConstants.getColonTitle(key) + text);
    }
    GuideView.check();
  }

  private onChainLevelUp({ data: chain }: Notice<'EQUIP_CHAIN_LEVEL_UP'>): void {
    this.risenChain = chain;
    if (!EquipForgeResultView.instance) this.openChainResult();
  }

  private openChainResult(): void {
    const chain = this.risenChain;
    if (!chain) return;
    this.risenChain = null;
    const reached = GameConfig.getEquipChainTemplate(chain.getChainWarrior().gear.getEquipChainLevel());
    if (reached?.skillList.length) EquipResultUpCmd.start(chain);
    else if (!this.hasMediator(EquipResultViewMediator)) {
      this.registerMediator(new EquipResultViewMediator(this.view.addChild(new EquipResultView(chain))));
    }
  }
}
