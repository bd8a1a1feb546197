import { listed } from '../../core/format';
import { inLanguage, lineInLanguage } from '../../i18n/in-language';
import { Icon } from '../../ui/icon';
import { RowText } from '../../ui/row-text';
import { leaveFor } from './end-of-week';
import type { EventKind, EventLine, EventSubject } from './week';

const isSevere = ({ kind }: EventLine): boolean => kind === 'severe';

/** Decisions about the player, and warnings that can't wait. */
export const isOnTop = (line: EventLine): boolean => Boolean(line.isNews) || isSevere(line);

/** The most important events of the week, warnings first. */
export function News({ events }: { events: readonly EventLine[] }) {
  const news = events.filter(isOnTop).sort((one, other) => Number(isSevere(other)) - Number(isSevere(one)));
  if (news.length === 0) return null;
  return (
    <ul aria-label="News of the week" class="card mt-1.5 divide-y divide-line border-violet py-1">
      {news.map((line, place) => (
        <Event key={place} line={line} />
      ))}
    </ul>
  );
}

const COLOURS: Record<EventKind, string> = {
  good: 'text-up',
  hype: 'text-gold',
  info: '',
  cost: 'text-down',
  severe: 'text-down font-bold',
  caution: 'text-verdict-modest',
  fade: 'text-verdict-hit',
  social: 'text-app-instapic',
  muted: 'text-ink-3',
  plain: '',
};

/** The icon of a line, and its colour. */
const ICONS: Record<EventSubject, readonly [icon: string, tint: string]> = {
  awards: ['trophy', '#ffd770'],
  charts: ['chart-line', '#fbbf24'],
  deal: ['file-signature', '#a855f7'],
  fans: ['heart', '#ec4899'],
  gift: ['gift', '#ec4899'],
  held: ['lock', '#fb923c'],
  label: ['headphones', '#a855f7'],
  manager: ['user-tie', '#a855f7'],
  merch: ['shirt', '#a78bfa'],
  money: ['dollar-sign', '#4ade80'],
  plaques: ['certificate', '#f59e0b'],
  playlist: ['list-ul', '#a855f7'],
  rest: ['moon', '#a78bfa'],
  review: ['star', '#fbbf24'],
  song: ['music', '#a855f7'],
  stage: ['guitar', '#a855f7'],
  tickets: ['ticket', '#a855f7'],
  travel: ['route', '#a855f7'],
  video: ['video', '#ec4899'],
  warning: ['circle-exclamation', '#f87171'],
};

/** All other events of the week. */
export function Events({ events }: { events: readonly EventLine[] }) {
  const together = withAlike(events);
  return (
    <section class="mt-1">
      <div class="flex items-baseline justify-between gap-3">
        <h2 class="title">This Week's Events</h2>
        <p id="summary-events-count" class="small">
          {together.length} {together.length === 1 ? 'update' : 'updates'}
        </p>
      </div>
      <ul id="summary-events-list" class="mt-1 divide-y divide-line">
        {together.map(({ line, others }, place) => (
          <Event key={place} line={line} others={others} />
        ))}
        {events.length === 0 && <li class="small py-3 italic">No major events this week.</li>}
      </ul>
    </section>
  );
}

/** If the same happened to several songs, it becomes one line with all titles. */
function withAlike(events: readonly EventLine[]): { line: EventLine; others: string[] }[] {
  const firstOf = (what: string) => events.find(({ alike }) => alike?.what === what);
  return events
    .filter((line) => !line.alike || firstOf(line.alike.what) === line)
    .map((line) => ({
      line,
      others: events.flatMap(({ alike }) =>
        alike && alike !== line.alike && alike.what === line.alike?.what ? alike.title : [],
      ),
    }));
}

/** The number of titles in such a line. Others are only counted. */
const MOST_TITLES = 4;

function othersToo(titles: readonly string[]): string {
  const named = titles.slice(0, MOST_TITLES).map((title) => `“${title}”`);
  const more = titles.length - named.length;
  return `Also ${listed(more > 0 ? [...named, `${more} more`] : named)}`;
}

function Event({ line, others = [] }: { line: EventLine; others?: readonly string[] }) {
  const { leadsTo } = line;
  const [icon, tint] = ICONS[line.about];
  return (
    <li class="relative flex items-center gap-3 py-2.5">
      <span class="icon-tile icon-tile-tinted" style={{ '--tint': tint }}>
        <Icon name={icon} />
      </span>
      <RowText onClick={leadsTo && (() => leaveFor(leadsTo))}>
        <span
          class={`block text-[14px] leading-snug break-words ${COLOURS[line.kind]} ${line.strong ? 'font-bold' : ''}`}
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
        {others.length > 0 && <span class="small mt-0.5 block break-words">{othersToo(others)}</span>}
      </RowText>
      {leadsTo && <Icon name="chevron-right" class="text-small text-ink-3" />}
    </li>
  );
}
