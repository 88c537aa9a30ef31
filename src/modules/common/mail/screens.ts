import { popup, registerScreens } from '@/view';
import { MailCmd, MailMsgCmd } from '../commands';
import { MailMsgView } from './MailMsgView';
import { MailMsgViewMediator } from './MailMsgViewMediator';
import { MailView } from './MailView';
import { MailViewMediator } from './MailViewMediator';

registerScreens([
  popup(MailCmd, MailViewMediator, () => new MailView(true)),
  popup(MailMsgCmd, MailMsgViewMediator, (mail) => new MailMsgView(mail)),
]);
