/** What the page says when its document is drawn, or can't be. */
export const PDF_DRAWN = 'drawn';
export const PDF_FAILED = 'failed';

const SCALE = 1.5;

/** The places of the pages stand in their order before the first is drawn, whichever is ready first. */
const draw = `
const say = (text) => window.ReactNativeWebView && window.ReactNativeWebView.postMessage(text);
const bytes = Uint8Array.from(atob(data), (letter) => letter.charCodeAt(0));
globalThis.pdfjsLib.getDocument({ data: bytes }).promise
  .then((pdf) => {
    const container = document.getElementById('pages');
    const canvases = Array.from({ length: pdf.numPages }, () => container.appendChild(document.createElement('canvas')));
    return Promise.all(canvases.map(async (canvas, index) => {
      const page = await pdf.getPage(index + 1);
      const viewport = page.getViewport({ scale: ${SCALE} });
      canvas.width = viewport.width;
      canvas.height = viewport.height;
      await page.render({ canvas, viewport }).promise;
    }));
  })
  .then(() => say('${PDF_DRAWN}'), () => say('${PDF_FAILED}'));`;

interface Parts {
  /** The document as base64 text. */
  data: string;
  renderer: string;
  worker: string;
}

/** A page that draws all pages of a document below one another. It holds all it needs and loads nothing. */
export const pdfPage = ({
  data,
  renderer,
  worker,
}: Parts) => `<!doctype html><html><head><meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1"><title>PDF Viewer</title><style>
body { margin: 0; background: #eee; }
#pages { height: 100vh; overflow-y: auto; }
canvas { display: block; margin: 0 auto 8px; max-width: 100%; }
</style></head><body><div id="pages"></div>
<script type="module">${worker}</script>
<script type="module">${renderer}</script>
<script type="module">const data = '${data.replace(/[^\w+/=]/g, '')}';${draw}</script>
</body></html>`;
