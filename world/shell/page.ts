// The page around the game: a phone, and beside it, where there is room, the operator's console.
import { LocalValues } from '@/utils/LocalValues';
import { addMissingBuiltIns } from '../../unversion/built-ins';
import type { ConsoleState } from '../http/Console';
import { accountOf } from '../operator/accounts';
import { lookAtAll } from './lookedAt';
import { byId, make } from './make';
import { type Mode, Phone, type SdkOperation, type ShellPart, sdkOperations, shellParts } from './Phone';

declare global {
  interface Window {
    phone: Phone;
  }
}

addMissingBuiltIns(window);

const LOG_LINES = 300;
/** Stage heights, from the shortest phone to the tallest. */
const SIZES = { '720 × 1280': 1280, '720 × 1480': 1480, '720 × 1580': 1580 };
const EDITIONS = {
  android: 'Android',
  ios: 'iOS',
  wm_wx: '微信小遊戲',
  zk_bd: '百度小遊戲',
  zk_ali: '支付寶小遊戲',
  zk_tt: 'TT 小遊戲',
  zk_qg: '快遊戲',
  zk_qd: '渠道版',
};
const MODES: Record<Mode, string> = { ok: '成功', fail: '失敗', silent: '不回答' };

const query = new URLSearchParams(location.search);
const edition = query.get('edition') ?? 'android';
const account = query.get('account') ?? 'player';
/** A small game before the login. */
const game = query.get('game');

const lines = make('pre', { id: 'log' });

function log(line: string) {
  const atEnd = lines.scrollTop + lines.clientHeight >= lines.scrollHeight - 20;
  lines.append(`${line}\n`);
  while (lines.childNodes.length > LOG_LINES) lines.firstChild!.remove();
  if (atEnd) lines.scrollTop = lines.scrollHeight;
}

const post = async (path: string, body?: object) => {
  const answer = await fetch(`/console/${path}`, { method: 'POST', body: body && JSON.stringify(body) });
  return answer.json();
};

const press = (group: string, name: string, value = ''): Promise<string> => post('press', { group, name, value });

const phone = new Phone(byId('app'), byId('splash'), byId('sheet'), {
  edition,
  account,
  game,
  log,
  press,
  async signIn(name) {
    return (await post(`sign-in?account=${encodeURIComponent(name)}`)).token;
  },
  async paid(orderId) {
    const result = await press('shop', '已付款 (訂單編號)', orderId);
    if (result !== '完成') throw new Error(result);
  },
});
window.phone = phone;
if (accountOf(account).practised) lookAtAll({ getItem: LocalValues.get, setItem: LocalValues.set }, Date.now());
phone.open();

/** Choices that take a new start stand in the address, so that a reload keeps them. */
function restartWith(name: string, value: string) {
  query.set(name, value);
  location.search = query.toString();
}

function choose(title: string, options: Record<string, string>, value: string, chosen: (value: string) => void) {
  const select = make('select', { onchange: () => chosen(select.value) });
  for (const [key, text] of Object.entries(options)) select.append(make('option', { value: key }, text));
  if (!Object.hasOwn(options, value)) select.append(make('option', { value }, value));
  select.value = value;
  return make('label', {}, title, select);
}

const group = (title: string, ...children: Node[]) => make('details', {}, make('summary', {}, title), ...children);

/** Buttons of one group, with a text field for those that take something. */
function switches({ name, switches }: ConsoleState['groups'][number]) {
  const field = make('input', { placeholder: '數值' });
  const buttons = switches.map((title) =>
    make('button', { onclick: async () => log(`${title}：${await press(name, title, field.value)}`) }, title),
  );
  return group(name, make('div', { className: 'row' }, field, ...buttons));
}

/** Shows only the buttons that have the word in their own title or in their group's, with their groups open. */
function findSwitches(groups: HTMLDetailsElement[], typed: string) {
  const word = typed.trim().toLowerCase();
  const has = (node: Element) => node.textContent!.toLowerCase().includes(word);
  for (const one of groups) {
    const isMeant = has(one.querySelector('summary')!);
    const controls = [...one.querySelectorAll<HTMLElement>('button, label')];
    for (const control of controls) control.hidden = !isMeant && !has(control);
    one.hidden = controls.every(({ hidden }) => hidden);
    one.open = !!word;
  }
}

function phoneGroup() {
  const events = { pause: '切到背景', resume: '回到前景', backbutton: '返回鍵' } as const;
  const buttons = Object.entries(events).map(([name, title]) =>
    make('button', { onclick: () => phone.raise(name as keyof typeof events) }, title),
  );
  for (const [title, run] of Object.entries(phone.platform?.actions ?? {})) {
    buttons.push(make('button', { onclick: run }, title));
  }
  const parts = shellParts.map((part: ShellPart) =>
    choose(part, { yes: '有', no: '沒有' }, 'yes', (value) => {
      if (value === 'no') phone.missing.add(part);
      else phone.missing.delete(part);
    }),
  );
  const area = choose('安全區', { '0': '無', '44': '瀏海' }, '0', (value) => {
    phone.safeArea = { safeTop: Number(value), safeBottom: value === '0' ? 0 : 34 };
  });
  return group('手機', make('div', { className: 'row' }, ...buttons), area, ...parts);
}

const sdkGroup = () =>
  group(
    'SDK',
    make('button', { onclick: () => phone.logOut() }, '登出帳號'),
    choose('影片廣告', { no: '沒有', yes: '有' }, 'no', (value) => phone.offerVideos(value === 'yes')),
    ...sdkOperations.map((name: SdkOperation) =>
      choose(name, MODES, 'ok', (mode) => {
        phone.modes[name] = mode as Mode;
      }),
    ),
  );

async function showConsole() {
  const state: ConsoleState = await (await fetch('/console/state')).json();
  const accounts = Object.fromEntries(state.accounts.map(({ name, title }) => [name, title]));
  const sizes = Object.fromEntries(Object.entries(SIZES).map(([title, height]) => [height, title]));
  const groups = [phoneGroup(), sdkGroup(), ...state.groups.map(switches)];
  const search = make('input', { id: 'search', type: 'search', placeholder: '尋找開關' });
  search.oninput = () => findSwitches(groups, search.value);
  byId('console').append(
    make('h1', {}, '渡口'),
    choose('帳號', accounts, account, (value) => restartWith('account', value)),
    choose('版本', EDITIONS, edition, (value) => restartWith('edition', value)),
    choose('螢幕', sizes, '1480', (value) => byId('phone').style.setProperty('--tall', value)),
    make('button', { className: 'main', onclick: () => phone.open() }, '重新打開遊戲'),
    search,
    make('div', { id: 'groups' }, ...groups, make('p', { id: 'none' }, '沒有這樣的開關')),
    lines,
  );
  new EventSource('/console/log').onmessage = ({ data }) => log(JSON.parse(data));
}

/** A hidden console needs no connection of its own: it is made once the window has room for it. */
function showConsoleWithRoom() {
  if (getComputedStyle(byId('console')).display === 'none') return;
  removeEventListener('resize', showConsoleWithRoom);
  showConsole();
}

addEventListener('resize', showConsoleWithRoom);
showConsoleWithRoom();
