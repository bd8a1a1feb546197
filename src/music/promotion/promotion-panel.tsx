/*
 * Draws the promotion section of a song's page. The song picks the view: a feature gets only a
 * notice, an unreleased song its hype and one set of rows, and a released song its streams and
 * another set, with the campaigns below. The rows arrive as data from promotion-rows, and one
 * component draws them all and runs a row's function when it is tapped.
 */
import { formatCompact } from '../../core/format';
import { count } from '../../core/numbers';
import { isReleased } from '../../core/record/is-it-out';
import type { Song } from '../../core/record/song';
import { Figure } from '../../ui/figure';
import { Icon } from '../../ui/icon';
import { Section } from '../../ui/section';
import { SheetRow } from '../../ui/sheet-row';
import { SongCampaigns } from './campaigns/hub-view';
import { type PromoRow, postReleaseRows, preReleaseRows } from './promotion-rows';

/** All ways of promoting a song, on its page. */
export function PromotionPanel({ song }: { song: Song }) {
  // Comes first so that a feature gets no rows, whether it is out or not.
  if (song.isFeature) return <NotYours />;
  const isOut = isReleased(song);
  // Titles serve as keys below, so two rows in the same list must not share one.
  const rows = (isOut ? postReleaseRows : preReleaseRows)(song);
  return (
    <>
      <Section label="Promotion" title="Promote it">
        {isOut ? <Push song={song} /> : <Hype song={song} />}
        <div class="card mt-2 py-1">
          {rows.map((row) => (
            <Row key={row.title} {...row} />
          ))}
        </div>
      </Section>
      <SongCampaigns song={song} />
    </>
  );
}

const NotYours = () => (
  <Section label="Promotion" title="Feature Track">
    <div class="card flex items-center gap-3.5">
      <Icon name="lock" class="text-[18px] text-ink-3" />
      <p class="small">
        You don't own the masters to this track.
        <br />
        Promotion is handled by the owner.
      </p>
    </div>
  </Section>
);

function Hype({ song }: { song: Song }) {
  // promotionBudget holds the hype, not money: it is the field that raiseHype adds to.
  const hype = Math.round(count(song.promotionBudget));
  return (
    <Banner
      title="Pre-Release Hype"
      figure={`${formatCompact(hype)} · NO CAP`}
      line="Uncapped Mogul hype increases launch demand."
    />
  );
}

const Push = ({ song }: { song: Song }) => (
  <Banner
    title="Post-Release Push"
    figure={`${formatCompact(count(song.streams))} streams`}
    line="Campaign reach is counted on the next weekly update."
  />
);

interface BannerProps {
  title: string;
  figure: string;
  line: string;
}

const Banner = ({ title, figure, line }: BannerProps) => (
  <div class="card border-violet/40 bg-violet-soft">
    <p class="label">{title}</p>
    <p class="small mt-2">{line}</p>
    <Figure size={30} class="mt-2.5">
      {figure}
    </Figure>
  </div>
);

/**
 * Icon, gain and badge share one colour, violet unless the row brings its own. A row without a
 * badge shows ∞, and one that is done turns its badge to the down colour but can still be tapped.
 */
function Row({ icon, colour = 'var(--color-violet-light)', title, price, gain, more, ...row }: PromoRow) {
  return (
    <SheetRow
      icon={icon}
      colour={colour}
      value={title}
      line={
        <>
          {price && `${price} · `}
          <b style={{ color: colour }}>{gain}</b>
          {more && `\u00a0${more}`}
        </>
      }
      trailing={
        <span class="text-small" style={{ color: row.isDone ? 'var(--color-down)' : colour }}>
          {row.badge ?? '∞'}
        </span>
      }
      chevron
      onClick={row.run}
    />
  );
}
