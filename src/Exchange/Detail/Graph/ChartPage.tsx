import { lazyCode } from '@/components/stack/lazyScreen';
import { ChartFrame } from '@/platform/ChartFrame';
import type { ChartFrameProps } from '@/platform/chartFrameTypes';

const useChartPage = lazyCode(async () => (await import('@/assets/chartPage')).chartPage);

/** The frame with the page that draws both charts. With its library the page is large, so it loads by itself. */
export function ChartPage(props: Omit<ChartFrameProps, 'html'>) {
  const html = useChartPage();
  return html ? <ChartFrame {...props} html={html} /> : null;
}
