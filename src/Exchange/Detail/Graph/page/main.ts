// This folder is the page inside the chart's frame. It is bundled by itself and knows nothing of the application.
import { on, send } from './bridge';
import { showDepthChart } from './depthChart';
import { showPriceChart } from './priceChart';

on('priceChart', ({ settings }) => showPriceChart(settings));
on('depthChart', ({ settings }) => showDepthChart(settings));
send({ type: 'ready' });
