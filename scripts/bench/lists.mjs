import { memory } from './browser.mjs';

/** Frames as the browser itself counts them while `work` runs. */
async function trace(session, work) {
  const events = [];
  const collect = ({ value }) => events.push(...value);
  session.on('Tracing.dataCollected', collect);
  const includedCategories = ['disabled-by-default-devtools.timeline.frame'];
  await session.send('Tracing.start', { transferMode: 'ReportEvents', traceConfig: { includedCategories } });
  await work();
  const complete = new Promise(resolve => session.once('Tracing.tracingComplete', resolve));
  await session.send('Tracing.end');
  await complete;
  session.off('Tracing.dataCollected', collect);

  return {
    shown: events.filter(({ name }) => name === 'DrawFrame').length,
    // With a partial update the list has moved on in time, and only what the page had changed came a frame later.
    dropped: events.filter(({ name, args }) => name === 'DroppedFrame' && !args?.hasPartialUpdate).length,
  };
}

/** The longest list on the page that scrolls, brought to its end. */
const scrollToEnd = page =>
  page.evaluate(() => {
    const lists = [...document.querySelectorAll('div')].filter(
      div => getComputedStyle(div).overflowY === 'auto' && div.offsetParent,
    );
    const [list] = lists.sort((a, b) => b.scrollHeight - a.scrollHeight);
    list.scrollTop = list.scrollHeight;
    return list.scrollHeight;
  });

/** A list grows while it is scrolled: its end has been reached when it stays where it is. */
async function loadAll(page) {
  const more = page.getByRole('button', { name: 'See More' });
  let height = 0;
  for (let still = 0; still < 8; still++) {
    const now = await scrollToEnd(page);
    if (now !== height) still = 0;
    height = now;
    // Pressed in the page itself: what still moves takes no press from outside.
    for (const button of await more.elementHandles()) await button.evaluate(element => element.click());
    await page.waitForTimeout(200);
  }
  return height;
}

/** Scrolls the open list with the browser's own gesture from end to end and back. */
export async function measureList({ page, session }) {
  const height = await loadAll(page);
  const gesture = { x: 195, y: 500, speed: 8000, gestureSourceType: 'mouse' };
  const scroll = yDistance => session.send('Input.synthesizeScrollGesture', { ...gesture, yDistance });
  await scroll(height);
  await page.waitForTimeout(1000);
  const before = await memory(session);
  const there = await trace(session, () => scroll(-height));
  const back = await trace(session, () => scroll(height));
  const sum = key => there[key] + back[key];
  return { shown: sum('shown'), dropped: sum('dropped'), before, after: await memory(session) };
}

/** From each press to the next change on the screen, as the browser notes it; the longest counts. */
export async function measurePresses(page, presses) {
  await page.evaluate(() => {
    window.presses = [];
    new PerformanceObserver(list =>
      window.presses.push(...list.getEntries().filter(({ interactionId }) => interactionId)),
    ).observe({ type: 'event', durationThreshold: 16 });
  });
  const times = {};
  for (const [name, press] of Object.entries(presses)) {
    await page.evaluate(() => void (window.presses.length = 0));
    await press(page);
    await page.waitForTimeout(800);
    times[name] = await page.evaluate(() => Math.max(0, ...window.presses.map(({ duration }) => duration)));
  }
  return times;
}
