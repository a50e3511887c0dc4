// Puts the chart page, its script and the chart library into one text, so that the page needs neither files nor network.
// Metro and Jest call this when they start.
const { existsSync, readFileSync, writeFileSync } = require('node:fs');
const path = require('node:path');

const { buildSync } = require('esbuild');

const source = path.join(__dirname, '../src/Exchange/Detail/Graph/page');
const target = path.join(__dirname, '../assets/chartPage.js');

const escaped = (letter) => `\\u${letter.charCodeAt(0).toString(16).padStart(4, '0')}`;

exports.writeChartPage = () => {
  const { outputFiles } = buildSync({
    entryPoints: [path.join(source, 'main.ts')],
    bundle: true,
    minify: true,
    target: ['chrome80', 'safari15'],
    write: false,
  });
  // Hermes keeps a text with two bytes a letter as soon as one letter is not ASCII.
  const script = outputFiles[0].text.replace(/[\u0080-\uffff]/g, escaped);
  const html = readFileSync(path.join(source, 'page.html'), 'utf8').replace(
    '</body>',
    () => `<script>${script}</script></body>`,
  );
  const content = `export const chartPage = ${JSON.stringify(html)};\n`;
  if (!existsSync(target) || readFileSync(target, 'utf8') !== content) writeFileSync(target, content);
};
