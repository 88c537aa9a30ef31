import { type RowOf, sheet } from '../../../game/sheet';

/** Icons at the side of the scene (type 1), and activities that run now (type 2). An icon is that of a feature. */
export default sheet<RowOf<'prompt'>>([
  { id: 1004, type: 1, icon: '7001', name: '入盟申請' },
  { id: 1005, type: 1, icon: '70010101', name: '申請通過' },
  { id: 1006, type: 1, icon: '10050106', name: '組隊邀請' },
  { id: 1007, type: 1, icon: '100213', name: '外送逾時' },
  { id: 1008, type: 1, icon: '5008', name: '千抽將盡' },
  { id: 1009, type: 1, icon: '10030601', name: '釣魚組隊' },
  { id: 1010, type: 1, icon: '100217', name: '靈蠱邀請' },
  { id: 1013, type: 1, icon: '10050108', name: '層主易位' },
  { id: 1015, type: 1, icon: '31020', name: '已離開隊伍' },
  { id: 1016, type: 1, icon: '31020', name: '入隊通過' },
  { id: 1017, type: 1, icon: '31020', name: '隊伍解散' },
  { id: 1018, type: 1, icon: '3102002', name: '入隊申請' },
  { id: 1019, type: 1, icon: '10030603', name: '田裡有動靜' },
  { id: 1020, type: 1, icon: '31020', name: '三才組隊' },
  { id: 1021, type: 1, icon: '18001', name: '成就協助' },
  { id: 2001, type: 2, icon: '13001', name: '品劍大會進行中' },
  { id: 2002, type: 2, icon: '21001', name: '潛龍會開放中' },
  { id: 2003, type: 2, icon: '700107', name: '仙盟戰進行中' },
  { id: 2007, type: 2, icon: '501820', name: '靈寵賽跑開跑了' },
  { id: 2008, type: 2, icon: '31020', name: '三才縱橫開放中' },
]);
