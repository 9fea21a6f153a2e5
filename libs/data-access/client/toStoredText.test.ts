import { toStoredText } from './toStoredText';

test.each([1000, 10])(
  'a copy of at most %d characters of answers leaves out what is undefined',
  (maxLength) => {
    const root = { zozedUzors: [], 'flowData({"id":"1"})': undefined };
    const text = toStoredText({ ROOT_QUERY: root } as never, maxLength);
    expect(JSON.parse(text)).toEqual({ ROOT_QUERY: { zozedUzors: [] } });
  },
);
