import { createSignal } from '../windows/host/signal';

export type Reload = { onRefresh: () => void; isRefreshing: boolean; windowId?: number };

/** What a browser's user can reload on the screen in sight. The newest comes last. */
export const reloadsInSight = createSignal<readonly Reload[]>([]);
