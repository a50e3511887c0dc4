import { Colors } from '@/components/theme/Colors';

import type { TradeSide } from '../state/records';

export const sideColors: Record<TradeSide, string> = { Sell: Colors.ERROR, Buy: Colors.GREEN };
