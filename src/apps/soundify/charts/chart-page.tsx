/*
 * Shows one chart with its cover, pills for the other charts and the ranked rows. The key in local
 * state drives it all: a pill changes the key, and the rows, colour, picture and texts are worked
 * out again from chartRows and CHARTS. The rows also feed the play button, and Move draws the
 * change in rank beside each one.
 */
import { useState } from 'preact/hooks';
import { dateText } from '../../../core/calendar';
import { showToast } from '../../../core/page';
import { state } from '../../../core/state';
import { inLanguage } from '../../../i18n/in-language';
import { useTopOf } from '../../../shell/phone/app-pages';
import { Icon } from '../../../ui/icon';
import { LongList } from '../../../ui/long-list';
import { BarButton } from '../../../ui/picture-bar';
import { ActionButton, PlayList } from '../pieces/buttons';
import { PageHeader } from '../pieces/page-header';
import { TRACK_HEIGHT, TrackRow } from '../pieces/track-row';
import { follow, goToTab, type Pages } from '../way';
import { ChartArt, SoundifyMark } from './chart-art';
import { ALBUM_CHART, CHART_KEYS, CHARTS } from './charts.data';
import css from './charts.module.css';
import { type ChartRow, chartRows } from './rows';

const tell = (title: string, message: string) => showToast(title, message, 'info');

/**
 * The constant tuples let the map below take each entry apart by position: label, icon, then
 * heading and text of the notice. The label is the key too, so it must be unique.
 */
const ACTIONS = [
  ['Add to library', 'circle-plus', 'Saved', 'Chart added to your library'],
  ['Download', 'circle-down', 'Downloaded', 'Chart saved offline'],
  ['Share', 'share-nodes', 'Shared', 'Chart link copied'],
] as const;

/** A chart of this week. The buttons switch to other countries. */
export function ChartPage({ ranks, chart }: Pages['chart']) {
  // The chart from the path counts for the first drawing only. After that the pills set the key,
  // without a new visit.
  const [key, turnTo] = useState(chart);
  useTopOf(key);
  // For albums the key makes no difference here: chartRows then reads the latest album chart,
  // whatever the key is.
  const rows = chartRows(ranks, key);
  const look = CHARTS[key];
  // An album chart takes only title and text from ALBUM_CHART. Colour, picture and label still
  // come from the entry in CHARTS.
  const { title, about } = ranks === 'album' ? ALBUM_CHART : look;
  const name = `${inLanguage(title)} ${inLanguage(look.label)}`;
  // An invalid date has NaN as its time and is replaced by 'Updated today', so dateText never gets
  // one. Places count from 0 and are shown from 1. A row without a destination gets no onClick at
  // all.
  return (
    <>
      <PageHeader
        title={name}
        look="cover"
        tint={look.accent}
        hidesTitle
        onBack={() => goToTab('charts')}
        trailing={
          <BarButton
            label="Chart options"
            icon="ellipsis"
            onClick={() => tell('Soundify', 'Chart options')}
          />
        }
        artwork={
          <ChartArt of={look}>
            <b class={css.word}>{title.replace(' ', '\n')}</b>
            <span class={css.rule} />
            <span class={css.market}>{look.label}</span>
          </ChartArt>
        }
      >
        <p class="text-[14px] leading-snug">{about}</p>
        <p class="mt-3 flex items-center gap-2 font-[700] text-ink">
          <SoundifyMark /> Soundify
        </p>
        <p class="mt-2">
          {Number.isNaN(state.date.getTime()) ? 'Updated today' : dateText(state.date)} · Week {state.week}
        </p>
      </PageHeader>
      <nav aria-label="Charts" class="px-edge">
        <div class="side-scroll">
          {(ranks === 'album' ? (['global'] as const) : CHART_KEYS).map((each) => (
            <button
              key={each}
              type="button"
              aria-current={each === key ? 'true' : undefined}
              class={`finger ${css.pill}`}
              onClick={() => turnTo(each)}
            >
              {CHARTS[each].label}
            </button>
          ))}
        </div>
      </nav>
      <div class="flex items-center px-edge py-2">
        <ActionButton label="Bookmark" icon="far fa-bookmark" />
        {ACTIONS.map(([label, icon, heading, notice]) => (
          <ActionButton key={label} label={label} icon={icon} onClick={() => tell(heading, notice)} />
        ))}
        <span class="ml-auto" />
        <PlayList songs={rows.map(({ to }) => to)} />
      </div>
      <LongList
        items={rows}
        rowHeight={TRACK_HEIGHT}
        above={410}
        label={name}
        row={(row, place) => (
          <TrackRow
            place={place + 1}
            title={row.title}
            line={row.artist}
            cover={row.cover}
            move={<Move row={row} />}
            trailing={<Icon name="ellipsis-vertical" />}
            onClick={row.to ? () => follow(row.to!) : undefined}
          />
        )}
      />
    </>
  );
}

function Move({ row: { move } }: { row: ChartRow }) {
  // Null stands for two cases, an unchanged rank and no rank last week. Both get the dash.
  if (!move) return <span class="text-[#6f6f6f] text-[11px]">—</span>;
  // The hidden word tells screen readers what others see from the arrow and its colour. A row that
  // was 9th and is now 3rd has 'up'.
  return (
    <span class={`text-[12px] ${move === 'up' ? 'text-up' : 'text-down'}`}>
      <span class="sr-only">{move}</span>
      <Icon name={move === 'up' ? 'caret-up' : 'caret-down'} />
    </span>
  );
}
