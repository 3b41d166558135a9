import { logger } from './logger';

test('the log writes where it was told, of the parts and from the level that were asked for', () => {
  jest.spyOn(globalThis, 'requestAnimationFrame').mockImplementation((draw) => {
    draw(0);
    return 0;
  });
  const written: string[] = [];
  const own = { ...console };
  console.log = (line: string) => written.push(line.replace(/^.*?\| /s, '').replace('\u001b[0m', ''));
  try {
    logger.d('Nobody reads this');
    logger.patchConsole();
    const circle: { self?: unknown } = {};
    circle.self = circle;
    logger.e('Failed', new Error('no answer'), { status: 500 }, circle);
    const prices = logger.extend('prices');
    prices.i('moved');
    logger.disable('prices');
    prices.i('moved again');
    logger.enable('prices');
    logger.setSeverity('w');
    prices.i('too little');
    prices.w('stalled');
    logger.disable();
    logger.e('Off');
  } finally {
    Object.assign(console, own);
  }
  expect(written).toEqual([
    'E : Failed no answer \n{\n  "status": 500\n}\nUndefined Message',
    'prices | I : moved ',
    'prices | W : stalled ',
  ]);
  expect(logger.extend('prices')).toBe(logger.extend('prices'));
  expect(() => logger.disable('orders')).toThrow('orders');
  expect(() => logger.extend('console')).toThrow('patchConsole');
});
