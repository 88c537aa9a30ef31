import { backButton, barButton, bottomBar } from '@/component/layout';

/** The bar at the foot of each ground of the battle. */
export const battleBar = () =>
  bottomBar([
    backButton(),
    barButton({ var: 'ruleBtn', skin: 'clan/entry_question.png', label: '規則', right: 276 }),
    barButton({ var: 'recordBtn', skin: 'clan/entry_scroll.png', label: '戰報', right: 148 }),
    barButton({ var: 'rankBtn', skin: 'clan/entry_podium.png', label: '排行', right: 20 }),
  ]);
