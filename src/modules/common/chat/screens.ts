import { popup, registerScreens } from '@/view';
import { ChatCmd } from '../commands';
import { ChatView } from './ChatView';
import { ChatViewMediator } from './ChatViewMediator';

registerScreens([popup(ChatCmd, ChatViewMediator, (tab) => new ChatView(tab))]);
