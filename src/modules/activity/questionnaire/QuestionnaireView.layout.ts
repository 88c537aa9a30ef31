/*
 * Places the parts of the questionnaire popup. Several share the same room, because the view shows
 * only those that suit the current stage: optionPanel and answerBox start at the same point, and
 * the three buttons stand on one foot. The view reaches each part by its `var`.
 */
import { button, node, posterFrame, scrollPanel, textArea } from '@/component/layout';

const foot = { centerX: 0, width: 280, bottom: 38 };

export default posterFrame(
  { title: '問卷', mark: '問', poster: 'ui/bg/poster/survey.png', posterHeight: 340, height: 920 },
  [
    node('Box', { var: 'descBox', x: 40, y: 362, width: 592, height: 80 }),
    scrollPanel({ var: 'optionPanel', x: 36, y: 452, width: 600, height: 340 }),
    node('Box', { var: 'answerBox', x: 36, y: 452, width: 600, height: 300 }, [
      textArea({
        var: 'answerArea',
        prompt: '可填寫（回答字數限制為300字）',
        maxChars: 300,
        x: 0,
        y: 0,
        width: 600,
        height: 300,
      }),
    ]),
    node('Box', { var: 'awardBox', x: 40, y: 540, width: 592, height: 112 }),
    button({ var: 'startBtn', label: '開始作答', ...foot }),
    button({ var: 'nextBtn', label: '下一題', ...foot }),
    button({ var: 'receiveBtn', label: '領取', ...foot }),
    node('Box', { var: 'stampBox', x: 336, y: 850 }),
  ],
);
