/** What open pages of the game say to each other. The number tells two that were opened at once apart. */
type Message = { kind: 'opened'; page: number } | { kind: 'leaving' | 'left' };

/** A page that plays may be busy for a moment. The splash stands longer than this anyway. */
const ANSWER_MS = 300;
const LONGEST_LEAVE_MS = 5_000;

/**
 * Two pages that play at the same time would save their careers over each other. The one opened last has the game:
 * this completes when the others have left it, and `leave` runs when it is this one's turn to do so.
 */
export async function takeGameOver(leave: () => Promise<unknown>): Promise<void> {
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
      // It may not have listened yet when this page said so first.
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

/** Nothing where the browser has none or refuses it. Then a page that was left learns it from its store. */
function openChannel(): BroadcastChannel | null {
  try {
    return new BroadcastChannel('corvanta');
  } catch {
    return null;
  }
}
