import { backButton, barButton, bottomBar, button, label, node, onDark, title, veil } from '@/component/layout';

const FOOT = 122;
const PANEL = { bottom: FOOT + 16, width: 440, height: 178 };

export default node('View', { width: 720 }, [
  node('Box', { x: 12, top: 16, width: 250, height: 44 }, [
    veil({ left: 0, right: 0, top: 0, bottom: 0 }),
    node('Sprite', { var: 'cdBox', x: 12, y: 5 }),
  ]),
  node('Box', { x: 272, top: 16, width: 164, height: 44, mouseEnabled: false }, [
    veil({ left: 0, right: 0, top: 0, bottom: 0 }),
    title({ text: '妖獸秘境', color: onDark.text, centerX: 0, y: 0, height: 44 }),
  ]),
  node('Sprite', { var: 'scoreBox', x: 12, top: 84 }),
  node('Sprite', { var: 'rankBox', right: 0, top: 16, width: 274 }),
  node('Box', { var: 'monsterPanel', x: 140, ...PANEL }, [
    veil({ left: 0, right: 0, top: 0, bottom: 0 }),
    node('Box', { var: 'monsterText', left: 0, right: 0, y: 14, height: 32 }),
    label({ var: 'bossTime', fontSize: 20, color: onDark.soft, centerX: 0, y: 46, height: 30 }),
    button({ var: 'monsterBtn', label: '前往挑戰', centerX: 0, y: 86 }),
  ]),
  node('Box', { var: 'bossPanel', x: 140, ...PANEL, visible: false }, [
    veil({ left: 0, right: 0, top: 0, bottom: 0 }),
    node('Box', { var: 'bossText', left: 0, right: 0, y: 28, height: 36 }),
    button({ var: 'bossBtn', label: '前往挑戰', centerX: 0, y: 86 }),
  ]),
  bottomBar([
    backButton(),
    barButton({ var: 'formationBtn', skin: 'clan/entry_flag.png', label: '佈陣', x: 190, y: 12 }),
    barButton({ var: 'recordBtn', skin: 'clan/entry_scroll.png', label: '戰報', x: 310, y: 12 }),
    barButton({ var: 'rankBtn', skin: 'clan/entry_podium.png', label: '排行', x: 430, y: 12 }),
    barButton({ var: 'ruleBtn', skin: 'clan/entry_question.png', label: '規則', x: 550, y: 12 }),
  ]),
]);
