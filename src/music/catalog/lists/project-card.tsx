/*
 * Draws an album as a wide button that opens its details. The tracks are collected once, and
 * quality, streams, earnings and cover are all worked out from that same list. Albums that have
 * been out show their figures, others a bar for the tracks recorded so far. The pill at the top
 * takes its colour and text from stageOf.
 */
import { counted } from '../../../common/counted';
import { formatCompact, formatMoney } from '../../../core/format';
import { open } from '../../../core/page';
import { isReleased, isScheduled, wasReleased } from '../../../core/record/is-it-out';
import type { Project } from '../../../core/record/project';
import { inSense } from '../../../i18n/in-language';
import { Cover } from '../../../ui/cover';
import { Icon } from '../../../ui/icon';
import { Pill } from '../../../ui/pill';
import { ProgressBar } from '../../../ui/progress-bar';
import { albumCoverOf, albumGenreOf, albumTypeOf, genreAccent, inkOf } from '../album-facts';
import { goneLabel } from '../gone';
import { earningsOf, meanQuality, streamsOf, weeklyStreamsOf } from '../song-totals';
import { getDeluxeSongs } from '../tracks';

/** With so many tracks, the bar of an unreleased album is full. */
const FULL = 8;

export function ProjectCard({ album }: { album: Project }) {
  const { id, title, isDeluxe } = album;
  // Decides between figures and progress bar, and the height of the glow. The check mark and the
  // coloured line ask isReleased instead, so an album that was out but isn't any longer keeps its
  // totals without the check.
  const wasOut = wasReleased(album);
  // The basis of all figures on the card. A track missing here would also be missing from the
  // count, the average quality and the earnings.
  const tracks = getDeluxeSongs(album);
  const quality = meanQuality(tracks);
  const streams = streamsOf(tracks);
  // Left out of the card when it is 0, while the total is shown even then.
  const weekly = weeklyStreamsOf(tracks);
  const genre = albumGenreOf(album);
  const accent = genreAccent(genre);
  // May be empty. Then the glow is only a gradient, and a vinyl disc takes the place of the cover.
  const cover = albumCoverOf(album, tracks);
  // The class isolate keeps the glow, which has a negative z-index, inside the card: above its
  // background but behind its content. Below, the bar stops at full while the text goes on
  // counting: 3 tracks give 0.375 and "3/8", 10 tracks give 1 and "10/8".
  return (
    <button
      type="button"
      class="relative isolate block w-full overflow-hidden rounded-card border border-line bg-stage p-3.5 text-left active:bg-riser"
      onClick={() => open('showProjectDetails', { id })}
    >
      <span
        class={`absolute inset-x-0 top-0 -z-10 overflow-hidden [mask-image:linear-gradient(black,transparent)] ${wasOut ? 'h-34' : 'h-20'}`}
        style={{ background: `linear-gradient(120deg, ${accent}, transparent)` }}
      >
        {cover && (
          <img
            src={cover}
            alt=""
            loading="lazy"
            class="picture-glow size-full scale-125 object-cover opacity-50 blur-xl"
          />
        )}
      </span>
      <span class="flex items-center justify-between gap-2">
        <Stage album={album} />
        {isDeluxe && <Pill class="bg-black/50">💎 DELUXE</Pill>}
      </span>
      <span class="mt-3 flex items-center gap-3.5">
        <span class="relative shrink-0">
          {cover ? (
            <Cover src={cover} size={72} radius={12} />
          ) : (
            <span
              class="grid size-18 place-items-center rounded-[12px]"
              style={{ background: `linear-gradient(150deg, ${accent}, var(--color-night))` }}
            >
              <span class="vinyl w-13" />
            </span>
          )}
          {isReleased(album) && (
            <span class="absolute -right-1.5 -bottom-1.5 grid size-5 place-items-center rounded-full bg-[#22c55e] text-[10px] text-night">
              <Icon name="check" />
            </span>
          )}
        </span>
        <span class="min-w-0 flex-1">
          <span dir="auto" class="line-clamp-2 break-words font-[700] text-[17px] leading-tight">
            {title || 'Untitled'}
          </span>
          <span class="small mt-1 line-clamp-2">
            {[
              albumTypeOf(album),
              counted(tracks.length, 'track'),
              `${quality}% avg Q`,
              album.albumMeta.genre || album.genre,
            ]
              .filter(Boolean)
              .join(' · ')}
          </span>
        </span>
      </span>
      {isReleased(album) && streams > 0 && (
        <i class="-mx-3.5 mt-3 block h-px opacity-60" style={{ background: accent }} />
      )}
      {wasOut ? (
        <span class="mt-3 flex flex-wrap items-baseline gap-x-3 font-[680] text-[14px]">
          <span>
            {formatCompact(streams)} <span class="small">total</span>
          </span>
          {weekly > 0 && <span style={{ color: inkOf(accent) }}>{formatCompact(weekly)}/wk</span>}
          <span class="ml-auto">{formatMoney(earningsOf(tracks))}</span>
        </span>
      ) : (
        <span class="mt-3 flex items-center gap-3">
          <ProgressBar value={Math.min(1, tracks.length / FULL)} label="Tracks" />
          <span class="small shrink-0">
            {tracks.length}/{FULL}
          </span>
        </span>
      )}
    </button>
  );
}

/**
 * Picks the first stage that fits, so the order of the checks matters: released, scheduled, gone,
 * and then everything still in the making.
 */
function stageOf(album: Project): [dot: string, text: string] {
  if (isReleased(album)) return ['#22c55e', 'Released'];
  // Without a date the pill still says that the album is scheduled, as "Drops soon".
  if (isScheduled(album)) return ['#3b82f6', album.releaseDate ? `Drops ${album.releaseDate}` : 'Drops soon'];
  const gone = goneLabel(album);
  // goneLabel gives undefined for music that isn't gone, which leads to the album's own status, or
  // to "Recording" if that is empty.
  return gone
    ? ['var(--color-ink-3)', gone]
    : ['#a855f7', inSense(album.albumStatus || 'Recording', 'an album')];
}

function Stage({ album }: { album: Project }) {
  const [dot, text] = stageOf(album);
  return (
    <Pill dot={dot} class="bg-black/50">
      {text}
    </Pill>
  );
}
