/*
 * Shows one month of income as three tiles and a list of platforms with bars, one list for
 * streaming and one for social media. The two tables fix the order of the rows, and the breakdown
 * decides which of them appear. Totals are shown as they were stored and aren't added up here. Any
 * figure may be missing, so amounts pass through count before they are compared or formatted.
 */
import { formatMoney } from '../../core/format';
import { count } from '../../core/numbers';
import type { MonthlyStatement, SocialSource, StreamingSource } from '../../core/record/mail';
import { Avatar } from '../../ui/avatar';
import { Figure } from '../../ui/figure';
import { ProgressBar } from '../../ui/progress-bar';
import { TileLabel } from '../../ui/tile-label';

type Source = StreamingSource | SocialSource;
/**
 * The source is the key in the breakdown, the name is what the player reads, and the mark is the
 * file name of the picture. They can differ: “sc” is shown as SoundWave with soundwave.png. A
 * changed source would no longer find its amount.
 */
type Platform = readonly [source: Source, name: string, mark: string];

const STREAMING: readonly Platform[] = [
  ['soundify', 'Soundify', 'soundify'],
  ['itunix', 'Tunix', 'tunix'],
  ['tidal', 'Tixdal', 'tixdal'],
  ['sc', 'SoundWave', 'soundwave'],
  ['pulse', 'Pulse', 'pulse'],
];
const SOCIAL: readonly Platform[] = [
  ['vidtube', 'VidTube', 'vidtube'],
  ['cliptok', 'ClipTok', 'cliptok'],
  ['chirp', 'Chirp', 'chirp'],
  ['insta', 'Instapic', 'instapic'],
];

const dollars = (amount: unknown): string => formatMoney(count(amount));

/** The income of a month, by source. */
export function Statement({ figures = {} }: { figures?: Partial<MonthlyStatement> }) {
  // These defaults step in for undefined only, not for null.
  const { gross, cut, net, breakdown = {} as Partial<MonthlyStatement['breakdown']> } = figures;
  const earned = (platforms: readonly Platform[]) =>
    platforms.filter(([source]) => count(breakdown[source]) > 0);
  const [streaming, social] = [earned(STREAMING), earned(SOCIAL)];
  // Both groups share one maximum, so bars can be compared across sections: 400 and 100 give 1 and
  // 0.25. Without any earnings this is -Infinity, but then no section is drawn and nothing is
  // divided by it.
  const most = Math.max(...[...streaming, ...social].map(([source]) => count(breakdown[source])));
  // Gives false for an empty group, which renders nothing. The name passed in labels the total;
  // inside the rows it is hidden by the platform's name.
  const section = (title: string, platforms: readonly Platform[], name: string, total: unknown) =>
    platforms.length > 0 && (
      <section class="mt-6">
        <h3 class="title text-[16px]">{title}</h3>
        <ul>
          {platforms.map(([source, name, mark]) => (
            <li key={source} class="flex min-h-14 items-center gap-3">
              <Avatar name={name} picture={`assets/apps/${mark}.png`} size={34} square />
              <div class="min-w-0 flex-1">
                <p class="flex justify-between gap-3 text-[14px] font-[640]">
                  {name}
                  <b>{dollars(breakdown[source])}</b>
                </p>
                <ProgressBar value={count(breakdown[source]) / most} class="mt-1.5 h-1" />
              </div>
            </li>
          ))}
        </ul>
        <p class="mt-1 flex justify-between border-line border-t pt-3 font-bold">
          {name}
          <span>{dollars(total)}</span>
        </p>
      </section>
    );

  // The minus before the deduction is plain text, so the cut is expected as a positive amount.
  return (
    <div class="mt-5">
      <div class="flex items-center gap-3">
        <span class="text-[28px]">💰</span>
        <div>
          <b class="block font-[680]">Revenue Hub · All Platforms</b>
          <span class="small">Monthly Statement</span>
        </div>
      </div>
      <div class="mt-4 grid grid-cols-3 gap-2 large-text:grid-cols-1">
        <Tile label="Gross" figure={dollars(gross)} />
        <Tile label="Deducted" figure={`−${dollars(cut)}`} />
        <Tile label="Net Pay" figure={dollars(net)} tone="text-up" />
      </div>
      {section('🎵 Streaming Platforms', streaming, 'Streaming Total', breakdown.streamingTotal)}
      {section('📱 Social Media', social, 'Social Total', breakdown.socialTotal)}
      {streaming.length + social.length === 0 && (
        <p class="mt-6 text-center text-ink-2">No revenue recorded yet. Release music to start earning.</p>
      )}
      <p class="small mt-6 text-center">Royalties paid weekly · This is a monthly summary only</p>
    </div>
  );
}

function Tile({ label, figure, tone = '' }: { label: string; figure: string; tone?: string }) {
  return (
    <div class={`min-w-0 rounded-tile bg-night p-3 ${tone}`}>
      <TileLabel>{label}</TileLabel>
      <Figure size={20} class="mt-1.5">
        {figure}
      </Figure>
    </div>
  );
}
