const SPEED = 8000;

/** Frames as the browser itself counts them while `work` runs, and how long the page was busy. */
async function trace(session, work) {
  const events = [];
  const collect = ({ value }) => events.push(...value);
  session.on('Tracing.dataCollected', collect);
  const includedCategories = ['disabled-by-default-devtools.timeline.frame', 'devtools.timeline', 'toplevel'];
  await session.send('Tracing.start', { transferMode: 'ReportEvents', traceConfig: { includedCategories } });
  await work();
  const complete = new Promise(resolve => session.once('Tracing.tracingComplete', resolve));
  await session.send('Tracing.end');
  await complete;
  session.off('Tracing.dataCollected', collect);

  const dropped = events.filter(({ name }) => name === 'DroppedFrame');
  return {
    shown: events.filter(({ name }) => name === 'DrawFrame').length,
    dropped: dropped.filter(({ args }) => !args?.hasPartialUpdate).length,
    // The list moved on in time, but what the page had changed came a frame later.
    late: dropped.filter(({ args }) => args?.hasPartialUpdate).length,
  };
}

/** The longest list on the page that scrolls, brought to its end. */
const scrollToEnd = page =>
  page.evaluate(() => {
    const lists = [...document.querySelectorAll('div')].filter(div => getComputedStyle(div).overflowY === 'auto');
    const [list] = lists.sort((a, b) => b.scrollHeight - a.scrollHeight);
    list.scrollTop = list.scrollHeight;
    return list.scrollHeight;
  });

async function memory(session) {
  await session.send('HeapProfiler.collectGarbage');
  return (await session.send('Runtime.getHeapUsage')).usedSize;
}

/** Loads a journal to its end, page by page, then scrolls through all of it and back. */
export async function measureJournal({ page, session }) {
  await page.getByRole('tab', { name: 'Journal' }).click();
  await page.getByRole('button', { name: 'Options' }).first().waitFor();
  const atFirst = await memory(session);
  const more = page.getByRole('button', { name: 'See More' });
  let height = 0;
  // The list grows while it is scrolled: its end has been reached when it stays where it is.
  for (let still = 0; still < 10; still++) {
    const now = await scrollToEnd(page);
    if (now !== height) still = 0;
    height = now;
    // Pressed in the page itself: what still moves takes no press from outside.
    for (const button of await more.elementHandles()) await button.evaluate(element => element.click());
    await page.waitForTimeout(200);
  }
  await page.getByRole('button', { name: 'Back to the top' }).click();
  await page.waitForTimeout(3000);

  const gesture = { x: 195, y: 500, speed: SPEED, gestureSourceType: 'mouse' };
  const scroll = yDistance => () => session.send('Input.synthesizeScrollGesture', { ...gesture, yDistance });
  const before = await memory(session);
  const down = await trace(session, scroll(-height));
  const back = await trace(session, scroll(height));
  const sum = key => down[key] + back[key];
  return {
    height,
    shown: sum('shown'),
    dropped: sum('dropped'),
    late: sum('late'),
    memory: { atFirst, before, after: await memory(session) },
  };
}
