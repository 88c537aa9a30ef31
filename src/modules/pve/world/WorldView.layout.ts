import { backButton, bottomBar, node } from '@/component/layout';

/** The map lies below. */
export default node('View', { width: 720 }, [bottomBar([backButton()])]);
