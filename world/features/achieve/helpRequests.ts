import { Channel } from '@/conf/ChannelConstants';
import { ChatType } from '@/conf/ChatConstants';
import type { ChatRecord } from '@/model/meta/social/ChatMsg';
import { shared } from '../../game/area';
import type { World } from '../../game/World';
import { needRow, row } from '../../sheets';
import { type Audience, plain, post, rewrite, type Speaker, write } from '../social/chat';
import { type RequestEnd, requestButton } from '../social/requestButton';

interface Request {
  templateId: number;
  message: ChatRecord;
}

/** Calls for help with hidden achievements and rumours that stand in the chat and can still be answered. */
const requestsOf = shared('helpRequests', () => ({ open: [] as Request[] }));

export function askForHelp(world: World, from: Speaker, templateId: number, audience?: Audience) {
  const request = { templateId, message: write(world, from, Channel.WORLD, '', { type: ChatType.REQUEST }) };
  requestsOf(world).open.push(request);
  post(world, messageOf(request), audience);
}

export const isAsking = (world: World, profileId: number, templateId: number, msgId: number) =>
  requestsOf(world).open.some((one) => isOf(one, profileId, templateId) && one.message.id === msgId);

/** Ends what somebody has asked about an achievement, and changes its button for everybody. */
export function endRequests(world: World, profileId: number, templateId: number, end: RequestEnd) {
  close(world, end, (request) => isOf(request, profileId, templateId));
}

export function endOldRequests(world: World) {
  close(world, { overdue: 1 }, ({ message }) => !world.clock.isToday(message.sendTime!));
}

function close(world: World, end: RequestEnd, isMeant: (request: Request) => boolean) {
  const requests = requestsOf(world);
  for (const request of requests.open.filter(isMeant)) rewrite(world, messageOf(request, end));
  requests.open = requests.open.filter((request) => !isMeant(request));
}

const isOf = (request: Request, profileId: number, templateId: number) =>
  request.message.fromId === profileId && request.templateId === templateId;

/** What is looked for. The ids of achievements and rumours differ. */
function goalOf(templateId: number) {
  const rumor = row('guRumor', templateId);
  return rumor
    ? { key: 'guHelp', what: '隱藏傳聞', name: rumor.name ?? '' }
    : { key: 'achieveHelp', what: '隱藏成就', name: needRow('achieveQuest', templateId).name ?? '' };
}

function messageOf({ templateId, message }: Request, end?: RequestEnd): ChatRecord {
  const helper = end && 'responder' in end ? end.responder : null;
  const { key, what, name } = goalOf(templateId);
  const link = [key, message.fromId!, templateId, message.id, message.sendTime!];
  const button = requestButton(message.fromId!, helper === null ? '等待協助' : '已獲協助', link, end);
  const thanks = helper === null ? '' : `<br>多謝<#g>${plain(helper)}<#n>相助！`;
  return { ...message, content: `${what}<#o>【${plain(name)}】<#n>苦尋不得，求大俠指點！${thanks}<br>${button}` };
}
