/** How a line looks that ends lower or higher than it began. */
export interface TrendColors {
  line: string;
  top: string;
  bottom: string;
}

export interface ChartPoint {
  label: string;
  price: number;
}

/** Draws the line, and says what it holds under a finger. Plain script: it runs in a page of its own. */
const script = `
var canvas = document.getElementById('lineChart'), tip = document.getElementById('tip');
var pen = canvas.getContext('2d');
var labels = [], prices = [], low = 0, high = 0, touched = -1;
var colors = { line: 'black', top: 'rgba(0,0,0,0.06)', bottom: 'rgba(0,0,0,0.06)' };

function place(index) {
  var height = canvas.clientHeight, room = height - 24;
  return {
    x: prices.length > 1 ? (index * canvas.clientWidth) / (prices.length - 1) : canvas.clientWidth / 2,
    y: high > low ? 12 + ((high - prices[index]) * room) / (high - low) : height / 2,
  };
}

function draw() {
  var ratio = window.devicePixelRatio || 1, width = canvas.clientWidth, height = canvas.clientHeight || 300;
  canvas.width = width * ratio;
  canvas.height = height * ratio;
  pen.scale(ratio, ratio);
  tip.hidden = touched < 0;
  if (!prices.length) return;

  var fill = pen.createLinearGradient(0, 0, 0, height);
  fill.addColorStop(0, colors.top);
  fill.addColorStop(1, colors.bottom);
  pen.beginPath();
  // From one side to the other, also if there is a single price.
  pen.moveTo(0, place(0).y);
  for (var index = 0; index < prices.length; index += 1) pen.lineTo(place(index).x, place(index).y);
  pen.lineTo(width, place(prices.length - 1).y);
  pen.strokeStyle = colors.line;
  pen.stroke();
  pen.lineTo(width, height);
  pen.lineTo(0, height);
  pen.fillStyle = fill;
  pen.fill();
  if (touched < 0) return;

  var point = place(Math.min(touched, prices.length - 1));
  pen.beginPath();
  pen.arc(point.x, point.y, 4, 0, 2 * Math.PI);
  pen.fillStyle = colors.line;
  pen.fill();
  tip.textContent = labels[touched] + '\\nPrice: ' + prices[touched].toFixed(2);
  tip.style.left = Math.max(0, Math.min(point.x - tip.offsetWidth / 2, width - tip.offsetWidth)) + 'px';
  tip.style.top = (point.y > tip.offsetHeight + 12 ? point.y - tip.offsetHeight - 10 : point.y + 10) + 'px';
}

function touch(event) {
  var way = Math.max(0, Math.min(1, event.clientX / canvas.clientWidth));
  touched = prices.length ? Math.round(way * (prices.length - 1)) : -1;
  draw();
}
function leave() {
  touched = -1;
  draw();
}
canvas.addEventListener('pointerdown', touch);
canvas.addEventListener('pointermove', touch);
canvas.addEventListener('pointerleave', leave);
canvas.addEventListener('pointercancel', leave);
// The page may get its size only after the line.
new ResizeObserver(draw).observe(canvas);

window.updateChartDataWithColors = function (newLabels, newPrices, line, top, bottom) {
  labels = newLabels;
  prices = newPrices;
  low = Math.min.apply(null, prices);
  high = Math.max.apply(null, prices);
  if (touched >= prices.length) touched = -1;
  colors = { line: line, top: top, bottom: bottom };
  draw();
};
`;

const style = `
html, body { height: 100%; margin: 0; overflow: hidden; background: white; }
canvas { display: block; width: 100%; height: 100%; touch-action: pan-y; }
#tip { position: absolute; padding: 6px 8px; border-radius: 6px; background: rgba(0, 0, 0, 0.8); color: white;
  font: 12px sans-serif; white-space: pre; pointer-events: none; }`;

/** Values as they may stand inside a script of a page. */
const literal = (value: unknown) => JSON.stringify(value).replace(/</g, '\\u003c');

const page = (start: string) => `<!doctype html><html><head><meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1, user-scalable=no"><style>${style}</style></head>
<body><canvas id="lineChart"></canvas><div id="tip" role="status" hidden></div>
<script>${script}${start}
if (window.ReactNativeWebView) window.ReactNativeWebView.postMessage('${CHART_READY}');
</script></body></html>`;

/** What a page says once its chart stands. */
export const CHART_READY = 'chart-ready';

/** What `updateChartDataWithColors` of a page takes. */
export const chartValues = (points: readonly ChartPoint[], { line, top, bottom }: TrendColors) => [
  points.map(({ label }) => label),
  points.map(({ price }) => price),
  line,
  top,
  bottom,
];

/** An empty chart, to be filled and kept up to date from outside. */
export const generatePreBaseIntradayHtml = () => page('draw();');

/** A chart with all its points in it. */
export const generateFullHtml = (points: readonly ChartPoint[], colors: TrendColors) =>
  page(`updateChartDataWithColors(...${literal(chartValues(points, colors))});`);
