import { getUpdateLevel, readListingPage } from './storeUpdate';

test.each([
  ['2.0', '1.4.2', 'major'],
  ['1.5.0', '1.4.2', 'minor'],
  ['1.4.3', '1.4.2', 'patch'],
  ['1.4.2.1', '1.4.2', 'patch'],
  ['1.4.1', '1.4.2', 'none'],
  ['1.4', '1.4.0', 'none'],
  ['1.0.0', '', 'major'],
  ['2.x.1', '2.0.1', 'none'],
])('store %s over installed %s is %s', (store, installed, level) => {
  expect(getUpdateLevel(store, installed)).toBe(level);
});

test.each([
  ['[[["2.0.0"]],"145":[null,[null,"Faster \\u0026 safer\\nNew"]]', '2.0.0', 'Faster & safer\nNew'],
  ['"softwareVersion"> 3.1 <', '3.1', ''],
  ['Current Version</div><span>4.5.6</span>', '4.5.6', ''],
  ['<div>Version</div><div>7.8</div>', '7.8', ''],
])('the listing page %s tells version %s', (page, version, releaseNotes) => {
  expect(readListingPage(page)).toEqual({ version, releaseNotes });
});

test('notes without a version are no answer', () => {
  expect(readListingPage('"145":[null,[null,"Faster"]]')).toBeUndefined();
});
