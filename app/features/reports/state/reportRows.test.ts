import {
  fileNameOf,
  formatReportLabel,
  getReportFileConfig,
  rowsOfDocuments,
  rowsOfReports,
} from './reportRows';
import { DocumentEntry } from './reportSlice';

test.each([
  ['capitalGainsUrl', 'Capital Gains'],
  ['capitalGainsCsvUrl', 'Capital Gains csv'],
  ['Url', 'Tax Report'],
  ['CsvUrl', 'Tax Report csv'],
])('the report %s is called %s', (name, title) => {
  expect(formatReportLabel(name, 'Tax Report')).toBe(title);
});

test.each([
  ['https://a.test/r.XLSX?x=1.csv', 'csv', 'xlsx'],
  ['https://a.test/r', 'gainsCsvUrl', 'csv'],
  ['https://a.test/excel/r', '', 'xlsx'],
  ['https://a.test/100%', '', 'pdf'],
])('%s is a file', (address, name, extension) => {
  expect(getReportFileConfig(address, name).extension).toBe(extension);
});

test('a report is saved under its title, its account and the time in India', () => {
  const row = {
    docID: 'a',
    documentType: 'Form 67',
    formattedDate: '',
    accountNumber: 'LUM1',
    url: 'https://a.test/f.pdf',
  };
  expect(fileNameOf(row, Date.parse('2026-03-31T20:00:00Z')).fileName).toBe(
    'Form 67_LUM1_20260401_013000.pdf',
  );
});

test('what the service says beside the addresses is no report', () => {
  const answer = { message: 'No records', gainsUrl: 'https://a.test/r', dividendUrl: '' };
  expect(rowsOfReports(answer, { fallback: '', formattedDate: '' })).toMatchObject([{ docID: 'gainsUrl' }]);
});

test('a document of which the platform leaves out most can still be listed', () => {
  const documents = DocumentEntry.withInitList([
    { documentType: 'Statement', url: null, documentDate: null },
  ]);
  expect(rowsOfDocuments(documents, 'Statement')).toMatchObject([{ docID: '', url: '', formattedDate: '' }]);
});
