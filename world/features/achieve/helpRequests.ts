import { skinGrid, skinUrl } from '@/component/layout/skins';
import { paper } from '@/component/layout/tokens';
import { Channel } from '@/conf/ChannelConstants';
import { ChatType } from '@/conf/ChatConstants';
import { buttonTag } from '@/engine/text/markup';
import type { ChatRecord } from '@/model/meta/social/ChatMsg';
import { shared } from '../../game/area';
import type { World } from '../../game/World';
import { needRow, row } from '../../sheets';
import { type Audience, plain, post, rewrite, type Speaker, write } from '../social/chat';

interface Request {
  templateId: number;
  message: ChatRecord;
}

/** Why a request is over: somebody has helped, its sender has found the achievement himself, or its day has passed. */
type End = { responder: string } | { selfFind: 1 } | { overdue: 1 };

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
export function endRequests(world: World, profileId: number, templateId: number, end: End) {
  close(world, end, (request) => isOf(request, profileId, templateId));
}

export function endOldRequests(world: World) {
  close(world, { overdue: 1 }, ({ message }) => !world.clock.isToday(message.sendTime!));
}

function close(world: World, end: End, isMeant: (request: Request) => boolean) {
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

function messageOf({ templateId, message }: Request, end?: End): ChatRecord {
  const helper = end && 'responder' in end ? end.responder : null;
  const { key, what, name } = goalOf(templateId);
  const button = buttonTag(key, {
    link: [key, message.fromId, templateId, message.id, message.sendTime].join(),
    ...{ sender: message.fromId!, responder: '$responder', label: helper === null ? '等待協助' : '已獲協助' },
    ...{ senderTex: skinUrl('buttonSmallDisabled'), senderLabelColors: paper[50], grid: skinGrid('buttonSmall')! },
    responderTex: skinUrl('buttonSmallSecondary'),
    ...end,
  });
  const thanks = helper === null ? '' : `<br>多謝<#g>${plain(helper)}<#n>相助！`;
  // A name may hold the sign that ends a colour, within the button's tag too.
  const tag = button.replaceAll('#n', '&#35;n');
  return { ...message, content: `${what}<#o>【${plain(name)}】<#n>苦尋不得，求大俠指點！${thanks}<br>${tag}` };
}
