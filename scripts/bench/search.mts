// From the last key to the drawn results of the search.
import { mapIdle, mapReady } from '../../e2e/support/map';
import { openApp } from '../../e2e/support/openApp';
import { openBrowser } from '../openBrowser';
import { median, ms, tell } from './support/figures';

/** Runs in the page, so that the way to the browser and back isn't counted. */
const keyUntilDrawn = (text: string) => `new Promise((resolve) => {
  document.addEventListener('keydown', ({ timeStamp }) => {
    const look = () => {
      if (document.body.textContent.includes(${JSON.stringify(text)})) resolve(performance.now() - timeStamp);
      else requestAnimationFrame(look);
    };
    requestAnimationFrame(look);
  }, { once: true, capture: true });
})`;

const browser = await openBrowser();
const page = await browser.newPhone();
await openApp(page);
await mapReady(page);
await mapIdle(page);
await page.getByRole('button', { name: 'Open search.' }).click();

/** Types the last letter of a text after one that finds nothing. */
const timeUntil = async (typed: string, drawn: string) => {
  const field = page.getByTestId('SEARCH.INPUT');
  await field.fill(`${typed}qqq`);
  await page.getByText('No results found').waitFor();
  await field.evaluate(
    (input: HTMLInputElement, from) => input.setSelectionRange(from, 99),
    typed.length - 1,
  );
  await page.evaluate(`void (globalThis.drawn = ${keyUntilDrawn(drawn)})`);
  await page.keyboard.press(typed.at(-1)!);
  return page.evaluate<number>('drawn');
};

const waters: number[] = [];
for (const typed of ['ma', 'mad', 'madi', 'madis', 'madiso'])
  waters.push(await timeUntil(typed, 'Water Bodies'));
tell('search: last key to waters (under 300 ms)', ms(median(waters)));

const towns: number[] = [];
for (const typed of ['den', 'denv', 'denve']) towns.push(await timeUntil(typed, 'Cities & Places'));
tell('search: last key to towns, with their pause of 300 ms', ms(median(towns)));
await browser.close();
