/*
 * Turns the week's event lines into the list on the summary, one row per line in the order given.
 * A row gets its look from two sources: the text colour from the line's kind, the icon and its
 * tint from words found in its text. Rewording a message can therefore change its icon, but not
 * its text colour.
 */
import { inLanguage, lineInLanguage } from '../../i18n/in-language';
import { Icon } from '../../ui/icon';
import { RowText } from '../../ui/row-text';
import { eventText, leaveFor } from './end-of-week';
import type { EventKind, EventLine } from './week';

/**
 * The record type demands an entry for every kind, so a new kind doesn't compile until it has one
 * here. An empty string leaves the text in the colour it inherits.
 */
const COLOURS: Record<EventKind, string> = {
  good: 'text-up',
  hype: 'text-gold',
  info: 'text-app-chirp',
  cost: 'text-down',
  severe: 'text-down font-bold',
  caution: 'text-verdict-modest',
  fade: 'text-verdict-hit',
  social: 'text-app-instapic',
  muted: 'text-ink-3',
  plain: '',
};

/** The icon of a line and its colour, by what the line says in English. The first that fits is taken. */
const ICONS: readonly (readonly [words: RegExp, icon: string, tint: string])[] = [
  [/\$|revenue|income|earning|pay|royalt/i, 'dollar-sign', '#4ade80'],
  [/fan|follow|subscriber/i, 'heart', '#ec4899'],
  [/chart|rank|#1|number one|top/i, 'chart-line', '#fbbf24'],
  [/certif|platinum|gold|diamond/i, 'certificate', '#f59e0b'],
  [/warn|shelv|cut|penalty|repo|lost/i, 'circle-exclamation', '#f87171'],
  [/^/, 'circle', '#a855f7'],
];

/** Everything that happened in the week. */
export function Events({ events }: { events: readonly EventLine[] }) {
  // The key is the place in the list, since two lines may read the same. State kept in a row would
  // stay with the place, not the line, if the order changed.
  return (
    <section class="mt-1">
      <div class="flex items-baseline justify-between gap-x-3 large-text:flex-wrap">
        <h2 class="title">This Week's Events</h2>
        <p id="summary-events-count" class="small">
          {events.length} {events.length === 1 ? 'update' : 'updates'}
        </p>
      </div>
      <ul id="summary-events-list" class="mt-1 divide-y divide-line">
        {events.map((line, place) => (
          <Event key={place} line={line} />
        ))}
        {events.length === 0 && <li class="small py-3 italic">No major events this week.</li>}
      </ul>
    </section>
  );
}

function Event({ line }: { line: EventLine }) {
  const { leadsTo } = line;
  const text = eventText(line);
  // Patterns also match inside words, and order decides: "Fans paid $5" gets the dollar sign, not
  // the heart, and "stopped" counts as "top". The last pattern fits any text, even an empty one,
  // so `find` always succeeds; it must stay last.
  const [, icon, tint] = ICONS.find(([words]) => words.test(text))!;
  return (
    <li class="relative flex items-center gap-3 py-2.5">
      <span class="icon-tile icon-tile-tinted" style={{ '--tint': tint }}>
        <Icon name={icon} />
      </span>
      <RowText onClick={leadsTo && (() => leaveFor(leadsTo))}>
        <span
          dir="auto"
          class={`block text-[14px] leading-snug break-words ${COLOURS[line.kind]} ${line.strong ? 'font-bold' : ''} ${line.isLoud ? 'uppercase' : ''}`}
        >
          {lineInLanguage(line.parts).map((part, place) =>
            typeof part === 'string' ? (
              part
            ) : (
              <b key={place} dir="auto">
                {part.isText ? inLanguage(part.bold) : part.bold}
              </b>
            ),
          )}
        </span>
      </RowText>
      {leadsTo && <Icon name="chevron-right" class="text-small text-ink-3" />}
    </li>
  );
}
