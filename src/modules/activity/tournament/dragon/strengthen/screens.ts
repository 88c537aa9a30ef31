/*
 * Registers the strengthening hub, the popup of equipment chains and four pages, one for each kind
 * of growth.
 */
import { TipsView } from '@/core/ui';
import { GameData } from '@/model/meta/GameData';
import { type ApexWarrior, EQUIP, type Growth, LEVEL, STAR, TALENT } from '@/model/meta/tournament/ApexWarrior';
import { guarded, page, popup, registerScreens } from '@/view';
import { DragonCmd, DragonEquipChainCmd } from '../../../commands';
import { PartnerChainView } from '../../partner/PartnerChainView';
import { PartnerHubView } from '../../partner/PartnerHubView';
import { PartnerPageView } from '../../partner/PartnerPageView';
import { DragonEquipChainViewMediator } from './DragonEquipChainViewMediator';
import { DragonPageMediator } from './DragonPageMediator';
import { DragonViewMediator } from './DragonViewMediator';

/**
 * Takes its arguments in two steps: the kind is fixed at registration, the partner comes when the
 * page opens. So one view and one mediator class serve all four pages.
 */
const raising = (kind: Growth) => (partner: ApexWarrior) => new DragonPageMediator(new PartnerPageView(partner, kind));

// The hub opens only for a player with at least one partner; with an empty list he gets a tip and
// no popup is opened.
registerScreens([
  guarded(
    (_, open) =>
      GameData.dragonData.recruitedList.length ? open() : TipsView.showAlert('還沒有招募夥伴，請先去招募夥伴吧'),
    popup(DragonCmd, DragonViewMediator, (partner) => new PartnerHubView(GameData.dragonData, partner)),
  ),
  popup(DragonEquipChainCmd, DragonEquipChainViewMediator, (partner) => new PartnerChainView(partner)),
  page(210010101, raising(LEVEL)),
  page(210010102, raising(STAR)),
  page(210010103, raising(TALENT)),
  page(210010104, raising(EQUIP)),
]);
