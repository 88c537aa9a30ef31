import { Command, Facade } from '@/core/mvc';
import { GameData } from '@/model/meta/GameData';
import { RelationList } from '@/model/meta/social/RelationData';
import { RelationService } from '@/model/service/common/social/RelationService';
import { AbstractModule, popup, surface, top } from '@/view';
import { ChatView } from './chat/ChatView';
import { ChatViewMediator } from './chat/ChatViewMediator';
import {
  ChatCmd,
  DecorateChangeCmd,
  DialogueCmd,
  FcmAuthCmd,
  FcmTipCmd,
  FeatureForeshowCmd,
  FeatureNoticeCmd,
  FeatureOpenCmd,
  FriendDeleteCmd,
  FriendRecommendCmd,
  GiftCodeCmd,
  ItemPathCmd,
  MailCmd,
  MailMsgCmd,
  MainCmd,
  NameCmd,
  ProfilePreviewCmd,
  QuestsLastMajorCmd,
  RankClanTypeCmd,
  RankCmd,
  RankGoalCmd,
  RankTypeCmd,
  RelationFriendCmd,
  RenameCmd,
  ResFindCmd,
  SettingCmd,
  SurfaceCmd,
} from './commands';
import { talks } from './dialogue/talks';
import { FcmAuthView } from './fcm/FcmAuthView';
import { FcmAuthViewMediator } from './fcm/FcmAuthViewMediator';
import { FcmTipView } from './fcm/FcmTipView';
import { FcmTipViewMediator } from './fcm/FcmTipViewMediator';
import { FeatureOpenView } from './featureopen/FeatureOpenView';
import { FeatureOpenViewMediator } from './featureopen/FeatureOpenViewMediator';
import { FeatureForeshowView } from './foreshow/FeatureForeshowView';
import { FeatureForeshowViewMediator } from './foreshow/FeatureForeshowViewMediator';
import { FriendDeleteView } from './friend/FriendDeleteView';
import { FriendDeleteViewMediator } from './friend/FriendDeleteViewMediator';
import { FriendRecommendView } from './friend/FriendRecommendView';
import { FriendRecommendViewMediator } from './friend/FriendRecommendViewMediator';
import { RelationFriendView } from './friend/RelationFriendView';
import { RelationFriendViewMediator } from './friend/RelationFriendViewMediator';
import { ItemPathView } from './itempath/ItemPathView';
import { ItemPathViewMediator } from './itempath/ItemPathViewMediator';
import { QuestsLastMajorView } from './lastmajor/QuestsLastMajorView';
import { QuestsLastMajorViewMediator } from './lastmajor/QuestsLastMajorViewMediator';
import { MailMsgView } from './mail/MailMsgView';
import { MailMsgViewMediator } from './mail/MailMsgViewMediator';
import { MailView } from './mail/MailView';
import { MailViewMediator } from './mail/MailViewMediator';
import { MainView } from './main/MainView';
import { MainViewMediator } from './main/MainViewMediator';
import { NameView } from './name/NameView';
import { NameViewMediator } from './name/NameViewMediator';
import { FeatureNoticeView } from './notice/FeatureNoticeView';
import { FeatureNoticeViewMediator } from './notice/FeatureNoticeViewMediator';
import { ProfilePreviewView } from './preview/ProfilePreviewView';
import { ProfilePreviewViewMediator } from './preview/ProfilePreviewViewMediator';
import { RankClanTypeView } from './rank/RankClanTypeView';
import { RankClanTypeViewMediator } from './rank/RankClanTypeViewMediator';
import { RankGoalView } from './rank/RankGoalView';
import { RankGoalViewMediator } from './rank/RankGoalViewMediator';
import { RankTypeView } from './rank/RankTypeView';
import { RankTypeViewMediator } from './rank/RankTypeViewMediator';
import { RankView } from './rank/RankView';
import { RankViewMediator } from './rank/RankViewMediator';
import { ResFindView } from './resfind/ResFindView';
import { ResFindViewMediator } from './resfind/ResFindViewMediator';
import { DecorateChangeView } from './setting/DecorateChangeView';
import { DecorateChangeViewMediator } from './setting/DecorateChangeViewMediator';
import { GiftCodeView } from './setting/GiftCodeView';
import { GiftCodeViewMediator } from './setting/GiftCodeViewMediator';
import { RenameView } from './setting/RenameView';
import { RenameViewMediator } from './setting/RenameViewMediator';
import { SettingView } from './setting/SettingView';
import { SettingViewMediator } from './setting/SettingViewMediator';
import { SurfaceView } from './surface/SurfaceView';
import { SurfaceViewMediator } from './surface/SurfaceViewMediator';

class CommonModule extends AbstractModule {
  protected override readonly screens = [
    popup(MainCmd, MainViewMediator, () => new MainView()),
    surface(SurfaceCmd, SurfaceViewMediator, () => new SurfaceView()),
    popup(NameCmd, NameViewMediator, () => new NameView(true)),
    top(FcmAuthCmd, FcmAuthViewMediator, () => new FcmAuthView(true)),
    popup(FcmTipCmd, FcmTipViewMediator, () => new FcmTipView(true)),
    popup(FeatureForeshowCmd, FeatureForeshowViewMediator, () => new FeatureForeshowView(true)),
    popup(FeatureNoticeCmd, FeatureNoticeViewMediator, (notice) => new FeatureNoticeView(notice)),
    popup(FeatureOpenCmd, FeatureOpenViewMediator, (feature) => new FeatureOpenView(feature)),
    popup(ItemPathCmd, ItemPathViewMediator, (itemId) => new ItemPathView(itemId)),
    popup(QuestsLastMajorCmd, QuestsLastMajorViewMediator, () => new QuestsLastMajorView(true)),
    popup(RelationFriendCmd, RelationFriendViewMediator, (tab) => new RelationFriendView(tab || RelationList.FRIENDS)),
    popup(FriendDeleteCmd, FriendDeleteViewMediator, () => new FriendDeleteView(true)),
    popup(FriendRecommendCmd, FriendRecommendViewMediator, () => new FriendRecommendView(true)),
    popup(ProfilePreviewCmd, ProfilePreviewViewMediator, () => new ProfilePreviewView(true)),
    popup(RankClanTypeCmd, RankClanTypeViewMediator, () => new RankClanTypeView(true)),
    popup(RankCmd, RankViewMediator, () => new RankView()),
    popup(RankGoalCmd, RankGoalViewMediator, (type) => new RankGoalView(type)),
    popup(RankTypeCmd, RankTypeViewMediator, (type) => new RankTypeView(type)),
    popup(SettingCmd, SettingViewMediator, () => new SettingView(true)),
    popup(RenameCmd, RenameViewMediator, () => new RenameView(true)),
    popup(GiftCodeCmd, GiftCodeViewMediator, () => new GiftCodeView(true)),
    popup(DecorateChangeCmd, DecorateChangeViewMediator, () => new DecorateChangeView(true)),
    popup(ChatCmd, ChatViewMediator, (tab) => new ChatView(tab)),
    popup(MailCmd, MailViewMediator, () => new MailView(true)),
    popup(MailMsgCmd, MailMsgViewMediator, (mail) => new MailMsgView(mail)),
    popup(ResFindCmd, ResFindViewMediator, () => new ResFindView(true)),
  ];

  /** People take their turns to speak, and another player's card has to come from the server first. */
  override run(command: Command): void {
    if (command instanceof DialogueCmd) talks.start(command);
    else if (isOthersPreview(command)) Facade.getService(RelationService).getProfilePreview(command.context);
    else super.run(command);
  }
}

function isOthersPreview(command: Command): command is Command<number> {
  const { context } = command;
  return (
    command instanceof ProfilePreviewCmd && typeof context === 'number' && ![0, GameData.profile.id].includes(context)
  );
}

Command.register('common', new CommonModule());
