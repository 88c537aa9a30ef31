import type { NoticeOf } from '@/core/mvc';
import { TextUtil } from '@/media/TextUtil';
import { askUnless, silencedThisLogin } from '@/model/meta/askUnless';
import { GameData } from '@/model/meta/GameData';
import { GameUtil } from '@/model/meta/GameUtil';
import {
  ApexWarrior,
  EQUIP,
  type Growth,
  LEVEL,
  type PartnerRecord,
  STAR,
  TALENT,
  WEAPON,
} from '@/model/meta/tournament/ApexWarrior';
import type { PartnerData, PreTarget } from '@/model/meta/tournament/PartnerData';
import { placeInChain } from '@/model/service/common/gear/slots';
import { payQuestion } from '@/model/service/common/pay/payQuestion';
import { afterBanner } from '@/model/service/common/quests/stage';
import { WarriorRecruitCmd } from '@/modules/major/commands';
import { CallLater } from '@/utils/CallLater';
import { TournamentService } from './TournamentService';

const REQUESTS: Record<Growth, string> = {
  [LEVEL]: 'upgradeLevel',
  [STAR]: 'upgradeStar',
  [TALENT]: 'upgradeTalent',
  [EQUIP]: 'upgradeEquip',
  [WEAPON]: 'upgradeWeaponStar',
};
const AWAKENING = 'upgradeAwaken';

/** A partner on a cell of the formation. */
export interface PlacedPartner {
  templateId: number;
  pos?: number;
}

/** What a tournament with partners of its own does with them: they are recruited, raised and placed. */
export abstract class PartnerService extends TournamentService {
  abstract override readonly data: PartnerData;
  /** How the screens hear of it. `raised` tells whether that has brought an activation. */
  abstract readonly notices: {
    recruited: NoticeOf<ApexWarrior>;
    raised: NoticeOf<boolean>;
    placed: NoticeOf;
    chainChosen: NoticeOf;
  };

  protected abstract openMatch(): void;
  /** Asks for how the tournament stands, as far as that shows outside its screens, and counts it. */
  protected abstract checkActivity(): void;

  override onRegister() {
    super.onRegister();
    this.onNotify('AREA_ACTIVITY_STAGE_CHANGE', ({ data }) => data === this.activity && this.onStageChange());
  }

  override onInitialize() {
    super.onInitialize();
    const { recruitItem, upgradeItem } = this.data.terms;
    for (const id of [recruitItem, upgradeItem]) GameData.itemData.getDefaultItem(id).onUpdate(this, this.checkTipNum);
    this.checkWarriorChain();
    if (!this.activity) return;
    this.checkRun();
    this.checkActivity();
  }

  /** Asks for an opponent. Both answers open the matching. */
  getPreTarget(): void {
    this.rpcOnce(this.remote, 'getPreTarget', [], null);
  }

  challenge(): void {
    this.getPreTarget();
  }

  onRecruit(partner: ApexWarrior): void {
    const { terms } = this.data;
    const price = { id: terms.recruitItem, num: terms.sheets.partner(partner.templateId)?.cardNum ?? 0 };
    if (!GameUtil.checkItemConsume(price, true, true)) return;
    const text = `是否花費{0}招募${TextUtil.escape(partner.getFormTemplate().name)}？`;
    const until = () => !GameData.areaActivityData.getAreaActivity(this.activityId)?.isRunning();
    const recruit = { price: () => price, text, pay: () => this.recruitSure(partner) };
    askUnless(silencedThisLogin(this.data, 'loginRecruitedAlert'), payQuestion(recruit, { title: '招募', until }));
  }

  recruitSure({ templateId }: ApexWarrior): void {
    this.rpcOnce(this.remote, 'recruit', [templateId]);
  }

  /** True when it was asked for. What it costs is checked here, and only here is the player told what he lacks. */
  upgrade(kind: Growth, partner: ApexWarrior): boolean {
    const step = partner.getNextStep(kind);
    const isAwakening = kind === STAR && partner.awakensNext;
    const request = isAwakening ? AWAKENING : REQUESTS[kind];
    if (!step || partner.getMissingStar(kind) || this.isAsked(request, partner.templateId)) return false;
    if (kind === WEAPON && !partner.isOwn) return false;
    // What an awakening takes is the server's business alone.
    if (!isAwakening && !GameUtil.checkItem(this.data.terms.upgradeItem, step.consume, true, true)) return false;
    this.rpcStep(this.remote, request, [partner.templateId, ...(isAwakening ? [] : this.priceRead(step.consume))]);
    return true;
  }

  selectEquipChainSkill(templateId: number, chainId: number, pos: number): void {
    this.rpcLast(this.remote, 'selectEquipChainSkill', [templateId, chainId, pos], `${templateId} ${chainId}`);
  }

  /** Saves the whole formation: a partner's template → his cell. */
  changeFormation(cells: Record<number, number>): void {
    this.rpcLast(this.remote, 'changeFormation', [cells], null);
  }

  /** Marks whoever can be recruited or raised with what the bag holds, and counts both. */
  protected markPartners(): { recruits: number; raises: number } {
    const { recruitedList, unrecruitedList, terms } = this.data;
    const [tokens, stones] = [terms.recruitItem, terms.upgradeItem].map((id) => GameData.itemData.getItemNum(id));
    const { FLAG_RECRUITABLE, FLAG_OF } = ApexWarrior;
    for (const partner of unrecruitedList) {
      const price = terms.sheets.partner(partner.templateId)?.cardNum ?? Number.POSITIVE_INFINITY;
      partner.setFlag(FLAG_RECRUITABLE, this.canGrow && price <= tokens);
    }
    for (const partner of recruitedList) {
      // The answer to his recruitment may have been lost.
      partner.removeFlag(FLAG_RECRUITABLE);
      for (const kind of terms.growths) partner.setFlag(FLAG_OF[kind], this.canGrow && partner.canRaise(kind, stones));
    }
    const steps = terms.growths.reduce((flags, kind) => flags | FLAG_OF[kind], 0);
    return {
      recruits: unrecruitedList.filter((partner) => partner.hasFlag(FLAG_RECRUITABLE)).length,
      raises: recruitedList.filter((partner) => partner.hasFlag(steps)).length,
    };
  }

  /** The player has partners whom he may still raise. */
  protected abstract get canGrow(): boolean;

  private checkWarriorChain(): void {
    CallLater.add(this, this.doCheckWarriorChain);
  }

  private doCheckWarriorChain() {
    const own = this.data.getOwnWarriorList();
    for (const partner of own) partner.setFlag(ApexWarrior.FLAG_CHAIN, this.canGrow && partner.gear.hasChainTip());
    const waiting = own.filter((partner) => partner.hasFlag(ApexWarrior.FLAG_CHAIN));
    GameData.featureData.getFeature(this.data.terms.features.chainSkills).setTipNum(waiting.length);
  }

  /** Without a target, nobody was found. */
  protected setPreTarget(target: PreTarget | null = null): void {
    this.answered('getPreTarget');
    this.data.targetInfo = target;
    this.openMatch();
  }

  protected setWarriorList(records: PartnerRecord[] | null): void {
    this.data.setWarriorList(records);
    this.recount();
  }

  protected setWarriorRecruit(record: PartnerRecord): void {
    this.answered('recruit', record.templateId);
    const { data } = this;
    const partner = data.getWarrior(record.templateId);
    if (!partner) return;
    data.recruit(partner);
    partner.setData({ ...record, recruited: true });
    data.recruitChainTemplateWarrior(partner);
    partner.update();
    data.update();
    this.recount();
    // A teammate's is no news for the screens.
    if (!partner.isOwn) return;
    this.notify(this.notices.recruited, partner);
    afterBanner(record, () => WarriorRecruitCmd.start(partner.template.id, undefined, false, partner.formId));
  }

  /** Others have changed, too: by the operator, or by a reset. */
  protected setWarriorUpdate(record: PartnerRecord): void {
    const partner = this.data.getWarrior(record.templateId);
    if (!partner) return;
    partner.setData(record);
    this.data.recruitChainTemplateWarrior(partner);
    partner.update();
    this.recount();
  }

  /** The answer to a raise, which may have been a teammate's. */
  protected setUpgraded(kind: Growth, record: PartnerRecord): void {
    const requests = kind === STAR ? [REQUESTS[kind], AWAKENING] : [REQUESTS[kind]];
    const isAnswer = requests.some((request) => this.isAsked(request, record.templateId));
    for (const request of requests) this.answered(request, record.templateId);
    const { data } = this;
    const partner = data.getWarrior(record.templateId);
    if (!partner) return;
    partner.setData(record);
    const isActivated = data.checkChainWarrior(partner, kind);
    this.recount();
    partner.update();
    if (isAnswer) this.notify(this.notices.raised, isActivated);
  }

  protected setSelectEquipChainSkill(record: PartnerRecord): void {
    const { templateId, chainSkills = {} } = record;
    const asked = Object.keys(chainSkills).find((id) => this.isAsked('selectEquipChainSkill', `${templateId} ${id}`));
    if (asked) {
      const chain = `${templateId} ${asked}`;
      const place = placeInChain(Number(asked), chainSkills[Number(asked)]);
      this.answeredWish('selectEquipChainSkill', ([id, of, pos]) => `${id} ${of}` === chain && pos === place, chain);
    }
    this.setWarriorUpdate(record);
    if (asked) this.notify(this.notices.chainChosen);
  }

  /** Null: nobody stands there any more. */
  protected setFormationUpdate(list: PlacedPartner[] | null): void {
    const { data } = this;
    for (const partner of data.recruitedList) {
      const placed = list?.find(({ templateId }) => templateId === partner.templateId);
      partner.pos = placed ? (placed.pos ?? 0) : -1;
      partner.update();
    }
    this.answeredUpTo('changeFormation', ([cells]) => {
      const wished = Object.entries(cells as Record<number, number>);
      return (
        wished.length === (list ?? []).length && wished.every(([id, pos]) => data.getWarrior(Number(id))?.pos === pos)
      );
    });
    data.update();
    this.notify(this.notices.placed);
  }

  /** Partners, teams and goods last for one run, also when that ended while the player was away. */
  private checkRun(): void {
    const { activity, data } = this;
    if (!activity || activity.runCount === data.runCount) return;
    data.runCount = activity.runCount;
    data.renew();
    data.renewFinals();
  }

  protected onStageChange(): void {
    this.checkRun();
    if (!this.activity?.isRunning()) this.data.renew();
    this.checkWarriorChain();
    this.checkActivity();
  }

  protected recount(): void {
    this.checkTipNum();
    this.checkWarriorChain();
  }
}
