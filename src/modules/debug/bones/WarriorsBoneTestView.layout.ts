/*
 * Places, from top to bottom, a three-column list of forms, a well for the findings of the check,
 * a grid of sixteen buttons and the bottom bar with a box for the chosen form's name. The view and
 * its mediator reach the widgets by their var names, and waysBox lets the view disable the whole
 * grid at once.
 */
import {
  backButton,
  bottomBar,
  fullFrame,
  list,
  node,
  onPaper,
  panel,
  scrollPanel,
  smallButton,
  title,
  titleBar,
  well,
} from '@/component/layout';

const [COLUMNS, STEP_X, STEP_Y] = [4, 171, 58];
/**
 * Places count from the bottom left, as the row becomes a distance from the lower edge: place 13
 * is column 1, row 3, hence x = 20 + 171 = 191 and bottom = 3 × 58 = 174. The box holds four rows,
 * so place 16 would start at its top edge.
 */
const way = <const Var extends string>(place: number, name: Var, label: string) =>
  smallButton({
    var: name,
    label,
    kind: 'secondary',
    width: 164,
    labelSize: 21,
    x: 20 + (place % COLUMNS) * STEP_X,
    bottom: Math.floor(place / COLUMNS) * STEP_Y,
  });

export default fullFrame({}, [
  titleBar({ title: '骨骼動畫審查' }),
  panel({ left: 14, right: 14, top: 96, bottom: 560 }),
  list({ var: 'warriorList', left: 34, top: 120, width: 652, bottom: 584, repeatX: 3, spaceX: 12, spaceY: 8 }),
  well({ left: 14, right: 14, bottom: 372, height: 178 }),
  title({
    text: '以下為未導出骨骼動畫配置的內容：',
    fontSize: 22,
    color: onPaper.text,
    left: 34,
    bottom: 506,
    height: 36,
  }),
  scrollPanel({ var: 'checkView', left: 34, bottom: 384, width: 652, height: 118 }),
  node('Box', { var: 'waysBox', left: 0, right: 0, bottom: 130, height: 4 * STEP_Y }, [
    way(12, 'warriorInfoBtn', '夥伴介面'),
    way(13, 'warriorPhotoInfoBtn', '圖鑑介面'),
    way(14, 'warriorRecruitBtn', '召喚結果'),
    way(15, 'talkBtn', '對話'),
    way(8, 'teamSkillInfoBtn', '合擊技'),
    way(9, 'warriorFormBtn', '形態介面'),
    way(10, 'apparelBtn', '外觀介面'),
    way(11, 'majorBtn', '主角介面'),
    way(4, 'lotteryBtn', '抽卡介面'),
    way(5, 'carrySwordBtn', '仗劍紅塵介面'),
    way(6, 'lotteryMeetBtn', '舊友重逢'),
    way(7, 'favorBtn', '好感介面'),
    way(0, 'starUpBtn', '升星介面'),
    way(1, 'awakenBtn', '覺醒介面'),
    way(2, 'relationBtn', '友情召喚'),
    way(3, 'giftBtn', '合服禮包'),
  ]),
  bottomBar([
    backButton(),
    smallButton({ var: 'checkBtn', label: '檢查遺漏', right: 28, centerY: 4, width: 160 }),
    node('Box', { var: 'nameBox', x: 130, centerY: 4, width: 380, height: 50 }),
  ]),
]);
