import renderer from 'pdfjs-dist/legacy/build/pdf.min.mjs';
import worker from 'pdfjs-dist/legacy/build/pdf.worker.min.mjs';

/** The texts of the scripts that draw a PDF document. They are large: `PdfView` loads this file when it needs it. */
export const pdfScripts = { renderer, worker };
