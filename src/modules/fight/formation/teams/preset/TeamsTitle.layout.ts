/*
 * Lays out the title bar; TeamsTitle replaces the title given here.
 */
import { node, titleBar } from '@/component/layout';

export default node('View', { width: 720, height: 84 }, [titleBar({ title: '跨服陣容', mark: '陣' })]);
