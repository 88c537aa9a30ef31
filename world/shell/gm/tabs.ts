// The tabs of the operators' page. Each asks the game for its lists, and gives what it shows.
import { DAY } from '@/utils/spans';
import type { Names } from '../../http/gmPages';
import { make, refill } from '../make';
import {
  action,
  checkBox,
  choice,
  entriesOf,
  heading,
  line,
  note,
  numberField,
  output,
  plainText,
  row,
  search,
  timeField,
} from './controls';
import { call, markStale } from './game';

/** `again` draws the tab anew. */
export type Tab = (again: () => Promise<void>) => Promise<Node[]>;

const [WAITING, RUNNING, CLOSED, NEXT_STAGE, NEXT_DAY] = [1, 2, 3, 4, 5];
const ACTIVITY_KINDS = { activity: '本服活動', areaActivity: '跨服活動', regionActivity: '大區活動' };
const MOMENT = { month: 'numeric', day: 'numeric', hour: '2-digit', minute: '2-digit', hourCycle: 'h23' } as const;
const ACTIVITY_STATES = ['', '等待中', '進行中', '已結束'];
const LISTS = [
  ...['getInfo', 'getCdList', 'getActivityList', 'getTargetLevelTemplateList', 'getMajorQuestsTemplateList'],
  ...['getPvePointGroupList', 'getPveSceneList', 'getMazeList', 'getCurrentMazeLevelList', 'getRecruitedList'],
  ...['getStarList', 'getTalentList', 'getFosterList'],
];

const names: Promise<Names> = fetch('/names').then((answer) => answer.json());

/** A button that asks for something with the numbers in these fields. */
const send = (label: string, method: string, ...fields: { value: string }[]) =>
  action(label, () => call(method, ...fields.map(({ value }) => Number(value))));

const relogin = () => Object.assign(send('重新登入', 'relogin'), { className: 'main' });

const role: Tab = async (again) => {
  const item = search('items', (await names).items, '名稱或編號');
  const feature = search('features', (await names).features, '名稱或編號');
  const count = numberField(100);
  const level = choice(await call('getTargetLevelTemplateList'));
  const account = make('input', { placeholder: '帳號' });
  const saved = make('textarea', { placeholder: '匯出的角色' });
  return [
    line(
      '道具',
      ...item.nodes,
      count,
      action('添加', () => call('addItem', item.id(), Number(count.value))),
    ),
    line(
      '功能',
      ...feature.nodes,
      action('開放', () => call('openFeature', feature.id())),
    ),
    line(
      '等級',
      level,
      action('升級', () => call('levelUpdate', Number(level.value)).then(again)),
    ),
    line(
      '引導',
      send('全部完成', 'guideStatusChange', { value: '1' }),
      send('重來', 'guideStatusChange', { value: '0' }),
    ),
    line('成就', send('全部達成', 'finishAllAchieve')),
    line('加到首頁', send('完成任務', 'addHomePageDebug'), send('領取獎勵', 'addHomePageAward')),
    heading('整個角色（匯入或複製後會重新登入）'),
    line(
      '複製自',
      account,
      action('複製', () => call('copyUser', account.value).then(() => call('relogin'))),
    ),
    row(
      action('匯出', async () => (saved.value = await call('exportUser'))),
      action('匯入', () => call('importUser', saved.value).then(() => call('relogin'))),
    ),
    saved,
  ];
};

const counters: Tab = async (again) => {
  const reset = (label: string, id: number) => action(label, () => call('resetCd', id).then(again));
  return [
    line('所有次數', reset('全部重置', 0)),
    ...entriesOf(await call('getCdList')).map(({ id, name, value, max, buyCount }) => {
      const state = `${buyCount ? `已買${buyCount}　` : ''}${value} / ${max}`;
      return line(`${id} ${name}`, make('small', {}, state), reset('重置', id));
    }),
  ];
};

const story: Tab = async (again) => {
  const { questsList } = await call('getMajorQuestsTemplateList');
  const { sceneList, currScene } = await call('getPveSceneList');
  const quest = choice(questsList, ({ desc }) => plainText(desc));
  const point = choice(entriesOf(await call('getPvePointGroupList')).flatMap(({ pointList }) => pointList));
  const scene = Object.assign(choice(sceneList), { value: currScene });
  const person = search('people', (await names).people, '名稱或編號');
  const outcome = make('div');
  const jump = async () => {
    const { title, msg } = await call('majorQuests', Number(quest.value));
    markStale();
    refill(outcome, heading(title), note(plainText(msg)), row(relogin()));
  };
  return [
    line('主線任務', quest, action('跳轉', jump)),
    outcome,
    point.length ? line('主線關卡', point, send('通關', 'pvePoint', point)) : line('主線關卡', note('已全部通關')),
    line('場景', scene, send('前往', 'enterScene', scene)),
    line(
      '人物',
      ...person.nodes,
      action('跟隨', () => call('followUp', person.id(), true).then(again)),
      action('離開', () => call('followUp', person.id(), false).then(again)),
    ),
    note('通關只打過關卡，不推進任務。要從某一段劇情玩起，請跳轉主線任務。'),
  ];
};

const warriors: Tab = async (again) => {
  const warrior = choice(await call('getRecruitedList'));
  const upgrade = async (title: string, list: string, method: string) => {
    const step = choice(await call(list), ({ value }) => value);
    return line(title, step, send('設定', method, warrior, step));
  };
  return [
    line('夥伴', warrior),
    await upgrade('星級', 'getStarList', 'upgradeWarriorStar'),
    await upgrade('天賦', 'getTalentList', 'upgradeWarriorTalent'),
    await upgrade('修煉', 'getFosterList', 'upgradeWarriorFoster'),
    heading('所有夥伴'),
    row(
      action('全部招募', () => call('recuiteAllWarrior').then(again)),
      send('穿上最好的裝備', 'allWarriorEquip'),
    ),
  ];
};

const fights: Tab = async () => {
  const attacker = search('attackers', (await names).fights, '自己的陣型');
  const defender = search('defenders', (await names).fights, '第一關');
  const outcome = note();
  const link = output();
  const fight = async (count: number) => {
    const sides = await call('makeDebugFightTeam', attacker.id(), defender.id());
    const { wins, rounds } = (await call('debugFight', count)) ?? {};
    const side = ({ warriors, fc }: { warriors: string[]; fc: number }) => `${warriors.join('、')}（戰力${fc}）`;
    outcome.textContent = `${side(sides.attacker)}\n對 ${side(sides.defender)}\n${count}場勝${wins}場，平均${rounds}回合`;
  };
  const records = (await call('debugRecord')).map(({ id, kind, attacker, defender, won }: any) =>
    line(
      `${id} ${kind}：${attacker || '進攻方'} ${won ? '勝' : '負'} ${defender || '防守方'}`,
      send('觀看', 'playRecord', { value: id }),
      action('複製連結', async () => {
        link.value = await call('copyDebugRecord', id);
        link.select();
      }),
    ),
  );
  return [
    line('進攻方', ...attacker.nodes),
    line('防守方', ...defender.nodes),
    row(
      action('打一場', () => fight(1)),
      action('模擬100次', () => fight(100)),
    ),
    outcome,
    heading('戰報'),
    link,
    ...(records.length ? records : [note('還沒有人打過')]),
  ];
};

/** Narrows the list, and stays while the tab is drawn anew. */
const activityFilter = make('input', { placeholder: '名稱、編號或狀態' });

const activities: Tab = async (again) => {
  const moment = (time: number) => new Date(time).toLocaleString('zh-TW', MOMENT);
  const entries = entriesOf(await call('getActivityList')).map(
    ({ kind, id, name, status, stage, launchTime, stopTime }) => {
      const set = (label: string, wish: number) => action(label, () => call(`${kind}Update`, id, wish).then(again));
      const state = `${ACTIVITY_STATES[status] ?? ''}${stage ? `·階段${stage}` : ''}`;
      const times = launchTime ? `${moment(launchTime)} 至 ${moment(stopTime)}` : '沒有排定時間';
      const buttons =
        status === RUNNING
          ? [set('結束', CLOSED), set('下一階段', NEXT_STAGE), set('過一天', NEXT_DAY)]
          : [set('開啟', RUNNING), ...(status === CLOSED ? [set('回到日曆', WAITING)] : [])];
      const title = make(
        'span',
        {},
        `${id} ${name}　`,
        make(status === RUNNING ? 'b' : 'small', {}, state),
        make('time', {}, times),
      );
      return { kind, text: `${id} ${name} ${state}`, node: make('div', { className: 'line' }, title, ...buttons) };
    },
  );
  const narrow = () => {
    for (const { text, node } of entries) node.hidden = !text.includes(activityFilter.value.trim());
  };
  activityFilter.oninput = narrow;
  narrow();
  return [
    line('尋找', activityFilter),
    ...Object.entries(ACTIVITY_KINDS).flatMap(([kind, title]) => [
      heading(title),
      ...entries.filter((entry) => entry.kind === kind).map(({ node }) => node),
    ]),
  ];
};

const mazes: Tab = async () => {
  const maze = choice(await call('getMazeList'));
  const level = choice(await call('getCurrentMazeLevelList'));
  return [
    line('迷宮', maze, send('開啟', 'refreshTheMaze', maze)),
    line('層數', level, send('進入', 'enterTheMaze', level)),
    row(send('刷新迷宮', 'mazeRefresh'), send('預覽本層獎勵', 'mazeLevelAward')),
  ];
};

const system: Tab = async (again) => {
  const info = await call('getInfo');
  const moment = (title: string, time: number, method: string, ...more: number[]) => {
    const chosen = timeField(time);
    const set = action('設定', () => call(method, chosen.time(), ...more).then(again));
    return line(title, chosen.field, set);
  };
  const leap = (label: string, ms: number) =>
    action(label, async () => call('timeChanged', (await call('getInfo')).serverTime + ms).then(again));
  const speed = numberField(info.speed);
  return [
    heading('伺服器'),
    moment('現在', info.serverTime, 'timeChanged'),
    line('前進', leap('一小時', DAY / 24), leap('一天', DAY), leap('一週', 7 * DAY)),
    moment('開服', info.openTime, 'openTimeChanged'),
    moment(
      `第${info.mergeCount + 1}次合服`,
      info.mergeTime || info.serverTime,
      'mergeTimeChanged',
      info.mergeCount + 1,
    ),
    checkBox('版本解鎖', info.versionUnLock, (on) => call('versionUnlock', on)),
    checkBox('防沉迷：今天是假日', info.fcm > 0, (on) => call('updateFcm', Number(on))),
    heading('客戶端'),
    line('遊戲速度', speed, send('設定', 'setSpeed', speed)),
    checkBox('戰鬥可隨時跳過', info.debugFight, (on) => call('setSwitch', 'debugFight', on)),
    row(relogin()),
  ];
};

const free: Tab = async () => {
  const request = make('input', { placeholder: '["addItem", 10100001, 100]' });
  const answer = output();
  const show = async (params: unknown[]) => {
    answer.value = JSON.stringify((await call(...params)) ?? null, null, 2);
  };
  const read = (): unknown[] => {
    try {
      return [JSON.parse(request.value)].flat();
    } catch {
      throw new Error('請求不是 JSON');
    }
  };
  return [
    line(
      '請求',
      request,
      action('送出', () => show(read())),
    ),
    row(answer),
    row(...LISTS.map((name) => action(name, () => show([name])))),
  ];
};

export const tabs: Record<string, Tab> = {
  角色: role,
  次數: counters,
  劇情: story,
  夥伴: warriors,
  戰鬥: fights,
  活動: activities,
  迷宮: mazes,
  系統: system,
  請求: free,
};
