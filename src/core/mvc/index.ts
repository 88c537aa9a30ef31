export { Command, type ModuleName, type ResRequest } from './Command';
export { Facade } from './Facade';
export { Hub } from './Hub';
export { Mediator } from './Mediator';
export { order, whenHere } from './order';
export { ScreenPart } from './ScreenPart';
export { type Call, inOrder, isSettled, Service, type WebSocketLike } from './Service';
export type {
  AnswerCode,
  Answers,
  Ctor,
  Given,
  Notice,
  NoticeHandler,
  NoticeName,
  NoticeOf,
  Notifications,
  Refusal,
} from './types';
export { Wait } from './Wait';
