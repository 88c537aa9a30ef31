import { popup, registerScreens } from '@/view';
import { ClanCmd } from '../commands';
import { forMembers } from '../members';
import { ClanViewMediator } from './ClanViewMediator';
import { NewClanView } from './NewClanView';

registerScreens([forMembers(popup(ClanCmd, ClanViewMediator, () => new NewClanView()))]);
