/*
 * Draws the list of ended careers, with totals above it and a card for each life, and the face
 * that belongs to a grave. `GraveyardView` takes the lives from `graveyard`, newest first, and
 * hands each card its index. That index is all the recap gets when a card is tapped, so the order
 * here must stay that of `graveyard`. `Face` decides which kind of picture can be shown and copes
 * with one that is missing or fails to load.
 */
import type { ComponentChildren } from 'preact';
import { useState } from 'preact/hooks';
import { formatMoney, formatNumber } from '../../core/format';
import { sumOf } from '../../core/numbers';
import { open } from '../../core/page';
import { inSense } from '../../i18n/in-language';
import { EmptyState } from '../../ui/empty-state';
import { FigureTile } from '../../ui/figure-tile';
import { Growing } from '../../ui/growing';
import { Icon } from '../../ui/icon';
import { Page } from '../../ui/page';
import { DEFAULT_AVATAR, Sleeve } from '../../ui/sleeve';
import css from './death.module.css';
import { graveyard, type PastLife } from './past-life';

/**
 * Keeps one decimal, so 1,230,000 fans become 1.2M.
 */
const millions = (fans: number): string => `${(fans / 1e6).toFixed(1)}M`;
/**
 * Rounds halves up to whole thousands: 2,400 becomes 2K and 2,500 becomes 3K.
 */
const thousands = (fans: number): string => `${Math.floor(fans / 1_000 + 0.5)}K`;

/** In the total, small numbers are thousands as well. */
const allFans = (fans: number): string => (fans >= 1e6 ? millions(fans) : thousands(fans));
/**
 * A single life shows small numbers exactly. 850 fans stay 850 on a card, while a total of 850
 * reads 1K.
 */
const fansOfOne = (fans: number): string => (fans >= 1_000 ? allFans(fans) : formatNumber(fans));

/** All careers that ended on this device. */
export function GraveyardView() {
  // `graveyard` fills in fields that an old grave lacks, so the sums below don't meet a missing
  // worth or fan count.
  const lives = graveyard();
  const number = lives.length;
  const line =
    number === 0 ? 'No careers ended yet' : `${number} ${number === 1 ? 'career' : 'careers'} laid to rest`;
  // The totals are left out for an empty graveyard, where the empty state says enough. A debt
  // lowers the total legacy, since the worth of a life can be below 0.
  return (
    <Page
      title={
        <>
          <Icon name="ghost" /> Graveyard
        </>
      }
      line={line}
      trailing={
        <span aria-hidden="true" class="text-[20px]">
          ⚰️
        </span>
      }
    >
      <p class="py-4 text-center text-ink-2 italic">"Every legend must eventually rest."</p>
      {number > 0 && (
        <div class="mb-4 grid grid-cols-3 gap-2">
          <FigureTile label="Lives Lived" figure={number} />
          <FigureTile label="Total Legacy" figure={formatMoney(sumOf(lives, ({ netWorth }) => netWorth))} />
          <FigureTile label="Total Fans" figure={allFans(sumOf(lives, ({ fans }) => fans))} />
        </div>
      )}
      {number === 0 ? (
        <EmptyState icon="ghost" title="No Legends Here Yet">
          <p>The graveyard is silent.</p>
          <p>Live a full career to leave your mark.</p>
        </EmptyState>
      ) : (
        <div class="flex flex-col gap-3">
          <Growing onePhone={4}>
            {lives.map((life, place) => (
              <GraveCard key={place} life={life} place={place} />
            ))}
          </Growing>
        </div>
      )}
    </Page>
  );
}

/**
 * The place does two jobs: it tells the recap which life to open, and plus one it is the number on
 * the card. The newest life is therefore #1, and the older ones move up by one when another life
 * is buried.
 */
function GraveCard({ life, place }: { life: PastLife; place: number }) {
  const { name, genre, yearDied, cause, netWorth, fans, songsCount } = life;
  // Graves of older games may come with an empty name or the year 0, which are the defaults of
  // `graveyard`. The card then shows 'Unknown Artist' and a dash.
  const shown = name || 'Unknown Artist';
  // The whole card is one button. HTML allows only phrasing content inside it, which is why the
  // layout is made of spans and not of divs or paragraphs.
  return (
    <button type="button" class={css.stone} onClick={() => open('past-life', { place })}>
      <span class="flex items-start gap-3">
        <span class="relative shrink-0">
          <Face life={life} size={58} />
          <span aria-hidden="true" class={css.tomb}>
            🪦
          </span>
        </span>
        <span class="min-w-0 flex-1">
          <b dir="auto" class="block truncate text-[17px]">
            {shown}
          </b>
          {genre && <span class={css.chip}>{genre}</span>}
          <span class="small mt-1 block">
            Died {yearDied || '—'} · {cause || 'Unknown'}
          </span>
        </span>
        <span class="small shrink-0">#{place + 1}</span>
      </span>
      <span class="mt-3 grid grid-cols-3 gap-2">
        <Fact label={inSense('Legacy', 'money')} value={formatMoney(netWorth)} />
        <Fact label="Fans" value={fansOfOne(fans)} />
        <Fact label="Songs" value={String(songsCount)} />
      </span>
      <span class={css.foot}>
        <i>"Rest in peace — the music lives on."</i>
        <b class="shrink-0">
          View Recap <Icon name="chevron-right" class="text-[10px]" />
        </b>
      </span>
    </button>
  );
}

/**
 * Made of spans because it stands inside the button of a card.
 */
const Fact = ({ label, value }: { label: string; value: string }) => (
  <span class="min-w-0">
    <span class="small block">{label}</span>
    <b class="block truncate">{value}</b>
  </span>
);

interface FaceProps {
  life: PastLife;
  /** In pixels. */
  size: number;
  /** Stands in for a picture that is missing or can't be loaded. */
  instead?: ComponentChildren;
}

/** Initials would look like somebody alive. */
export function Face({ life: { pfp, genre, sex = 'Male' }, size, instead }: FaceProps) {
  const [isBroken, setBroken] = useState(false);
  // Given to all three kinds of face, so a row keeps its layout when a broken picture is replaced.
  const place = { width: `${size}px`, height: `${size}px` };
  // The default picture isn't loaded as an image but drawn by `Sleeve` from genre and sex. Graves
  // without a sex are drawn as 'Male'.
  if (pfp === DEFAULT_AVATAR) {
    return (
      <span class={`${css.faded} ${css.stranger}`} style={place}>
        <Sleeve artist={{ genre, sex, avatar: pfp }} />
      </span>
    );
  }
  return pfp && !isBroken ? (
    <img
      src={pfp}
      alt=""
      class={`shrink-0 rounded-full object-cover ${css.faded}`}
      style={place}
      loading="lazy"
      draggable={false}
      onError={() => setBroken(true)}
    />
  ) : (
    <span aria-hidden="true" class={css.faceless} style={{ ...place, fontSize: `${size * 0.38}px` }}>
      {instead ?? <Icon name="user" />}
    </span>
  );
}
