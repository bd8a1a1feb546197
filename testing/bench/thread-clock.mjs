/**
 * Tells how long the page's main thread has really worked, in milliseconds. Other work on the machine doesn't count.
 */
export async function threadClock(page) {
  const thread = await page.context().newCDPSession(page);
  await thread.send('Performance.enable', { timeDomain: 'threadTicks' });
  return async () => {
    const { metrics } = await thread.send('Performance.getMetrics');
    return metrics.find(({ name }) => name === 'TaskDuration').value * 1000;
  };
}

export const median = (times) => times.sort((a, b) => a - b)[times.length >> 1];
