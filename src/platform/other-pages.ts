/** Messages between open pages of the game. The number tells apart two pages that were opened at the same time. */
type Message = { kind: 'opened'; page: number } | { kind: 'leaving' | 'left' };

/**
 * How long to wait for an answer: a page in play may be busy for a moment. The splash is shown for longer than this
 * anyway.
 */
const ANSWER_MS = 300;
const LONGEST_LEAVE_MS = 5_000;

/**
 * If the game is open in two pages, both would overwrite each other's saves, so only the one opened last may play.
 * Resolves when the others have stopped. When a newer page opens, `leave` runs here.
 */
export async function takeGameOver(leave: () => Promise<unknown>): Promise<void> {
  await onceVisited();
  const channel = openChannel();
  if (!channel) return;
  const page = Math.random();
  const say = (message: Message) => channel.postMessage(message);
  let isNew = true;
  let leaving = 0;

  channel.onmessage = async ({ data }: MessageEvent<Message>) => {
    if (data.kind === 'leaving') leaving += 1;
    if (data.kind === 'left') leaving -= 1;
    if (data.kind !== 'opened') return;
    if (isNew && data.page < page) {
      // The new page may not have been listening when this one announced itself.
      say({ kind: 'opened', page });
      return;
    }
    channel.onmessage = null;
    say({ kind: 'leaving' });
    await leave();
    say({ kind: 'left' });
    channel.close();
  };
  say({ kind: 'opened', page });

  let waited = 0;
  do {
    await new Promise((resolve) => setTimeout(resolve, ANSWER_MS));
    waited += ANSWER_MS;
  } while (leaving > 0 && waited < LONGEST_LEAVE_MS);
  isNew = false;
}

/** Browsers prepare a page while somebody is still typing its address. It may never be shown. */
async function onceVisited(): Promise<void> {
  const page = globalThis.document as (Document & { prerendering?: boolean }) | undefined;
  if (page?.prerendering)
    await new Promise((visited) => page.addEventListener('prerenderingchange', visited, { once: true }));
}

/**
 * Undefined if the browser has no channels or refuses one. A page that was replaced then finds out when it tries to
 * save.
 */
function openChannel(): BroadcastChannel | null {
  try {
    return new BroadcastChannel('corvanta');
  } catch {
    return null;
  }
}
