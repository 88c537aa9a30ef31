import { ClanBuildingMediator } from '@/modules/clan/ClanBuildingMediator';
import { page, popup, registerScreens } from '@/view';
import {
  ClanApplyListCmd,
  ClanHallCmd,
  ClanHornCmd,
  ClanManageCmd,
  ClanMemberChangeCmd,
  ClanRecordCmd,
  ClanRenameCmd,
} from '../commands';
import { HornEditView } from '../HornEditView';
import { forMembers, ownClan } from '../members';
import { ClanApplyListView } from './ClanApplyListView';
import { ClanApplyListViewMediator } from './ClanApplyListViewMediator';
import { ClanHallMemberChangeView } from './ClanHallMemberChangeView';
import { ClanHallMemberChangeViewMediator } from './ClanHallMemberChangeViewMediator';
import { ClanHallMemberHornViewMediator } from './ClanHallMemberHornViewMediator';
import { ClanHallMemberManageView } from './ClanHallMemberManageView';
import { ClanHallMemberManageViewMediator } from './ClanHallMemberManageViewMediator';
import { ClanHallMemberView } from './ClanHallMemberView';
import { ClanHallMemberViewMediator } from './ClanHallMemberViewMediator';
import { ClanHallRankView } from './ClanHallRankView';
import { ClanHallRankViewMediator } from './ClanHallRankViewMediator';
import { ClanHallRecordView } from './ClanHallRecordView';
import { ClanHallRecordViewMediator } from './ClanHallRecordViewMediator';
import { ClanHallView } from './ClanHallView';

import { ClanRenameView } from './ClanRenameView';
import { ClanRenameViewMediator } from './ClanRenameViewMediator';

registerScreens([
  forMembers(popup(ClanHallCmd, ClanBuildingMediator, (feature) => new ClanHallView(feature))),
  page(70010101, () => new ClanHallMemberViewMediator(new ClanHallMemberView(ownClan()))),
  page(70010102, () => new ClanHallRankViewMediator(new ClanHallRankView())),
  forMembers(popup(ClanManageCmd, ClanHallMemberManageViewMediator, (place) => new ClanHallMemberManageView(place))),
  forMembers(
    popup(ClanMemberChangeCmd, ClanHallMemberChangeViewMediator, (member) => new ClanHallMemberChangeView(member)),
  ),
  forMembers(popup(ClanApplyListCmd, ClanApplyListViewMediator, () => new ClanApplyListView(ownClan()))),
  forMembers(popup(ClanHornCmd, ClanHallMemberHornViewMediator, () => new HornEditView(ownClan().horn))),
  forMembers(popup(ClanRenameCmd, ClanRenameViewMediator, () => new ClanRenameView(ownClan()))),
  forMembers(popup(ClanRecordCmd, ClanHallRecordViewMediator, () => new ClanHallRecordView(ownClan().recordList))),
]);
